/*
 * Answers the requests about forum posts: reading them under filters, asking and changing
 * questions, clapping, reporting and attaching pictures. The route table at the end binds each
 * address to a handler, which works on the posts shared in state.forum. The list readers filter
 * and sort whole posts, cut out one page and only then build records in the caller's language.
 * Writers first find the post, through postNamed or, where just the author may act, through
 * ownPost, and change it in place, so the next read sees the change. Deleting merely sets a flag,
 * so the feed, the similar posts and the crop filters each leave out flagged posts themselves.
 */
import type { MediaItem } from '@/components/media/types';

import { refusal, type Call, type Route } from '../../frame';
import { inLanguage, type Texts } from '../../languages';
import { keepUpload } from '../../mediaStore';
import { askedCropOf, askedCropRecord, crops, type AskedCrop } from '../../state/crops';
import type { ForumPost } from '../../state/forum';
import { userIdOf } from '../../state/identity';
import { idOf } from '../../state/ids';
import { people } from '../../state/people';
import { distanceKm } from '../../state/places';

import { clap, isUnwanted, ownPost, postNamed, postRecord } from './records';

/**
 * createPost writes postedAt with toISOString, whose text sorts in the order of time, so no date
 * has to be parsed. The swapped operands put the later post first.
 */
const newestFirst = (one: ForumPost, other: ForumPost) =>
  other.postedAt.localeCompare(one.postedAt);

/**
 * Pages count from 1: pagenum 3 with pagesize 10 starts at index 20 and gives items 20 to 29. A
 * page past the end is an empty list.
 */
function pageOf<Item>(items: Item[], query: Call['query']): Item[] {
  const size = Number(query.pagesize) || 10;
  // A missing or unreadable page number counts as 1, and a negative one is raised to 1, so the
  // start does not fall below zero.
  const start = (Math.max(Number(query.pagenum) || 1, 1) - 1) * size;
  return items.slice(start, start + size);
}

/**
 * The page is cut before the records are built, because postRecord goes through the forum's
 * comments for each post to count its replies.
 */
const readPage = ({ state, query, language }: Call, posts: ForumPost[]) =>
  pageOf(posts, query).map((post) => postRecord(state, post, language));

