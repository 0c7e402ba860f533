import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { getStoreState } from '@/core/state';
import type { AuthState } from '@/features/account';

interface DrawerPress {
  contextName: string | null;
  contextId?: string | null;
  /** Names the action in an error report. */
  handler: string;
}

/**
 * Logs a tap in the menu, then acts. The account is read at the tap: the menu has no need to follow
 * all of it.
 */
export function pressInDrawer(
  describe: (auth: AuthState) => DrawerPress,
  act: (auth: AuthState) => void,
) {
  const auth = getStoreState()?.auth;
  if (!auth) return;
  const { contextName, contextId = null, handler } = describe(auth);
  try {
    void logEventsIntoExternalSource('mobile_app_drawer', contextId, contextName, 'click', auth);
    act(auth);
  } catch (error) {
    recordErrorHandler(error, handler);
  }
}
