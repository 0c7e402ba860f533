import { secureStorage } from '@/platform/secureStorage';
import { createQueue } from '@/platform/queue';

/** The stored session: what the next start needs to sign the farmer in again. */
export interface TokenRecord {
  accessToken: string;
  userId: string;
  /** ISO 8601, in UTC. */
  expiryDate: string;
  hideCropDoctorSliderFlag: boolean;
  /** These two are added once the data selection after sign-in is through. */
  languageCode?: string;
  isUserDataSelected?: boolean;
}

const KEY = 'userData';

/** Every operation on the record goes through this one queue, so that none slips into another. */
const enqueue = createQueue();

async function read(): Promise<TokenRecord | null> {
  const text = await secureStorage.getItem(KEY);
  if (!text) return null;
  try {
    return JSON.parse(text) as TokenRecord | null;
  } catch {
    // A damaged record is no session: the farmer signs in again.
    return null;
  }
}

const write = (record: TokenRecord) => secureStorage.setItem(KEY, JSON.stringify(record));

/** The record, or null when nobody is signed in. Sees every write that was started before it. */
export const readTokenRecord = (): Promise<TokenRecord | null> => enqueue(read);

/** Replaces the record whole. */
export const writeTokenRecord = (record: TokenRecord): Promise<void> =>
  enqueue(() => write(record));

/** Changes the given fields only. Rejects when there is no record to change. */
export const updateTokenRecord = (change: Partial<TokenRecord>): Promise<void> =>
  enqueue(async () => {
    const record = await read();
    if (!record) throw new Error('There is no token record to update');
    await write({ ...record, ...change });
  });

export const removeTokenRecord = (): Promise<void> => enqueue(() => secureStorage.removeItem(KEY));
