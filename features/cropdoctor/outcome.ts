import type { CatalogueCrop } from '@/components';
import { getUserFullname } from '@/core/utils';

import type { CardData, DiagnoseCropData, Diagnosis } from './types';

/** What a photo has come to. An answer without a disease is never shown as if all were well. */
export type Outcome =
  | { kind: 'diseases'; cards: CardData[] }
  | { kind: 'cropChoice'; crops: CatalogueCrop[] }
  | { kind: 'nothing' };

export const toCard = ({ id, causeDescription, diseaseCauses }: Diagnosis): CardData => ({
  diseaseId: id,
  diseaseCauseName: diseaseCauses[0]?.name ?? '',
  diseaseCauseType: diseaseCauses[0]?.causeCategories[0]?.type ?? '',
  causeDescription,
});

export function readOutcome({ diagnosisDetails, crops }: DiagnoseCropData): Outcome {
  const cards = diagnosisDetails.filter(({ id }) => id).map(toCard);
  if (cards.length) return { kind: 'diseases', cards };
  const choice = crops.filter(({ id }) => id);
  if (choice.length) return { kind: 'cropChoice', crops: choice };
  return { kind: 'nothing' };
}

interface Greeted {
  userFirstname?: string | null;
  userLastname?: string | null;
}

/** Fills the first place of each name in a spoken text; the texts' own "$" mean nothing. */
export function fillSpokenText(
  template: string | undefined,
  { userFirstname, userLastname }: Greeted,
  card?: CardData,
): string {
  const filled = (template ?? '').replace('#Name', () =>
    getUserFullname(userFirstname, userLastname),
  );
  if (!card) return filled;
  return filled
    .replace('#DiseaseName', () => card.diseaseCauseName)
    .replace('#DiseaseDescrition', () => card.causeDescription);
}
