/*
 * Binds one block of advice to its title, picture and audio context, and hands it to
 * PicturedSection. The playback props go through untouched, so playing state stays with the page.
 */
import { appStrings } from '@/core/strings';
import { images } from '@/src/assets/images';

import { PicturedSection } from './PicturedSection';
import type { SpokenSectionProps } from './SpokenHtml';

interface PreventiveMeasuresProps extends SpokenSectionProps {
  /** HTML. */
  preventiveMeasures: string;
}

export function PreventiveMeasures({ preventiveMeasures, ...spoken }: PreventiveMeasuresProps) {
  return (
    <PicturedSection
      {...spoken}
      picture={images.stepsImg}
      title={appStrings.preventivemeasures}
      html={preventiveMeasures}
      audioContext="preventiveMeasures"
    />
  );
}
