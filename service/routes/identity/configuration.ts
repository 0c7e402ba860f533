/*
 * Answers the configuration requests under identity/api/configuration: the app's settings, the
 * list of farmer types and two sets of slides. The settings start from the build's own content and
 * are then overlaid with what the service state holds as changed, so a reply depends on the state
 * at the time of the call. The other three replies come from constant tables here, whose texts
 * carry several languages and are cut down to the caller's language for each reply. The read
 * helper turns each reply function into a GET route, and the exported array is what the identity
 * route list takes in.
 */
import { appSettingsContent } from '@/core/config/settings';
import type { AppConfigReply, FarmerType, Slide } from '@/features/account/types';

import type { Call, Route } from '../../frame';
import { inLanguage, languageNames, type Texts } from '../../languages';
import { farmerType, type FarmerType as FarmerTypeKey } from '../../state/people';

/** The build's own settings under the service's names, with this service's addresses in them. */
function appConfig({ state, origin }: Call): AppConfigReply {
  // Fields are copied one by one because many names differ between the two sides, such as
  // imageQuality becoming imageQualityPercentage. A new build setting reaches the app only once it
  // is added to the object below.
  const settings = appSettingsContent;
  // These keys are spread after the build's, so a key held here wins, even over the addresses made
  // from origin. Only additionalSettings is written later and merged key by key: a change of {
  // maxBanners: 3, additionalSettings: { a: 1 } } replaces maxBanners, but adds a beside
  // websiteBaseUrl instead of dropping the other nested settings. When no nested changes exist,
  // spreading undefined adds nothing.
  const changed = state.settings.appConfig;
  // The origin must end in a slash, since every address here is joined to it without one. The
  // value is used twice, as shopifyUrl and as websiteBaseUrl, which keeps the two equal unless a
  // changed setting replaces one of them.
  const storeAddress = `${origin}store/`;
  return {
    resendOtpSecs: settings.resendOtpSec,
    isImageCompressionEnabled: settings.imageCompressFlag,
    imageQualityPercentage: settings.imageQuality,
    apiBaseUrl: origin,
    shopifyUrl: storeAddress,
    mediaUrl: `${origin}media/`,
    sasToken: settings.sasToken,
    rpUploadImageCount: settings.ravkoPranelImageUploadCount,
    defaultLanguageSelection: settings.defaultLanguage,
    defaultUserType: settings.defaultFarmerType,
    cropSelectionCount: settings.maxCropCount,
    appContents: { languageCodes: settings.languagesData },
    privacyPolicy: `${origin}identity/privacy`,
    maxBanners: settings.maxBanners,
    userTypeBadgeInfo: settings.expertBadgeInfo,
    isUnderMaintenance: settings.underMaintanance,
    cropDocDisclaimer: settings.cropDoctorContent,
    audioLanguageSettings: settings.audioLanguageContent,
    newVersionUpdateTextMessage: settings.updateAppMessage,
    supportCallNumber: settings.supportCallNumber,
    versionSpecific: settings.versionHandleContent,
    tourGuideUrl: settings.tourGuideLink,
    videoDuration: settings.videoDuration,
    messages: settings.appUpdateMessages,
    ravkoBazaarSettings: settings.ravkoBazaarSettings,
    tourGuideSettings: settings.tourGuideSettings,
    // The store's address without a language is the English one.
    vivuDavedLanguages: Object.keys(languageNames).filter((code) => code !== 'en'),
    shopifyDelay: settings.shopifyDelay,
    defaultUserName: settings.defaultUserName,
    apiPointedTo: 'LOCAL',
    isOrderTrackingEnabled: settings.isOrderTrackingEnabled,
    ...changed,
    additionalSettings: {
      ...settings.additionalSettings,
      websiteBaseUrl: storeAddress,
      checkoutStoreBaseUrl: `${origin}checkout-store/`,
      ...(changed.additionalSettings as object | undefined),
    },
  };
}

/**
 * The order of the keys is the order in which the app receives the types, because farmerTypes
 * walks this table. The Record type makes the compiler ask for an entry whenever a key is added to
 * FarmerTypeKey.
 */
