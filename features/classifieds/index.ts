export { ravkoBazaarReducer } from './reducer';
export { ravkoBazaarSaving } from './saving';
export type { AdData } from './types';
