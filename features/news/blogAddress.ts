import { deployment } from '@/core/config/deployment';
import { getStoreState } from '@/core/state';

/** The blog of the web store that holds the articles. */
const BLOG = 'ag';

const getAddress = (store: string | null | undefined, handle: string) =>
  `${store || deployment.storeBaseUrl}blogs/${BLOG}/${encodeURIComponent(handle)}`;

/** The article in the farmer's language, where the web store has it. */
export const getPressedBlogAddress = (handle: string): string =>
  getAddress(getStoreState()?.auth.vivuDavedBaseUrl, handle);

/** For others, who may read another language. */
export const getSharedBlogAddress = (handle: string): string =>
  getAddress(getStoreState()?.auth.appSettings.storeBaseUrl, handle);
