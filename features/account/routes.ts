import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/** The screens before and during sign-in, with what each is given. */
export type SignInRoutes = {
  Language: undefined;
  Login: { selectedLang: string };
  /** A page of the identity service; `content` is its name there. */
  PrivacyPolicy: { title: string; content: string };
  OtpInput: {
    mobileNo: string;
    selectedLang: string;
    /** Lets the phone hand the SMS to this app; empty when the phone gave none. */
    hashCode: string;
  };
  AppIntro: undefined;
  LocationAccess: undefined;
  PincodeAccess: undefined;
  FarmerType: undefined;
  SelectCrop: { navigatedFromEditCrop: boolean };
};

export type SignInScreenProps<Name extends keyof SignInRoutes> = NativeStackScreenProps<
  SignInRoutes,
  Name
>;
