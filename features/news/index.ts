export { ravkoBytesReducer, ravkoOmbrelReducer } from './reducer';
