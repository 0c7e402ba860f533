import { deployment } from '@/core/config/deployment';
import { getStoreState } from '@/core/state';
import { linking } from '@/platform/linking';

/** Opens the dialler with the number of customer care. Rejects when the phone has none. */
export const callSupport = (): Promise<void> => {
  const number = getStoreState()?.auth.appSettings.supportCallNumber;
  return linking.open(`tel:${number || deployment.supportCallNumber}`);
};
