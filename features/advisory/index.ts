/** Crop advice and weather as the rest of the app sees them. Navigators load the screens. */
export {
  fetchCategorizedCropsApi,
  fetchCurrentWeatherApi,
  fetchPestsBioProductsByDiseaseIdApi,
  fetchPestsChemicalProductsByDiseaseIdApi,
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
export { AudioSlider, type AudioSliderProps } from './components/AudioSlider';
export { DiseaseReasons } from './components/DiseaseReasons';
export { DiseaseView, PhotoTitle, TreatmentDisclaimer } from './components/DiseaseView';
export { PestImageCarousel } from './components/PestImageCarousel';
export { PreventiveMeasures } from './components/PreventiveMeasures';
export { ReadState } from './components/ReadState';
export { SymptomsTile } from './components/SymptomsTile';
export { TreatNow } from './components/TreatNow';
export { useDiseaseProducts, type DiseaseProducts } from './hooks/useDiseaseProducts';
export { useHasOtherLanguage } from './hooks/useHasOtherLanguage';
export { useSpeakingSection, type SpokenContext } from './hooks/useSpeakingSection';
export { useSpokenText } from './hooks/useSpokenText';
export { getWebStoreAddress, nameOfDisease } from './treatment';

export type * from './types';