const farmerTypeTitles: Record<FarmerTypeKey, Texts> = {
  farmer: { en: 'Farmer', hi: 'किसान', te: 'రైతు', ta: 'விவசாயி', kn: 'ರೈತ' },
  expert: {
    en: 'Agri Expert',
    hi: 'कृषि विशेषज्ञ',
    te: 'వ్యవసాయ నిపుణులు',
    ta: 'வேளாண் நிபுணர்',
    kn: 'ಕೃಷಿ ತಜ್ಞ',
  },
  retailer: {
    en: 'Input Dealer',
    hi: 'खाद-बीज विक्रेता',
    te: 'ఎరువులు, విత్తనాల డీలర్',
    ta: 'இடுபொருள் விற்பனையாளர்',
    kn: 'ಗೊಬ್ಬರ-ಬೀಜ ಮಾರಾಟಗಾರ',
  },
  student: {
    en: 'Agri Student',
    hi: 'कृषि छात्र',
    te: 'వ్యవసాయ విద్యార్థి',
    ta: 'வேளாண் மாணவர்',
    kn: 'ಕೃಷಿ ವಿದ್ಯಾರ್ಥಿ',
  },
  trader: {
    en: 'Trader',
    hi: 'व्यापारी',
    te: 'వ్యాపారి',
    ta: 'வியாபாரி',
    kn: 'ವ್ಯಾಪಾರಿ',
  },
  brand: { en: 'Brand', hi: 'ब्रांड', te: 'బ్రాండ్', ta: 'நிறுவனம்', kn: 'ಬ್ರ್ಯಾಂಡ್' },
};

/**
 * Paths are relative, without the media address. The brand picture lies in another folder than the
 * rest, so a path can't be worked out from the key.
 */
const farmerTypePictures: Record<FarmerTypeKey, string> = {
  farmer: 'farmertypes/farmer.png',
  expert: 'farmertypes/expert.png',
  retailer: 'farmertypes/retailer.png',
  student: 'farmertypes/student.png',
  trader: 'farmertypes/trader.png',
  brand: 'brands/greenShoot.png',
};

/**
 * Object.keys returns plain strings, hence the cast, which holds as long as the titles table has
 * no foreign keys. The id sent out is the value farmerType gives for the key, not the key itself,
 * while title and picture are looked up by the key.
 */
const farmerTypes = ({ language }: Call): FarmerType[] =>
  (Object.keys(farmerTypeTitles) as FarmerTypeKey[]).map((key) => ({
    id: farmerType[key],
    title: inLanguage(farmerTypeTitles[key], language),
    imagePath: farmerTypePictures[key],
  }));

/**
 * One slide before a language is chosen: the image is shared, the title and text exist in each
 * language.
 */
interface SlideTexts {
  image: string;
  title: Texts;
  text: Texts;
}

/**
 * The position in this array decides both the order and the id of a slide, so putting a new one in
 * front renumbers those behind it.
 */
const introSlides: SlideTexts[] = [
  {
    image: 'sliders/askCommunity.png',
    title: {
      en: 'Ask other farmers',
      hi: 'दूसरे किसानों से पूछें',
      te: 'తోటి రైతులను అడగండి',
      ta: 'மற்ற விவசாயிகளிடம் கேளுங்கள்',
      kn: 'ಇತರ ರೈತರನ್ನು ಕೇಳಿ',
    },
    text: {
      en: 'Farmers and experts answer in your own language.',
      hi: 'किसान और विशेषज्ञ आपकी भाषा में जवाब देते हैं।',
      te: 'రైతులు, నిపుణులు మీ భాషలోనే సమాధానం ఇస్తారు.',
      ta: 'விவசாயிகளும் நிபுணர்களும் உங்கள் மொழியில் பதிலளிப்பார்கள்.',
      kn: 'ರೈತರು ಮತ್ತು ತಜ್ಞರು ನಿಮ್ಮ ಭಾಷೆಯಲ್ಲೇ ಉತ್ತರಿಸುತ್ತಾರೆ.',
    },
  },
  {
    image: 'sliders/marketPrices.png',
    title: {
      en: 'Market prices',
      hi: 'मंडी के भाव',
      te: 'మార్కెట్ ధరలు',
      ta: 'சந்தை விலைகள்',
      kn: 'ಮಾರುಕಟ್ಟೆ ದರಗಳು',
    },
    text: {
      en: 'See today’s price before you load the cart.',
      hi: 'गाड़ी भरने से पहले आज का भाव देखें।',
      te: 'బండి ఎక్కించే ముందే నేటి ధర చూడండి.',
      ta: 'வண்டியில் ஏற்றும் முன் இன்றைய விலையைப் பாருங்கள்.',
      kn: 'ಗಾಡಿ ತುಂಬುವ ಮೊದಲು ಇಂದಿನ ದರ ನೋಡಿ.',
    },
  },
  {
    image: 'sliders/buyInputs.png',
    title: {
      en: 'Seeds and fertilisers',
      hi: 'बीज और खाद',
      te: 'విత్తనాలు, ఎరువులు',
      ta: 'விதைகளும் உரங்களும்',
      kn: 'ಬೀಜ ಮತ್ತು ಗೊಬ್ಬರ',
    },
    text: {
      en: 'Ordered on the phone, brought to your village.',
      hi: 'फ़ोन पर मँगाएँ, गाँव तक पहुँचेगा।',
      te: 'ఫోన్‌లో ఆర్డర్ చేయండి, మీ ఊరికే వస్తాయి.',
      ta: 'மொபைலில் வாங்குங்கள், உங்கள் ஊருக்கே வரும்.',
      kn: 'ಫೋನ್‌ನಲ್ಲಿ ಆರ್ಡರ್ ಮಾಡಿ, ನಿಮ್ಮ ಊರಿಗೇ ಬರುತ್ತದೆ.',
    },
  },
];

