import { requireOptionalNativeModule } from 'expo';
import { createAndroidIntents } from './createAndroidIntents';

export type * from './types';

interface NativeIntents {
  /** Gives the shared text and forgets it. */
  takeSharedText(): string | null;
}

const native = requireOptionalNativeModule<NativeIntents>('SharedIntents');

export const AndroidIntents = createAndroidIntents(() => native?.takeSharedText() ?? null);
