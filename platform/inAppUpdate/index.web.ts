import { recorder } from '../recorder';
import type { InAppUpdateModule } from './types';

export type * from './types';

export const InAppUpdate: InAppUpdateModule = {
  checkUpdate: () => recorder.record('inAppUpdate', 'checkUpdate'),
};
