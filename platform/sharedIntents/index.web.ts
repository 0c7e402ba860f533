import { createAndroidIntents } from './createAndroidIntents';

export type * from './types';

export const AndroidIntents = createAndroidIntents(() => null);
