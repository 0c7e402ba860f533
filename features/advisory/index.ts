/** Crop advice and weather as the rest of the app sees them. Navigators load the screens. */
export {
  fetchCategorizedCropsApi,
  fetchCurrentWeatherApi,
  fetchSortedCropsByIdApi,
} from './actions';
export { hasSowingDate, isOtherCrop } from './cropFacts';
export { getFirstCropScreen } from './cropTabs';
export { cropAdvisoryReducer, weatherReducer } from './reducer';
export { calculateProgressBarData, NO_WEEK } from './season';
export { diseaseShape } from './shapes';

/*
 * A disease page is `DiseaseView` with the two hooks that it is given from; its parts serve alone
 * too. For a spoken text there is `AudioSlider` with `useSpokenText`.
 */
export { AudioSlider } from './components/AudioSlider';
export { DiseaseView, PhotoTitle, TreatmentDisclaimer } from './components/DiseaseView';
export { TreatNow } from './components/TreatNow';
export { useDiseaseProducts, type DiseaseProducts } from './hooks/useDiseaseProducts';
export { useHasOtherLanguage } from './hooks/useHasOtherLanguage';
export { useSpeakingSection } from './hooks/useSpeakingSection';
export { useSpokenText } from './hooks/useSpokenText';
export { getWebStoreAddress } from './treatment';

export type * from './types';
