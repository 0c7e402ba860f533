import { getStoreState } from './index';

/** Parts of the farmer's address, each as far as it is known. */
export interface SessionPlace {
  village?: string | null;
  /** The mandal. */
  county?: string | null;
  city?: string | null;
  district?: string | null;
  state?: string | null;
  country?: string | null;
  postcode?: string | number | null;
}

/** The part of the account that requests, events and reports need of the store. */
export interface SessionState {
  accessToken?: string | null;
  userId?: string | null;
  selectedLanguage?: string | null;
  detailedLocationData?: SessionPlace | null;
  shopifyAccessToken?: { accessToken?: string | null } | null;
}

/** The account's part of the store, for events that are to carry its values. */
export const getAuthSession = (): SessionState | undefined =>
  (getStoreState() as { auth?: SessionState } | undefined)?.auth;

export function getSession(): { accessToken: string; userId: string; language: string } {
  const auth = getAuthSession();
  return {
    accessToken: auth?.accessToken || '',
    userId: auth?.userId || '',
    language: auth?.selectedLanguage || 'en',
  };
}

/** Whether this farmer still uses the app. Late work of hers isn't for the next one. */
export const isStillHere = (userId: string | null): boolean =>
  getSession().userId === (userId ?? '');

/** The tokens held now, for whoever has to keep them out of a text. */
export function getSecretsInState(): string[] {
  const auth = getAuthSession();
  return [auth?.accessToken, auth?.shopifyAccessToken?.accessToken].filter(
    (token): token is string => Boolean(token),
  );
}
