/*
 * Fills a `PicturedSection` with the causes of a disease. The caller's speech props pass straight
 * through, and the fixed context `diseaseCauses` is the one `DiseaseView` compares with
 * `speech.speaking`.
 */
import { appStrings } from '@/core/strings';
import { images } from '@/src/assets/images';

import { PicturedSection } from './PicturedSection';
import type { SpokenSectionProps } from './SpokenHtml';

interface DiseaseReasonsProps extends SpokenSectionProps {
  /** HTML. */
  causeDescription: string;
}

export function DiseaseReasons({ causeDescription, ...spoken }: DiseaseReasonsProps) {
  return (
    <PicturedSection
      {...spoken}
      picture={images.lightImg}
      title={appStrings.whatcausedit}
      html={causeDescription}
      audioContext="diseaseCauses"
    />
  );
}