/** The feed, or one member's posts, under the filters that the address names. */
function getPosts(call: Call) {
  const { state, query, user } = call;
  const named = query.cropZud ? query.cropZud.split(',').map(askedCropOf) : [];
  // Without a filter the crops are those that the farmer grows; she reads about all of them.
  const isOpenFeed =
    query.filterApplied !== 'true' &&
    named.length === user.crops.length &&
    user.crops.every(({ key }) => named.includes(key));
  // Undefined switches the crop filter off. A farmer who grows two crops and sends just those two,
  // in whatever order, gets the open feed; with filterApplied 'true' the same two crops narrow it.
  const cropKeys = named.length && !isOpenFeed ? named : undefined;
  /** Whoever has just asked sees her question, whatever she reads about. */
  const isJustAsked = ({ userId, postedAt }: ForumPost) =>
    query.isUserPostsRequired === 'true' &&
    userId === user.id &&
    Date.parse(postedAt) > Date.now() - 3_600_000;
  // The report route fills this map by user, so a report hides the post from the feed of whoever
  // reported it and leaves it in the feeds of others.
  const reported = state.forum.reported.get(user.id) ?? [];
  // 'hi,all' leaves just 'hi', while 'all' alone leaves an empty list, which means no language
  // filter.
  const languages = query.language?.split(',').filter((code) => code && code !== 'all') ?? [];
  const words = (query.searchCriteria ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  // The first filter already makes a new array, so the sorting below does not reorder
  // state.forum.posts, whose first entry getCampaign uses. A question just asked is let past the
  // crop and language filters, but still has to meet the others.
  const posts = state.forum.posts
    .filter(({ id, isDeleted }) => !isDeleted && !reported.includes(id))
    .filter(({ userId }) => !query.userId || userId === query.userId)
    .filter((post) => !cropKeys || cropKeys.includes(post.crop) || isJustAsked(post))
    .filter(({ isSolved }) => query.unsolved !== 'true' || !isSolved)
    .filter(
      (post) => !languages.length || languages.includes(post.tags[5] ?? '') || isJustAsked(post),
    )
    .filter(({ crop, title, description }) => {
      // The names of the crop are searched along with the post's own words, so a search for a crop
      // finds posts that never spell it out. 'other' is not looked up in crops.
      const text = [
        title,
        description,
        ...(crop === 'other' ? [] : Object.values(crops[crop].name)),
      ]
        .join(' ')
        .toLowerCase();
      // Each word has to occur somewhere, in whatever order and also as part of a longer word. An
      // empty search has no words and lets each post through.
      return words.every((word) => text.includes(word));
    })
    .sort(newestFirst);
  if (query.mostViewedPosts === 'true') {
    // Sorting is stable, so posts with equally many viewers stay newest first.
    posts.sort((one, other) => other.viewedUsers.length - one.viewedUsers.length);
  }
  // Missing coordinates, or zero for both, leave the order alone. This sort comes last and so
  // decides first: when views are asked for too, they only settle equal distances.
  if (Number(query.longitude) || Number(query.latitude)) {
    const here = { latitude: Number(query.latitude), longitude: Number(query.longitude) };
    // A position holds longitude before latitude; swapping the two here would give wrong distances
    // without any error.
    const distance = ({ position: [longitude = 0, latitude = 0] }: ForumPost) =>
      distanceKm({ latitude, longitude }, here);
    posts.sort((one, other) => distance(one) - distance(other));
  }
  return readPage(call, posts);
}

/** Questions on the same crop; those that share words with this one stand first. */
function getSimilarPosts(call: Call) {
  const { state, query } = call;
  const crop = askedCropOf(query.cropId);
  const words = (query.title ?? '').toLowerCase().split(/[\s,.?]+/);
  // Words of up to three letters are passed over. For 'Yellow spots on leaf', a post titled 'Leaf
  // turning yellow' scores 2, because 'on' is too short and 'spots' is missing.
  const shared = ({ title }: ForumPost) =>
    words.filter((word) => word.length > 3 && title.toLowerCase().includes(word)).length;
  // The request carries a title and no id, so the question itself is left out by its exact title.
  // Equal scores give 0 and fall through to newestFirst.
  const posts = state.forum.posts
    .filter((post) => post.crop === crop && !post.isDeleted && post.title !== query.title)
    .sort((one, other) => shared(other) - shared(one) || newestFirst(one, other));
  return readPage(call, posts);
}

/**
 * Returned, not thrown like a refusal, so the caller gets an ordinary reply and has to look at
 * result.
 */
const refused = {
  result: 'Error',
  message: 'Some irrelevant text detected in title or description',
};

/** What creating and changing a post read alike. */
function readQuestion({ body }: Call) {
  const { cropId } = (body.postContext ?? {}) as { cropId?: string };
  const crop = askedCropOf(cropId);
  // A refusal from here leaves the forum as it was: createPost builds the post before pushing it,
  // and updatePost reads the question before Object.assign runs.
  if (!crop) throw refusal(400, 'A question belongs to a crop');
  const media = body.medias as MediaItem[];
  // Addresses with these schemes mean something only on the device or page that made them, so
  // other readers could not open the picture. A plain path passes.
  if (media.some(({ mediaUrl }) => /^(file|blob|content|data):/.test(mediaUrl))) {
    throw refusal(400, 'A picture is named by its path in the media store');
  }
  return {
    crop,
    title: String(body.title),
    description: String(body.description ?? ''),
    tags: body.tags as string[],
    media,
  };
}

/** The expert's first words to whoever has just asked. */
const firstAnswer: Texts = {
  en: 'Thank you for asking. How old is the crop, and since when do you see this? A photo of the underside of a leaf helps too.',
  hi: 'पूछने के लिए धन्यवाद। फ़सल कितने दिन की है, और यह कब से दिख रहा है? पत्ती के नीचे की फ़ोटो भी भेजें।',
  te: 'అడిగినందుకు ధన్యవాదాలు. పైరు వయసు ఎంత, ఇది ఎప్పటి నుంచి కనిపిస్తోంది? ఆకు కింది భాగం ఫోటో కూడా పెట్టండి.',
  ta: 'கேட்டதற்கு நன்றி. பயிர் வயது எத்தனை நாள், எப்போதிலிருந்து இப்படி உள்ளது? இலையின் அடிப்பக்கப் படமும் அனுப்புங்கள்.',
  kn: 'ಕೇಳಿದ್ದಕ್ಕೆ ಧನ್ಯವಾದ. ಬೆಳೆ ಎಷ್ಟು ದಿನದ್ದು, ಇದು ಯಾವಾಗಿನಿಂದ ಕಾಣುತ್ತಿದೆ? ಎಲೆಯ ಕೆಳಭಾಗದ ಫೋಟೋ ಕೂಡ ಹಾಕಿ.',
};

function createPost(call: Call) {
  const { state, body, user } = call;
  if (isUnwanted(body.title, body.description)) return refused;
  const { forum, settings } = state;
  // The id is drawn from the author and the number of posts so far, such as 'post u1 40' and then
  // 'post u1 41'. Deleted posts stay in the list, so the number does not fall back to one already
  // used.
  const post: ForumPost = {
    id: idOf(`post ${user.id} ${forum.posts.length}`),
    userId: user.id,
    ...readQuestion(call),
    upvotes: [],
    viewedUsers: [],
    postedAt: new Date().toISOString(),
    isDeleted: false,
    isSolved: false,
    position: user.position,
  };
  forum.posts.push(post);
  const expert = userIdOf(people.venkatramana.phone);
  if (user.id !== expert) {
    // The answer is stored at once but dated ahead. commentsOf hides comments whose time has not
    // come, so with a setting of 20 it appears, and enters replyCount, 20 seconds later without a
    // timer.
    forum.comments.push({
      id: idOf(`comment ${post.id} first`),
      postId: post.id,
      userId: expert,
      commentFormat: inLanguage(firstAnswer, post.tags[5] ?? 'en'),
      upvotes: [],
      commentedAt: new Date(Date.now() + settings.expertAnswersAfterSeconds * 1000).toISOString(),
    });
  }
  return { result: 'Success', message: 'Post created' };
}

function updatePost(call: Call) {
  const post = ownPost(call, call.body.id);
  if (isUnwanted(call.body.title, call.body.description)) return refused;
  // Replaces crop, title, description, tags and media together; claps, viewers, date and the
  // solved flag stay.
  Object.assign(post, readQuestion(call));
  return { result: 'Success', message: 'Post updated' };
}

/** Only crops that somebody has asked about; the farmer's own first. */
function getCropFilters({ state, user, language }: Call) {
  const own = user.crops.map(({ key }) => key);
  const asked = new Map<AskedCrop, number>();
  for (const { crop, isDeleted } of state.forum.posts) {
    if (!isDeleted) asked.set(crop, (asked.get(crop) ?? 0) + 1);
  }
  // The bonus lifts the farmer's own crops: one with 3 posts ranks 1003 and stands before a
  // foreign crop with 40. This holds while a foreign crop has fewer than 1000 posts.
  const rank = ([crop, count]: [AskedCrop, number]) =>
    (own.some((key) => key === crop) ? 1000 : 0) + count;
  return [...asked]
    .sort((one, other) => rank(other) - rank(one))
    .slice(0, 12)
    .map(([crop]) => {
      const { id, cropName } = askedCropRecord(crop, language);
      return { id, name: cropName };
    });
}

async function uploadMedia({ body }: Call) {
  const file = body.formFile as File;
  // The file's name decides, not the picture: 'Selfie_01.jpg' gets this message and is not stored.
  if (/selfie/i.test(file?.name)) {
    return {
      message: 'IMAGE_INVALID',
      coginitiveMessage:
        'This looks like a person, not a crop. Please add a photo of the plant, the leaf or the pest.',
    };
  }
  const mediaUrl = await keepUpload('posts', body);
  return { data: [{ mediaUrl, mediaType: file.type.startsWith('video/') ? 'video' : 'image' }] };
}

const path = (name: string) => `ravko-pranel/api/community/${name}`;

/**
 * Shared by both create routes and update-post, so a field added here is required by the three of
 * them.
 */
const questionFields = ['title', 'description', 'tags', 'medias', 'locale', 'postContext'];

export const postRoutes: Route[] = [
  {
    method: 'GET',
    path: path('get-posts'),
    requires: { query: ['pagesize'] },
    reply: getPosts,
  },
  {
    method: 'GET',
    path: path('get-post-by-Id'),
    requires: { query: ['id'] },
    // A deleted post is still found by its id; its record then carries isDeleted as true.
    reply: ({ state, query, language }) => postRecord(state, postNamed(state, query.id), language),
  },
  {
    method: 'GET',
    path: path('get-similar-posts'),
    requires: { query: ['title', 'cropId'] },
    reply: getSimilarPosts,
  },
  {
    method: 'GET',
    path: path('get-is-latest-posts'),
    version: '2.0',
    requires: { query: ['userId', 'fromDate'] },
    // Both dates are compared as text, so fromDate has to come in the same ISO form as postedAt.
    reply: ({ state, query }) => ({
      response: state.forum.posts.some(({ postedAt }) => postedAt > query.fromDate!),
    }),
  },
  {
    method: 'GET',
    path: path('get-rp-filters'),
    requires: { query: ['userId'] },
    reply: getCropFilters,
  },
  {
    method: 'POST',
    path: path('create-post'),
    requires: { body: [...questionFields, 'upVotes', 'viewedUsers', 'replyCount'] },
    reply: createPost,
  },
  {
    method: 'POST',
    path: path('create-offline-post'),
    requires: { body: [...questionFields, 'upVotes', 'viewedUsers', 'replyCount'] },
    reply: createPost,
  },
  {
    method: 'PUT',
    path: path('update-post'),
    requires: { body: ['id', ...questionFields] },
    reply: updatePost,
  },
  {
    method: 'PUT',
    path: path('post-delete'),
    requires: { body: ['postId'] },
    reply: (call) => {
      // The post stays in the list, which keeps the numbering in createPost growing.
      ownPost(call, call.body.postId).isDeleted = true;
    },
  },
  {
    method: 'PUT',
    path: path('update-upvotes'),
    requires: { body: ['postId', 'upvotes', 'isLike'] },
    reply: (call) => clap(postNamed(call.state, call.body.postId), call),
  },
  {
    method: 'PUT',
    path: path('update-viewed-users'),
    requires: { body: ['postId', 'viewedUsers'] },
    reply: ({ state, body, user }) => {
      const post = postNamed(state, body.postId);
      // The caller's own id is added, once at most; the list sent in the body is not read.
      if (!post.viewedUsers.includes(user.id)) post.viewedUsers.push(user.id);
      return { viewedUsers: post.viewedUsers };
    },
  },
  {
    method: 'PUT',
    path: path('update-solved-post'),
    requires: { body: ['postId', 'commentId', 'isSolve'] },
    reply: (call) => {
      // A false isSolve opens the question again, and the unsolved filter of getPosts then lets it
      // through.
      ownPost(call, call.body.postId).isSolved = Boolean(call.body.isSolve);
    },
  },
  {
    method: 'POST',
    path: path('report/post'),
    requires: {
      body: ['postId', 'reportUserId', 'postUserId', 'reportReason', 'reportContext'],
    },
    reply: ({ state, body, user }) => {
      const { reported } = state.forum;
      const { id } = postNamed(state, body.postId);
      // Builds a new list, so a first report needs no entry beforehand. Reporting a post twice
      // repeats its id, which changes nothing for the feed.
      reported.set(user.id, [...(reported.get(user.id) ?? []), id]);
    },
  },
  {
    method: 'POST',
    path: path('upload-post-image'),
    version: '2.0',
    reply: uploadMedia,
  },
  {
    method: 'DELETE',
    path: path('delete-image'),
    requires: { body: ['imageUrl'] },
    reply: () => ({}),
  },
];
