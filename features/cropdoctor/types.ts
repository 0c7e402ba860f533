export interface CropDoctorState {
  /** Answer of the last diagnosis; null while none is on show. */
  diagnoseCropData: object | null;
  /** Photo and position that it was made of. */
  uploadedImageData: object | null;
  diagnoseDiseaseData: unknown[];
  /** The farmer's diagnoses so far. */
  cropDocResults: { id: string }[];
  mapDetails: object | null;
  /** Place of the card whose text was last spoken, and whether it still is. */
  currentAudioPlayIndex: number;
  currentAudioPlayStatus: boolean;
  cropDocResultResponse: object | null;
}

declare module '@/core/state/types' {
  interface RootState {
    cropDoctor: CropDoctorState;
  }
}
