import { Platform } from 'react-native';

import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { permissions } from '@/platform/permissions';
import { position } from '@/platform/position';

/** Whether the position may be read now. A refusal of the permission needs no further word. */
export async function getPositionAccess(): Promise<boolean> {
  if (Platform.OS !== 'android') return true;
  if ((await permissions.request('fineLocation')) !== 'granted') return false;
  if (await position.switchOn()) return true;
  showToaster(appStrings.erroraccessdenied, 'LONG', 'TOP', 'ERROR');
  return false;
}
