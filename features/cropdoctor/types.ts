import type { CatalogueCrop, FileData } from '@/components';
import type { DiesaseInfo } from '@/features/advisory';

/** Degrees; an empty text where the farmer's position isn't known. */
export type Degrees = number | '';

/** A disease as a diagnosis names it. */
export interface Diagnosis {
  /** The disease's id. */
  id: string;
  /** HTML. */
  causeDescription: string;
  /** The first one counts. */
  diseaseCauses: { name: string; causeCategories: { type: string }[] }[];
}

/** The service's answer to a photo. `readOutcome` tells what it comes to. */
export interface DiagnoseCropData {
  cropDoctorId: string;
  /** Media path of the stored photo. */
  imageUrl: string;
  diagnosisDetails: Diagnosis[];
  /** Crops that it may be, when the photo doesn't tell. */
  crops: CatalogueCrop[];
  responseData: { cognitiveMessage: string; customVisionTags: string[] };
}

export interface UploadedImageData {
  fileData: FileData;
  latitude: Degrees;
  longitude: Degrees;
}

/** The disease of one card; a shared result brings its diseases in this form. */
export interface CardData {
  diseaseId: string;
  diseaseCauseName: string;
  diseaseCauseType: string;
  /** HTML. */
  causeDescription: string;
}

export interface SharedCropDocResultData {
  uploadedImage: string;
  diseaseDetails: CardData[];
}

/** What was measured on the plot that a photo belongs to. */
export interface MetricStress {
  /** Only a mapped plot has one. */
  plotId: string;
  /** The affected area; 0 is not measured. */
  estimatedStress: number;
  /** The crop's area; 0 is not known. */
  estimatedCropArea: number;
}

/** An earlier diagnosis, as the history lists it. */
export interface CropDocResult {
  id: string;
  imageUrl: string;
  createdOn: string;
  /** Anything but an empty text: an expert has added something. */
  updateMsg: string;
  /** Told where no disease was found. */
  suggestion: string;
  diagnosisDetails: { diseaseId: string; causeInfo: { name: string }[]; description: string }[];
}

/** An earlier diagnosis as a whole. */
export interface CropDocResultResponse {
  uploadedImage: string;
  suggestedMessage: string;
  metricStress: MetricStress;
  /** The first one is shown; without one no disease was found. */
  diseaseDetails: DiesaseInfo[];
}

/** Where a plot lies. */
export interface MapDetails {
  areaUnit: string;
  input_Latitude: number;
  input_Langitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
  /** GeoJSON as text. */
  plotBoundaryJson: string;
}

export interface CropDoctorState {
  /** Answer of the last diagnosis; null while none is on show. */
  diagnoseCropData: DiagnoseCropData | null;
  /** Photo and position that it was made of. */
  uploadedImageData: UploadedImageData | null;
  diagnoseDiseaseData: DiesaseInfo[];
  /** The farmer's diagnoses so far. */
  cropDocResults: CropDocResult[];
  /** How often a photo was diagnosed: each is new in the list. */
  newDiagnoses: number;
  mapDetails: MapDetails | null;
  /** Place of the card whose text was last spoken, and whether it still is. */
  currentAudioPlayIndex: number;
  currentAudioPlayStatus: boolean;
  cropDocResultResponse: CropDocResultResponse | null;
}

declare module '@/core/state/types' {
  interface RootState {
    cropDoctor: CropDoctorState;
  }
}
