import type { AppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { updateNetworkConnectionFlagToStore } from '@/features/account';
import { network } from '@/platform/network';

/** "Try again" of the panels that stand in for a page without a network. */
export async function tryAgainHandler(dispatch?: AppDispatch): Promise<void> {
  const { isConnected } = await network.fetch();
  if (!isConnected) {
    showToaster(appStrings.checkinternet, 'LONG', 'TOP', 'ERROR');
    return;
  }
  dispatch?.(updateNetworkConnectionFlagToStore(true));
}
