import { deployment } from '@/core/config/deployment';
import { useAppSelector, type RootState } from '@/core/state';

interface MediaSettings {
  mediaBaseUrl?: string;
  sasToken?: string;
}

export const selectMediaSettings = (state: RootState): MediaSettings | undefined =>
  (state as { auth?: { appSettings?: MediaSettings } }).auth?.appSettings;

/** "blob:" is what a browser calls a file that was just picked. */
export const isAddress = (reference: string) => /^(https?|file|blob):/.test(reference);

/**
 * Pictures that the service names are addresses, or paths inside the media storage: those get the
 * storage's address before them and its access query behind.
 */
export function getMediaAddress(
  reference: string | null | undefined,
  { mediaBaseUrl = deployment.mediaBaseUrl, sasToken = deployment.sasToken }: MediaSettings = {},
): string {
  if (reference && isAddress(reference)) return reference;
  return `${mediaBaseUrl}${reference ?? ''}${sasToken}`;
}

/** Follows the settings: a new access query gives new addresses at once. */
export const useMediaAddress = (reference: string | null | undefined): string =>
  useAppSelector((state) => getMediaAddress(reference, selectMediaSettings(state)));
