/*
 * Creates the starting state of the short videos: the mixed feed, the videos by id, their comments
 * and an empty set of likes. A fixed list of samples is turned into full records, whose age,
 * length and counts follow from their position in it. The same records go into the feed and into
 * the map, so a change made to one in place shows in both. Media ids are derived from the video
 * ids, which ties the comments to their video.
 */
import type { FeedEntry, RavkoByte, RavkoByteComment } from '@/features/news/types';

import type { LanguageCode } from '@/core/strings';

import { catalogue } from './catalogue';
import { daysAgo, idOf } from './ids';
import { newsIn } from './news';

/** Title, picture, video id and language of each short video, the newest first. */
const samples: [title: string, picture: string, videoId: string, language: LanguageCode][] = [
  ['ఆకు ముడత: పసుపు అట్టలు ఇలా పెట్టండి', 'pests/whitefly', 'lEafCurl_01', 'te'],
  ['ड्रिप का फ़िल्टर दो मिनट में साफ़ करें', 'products/dripKit', 'dRipFilt_02', 'hi'],
  ['Sharpen your sickle in one minute', 'products/sickle', 'sIckle_0003', 'en'],
  ['மண் மாதிரி எடுப்பது எப்படி?', 'news/ploughing', 'sOilTest_04', 'ta'],
  ['ಬೀಜೋಪಚಾರ: ಮೊದಲು ಟ್ರೈಕೋಡರ್ಮಾ', 'news/planting', 'sEedTrea_05', 'kn'],
  ['మిరప ఎండబెట్టే సరైన పద్ధతి', 'crops/chilli', 'cHilliDr_06', 'te'],
  ['स्प्रेयर का नोज़ल कब बदलें?', 'products/knapsackSprayer', 'nOzzle_0007', 'hi'],
  ['Mulch film without wrinkles', 'products/mulchFilm', 'mUlch_00008', 'en'],
  ['கத்தரி அறுவடை: காலையில் ஏன்?', 'crops/brinjal', 'bRinjal_009', 'ta'],
  ['Grading tomatoes for a better price', 'crops/tomato', 'gRading_010', 'en'],
  ['వర్షం ముందు కాలువలు తీయండి', 'news/rain', 'dRains_0011', 'te'],
  ['मंडी में तौल ऐसे जाँचें', 'news/market', 'wEighing_12', 'hi'],
  ['పత్తిలో గులాబీ పురుగు గుర్తుపట్టండి', 'pests/bollworm', 'pInkWorm_13', 'te'],
  ['ಅಡಿಕೆ ಸಿಪ್ಪೆಯಿಂದ ಗೊಬ್ಬರ', 'products/compostBag', 'cOmpost__14', 'kn'],
  ['Tie tomatoes with two strings', 'crops/tomato', 'tOmatoTi_15', 'en'],
  ['प्याज़ को पाँच महीने कैसे रखें', 'crops/onion', 'oNionSto_16', 'hi'],
  ['வாழைக்கு முட்டு கொடுக்கும் முறை', 'crops/banana', 'bAnanaPr_17', 'ta'],
  ['వేపనూనె నీటిలో ఇలా కలపండి', 'products/neemOilBottle', 'nEemOil__18', 'te'],
  ['Start a pump that has run dry', 'products/waterPump', 'wAterPum_19', 'en'],
  ['ಮೆಣಸಿನ ಸಸಿ ನಾಟಿಗೆ ಸರಿಯಾದ ಅಂತರ', 'crops/chilli', 'cHilliPl_20', 'kn'],
  ['गेहूँ में पहला पानी कब दें', 'crops/wheat', 'wHeatWat_21', 'hi'],
  ['வேர்க்கடலை காய்ந்ததா? ஒரு நிமிடச் சோதனை', 'crops/groundnut', 'gRoundnu_22', 'ta'],
  ['ట్రాక్టర్ ఆయిల్ ఇంట్లోనే చూసుకోండి', 'products/miniTractor', 'tRactorO_23', 'te'],
  ['Gloves and mask before you spray', 'products/gloves', 'sPraySaf_24', 'en'],
  ['ಹಸುವಿಗೆ ಹಸಿರು ಮೇವು ಕತ್ತರಿಸುವುದು', 'products/chaffCutter', 'cHaffCut_25', 'kn'],
];

/**
 * Keyed by video id, not by media id, and the picture has no extension yet. Video ids must be
 * unique: a repeated one would replace the earlier picture here and the earlier video in the map
 * of reels.
 */
export const shortFilmPictures = new Map(samples.map(([, picture, videoId]) => [videoId, picture]));

/**
 * Depends on the video id alone, so reordering the samples does not change it.
 */
const mediaIdOf = (videoId: string) => idOf(`short video ${videoId}`);

/** Length in seconds. */
const lengthOf = (index: number) => 20 + ((index * 7) % 35);

