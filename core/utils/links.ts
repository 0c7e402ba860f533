import { deployment } from '@/core/config/deployment';

/** What a dynamic link says: which screen, which record, and its campaign values. */
export interface DeepLinkData {
  deepLinkUrl: string;
  deepLinkType: string;
  deepLinkId: string;
  [queryKey: string]: string | undefined;
}

/** What a web store link says: the kind of page, its handle and its query values. */
export interface DeepLinkUrlParameters {
  deepLinkUrl: string;
  trimmedDeepLinkUrl: string;
  deepLinkPrefix: string;
  handleName: string;
  [queryKey: string]: string | undefined;
}

const languageSegments = ['/en/', '/hi/', '/te/', '/ta/', '/kn/'];
const storePageMarkers = ['/collections/', '/products/', '/checkout/', '/cart', '/orders'];
const storeHome = deployment.storeBaseUrl.replace(/\/$/, '');

/** Links are also written by hand: "50%" is no code, and stays as it is. */
export const decodeLink = (text: string): string =>
  text.replace(/(%[\da-f]{2})+/gi, (codes) => {
    try {
      return decodeURIComponent(codes);
    } catch {
      return codes;
    }
  });

/** What stands behind "#" is a place on the page. */
const withoutPlace = (link: string) => link.split('#', 1)[0]!;

/**
 * The pairs of a query that was decoded once already with its whole link; values are decoded again.
 * A link comes from outside, so its pairs must never replace a field that the app itself fills:
 * one of them is the address that the checkout opens.
 */
function readQueryPairs(query: string, ownFields: readonly string[]): Record<string, string> {
  const pairs: Record<string, string> = {};
  for (const piece of query.split('&')) {
    const [key = '', value] = piece.split('=');
    if (value && !ownFields.includes(key)) pairs[key] = decodeLink(value);
  }
  return pairs;
}

/** Reads a dynamic link. */
export function getQueryParamsFromFirebaseDynamicLink(link: string): DeepLinkData {
  const deepLinkUrl = decodeLink(link);
  const address = decodeLink(withoutPlace(link));
  const query = address.slice(address.indexOf('?') + 1);
  const { deepLinkParam = '', ...pairs } = readQueryPairs(query, [
    'deepLinkUrl',
    'deepLinkType',
    'deepLinkId',
  ]);
  const dash = deepLinkParam.indexOf('-');
  return {
    ...pairs,
    deepLinkUrl,
    deepLinkType: dash < 0 ? '' : deepLinkParam.slice(0, dash).toLowerCase(),
    deepLinkId: dash < 0 ? '' : deepLinkParam.slice(dash + 1),
  };
}

/** Store pages are known by their address without a language; other pages keep theirs. */
function getLanguageTrimmedUrlForDeepLinkUrl(address: string): string {
  const segment = languageSegments.find((language) => address.includes(language));
  if (!segment) return address;
  const isStorePage =
    address === `${storeHome}${segment}` ||
    storePageMarkers.some((marker) => address.includes(marker));
  return isStorePage ? address.replace(segment, '/') : address;
}

/** The path of an address, field by field. A store that lives below a path counts from there. */
function pathFields(address: string): string[] {
  return address.startsWith(`${storeHome}/`)
    ? address.slice(storeHome.length + 1).split('/')
    : address.split('/').slice(3);
}

/** Reads a web store link; nothing when there is none. A short link is a dynamic one, on any host. */
export function getParametersFromDeepLinkUrl(
  link: string | null | undefined,
): DeepLinkUrlParameters | undefined {
  if (!link || link.startsWith(deployment.shortLinksUrl)) return undefined;
  const [address = '', query = ''] = decodeLink(withoutPlace(link)).split('?');
  const trimmedDeepLinkUrl = getLanguageTrimmedUrlForDeepLinkUrl(address);
  const [deepLinkPrefix = '', handleName = ''] = pathFields(trimmedDeepLinkUrl);
  const own = { deepLinkUrl: decodeLink(link), trimmedDeepLinkUrl, deepLinkPrefix, handleName };
  return { ...readQueryPairs(query, Object.keys(own)), ...own };
}
