import { deployment } from '@/core/config/deployment';

function parse(address: unknown): URL | undefined {
  try {
    return new URL(String(address));
  } catch {
    return undefined;
  }
}

/** An address that came from outside (a link, a push, another user) is opened only when this holds. */
export const isWebAddress = (address: unknown): address is string =>
  ['http:', 'https:'].includes(parse(address)?.protocol ?? '');

/**
 * An address from outside is shown as a page of the store or its checkout only when it lies on one
 * of the store's own hosts, over the same protocol. `moreStores` are base addresses that the
 * settings give beside those of the build.
 */
export function isStoreAddress(
  address: unknown,
  moreStores: readonly string[] = [],
): address is string {
  const page = parse(address);
  if (!page || !isWebAddress(address)) return false;
  return [deployment.storeBaseUrl, deployment.checkoutStoreBaseUrl, ...moreStores].some((base) => {
    const store = parse(base);
    return page.protocol === store?.protocol && page.host === store.host;
  });
}
