export type * from './types';
export { Html } from './Html';
