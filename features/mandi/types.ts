import type { CatalogueCrop } from '@/components';

/** The prices of one crop at one market, in rupees a quintal, as the service words them. */
export interface MandiPrice {
  id: string;
  cropId: string;
  cropName: string;
  /** The crop's code. */
  commodity: string;
  imageUrl: string;
  /** Its name. A choice of markets tells them apart by it. */
  market: string;
  variety: string;
  district: string;
  state: string;
  min_Price?: number | string | null;
  max_Price?: number | string | null;
  modal_Price?: number | string | null;
  createdAt: string;
}

/** What the screens show of a crop itself. Every price of it says so much. */
export interface PricedCrop {
  cropId: string;
  cropName?: string;
  imageUrl?: string;
}

/** One crop with its markets. */
export interface CommodityMandiPrices {
  commodity: string;
  mandi: MandiPrice[];
}

export interface MandiCrop extends CatalogueCrop {
  cropCode: string;
}

/** The crops of one type that have market prices. */
export interface MandiCropCategory {
  cropType: string;
  plants: MandiCrop[];
}

/** The crops whose prices the farmer follows, by code. */
export interface UserMandiCrops {
  selectedCrops: string[];
}

/** A crop as a choice is saved. Without markets the service keeps those it has. */
export interface SelectedMandiCrop {
  cropId: string;
  commodity: string;
  mandis: MandiPrice[];
}

export interface UserMandiSelection {
  userId: string | null;
  tags: [];
  selectedMandis: SelectedMandiCrop[];
}

export interface MandiState {
  /** The farmer's crops with their markets. */
  mandiData: CommodityMandiPrices[];
  /** The states, then the districts of one, that have markets for a crop. */
  mandiByState: string[];
  mandiByDistrict: string[];
  /** The markets of one district; the first group counts. */
  mandiMarketByDistrict: CommodityMandiPrices[];
  /**
   * How often in this run prices have gone out of date while they were on a screen. It is the `version`
   * of every read of them, so that each asks again.
   */
  refreshMandis: number;
  mandiCrops: MandiCropCategory[];
  userMandiCrops: UserMandiCrops;
  /** The crop whose prices were opened last; null when the service has none for it. */
  mandisByCrop: CommodityMandiPrices | null;
  /** For the home screen: each crop with one market. */
  homeMandiDetails: CommodityMandiPrices[];
  /** The markets of each crop that she has chosen some for in this run, as they were saved last. */
  chosenMarkets: Record<string, MandiPrice[]>;
}

declare module '@/core/state/types' {
  interface RootState {
    mandi: MandiState;
  }
}
