import type { RavkoByte } from '@/features/news/types';

import type { Route } from '../frame';
import { daysAgo, idOf } from '../state/ids';

/** Title, picture and video id of each short video, the newest first. */
const shortVideos: [string, string, string][] = [
  ['ఆకు ముడత: పసుపు అట్టలు ఇలా పెట్టండి', 'pests/whitefly', 'lEafCurl_01'],
  ['ड्रिप का फ़िल्टर दो मिनट में साफ़ करें', 'products/dripKit', 'dRipFilt_02'],
  ['Sharpen your sickle in one minute', 'products/sickle', 'sIckle_0003'],
  ['மண் மாதிரி எடுப்பது எப்படி?', 'news/ploughing', 'sOilTest_04'],
  ['ಬೀಜೋಪಚಾರ: ಮೊದಲು ಟ್ರೈಕೋಡರ್ಮಾ', 'news/planting', 'sEedTrea_05'],
  ['మిరప ఎండబెట్టే సరైన పద్ధతి', 'crops/chilli', 'cHilliDr_06'],
  ['स्प्रेयर का नोज़ल कब बदलें?', 'products/knapsackSprayer', 'nOzzle_0007'],
  ['Mulch film without wrinkles', 'products/mulchFilm', 'mUlch_00008'],
  ['கத்தரி அறுவடை: காலையில் ஏன்?', 'crops/brinjal', 'bRinjal_009'],
  ['Grading tomatoes for a better price', 'crops/tomato', 'gRading_010'],
  ['వర్షం ముందు కాలువలు తీయండి', 'news/rain', 'dRains_0011'],
  ['मंडी में तौल ऐसे जाँचें', 'news/market', 'wEighing_12'],
];

const videoRecord = ([title, picture, contentId]: string[], index: number): RavkoByte => {
  const url = `${picture}.png`;
  return {
    id: idOf(`short video ${contentId}`),
    title: title!,
    thumbnail: {
      default: { url, width: 120, height: 90 },
      medium: { url, width: 320, height: 180 },
      high: { url, width: 480, height: 360 },
    },
    contentType: 'video',
    createdOn: daysAgo(index * 2 + 1),
    contentProps: {
      owner: 'Quorvia',
      source: 'youtube',
      contentId: contentId!,
      mediaUrl: `videos/${contentId}`,
      durationInSeconds: 20 + ((index * 7) % 35),
      publishedAtSource: daysAgo(index * 2 + 2),
      contentTags: [],
      locale: { region: null, country: 'IN', language: null },
    },
    isPublic: true,
    activityStats: { views: 3100 - index * 190, likes: 240 - index * 17, dislikes: 0 },
  };
};

export const streamRoutes: Route[] = [
  {
    method: 'GET',
    path: 'stream/api/media/ravko/bytes',
    requires: { query: ['pageNum', 'pageSize'] },
    reply: ({ query }) => {
      const size = Number(query.pageSize);
      const start = (Number(query.pageNum) - 1) * size;
      return shortVideos.map(videoRecord).slice(start, start + size);
    },
  },
];
