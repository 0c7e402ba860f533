import { recordErrorHandler } from '@/core/errors';
import { userRecords } from '@/core/state/userData';
import { storage } from '@/platform/storage';

function decode(address: string): string {
  try {
    return decodeURI(address);
  } catch {
    // An order is placed whatever else its page's address says.
    return address;
  }
}

export interface Confirmation {
  /** "#" and the number; empty where the address has none. */
  orderId: string;
  address: string;
}

/**
 * Reads the address of the page that confirms an order; undefined for any other page. Payment pages
 * can carry the way back in their query, so only the path counts.
 */
export function readConfirmation(url: string | undefined): Confirmation | undefined {
  const address = decode(url ?? '');
  const [path = ''] = address.split(/[?#]/);
  if (!path.toLowerCase().includes('/thank_you')) return undefined;
  const id = /orders\/(.*?)\/thank_you/.exec(path)?.[1];
  return { address, orderId: id === undefined ? '' : `#${id}` };
}

/** Orders confirmed since the app was started. */
const confirmed = new Set<string>();

/**
 * Whether this order has not been confirmed before. The page tells of itself several times, and a
 * push can open it again days later.
 */
export async function claimOrder(orderId: string): Promise<boolean> {
  if (orderId && confirmed.has(orderId)) return false;
  confirmed.add(orderId);
  try {
    if (orderId && (await storage.getItem(userRecords.lastOrder)) === orderId) return false;
    await storage.setItem(userRecords.lastOrder, orderId);
  } catch (error) {
    // What can't be written down was ordered all the same.
    recordErrorHandler(error, 'onStateChangeHandler');
  }
  return true;
}
