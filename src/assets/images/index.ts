// Written by scripts/pictures/build.mjs. Each picture is looked up when it is first asked for.
export const images = {
  // Reading a property is what runs its require, so spreading this object or listing its values
  // would load every picture at once, while listing its keys loads none. Each path has to be
  // written out as a literal, because the React Native bundler finds pictures by reading the
  // require calls. The number returned is the bundler's handle for the picture, to be passed on as
  // an image source.
  get addCropDetailIcon(): number {
    return require('./addCropDetailIcon.png');
  },
  get allCategoriesIcon(): number {
    return require('./allCategoriesIcon.png');
  },
  // The extension varies from picture to picture, and callers don't see it: this one is a JPEG
  // among PNG neighbours.
  get blurredImg(): number {
    return require('./blurredImg.jpg');
  },
  get callIcon(): number {
    return require('./callIcon.png');
  },
  get callIconDisabled(): number {
    return require('./callIconDisabled.png');
  },
  get cameraButtonIcon(): number {
    return require('./cameraButtonIcon.png');
  },
  // Disabled stands in the middle of this name but at the end of callIconDisabled and
  // whatsappIconDisabled, so the name of a disabled picture can't be formed by adding a suffix.
  get cameraDisabledButtonIcon(): number {
    return require('./cameraDisabledButtonIcon.png');
  },
  get cameraPointerIcon(): number {
    return require('./cameraPointerIcon.png');
  },
  get chooseDateIcon(): number {
    return require('./chooseDateIcon.png');
  },
  get clapIcon(): number {
    return require('./clapIcon.png');
  },
  get clarityImg(): number {
    return require('./clarityImg.png');
  },
  get commentIcon(): number {
    return require('./commentIcon.png');
  },
  get cropCareTile(): number {
    return require('./cropCareTile.png');
  },
  get cropDoctorIcon(): number {
    return require('./cropDoctorIcon.png');
  },
  get cropDoctorTile(): number {
    return require('./cropDoctorTile.png');
  },
  // Written with a small d, unlike cropDoctorIcon and cropDoctorTile. Property names are
  // case-sensitive, so the outline's name can't be derived from the icon's.
  get cropdoctorOutlineIcon(): number {
    return require('./cropdoctorOutlineIcon.png');
  },
  get deleteIcon(): number {
    return require('./deleteIcon.png');
  },
  get deleteVectorImg(): number {
    return require('./deleteVectorImg.png');
  },
  get editIcon(): number {
    return require('./editIcon.png');
  },
  get errorIcon(): number {
    return require('./errorIcon.png');
  },
  get estimatedAffectedAreaIcon(): number {
    return require('./estimatedAffectedAreaIcon.png');
  },
  get estimatedCropAreaIcon(): number {
    return require('./estimatedCropAreaIcon.png');
  },
  get farmerIcon(): number {
    return require('./farmerIcon.png');
  },
  get followFarmerBG(): number {
    return require('./followFarmerBG.png');
  },
  get galleryIcon(): number {
    return require('./galleryIcon.png');
  },
  get harvestingImg(): number {
    return require('./harvestingImg.jpg');
  },
  get hdfcBankLogo(): number {
    return require('./hdfcBankLogo.png');
  },
  get helpIcon(): number {
    return require('./helpIcon.png');
  },
  get homeIcon(): number {
    return require('./homeIcon.png');
  },
  get homeOrderTrackingBg(): number {
    return require('./homeOrderTrackingBg.png');
  },
  get homeOutlineIcon(): number {
    return require('./homeOutlineIcon.png');
  },
  get humidityIcon(): number {
    return require('./humidityIcon.png');
  },
  get lightImg(): number {
    return require('./lightImg.png');
  },
  // The only GIF in this object.
  get loading(): number {
    return require('./loading.gif');
  },
  get locationIcon(): number {
    return require('./locationIcon.png');
  },
  get mandiPriceTile(): number {
    return require('./mandiPriceTile.png');
  },
  get multiBadgeIcon(): number {
    return require('./multiBadgeIcon.png');
  },
  get noCommentsIcon(): number {
    return require('./noCommentsIcon.png');
  },
  // noImage, noImg, noImgFound and noProductImage are four separate files, two PNG and two JPEG,
  // so swapping one name for another changes the picture shown.
  get noImage(): number {
    return require('./noImage.png');
  },
  get noImg(): number {
    return require('./noImg.jpg');
  },
  get noImgFound(): number {
    return require('./noImgFound.jpg');
  },
  get noProductImage(): number {
    return require('./noProductImage.png');
  },
  get noteIcon(): number {
    return require('./noteIcon.png');
  },
  get openAccountIcon(): number {
    return require('./openAccountIcon.png');
  },
  get pestCareTile(): number {
    return require('./pestCareTile.png');
  },
  get plantingImg(): number {
    return require('./plantingImg.png');
  },
  get ploughingImg(): number {
    return require('./ploughingImg.png');
  },
  get quorviaLoansIcon(): number {
    return require('./quorviaLoansIcon.png');
  },
  get quorviaLogoHomeMono(): number {
    return require('./quorviaLogoHomeMono.png');
  },
  get quorviaLogoMono(): number {
    return require('./quorviaLogoMono.png');
  },
  get quorviaWelcomeLogo(): number {
    return require('./quorviaWelcomeLogo.png');
  },
  // Spelled Bazaar here, but Bazar in ravkoBazarIcon and ravkobazarOutlineIcon.
  get ravkoBazaarTile(): number {
    return require('./ravkoBazaarTile.png');
  },
  get ravkoBazarIcon(): number {
    return require('./ravkoBazarIcon.png');
  },
  get ravkoPranelIcon(): number {
    return require('./ravkoPranelIcon.png');
  },
  get ravkoPranelTile(): number {
    return require('./ravkoPranelTile.png');
  },
  get ravkoTivoranTile(): number {
    return require('./ravkoTivoranTile.png');
  },
  get ravkobazarOutlineIcon(): number {
    return require('./ravkobazarOutlineIcon.png');
  },
  // The outline names ravkobazar, ravkopranel and vivudaved run together in small letters, while
  // their plain icons have a capital inside.
  get ravkopranelOutlineIcon(): number {
    return require('./ravkopranelOutlineIcon.png');
  },
  get recentPostsIcon(): number {
    return require('./recentPostsIcon.png');
  },
  get reels(): number {
    return require('./reels.png');
  },
  get soldoutGreyIcon(): number {
    return require('./soldoutGreyIcon.png');
  },
  get somethingWentWrongImg(): number {
    return require('./somethingWentWrongImg.png');
  },
  get sprayingImg(): number {
    return require('./sprayingImg.jpg');
  },
  get stepsImg(): number {
    return require('./stepsImg.jpg');
  },
  get successIcon(): number {
    return require('./successIcon.png');
  },
  get trackShipmentIcon(): number {
    return require('./trackShipmentIcon.png');
  },
  get unClapIcon(): number {
    return require('./unClapIcon.png');
  },
  get underMaintenanceIcon(): number {
    return require('./underMaintenanceIcon.png');
  },
  get updateVersionIcon(): number {
    return require('./updateVersionIcon.png');
  },
  get viewAllImage(): number {
    return require('./viewAllImage.png');
  },
  get vivuDavedIcon(): number {
    return require('./vivuDavedIcon.png');
  },
  get vivudavedOutlineIcon(): number {
    return require('./vivudavedOutlineIcon.png');
  },
  get warningIcon(): number {
    return require('./warningIcon.png');
  },
  get weightBalanceIcon(): number {
    return require('./weightBalanceIcon.png');
  },
  get whatsappIcon(): number {
    return require('./whatsappIcon.png');
  },
  get whatsappIconDisabled(): number {
    return require('./whatsappIconDisabled.png');
  },
  get whoopsIcon(): number {
    return require('./whoopsIcon.png');
  },
};

