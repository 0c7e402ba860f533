import { startAndForget } from '@/core/requests/startAndForget';
import { storage } from '@/platform/storage';

/** How the app was opened this time. The start-up writes it, links and pushes add to it. */
export interface LaunchRecord {
  appOpenSource: string;
  sessionId: string;
  utmSourceName?: string;
  utmMediumName?: string;
  utmCampaignName?: string;
}

export const LAUNCH_RECORD_KEY = 'sessionDetails';

export const readLaunchRecord = (): Promise<LaunchRecord | null> =>
  storage.getJson<LaunchRecord>(LAUNCH_RECORD_KEY);

/** Not waited for: an event that is logged after this reads the record with these fields. */
export const addToLaunchRecord = (fields: Partial<LaunchRecord>): void =>
  startAndForget(storage.mergeJson(LAUNCH_RECORD_KEY, fields));
