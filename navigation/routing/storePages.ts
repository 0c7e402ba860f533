import { getStoreBases, isStoreAddress } from '@/core/utils';

import { to, toPage, type Opening } from './opening';

/** The web store; a page that isn't the store's own shows as any other page. */
export const toWebStore = (redirectUrl: string): Opening | undefined =>
  !redirectUrl || isStoreAddress(redirectUrl, getStoreBases())
    ? to('SingleStore', { hasHeader: true, redirectUrl })
    : toPage(redirectUrl);

export const toCheckout = (checkoutUrl: string): Opening | undefined =>
  isStoreAddress(checkoutUrl, getStoreBases())
    ? to('CheckoutWebview', { checkoutUrl })
    : toPage(checkoutUrl);

export const toBlog = (blogUrl: string): Opening | undefined =>
  isStoreAddress(blogUrl, getStoreBases()) ? to('BlogsInner', { blogUrl }) : toPage(blogUrl);
