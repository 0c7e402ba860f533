import type { CatalogueCrop } from '@/components';
import type { StoreProduct } from '@/features/shop';

export interface CropGroup {
  /** Title of the group. */
  cropType: string;
  plants: CatalogueCrop[];
}

/** A crop; with the last fields it is one of the farmer's own. */
export interface CropData extends CatalogueCrop {
  /** Empty until she tells the date. */
  sowingDate?: string | null;
  farmArea?: number | null;
  farmAreaType?: string | null;
  /** Nitrogen, phosphorus and potassium as she entered them; 0 is not given. */
  npk?: number[] | null;
}

/** Something to do in a week of the season. */
export interface TaskData {
  id: string;
  /** A media path. */
  imageUrl: string;
  taskCategory: string;
  taskName: string;
  taskDescription: string;
  /** HTML. */
  taskInstructions: string;
}

export interface StageType {
  id: string;
  /** Media path of the step's icon. */
  imageUrl?: string;
}

/** Some weeks of a crop's season and what is to be done in them. */
export interface CropGuideStage {
  id: string;
  stageName: string;
  description: string;
  /** Blocks with the same label form one group. */
  stageTypesConcat: string;
  /** Ids of the stage types that the block belongs to. */
  stageType: string[];
  stageTypes: StageType[];
  /** Whole weeks from 1 at the sowing, both included; `NO_WEEK` in a field for no period. */
  weekPeriod: { startWeek: number; endWeek: number };
  stageTasks: TaskData[];
}

export interface TreatmentPart {
  treatmentDescription: string;
  /** Handles of collections in the shop; the first one is opened. */
  collectionZud: string[];
}

export interface Treatment {
  biologicalTreatment: TreatmentPart;
  chemicalTreatment: TreatmentPart;
}

export interface CauseCategory {
  type: string;
}

/** A pest or disease. The texts are HTML. */
export interface DiesaseInfo {
  id: string;
  diseasecausename?: string;
  causeCategories?: CauseCategory[];
  /** The crop doctor names the disease here instead; the first one counts. */
  diseaseCauses?: { name: string; causeCategories: CauseCategory[] }[];
  imageUrls: string[];
  symptoms: string;
  priventiveMeasures: string;
  causeDescription: string;
  treatment: Treatment;
}

/** The pests and diseases that may come in one stage of a crop. */
export interface PestStageGroup {
  id: string;
  typeName: string;
  diseaseexcel: DiesaseInfo[];
}

/** A pest or disease that a task is about. */
export interface DiseaseData {
  diseaseId: string;
  name: string;
  type: string;
  imageUrl: string;
}

export interface TaskDiseases {
  taskInsects: DiseaseData[];
  taskDiseases: DiseaseData[];
  taskNematodes: DiseaseData[];
  taskDisorders: DiseaseData[];
  taskDeficiencies: DiseaseData[];
}

interface WeatherIcon {
  /** A key of `weatherIcons`. */
  icon: string;
}

export interface CurrentWeatherData {
  /** The place. */
  name: string;
  weather: (WeatherIcon & { description: string })[];
  /** Degrees Celsius and percent. */
  main: { temp: number; humidity: number };
  /** Kilometres an hour. */
  wind: { speed: number };
}

export interface HourlyWeather {
  /** Seconds since 1970. */
  dt: number;
  temp: number;
  weather: WeatherIcon[];
}

export interface DailyWeather {
  dt: number;
  temp: { min: number; max: number };
  windSpeed: number;
  humidity: number;
  weather: WeatherIcon[];
}

export interface DetailedWeatherData {
  hourly: HourlyWeather[];
  /** The first one is today. */
  daily: DailyWeather[];
}

export interface CropAdvisoryState {
  /** The catalogue of crops by type. */
  crops: CropGroup[];
  /** All crops in the order that suits the signed-in farmer. */
  sortedCrops: CatalogueCrop[];
  /** Those that she has not chosen. */
  otherCrops: CatalogueCrop[];
  /*
   * Each of the following holds the last answer of its kind, which may be of another crop, group,
   * disease or task than the one on the screen. Draw it only after your own read has ended.
   */
  cropGuidestages: CropGuideStage[];
  stageTypes: StageType[];
  pestAndDiseaseData: PestStageGroup[];
  detailedPestAndDiseaseData: DiesaseInfo[];
  bioStoreProducts: StoreProduct[];
  chemicalStoreProducts: StoreProduct[];
  taskDiseases: TaskDiseases | null;
}

/** In degrees. */
export interface Place {
  latitude: number;
  longitude: number;
}

export interface WeatherState {
  /** Where the farmer was when the weather was last asked for; what is held is that of this place. */
  place: Place | null;
  currentWeatherData: CurrentWeatherData | null;
  /** When that was, in milliseconds: without a network it stays. */
  currentWeatherTime: number | null;
  detailedWeatherData: DetailedWeatherData | null;
}

declare module '@/core/state/types' {
  interface RootState {
    cropAdvisory: CropAdvisoryState;
    weather: WeatherState;
  }
}
