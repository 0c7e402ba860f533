import type { FileData, MediaItem } from '@/components';

/** A photo or video of an ad: the path of the stored file and its kind. */
export type AdMedia = Pick<MediaItem, 'mediaUrl'> & { mediaType: 'image' | 'video' };

export interface AdContactDetails {
  pinCode: string;
  /** With the country's prefix. */
  phone: string;
  address: string;
  /** The seller's app language. */
  language: string;
  /** Longitude and latitude; [0, 0] while the place is unknown. */
  location: { type: 'Point'; coordinates: [number, number] };
}

/** One of the fields that the service defines for ads of a kind, as the seller filled it. */
export interface AdInfoField {
  key: string;
  label: string;
  /** The typed text, or the id of the chosen option. */
  value: string;
  /** What readers see: the text, or the option's title. */
  selectedValue: string;
}

/** Who wrote an ad or a comment. */
export interface AdAuthor {
  firstName: string;
  lastName: string;
  profilePic: string;
  badgesData?: { type: string; imageUrl: string } | null;
  detailedLocationInfo?: { district?: string; state?: string } | null;
  /** When this person joined. */
  createdAt: string;
  userType: string;
  description: string;
}

export interface AdData {
  id: string;
  /** The seller. */
  userId: string;
  catId: string;
  subCatId: string;
  title: string;
  /** Empty: no price is shown. */
  price: string;
  media: AdMedia[];
  /** District, state, country, postcode and language of the seller when the ad was posted. */
  tags?: string[];
  /** Ids of the users who viewed, clapped and saved the ad. */
  views?: string[];
  claps: string[];
  bookmarks: string[];
  replyCount: number;
  contactDetails: AdContactDetails;
  additionalInfo: AdInfoField[];
  isSold: boolean;
  isDeleted: boolean;
  /** The seller doesn't want to be called. */
  dontDisturb: boolean;
  createdAt: string;
  /** The seller is the first one. */
  users: AdAuthor[];
}

export interface AdSubCategory {
  id: string;
  name: string;
  catId: string;
  /** The first one is the icon. */
  media: { mediaUrl: string }[];
}

export interface AdCategory {
  id: string;
  name: string;
  media: { mediaUrl: string }[];
  subCategories: AdSubCategory[];
}

/** Definition of a field of the sell form. */
export interface AdFieldMetadata {
  /** "cost" is the price, "addressDetails" the address; the others belong to their kind of ad. */
  fieldKey: string;
  fieldLabel: string;
  /** "textinput", "textarea" or "dropdown"; a field of another type isn't drawn. */
  fieldType: string;
  placeHolder?: string;
  defaultValue: string;
  /** Not drawn, but sent with its default value. */
  hide?: boolean;
  required?: boolean;
  /** Whether the field counts as valid before it is touched; spelt as the service does. */
  vaild?: boolean;
  keyboardType?: string;
  maxLength?: number;
  /** Lines of a "textarea". */
  rowSpan?: number;
  /** The choices of a "dropdown". */
  options: { id: string; title: string }[];
}

/** The definitions of a kind of ad; none when it has no fields of its own. */
export type AdMetadata = { metaData: AdFieldMetadata[] }[];

/** The place from which an ad is posted. */
export interface AdLocationDetails {
  lat: number;
  lon: number;
  /** The whole address in one line. */
  displayName: string;
  address: Record<'district' | 'state' | 'country' | 'postcode', string>;
}

export interface AdComment {
  id: string;
  userId: string;
  /** The comment with its mentions as markup. */
  commentFormat: string;
  commentedAt: string;
  /** Ids of the users who clapped. */
  upvotes: string[];
  /** The writer is the first one. */
  users: AdAuthor[];
}

/** Somebody who can be mentioned in the comments of an ad. */
export interface AdMentionUser {
  id: string;
  name: string;
  profilepic: string;
}

/** The filter of the list of all ads. A list counts only while its "all" flag is off. */
export interface AdFilterCriteria {
  allCategories: boolean;
  allSubCategories: boolean;
  allLanguages: boolean;
  categoryZud: string[];
  subCategoryZud: string[];
  languageZud: string[];
  excludeSold: boolean;
}

/** Each names a place that holds a copy of an ad. */
export type ListContext = 'ALL_ADS' | 'SAVED_ADS' | 'MY_ADS' | 'RELATED_ADS' | 'SINGLE_AD';

/** The lists of the three tabs. */
export type TabContext = Extract<ListContext, 'ALL_ADS' | 'SAVED_ADS' | 'MY_ADS'>;

/** What the seller changes of a field: its value, and the title of an option that she chose. */
export type FieldChange = Pick<AdInfoField, 'value' | 'selectedValue'>;

/** An ad that is being written. */
export interface AdDraft {
  title: string;
  dontDisturb: boolean;
  media: AdMedia[];
  /** Photos and videos that are still to be uploaded. */
  waitingFiles: readonly FileData[];
  /** By field key in lower case: all of a changed ad, of a new one those that the seller has filled in. */
  fields: Record<string, FieldChange>;
}

export interface RavkoBazaarState {
  categories: AdCategory[];
  /** The fields of an ad of the kind that is being written. */
  metadata: AdMetadata;
  allAds: AdData[];
  savedAds: AdData[];
  myAds: AdData[];
  singleAd: AdData | null;
  /** Comments of the ad whose comments were opened last, and who can be mentioned there. */
  adComments: AdComment[];
  commentedAdId: string | null;
  adUsers: AdMentionUser[];
  /** The list of all ads is to forget its search and to load again. */
  reloadAdsFlag: boolean;
  /** The place of the ad that is being written. */
  locationDetails: AdLocationDetails | null;
  homeLatestAds: AdData[];
  subCatRelatedAds: AdData[];
  reloadAllAdsFlag: boolean;
  reloadSavedAdsFlag: boolean;
  reloadMyAdsFlag: boolean;
  /** Raised when she has posted an ad, or saved one: a list that was asked for before may lack it. */
  postedCount: number;
  savedCount: number;
  /** `allAds` holds filtered results. */
  isFilterApplied: boolean;
  filterCriteria: AdFilterCriteria;
}

declare module '@/core/state/types' {
  interface RootState {
    ravkoBazaar: RavkoBazaarState;
  }
}
