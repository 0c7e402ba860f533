/** The classifieds as the rest of the app sees them. The screens are loaded by the navigators. */
export { ravkoBazaarReducer } from './reducer';
export { ravkoBazaarSaving } from './saving';

export type { AdData } from './types';
