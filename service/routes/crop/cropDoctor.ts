/*
 * Takes a photo of a crop, has it diagnosed and serves the results afterwards. The upload is
 * stored first, and its address goes to diagnose together with state.cropDoctor. Later reads
 * either build the history of the calling user or look up a single diagnosis by its id in the same
 * state.
 */
import { refusal, type Call, type Route } from '../../frame';
import { takePage } from '../../paging';
import { keepUpload } from '../../mediaStore';
import {
  diagnosableCrops,
  diagnose,
  diseaseRecord,
  historyOf,
  plotAround,
  resultOf,
  sharedResultOf,
} from '../../state/cropDoctor';
import { cropKeyOf, cropRecord } from '../../state/crops';
import { diseaseKeyOf } from '../../state/diseases';

/**
 * Accepts an undefined id because query values may be missing; that ends in the same 404 as an
 * unknown one.
 */
function findDiagnosis({ state }: Call, id: string | undefined) {
  const found = state.cropDoctor.diagnoses.find((diagnosis) => diagnosis.id === id);
  if (!found) throw refusal(404, `There is no diagnosis ${id}`);
  return found;
}

const read = (path: string, query: string[], reply: Route['reply']): Route => ({
  method: 'GET',
  path: `crop-advisory/api/crop-doctor/${path}`,
  requires: { query },
  reply,
});

export const cropDoctorRoutes: Route[] = [
  {
    method: 'POST',
    path: 'crop-advisory/api/TensorFlowCropDoc/diagnose-crop',
    version: '2.2',
    requires: { query: ['userId', 'uploadedFrom'] },
    reply: async ({ state, query, body, user, language }) => {
      // The upload is awaited before anything else changes, so if it fails, the user isn't marked
      // and no diagnosis is made.
      const imageUrl = await keepUpload('cropdoctor', body);
      user.hasCropDoctorUploads = true;
      // Neither cropId nor cropDocId is among the required parameters, so a diagnosis has to work
      // without a crop or an earlier id.
      return diagnose(
        state.cropDoctor,
        {
          userId: user.id,
          imageUrl,
          crop: cropKeyOf(query.cropId),
          earlierId: query.cropDocId,
        },
        language,
      );
    },
  },
  read(
    'get-diagnosis-details-by-userId',
    ['userId', 'pageNum', 'pageSize'],
    ({ state, query, user, language }) =>
      takePage(historyOf(state.cropDoctor, user.id, language), query),
  ),
  read('get-diagnosis-info-by-Id', ['diseaseId'], ({ query, language }) => {
    // The reply is a list even for a single disease: one record, or none when the id is unknown.
    const key = diseaseKeyOf(query.diseaseId);
    return key ? [diseaseRecord(key, language)] : [];
  }),
  read('crop-doctor-details-by-id', ['cropDoctorId'], (call) =>
    resultOf(findDiagnosis(call, call.query.cropDoctorId), call.language),
  ),
  read('crop-doctor-by-id', ['cropDoctorId'], (call) =>
    sharedResultOf(findDiagnosis(call, call.query.cropDoctorId), call.language),
  ),
  {
    method: 'PUT',
    path: 'crop-advisory/api/crop-doctor/update-cropdoc-read',
    requires: { query: ['cropdocId'] },
    reply: (call) => ({ id: findDiagnosis(call, call.query.cropdocId).id }),
  },
  {
    method: 'GET',
    path: 'crop/api/plant/get-plants',
    requires: { query: ['isCropDocEnabled'] },
    // The flag is compared as text, so 'True' and '1' count as false just like 'false'.
    reply: ({ query, language }) =>
      diagnosableCrops(query.isCropDocEnabled === 'true').map((key) => cropRecord(key, language)),
  },
  {
    method: 'GET',
    path: 'dorozaru/api/dorozaru/get-user-geojson-details',
    requires: { query: ['userId', 'plotId', 'cropDoctorId'] },
    // The position is that of the calling user, whatever userId the query names.
    reply: (call) => plotAround(findDiagnosis(call, call.query.cropDoctorId), call.user.position),
  },
];
