import { recordErrorHandler } from '@/core/errors';
import { userRecords } from '@/core/state/userData';
import { storage } from '@/platform/storage';

import type { Crop, SortOrder } from './types';

/** The forum's filter as it is carried from one run of the app to the next. */
export interface FilterRecord {
  /** Ids of the crops that the feed is limited to; none is all crops. */
  cropZudFilter: string[];
  /** The same crops for display; may be empty while there are ids. */
  cropsFilter: Crop[];
  languagesFilter: string[];
  myPosts: boolean;
  unSolved: boolean;
  /** Empty before any filter was applied. */
  sortBy: SortOrder;
}

const key = userRecords.forumFilter;

export const readFilterRecord = () => storage.getJson<FilterRecord>(key);

export const writeDefaultFilterRecord = (): Promise<void> =>
  storage.setJson(key, {
    cropZudFilter: [],
    cropsFilter: [],
    languagesFilter: [],
    myPosts: false,
    unSolved: false,
    sortBy: '',
  } satisfies FilterRecord);

/** Changes fields of the record, if there is one. Nobody waits for it. */
function change(fields: Partial<FilterRecord>, writer: string) {
  storage
    .updateJson<FilterRecord>(key, (record) => {
      if (!record) throw new Error('There is no filter record to change');
      return { ...record, ...fields };
    })
    .catch((error) => recordErrorHandler(error, writer));
}

export const updateFilterCriteriaInFilterRecord = (
  crops: Crop[],
  cropZud: string[],
  myPosts: boolean,
  unSolved: boolean,
  sortBy: SortOrder,
  languages: string[],
) =>
  change(
    {
      cropsFilter: crops,
      cropZudFilter: cropZud,
      languagesFilter: languages,
      myPosts,
      unSolved,
      sortBy,
    },
    'updateFilterCriteriaInFilterRecord',
  );

export const updateFilteredCropsInFilterRecord = (crops: Crop[]) =>
  change({ cropsFilter: crops }, 'updateFilteredCropsInFilterRecord');

export const updateLanguageFilterInFilterRecord = (language: string) =>
  change({ languagesFilter: [language] }, 'updateLanguageFilterInFilterRecord');