/**
 * Numbered from 1 on its own, so its ids repeat those of the intro slides and identify a slide
 * only within its set.
 */
const cropDoctorSlides: SlideTexts[] = [
  {
    image: 'sliders/takePhoto.png',
    title: {
      en: 'Take a photo',
      hi: 'फ़ोटो लें',
      te: 'ఫోటో తీయండి',
      ta: 'படம் எடுங்கள்',
      kn: 'ಫೋಟೋ ತೆಗೆಯಿರಿ',
    },
    text: {
      en: 'Hold the phone close to the sick leaf, in daylight.',
      hi: 'दिन की रोशनी में फ़ोन को बीमार पत्ते के पास रखें।',
      te: 'పగటి వెలుతురులో తెగులు సోకిన ఆకుకు దగ్గరగా ఫోన్ పట్టుకోండి.',
      ta: 'பகல் வெளிச்சத்தில் நோயுற்ற இலைக்கு அருகில் மொபைலைப் பிடியுங்கள்.',
      kn: 'ಹಗಲು ಬೆಳಕಿನಲ್ಲಿ ರೋಗ ತಗುಲಿದ ಎಲೆಯ ಹತ್ತಿರ ಫೋನ್ ಹಿಡಿಯಿರಿ.',
    },
  },
  {
    image: 'sliders/getDiagnosis.png',
    title: {
      en: 'Learn what it is',
      hi: 'रोग पहचानें',
      te: 'తెగులు ఏమిటో తెలుసుకోండి',
      ta: 'நோயை அறியுங்கள்',
      kn: 'ರೋಗ ಯಾವುದೆಂದು ತಿಳಿಯಿರಿ',
    },
    text: {
      en: 'The crop doctor names the disease or pest.',
      hi: 'फ़सल डॉक्टर रोग या कीट का नाम बताता है।',
      te: 'పంట డాక్టర్ తెగులు లేదా పురుగు పేరు చెబుతుంది.',
      ta: 'பயிர் டாக்டர் நோய் அல்லது பூச்சியின் பெயரைச் சொல்வார்.',
      kn: 'ಬೆಳೆ ಡಾಕ್ಟರ್ ರೋಗ ಅಥವಾ ಕೀಟದ ಹೆಸರು ಹೇಳುತ್ತದೆ.',
    },
  },
  {
    image: 'sliders/treatCrop.png',
    title: {
      en: 'Treat the crop',
      hi: 'फ़सल का इलाज करें',
      te: 'పంటకు చికిత్స చేయండి',
      ta: 'பயிரைக் காப்பாற்றுங்கள்',
      kn: 'ಬೆಳೆಗೆ ಚಿಕಿತ್ಸೆ ನೀಡಿ',
    },
    text: {
      en: 'You are told what to spray, and how much.',
      hi: 'क्या और कितना छिड़कना है, यह बताया जाता है।',
      te: 'ఏ మందు, ఎంత పిచికారీ చేయాలో చెబుతుంది.',
      ta: 'எதை, எவ்வளவு தெளிக்க வேண்டும் என்று சொல்லப்படும்.',
      kn: 'ಯಾವ ಔಷಧಿ, ಎಷ್ಟು ಸಿಂಪಡಿಸಬೇಕು ಎಂದು ತಿಳಿಸಲಾಗುತ್ತದೆ.',
    },
  },
];

/**
 * Works in two steps: the slides are bound once when the routes are built, and the function
 * returned runs for each call with that call's language. Ids are the position plus one as a
 * string, so the three intro slides get "1", "2" and "3" in any language.
 */
const inOneLanguage =
  (slides: SlideTexts[]) =>
  ({ language }: Call): Slide[] =>
    slides.map(({ image, title, text }, index) => ({
      id: String(index + 1),
      image,
      title: inLanguage(title, language),
      text: inLanguage(text, language),
    }));

/**
 * The action is the last part of the path, and the routes made here all ask for the apiKey access.
 * Without a version argument the route's version is undefined.
 */
const read = (action: string, reply: Route['reply'], version?: string): Route => ({
  method: 'GET',
  path: `identity/api/configuration/${action}`,
  access: 'apiKey',
  version,
  reply,
});

/**
 * Only the settings route names a version. The slide routes call inOneLanguage right here to get
 * their reply function, whereas appConfig and farmerTypes are passed uncalled.
 */
export const configurationRoutes: Route[] = [
  read('get-app-config-details', appConfig, '3.0'),
  read('get-app-farmer-types', farmerTypes),
  read('get-app-intro-sliders', inOneLanguage(introSlides)),
  read('get-app-cropdoctor-sliders', inOneLanguage(cropDoctorSlides)),
];
