/*
 * Checks how a diagnosis answer, once fitted to its shape, is sorted into diseases, a crop choice
 * or nothing, and how names and texts are put into a spoken template.
 */
import { fit } from '@/core/requests';

import { fillSpokenText, readOutcome } from './outcome';
import { diagnosisShape } from './shapes';
import type { DiagnoseCropData } from './types';

/**
 * The null categories matter: `toCard` indexes into `causeCategories`, so this row passes only if
 * `fit` puts a list in place of null.
 */
const leafCurl = { id: 'd1', diseaseCauses: [{ name: 'Leaf Curl', causeCategories: null }] };
const cotton = { id: 'c1', cropName: 'Cotton' };

test.each([
  [{ diagnosisDetails: [leafCurl], crops: [cotton] }, 'diseases'],
  [{ diagnosisDetails: null, crops: [cotton] }, 'cropChoice'],
  [{ diagnosisDetails: null, crops: [] }, 'nothing'],
  // Without a disease to name, the page never looks as if the plant were well.
  [{ diagnosisDetails: [], crops: [] }, 'nothing'],
  [{}, 'nothing'],
])('%j comes to %s', (answer, kind) => {
  expect(readOutcome(fit<DiagnoseCropData>(diagnosisShape, answer)).kind).toBe(kind);
});

test('the spoken text takes each name once and its texts as they are', () => {
  const card = {
    diseaseId: 'd1',
    diseaseCauseName: 'Rust',
    diseaseCauseType: 'Disease',
    causeDescription: 'Costs $& an acre',
  };
  // In a plain string replacement "$&" would insert the matched placeholder, and the second #Name
  // stays because only the first match is replaced.
  const user = { userFirstname: 'Lakshmi', userLastname: '' };
  expect(fillSpokenText('#Name, #DiseaseName: #DiseaseDescrition #Name', user, card)).toBe(
    'Lakshmi, Rust: Costs $& an acre #Name',
  );
});
