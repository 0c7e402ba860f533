import { startAndForget } from '@/core/requests';
import { LAUNCH_RECORD_KEY, type LaunchRecord } from '@/core/session';
import { storage } from '@/platform/storage';

/** Not waited for: an event that is logged after this reads the record with these fields. */
export const addToLaunchRecord = (fields: Partial<LaunchRecord>) =>
  startAndForget(storage.mergeJson(LAUNCH_RECORD_KEY, fields));

export const toCampaign = (name: unknown) => String(name ?? '');