/**
 * Follows the keys of the object, so a misspelt or removed picture name fails when types are
 * checked. This works because images has no wider type of its own; weatherIcons is declared with
 * string keys and gives no such list.
 */
export type ImageName = keyof typeof images;

/** The weather by the condition code of the forecast; a code that is not here has no picture. */
export const weatherIcons: Readonly<Record<string, number | undefined>> = {
  // The digits name the sky, and the letter tells day from night. The local service in
  // service/state/weather.ts uses d from 6:00 up to 18:00 and n otherwise. Its 01 means a dry day
  // with clouds below 0.15.
  get '01d'(): number {
    return require('./weathericons/01d.png');
  },
  get '01n'(): number {
    return require('./weathericons/01n.png');
  },
  // From the local service: clouds from 0.15 up to 0.35.
  get '02d'(): number {
    return require('./weathericons/02d.png');
  },
  get '02n'(): number {
    return require('./weathericons/02n.png');
  },
  // From the local service: clouds from 0.35 up to 0.6.
  get '03d'(): number {
    return require('./weathericons/03d.png');
  },
  get '03n'(): number {
    return require('./weathericons/03n.png');
  },
  // The local service gives this code for dry days with clouds of 0.6 or more, and also for the
  // hours of a rainy day without rain or showers.
  get '04d'(): number {
    return require('./weathericons/04d.png');
  },
  get '04n'(): number {
    return require('./weathericons/04n.png');
  },
  // Showers come to about 15 in 100 hours of a rainy day without fog: half the hours have no
  // steady rain, and three in ten of those get this code.
  get '09d'(): number {
    return require('./weathericons/09d.png');
  },
  get '09n'(): number {
    return require('./weathericons/09n.png');
  },
  get '10d'(): number {
    return require('./weathericons/10d.png');
  },
  get '10n'(): number {
    return require('./weathericons/10n.png');
  },
  // Storms start at 14:00 in the local service, so it asks for this picture from 14:00 to 17:00
  // and for the night one from 18:00 to 23:00.
  get '11d'(): number {
    return require('./weathericons/11d.png');
  },
  get '11n'(): number {
    return require('./weathericons/11n.png');
  },
  // skyAt never returns 13, so forecasts made by the local service don't reach this pair.
  get '13d'(): number {
    return require('./weathericons/13d.png');
  },
  get '13n'(): number {
    return require('./weathericons/13n.png');
  },
  // Fog lasts from 3:00 up to 10:00 in the local service, so the night picture serves the hours 3
  // to 5 and this one 6 to 9.
  get '50d'(): number {
    return require('./weathericons/50d.png');
  },
  get '50n'(): number {
    return require('./weathericons/50n.png');
  },
};