/**
 * The first video is one day old here and two at its source, and each further one is two days
 * older. Likes fall by 9 per position: the 25th video has 240 - 24 * 9 = 24, and from the 28th on
 * they would be negative. Lengths run from 20 to 54 seconds.
 */
const toReel = (
  [title, picture, contentId, language]: (typeof samples)[number],
  index: number,
): RavkoByte => {
  // One picture serves the three thumbnail sizes; only the stated width and height differ.
  const url = `${picture}.png`;
  return {
    id: mediaIdOf(contentId),
    title,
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
      contentId,
      mediaUrl: `https://www.youtube.com/watch?v=${contentId}`,
      durationInSeconds: lengthOf(index),
      publishedAtSource: daysAgo(index * 2 + 2),
      contentTags: [],
      locale: { region: null, country: 'IN', language },
    },
    isPublic: true,
    activityStats: { views: 3100 - index * 110, likes: 240 - index * 9, dislikes: 0 },
    isLiked: false,
  };
};

/**
 * Comments take these lines in turn and start over at the end, so any number of them can be made.
 */
const written: [author: string, picture: string, text: string][] = [
  ['Sattemma', 'users/savitri.png', 'మా చేనులో ఇలాగే చేశాం, బాగా పనిచేసింది.'],
  ['Gurpreet', 'users/gurpreet.png', 'बहुत काम की बात, धन्यवाद!'],
  ['Murugan', 'users/murugan.png', 'இதற்கு எவ்வளவு செலவாகும்?'],
  ['Basavaraj', 'users/basavaraj.png', 'ಚೆನ್ನಾಗಿ ತೋರಿಸಿದ್ದೀರಿ.'],
  ['Joseph', 'users/joseph.png', 'Which month is best for this?'],
  ['', '', 'Please show the next step too.'],
];

/** The first video has more comments than one page holds. */
const commentsOn = ({ id: mediaId }: RavkoByte, index: number): RavkoByteComment[] =>
  Array.from({ length: index === 0 ? 13 : (index * 3) % 5 }, (_, place) => {
    // Each video starts one line further than the one before. On the first video the 13 comments
    // go twice through the six lines, and the last, 12 % 6 = 0, repeats the first. Later videos
    // have (index * 3) % 5 comments: three for the second, none for the sixth.
    const [publisherName, publisherImageUrl, comments] = written[(index + place) % written.length]!;
    return {
      id: idOf(`comment ${place} on ${mediaId}`),
      mediaId,
      comments,
      publisherName,
      publisherImageUrl,
      updatedOn: daysAgo(place * 0.4 + 0.2),
    };
  });

const background = 'news/harvesting.png';
/**
 * The handle must be in the catalogue: the `!` only quiets the compiler, and a missing product
 * would go into the feed as undefined.
 */
const product = (name: string) => catalogue.find(({ handle }) => handle === name)!;

/** The feed: between the short videos stand news, a product and a row of products. */
function createFeed(reels: RavkoByte[]): FeedEntry[] {
  // Skips three articles and takes the fourth, in English whatever language the farmer has.
  const [, , , story] = newsIn('en');
  // A copy, so that the insertions below leave the caller's `reels` holding nothing but videos.
  const feed: FeedEntry[] = [...reels];
  // The positions count what was inserted before, so these steps must stay in ascending order.
  // Four videos come first, then the news.
  feed.splice(4, 0, {
    id: idOf('news in the feed'),
    type: 'news',
    title: story!.title,
    shortDescription: story!.description,
    imageUrl: story!.imageUrl,
    publishedBy: story!.sourceName,
    publishedOn: story!.createdOn,
  });
  // Three more videos stand between the news and this product.
  feed.splice(8, 0, {
    id: idOf('product in the feed'),
    type: 'product-ad',
    productDetails: product('battery-sprayer'),
    stylings: { backgroundImage: background },
  });
  // Kept in a constant because the entry carries the same id under two names.
  const carousel = idOf('products in the feed');
  // Four videos after the product. With 25 samples the remaining 14 follow, which makes 28
  // entries.
  feed.splice(13, 0, {
    id: carousel,
    _id: carousel,
    type: 'products-collection-ad',
    products: ['neem-oil-10000-ppm', 'yellow-sticky-traps', 'vermicompost'].map(product),
    stylings: { backgroundImage: background },
  });
  return feed;
}

/**
 * Each call gives a fresh state with its own likes and comments. A video without comments still
 * has an entry, an empty list.
 */
export function createShortVideosState() {
  // Built once and shared by feed, map and comments, which is why their ids agree.
  const reels = samples.map(toReel);
  return {
    feed: createFeed(reels),
    reels: new Map(reels.map((reel) => [reel.id, reel])),
    /** Who likes which. */
    likes: new Set<string>(),
    /** The newest first. */
    comments: new Map(reels.map((reel, index) => [reel.id, commentsOn(reel, index)])),
  };
}
