export { ravkoBytesReducer, ravkoOmbrelReducer } from './reducer';
export type { RavkoBytesState, RavkoOmbrelState } from './types';
