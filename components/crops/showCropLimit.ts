import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';

/** Tells that no further crop can be chosen. */
export function showCropLimit(maxCropCount: number): void {
  const { notecannotaddcrops1, notecannotaddcrops2 } = appStrings;
  showToaster(notecannotaddcrops1 + maxCropCount + notecannotaddcrops2, 'LONG', 'TOP', 'NOTE');
}
