/*
 * Advises on crops: their stages, tasks, pests and the products against a disease, together with
 * the weather at a position. The routes stay thin, turning query texts into keys or numbers where
 * needed and leaving the work to the state modules. An unknown crop gives an empty list, while an
 * unknown task or disease is refused with 404.
 */
import { refusal, type Call, type Route } from '../../frame';
import {
  otherCrops,
  pestGroupsOf,
  pestsOf,
  sortedCrops,
  stagesOf,
  stageTypesOf,
  taskDiseasesOf,
} from '../../state/advisory';
import { toPage } from '../../state/catalogue';
import { cropKeyOf } from '../../state/crops';
import { diseaseKeyOf, productsAgainst } from '../../state/diseases';
import { currentWeather, detailedWeather } from '../../state/weather';

/**
 * The crops are those of the calling user, not of the userId that the plant routes require in the
 * query.
 */
const ownCrops = ({ user }: Call) => user.crops.map(({ key }) => key);

function readPosition({ query }: Call) {
  const position = { latitude: Number(query.latitude), longitude: Number(query.longitude) };
  // One test covers both numbers, since NaN or an infinity in either makes the sum not finite. A
  // latitude of 'abc' is refused this way, but there is no check that the values lie on the globe.
  if (!Number.isFinite(position.latitude + position.longitude)) {
    throw refusal(400, 'That is no position');
  }
  return position;
}

const read = (path: string, query: string[], reply: Route['reply'], version?: string): Route => ({
  method: 'GET',
  path: `crop/api/${path}`,
  requires: { query },
  version,
  reply,
});

export const advisoryRoutes: Route[] = [
  read('plant/get-plants-by-userid', ['userId'], (call) =>
    sortedCrops(ownCrops(call), call.language),
  ),
  read(
    'plant/get-other-crops',
    ['userId', 'isCropCare'],
    (call) => otherCrops(ownCrops(call), call.query.isCropCare === 'true', call.language),
    '2.0',
  ),
  read('plant/get-stages-by-cropId', ['cropId'], ({ query, language, origin }) => {
    const key = cropKeyOf(query.cropId);
    // The store address is joined without a slash in between, so origin has to end with one.
    return key ? stagesOf(key, language, `${origin}store/`) : [];
  }),
  read('plant/get-stagetypes-by-cropId', ['cropId'], ({ query }) => {
    const key = cropKeyOf(query.cropId);
    return key ? stageTypesOf(key) : [];
  }),
  read('plant/get-taskdiseases-by-taskid', ['taskId'], ({ query, language }) => {
    const found = taskDiseasesOf(query.taskId!, language);
    // Only a missing result is refused; an empty list is truthy and goes out as it is.
    if (!found) throw refusal(404, `There is no task ${query.taskId}`);
    return found;
  }),
  read('disease/get-pests-by-crop', ['cropName'], ({ query, language }) => {
    const key = cropKeyOf(query.cropName);
    return key ? pestGroupsOf(key, language) : [];
  }),
  read('disease/get-pests-by-stage', ['cropName', 'stageName'], ({ query, language }) => {
    const key = cropKeyOf(query.cropName);
    return key ? pestsOf(key, query.stageName!, language) : [];
  }),
  {
    method: 'GET',
    path: 'native-service/api/crop/get-products-by-diseaseId',
    requires: { query: ['diseaseId', 'type', 'pageNum', 'pageSize'] },
    reply: ({ query }) => {
      const key = diseaseKeyOf(query.diseaseId);
      if (!key) throw refusal(404, `There is no disease ${query.diseaseId}`);
      // Whatever is not exactly chemical counts as biological, a misspelt type included.
      const kind = query.type === 'chemical' ? 'chemical' : 'biological';
      // The whole query is passed on because it carries pageNum and pageSize.
      return toPage(productsAgainst(key, kind), query);
    },
  },
  read('weatherforecast/forecast-for-oneday', ['latitude', 'longitude'], (call) =>
    currentWeather(readPosition(call), call.language),
  ),
  read('weatherforecast/detailed-forecast', ['latitude', 'longitude'], (call) =>
    detailedWeather(readPosition(call)),
  ),
];
