/** News and short videos as the rest of the app sees them. Screens are loaded by the navigators. */
export { ravkoBytesApiSlice, useGetRavkoBytesMutation } from './api';
export { ravkoBytesReducer, ravkoOmbrelReducer } from './reducer';
export { isReel } from './selectors';
export type { RavkoByte, VideoData } from './types';
export { ZUDThumbnail } from './ZUDThumbnail';
