import type { AppRouteParams } from '@/navigation/params';

type Opening = {
  [Name in keyof AppRouteParams]: { screen: Name; params?: AppRouteParams[Name] };
}[keyof AppRouteParams];

/** A screen, and a text that stands on it and on none before. */
export type Visit = Opening & { shows: string };

/** What a new farmer can be asked before she is signed in. */
export const signUpVisits: Visit[] = [
  { screen: 'AppIntro', shows: 'Got It' },
  { screen: 'LocationAccess', shows: 'Allow Access' },
  { screen: 'PincodeAccess', shows: 'give us your pin code' },
  { screen: 'FarmerType', shows: 'Agri Expert' },
];

/** One of each feature: what uses most of the phone's own views. */
export const visits: Visit[] = [
  { screen: 'Settings', shows: 'Comment from someone you follow' },
  {
    screen: 'ProductDetail',
    params: { productId: '7400000000101' },
    shows: 'First picking 65 days after planting',
  },
  { screen: 'SelectCrop', params: { navigatedFromEditCrop: true }, shows: 'Red Gram' },
  { screen: 'OrdersList', shows: '#1041' },
  { screen: 'Community', shows: 'Ginger leaves turn yellow' },
  { screen: 'MyAlerts', shows: 'Dr. Venkata Ramana' },
  { screen: 'DetailedWeatherReport', shows: 'Next 7 Days' },
  { screen: 'PlantDoctorIntro', shows: 'Leaf Curl' },
  { screen: 'AllCropMandis', shows: 'Jammikunta' },
  { screen: 'Buy', shows: '45 HP tractor, single owner' },
  { screen: 'RavkoBytes', shows: 'ड्रिप का फ़िल्टर' },
  {
    screen: 'GoldLoan',
    params: {
      prodDetails: {
        id: 1,
        name: 'Gold Loan',
        logo: 'ravkomudra/goldLoanIcon.png',
        isDisabled: false,
        navigateTo: 'GoldLoan',
      },
    },
    shows: 'Gold jewelry weight',
  },
];
