import { openDomDialog } from './domDialog';
import type { SystemAlert } from './types';

export type * from './types';

export const systemAlert: SystemAlert = {
  show: (title, message, buttons) => {
    openDomDialog({ title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }] });
  },
};
