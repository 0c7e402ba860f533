import { sound } from '@/platform/sound';
import { sounds, type SoundName } from '@/src/assets/sounds';

const isSoundName = (name: string): name is SoundName =>
  Object.prototype.hasOwnProperty.call(sounds, name);

/** Plays one of the app's own sounds once. A name that is not among them plays nothing. */
export function playSound(fileName: string): void {
  if (isSoundName(fileName)) sound.play(sounds[fileName]);
}
