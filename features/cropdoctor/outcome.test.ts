import { fillSpokenText, readOutcome } from './outcome';
import type { DiagnoseCropData } from './types';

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
  const diagnosis = { cropDoctorId: 'r1', ...answer } as DiagnoseCropData;
  expect(readOutcome(diagnosis).kind).toBe(kind);
});

test('the spoken text takes each name once and its texts as they are', () => {
  const card = {
    diseaseId: 'd1',
    diseaseCauseName: 'Rust',
    diseaseCauseType: 'Disease',
    causeDescription: 'Costs $& an acre',
  };
  const user = { userFirstname: 'Lakshmi', userLastname: '' };
  expect(fillSpokenText('#Name, #DiseaseName: #DiseaseDescrition #Name', user, card)).toBe(
    'Lakshmi, Rust: Costs $& an acre #Name',
  );
});
