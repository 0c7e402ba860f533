import {
  REMOVE_FELLOW_FARMER,
  RESET_FILTER_APPLIED_FLAG,
  RESET_UPLOADED_PROFILE_PIC,
  SET_DID_TRY_AL,
  UPDATE_HOME_SCREEN_SCROLL_FLAG,
  UPDATE_IS_CONNECTED_TO_NETWORK,
} from '../actionTypes';

/** The automatic sign-in has been tried: the start-up screen ends. */
export const setDidTryAL = () => SET_DID_TRY_AL();

export const updateNetworkConnectionFlagToStore = (isConnected?: boolean | null) =>
  UPDATE_IS_CONNECTED_TO_NETWORK({ isConnected });

export const updateHomeScreenScrollFlagToStore = (scrollFlag: boolean) =>
  UPDATE_HOME_SCREEN_SCROLL_FLAG({ scrollFlag });

export const resetUploadedImageFromStore = () => RESET_UPLOADED_PROFILE_PIC();

export const resetFilterAppliedFlagToStore = () => RESET_FILTER_APPLIED_FLAG();

/** Takes a suggested farmer away without following her. */
export const removeFellowFarmerAfterCancel = (userId: string) => REMOVE_FELLOW_FARMER({ userId });
