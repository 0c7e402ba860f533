/** The screens of the app that a page of the web store can open, by the type in its link. */
export const webStoreLinkTypes: Readonly<
  Record<string, readonly [route: string, params?: object]>
> = {
  ravkopraneltab: ['Community'],
  ravkobazaartab: ['Buy', { defaultTabCode: 'allAdsTab' }],
  ravkotivoran: ['Tivoran', { defaultTabCode: 'newsTab', tipId: null }],
  cropdoctortab: ['PlantDoctorIntro'],
  cropdoctorresultstab: ['CropDoctorResults'],
  mandiprices: ['AllCropMandis'],
  deatiledweatherreport: ['DetailedWeatherReport'],
  referfarmerscreen: ['ReferFriend'],
  askpranel: ['AskPranel', { postEditFlag: false, navigatedFrom: 'Community' }],
  hdfcloans: ['HDFCBanking'],
  usercropselection: ['SelectCrop', { navigatedFromEditCrop: true }],
};

/** The order that a confirmation page is about, as the store writes it; empty for another page. */
export const findOrderId = (address: string): string => {
  const [, id] = /orders\/(.*?)\/thank_you/.exec(address) ?? [];
  return id === undefined ? '' : `#${id}`;
};
