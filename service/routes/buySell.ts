/*
 * Plays the marketplace: ads with their comments, claps, views and bookmarks, all held in the
 * memory of the service's state. The table of routes at the end ties each path to the fields it
 * requires and to a function that makes the reply. Those functions look up the stored ad or
 * comment, check its owner where only the owner may change it, and then change the record in
 * place. Reads go the other way: they filter the stored records, cut out a page and add the
 * author's profile and the reader's language on the way out. No route here sets its access, so
 * each one needs a signed-in user.
 */
import { randomUUID } from 'node:crypto';

import type {
  AdAuthor,
  AdComment,
  AdData,
  AdLocationDetails,
  AdMentionUser,
} from '@/features/classifieds/types';

import { refusal, type Call, type Route } from '../frame';
import { keepUpload } from '../mediaStore';
import { categoryRecords, fieldRecords } from '../state/adKinds';
import type { StoredAd, StoredComment } from '../state/ads';
import { nearestPlace } from '../state/places';
import { badgeRecord } from './identity/records';

const success = { result: 'Success', message: '' };

/**
 * Looked up at each reading and not stored with the ad, so a changed profile shows on old ads and
 * comments too. An id without a user ends the whole call with 404, even if it is just one entry of
 * a list.
 */
function authorOf({ state }: Call, userId: string): AdAuthor {
  const user = state.identity.users.get(userId);
  if (!user) throw refusal(404, 'There is no such user');
  return {
    firstName: user.firstName,
    lastName: user.lastName,
    profilePic: user.profilePic,
    badgesData: badgeRecord(user.badge),
    detailedLocationInfo: {
      district: user.address?.district ?? '',
      state: user.address?.state ?? '',
    },
    createdAt: user.createdAt,
    userType: user.userType,
    description: user.description,
  };
}

/** The seller has filled in a form in her language, and others read it in theirs. */
function translateFields({ subCatId, additionalInfo }: StoredAd, language: string) {
  const fields = fieldRecords(subCatId, language) ?? [];
  // The stored value is matched against the option ids of the field with the same key, and a match
  // gives the title in the reader's language. What the seller typed freely matches no option and
  // stays as it was stored, as does the label of an unknown field.
  return additionalInfo.map((entry) => {
    const field = fields.find(({ fieldKey }) => fieldKey === entry.key);
    const option = field?.options.find(({ id }) => id === entry.value);
    return {
      ...entry,
      label: field?.fieldLabel ?? entry.label,
      selectedValue: option?.title ?? entry.selectedValue,
    };
  });
}

/**
 * Makes a new object, so the translated fields never get into the stored ad.
 */
const toAdData = (call: Call, ad: StoredAd): AdData => ({
  ...ad,
  additionalInfo: translateFields(ad, call.language),
  users: [authorOf(call, ad.userId)],
});

/**
 * A deleted ad is answered like one that never existed. The comparison is strict, so an id sent as
 * a number finds nothing.
 */
function findAd({ state }: Call, id: unknown): StoredAd {
  const ad = state.classifieds.ads.find((other) => other.id === id && !other.isDeleted);
  if (!ad) throw refusal(404, 'There is no such ad');
  return ad;
}

/**
 * Takes the id from the body, so it suits only routes that require commentId there.
 */
function findComment({ state, body }: Call): StoredComment {
  const comment = state.classifieds.comments.find(({ id }) => id === body.commentId);
  if (!comment) throw refusal(404, 'There is no such comment');
  return comment;
}

/**
 * Call it before the first change: it throws, and whatever was changed by then would stay.
 */
function mustBeOwn({ user }: Call, userId: string) {
  if (userId !== user.id) throw refusal(403, 'This belongs to somebody else');
}

/** The wanted ads, newest first, as one page. */
function pageOf(call: Call, isWanted: (ad: StoredAd) => boolean) {
  const { query, state } = call;
  // Some routes spell the parameters with a capital and some without. A missing, zero or
  // unreadable number falls back to ten ads and the first page, which is what the routes without
  // paging get before they cut their list to five.
  const size = Number(query.pageSize || query.pagesize) || 10;
  const page = Number(query.pageNum || query.pagenum) || 1;
  // Filtering comes before slicing, so pages are counted in wanted ads: page 2 of size 10 takes
  // the matches 11 to 20. The order is that of the stored list, and a page past the end is empty.
  return state.classifieds.ads
    .filter((ad) => !ad.isDeleted && isWanted(ad))
    .slice((page - 1) * size, page * size)
    .map((ad) => toAdData(call, ad));
}

/**
 * Looks for the search text anywhere in the title, the tags or the chosen values, ignoring case.
 * An empty search is part of every text, so it lets all ads through.
 */
const isMatch = (ad: StoredAd, search: string) =>
  [ad.title, ...ad.tags, ...ad.additionalInfo.map(({ selectedValue }) => selectedValue)].some(
    (text) => text.toLowerCase().includes(search.trim().toLowerCase()),
  );

/**
 * The list is separated by commas, and an empty one sets no limit. Entries aren't trimmed, so "a,
 * b" doesn't allow "b".
 */
const allows = (list: string, value: string) => !list || list.split(',').includes(value);

/**
 * Taking the id out first keeps it from being there twice: a second clap by the same user leaves
 * the count as it was. The result is a new list with the id at its end, or without it.
 */
const withMember = (ids: string[], id: string, isIn: boolean) => [
  ...ids.filter((other) => other !== id),
  ...(isIn ? [id] : []),
];

function createAd({ state, body, user }: Call) {
  // The cast checks nothing; the route has only made sure that its required fields are there.
  // Picking the fields by name keeps a body from setting the id, the owner or the counts.
  const { catId, subCatId, price, media, tags, title, contactDetails, additionalInfo } =
    body as unknown as StoredAd;
  // Put at the front, because the readers rely on the list being newest first and don't sort it.
  state.classifieds.ads.unshift({
    id: randomUUID(),
    userId: user.id,
    catId,
    subCatId,
    price,
    media,
    tags,
    views: [],
    claps: [],
    bookmarks: [],
    replyCount: 0,
    title,
    contactDetails,
    additionalInfo,
    isSold: false,
    isDeleted: false,
    dontDisturb: Boolean(body.dontDisturb),
    createdAt: new Date().toISOString(),
  });
  return success;
}

function updateAd(call: Call) {
  const ad = findAd(call, call.body.id);
  mustBeOwn(call, ad.userId);
  const { price, media, title, contactDetails, additionalInfo, isSold, dontDisturb } =
    call.body as unknown as StoredAd;
  // These six are replaced together, and one that the body leaves out becomes undefined. Only
  // dontDisturb keeps its old value when it isn't sent. Category and tags can't be changed here.
  Object.assign(ad, { price, media, title, contactDetails, additionalInfo, isSold });
  if (dontDisturb !== undefined) ad.dontDisturb = dontDisturb;
  return success;
}

/** Degrees come as text. */
function describePlace({ body }: Call): Record<keyof AdLocationDetails, unknown> {
  const { latitude, longitude } = body as { latitude: number; longitude: number };
  // The names are those of the nearest known place, while lat and lon repeat the point that was
  // asked for.
  const { village, county, district, state, country, postcode } = nearestPlace(
    latitude,
    longitude,
  ).address;
  return {
    lat: String(latitude),
    lon: String(longitude),
    displayName: [village, county, district, state, postcode].join(', '),
    address: { district, state, country, postcode },
  };
}

/**
 * Whole words in any case: "Casino" is refused, "casinos" is not.
 */
const unwanted = /\b(lottery|casino|betting)\b/i;
/**
 * Returned and not thrown, so it goes out as a normal reply with status 200; the caller has to
 * look at its result.
 */
const moderationRefusal = {
  result: 'Error',
  message: 'Some irrelevant text detected while creation.Please change comment',
};

function createComment(call: Call) {
  const { state, body, user } = call;
  const ad = findAd(call, body.postId);
  if (unwanted.test(String(body.comment))) return moderationRefusal;
  state.classifieds.comments.push({
    id: randomUUID(),
    adId: ad.id,
    userId: user.id,
    commentFormat: String(body.commentFormat),
    commentedAt: new Date().toISOString(),
    upvotes: [],
  });
  // The count is kept on the ad and not worked out from the comments, so adding and deleting must
  // both adjust it.
  ad.replyCount += 1;
  return success;
}

function updateComment(call: Call) {
  const comment = findComment(call);
  mustBeOwn(call, comment.userId);
  if (unwanted.test(String(call.body.comment))) return moderationRefusal;
  comment.commentFormat = String(call.body.commentFormat);
  return success;
}

function deleteComment(call: Call) {
  const comment = findComment(call);
  mustBeOwn(call, comment.userId);
  const { classifieds } = call.state;
  classifieds.comments = classifieds.comments.filter((other) => other !== comment);
  findAd(call, comment.adId).replyCount -= 1;
  return success;
}

/**
 * In the order of writing, since new comments are put at the end. The ad's id is left out of the
 * reply.
 */
const readComments = (call: Call): AdComment[] =>
  call.state.classifieds.comments
    .filter(({ adId }) => adId === call.query.postId)
    .map(({ adId: _adId, ...comment }) => ({
      ...comment,
      users: [authorOf(call, comment.userId)],
    }));

/** The seller and everybody who has commented. */
function readMentionUsers(call: Call): AdMentionUser[] {
  const ad = findAd(call, call.query.postId);
  const writers = readComments(call).map(({ userId }) => userId);
  // The set drops repeats and keeps the first place of each id, so the seller leads. With seller
  // A, comments by B, C and B, and B calling, the reply names A and C.
  return [...new Set([ad.userId, ...writers])]
    .filter((id) => id !== call.user.id)
    .map((id) => {
      const { firstName, lastName, profilePic } = authorOf(call, id);
      return { id, name: `${firstName} ${lastName}`.trim(), profilepic: profilePic };
    });
}

/**
 * The first call fixes the method and where the required fields are looked for, the second makes
 * the route. A missing field is refused with 400 before the reply function runs. A PUT that
 * carries its fields in the address needs route('PUT', 'query') instead of the short form.
 */
const route =
  (method: Route['method'], part: 'query' | 'body') =>
  (path: string, fields: string[], reply: Route['reply']): Route => ({
    method,
    path: `buy-sell/api/${path}`,
    requires: { [part]: fields },
    reply,
  });
const get = route('GET', 'query');
const post = route('POST', 'body');
const put = route('PUT', 'body');

export const buySellRoutes: Route[] = [
  get('category/get-categories', [], ({ language }) => categoryRecords(language)),
  get('category/get-subcategory-metadata', ['subCatId'], ({ query, language }) => {
    const metaData = fieldRecords(query.subCatId!, language);
    // A subcategory without fields gives an empty list, not an error.
    return metaData ? [{ metaData }] : [];
  }),

  get('actions/get-post-ads', ['pageNum', 'pageSize'], (call) =>
    pageOf(
      call,
      (ad) =>
        allows(call.query.categoryId!, ad.catId) && isMatch(ad, call.query.searchCriteria ?? ''),
    ),
  ),
  get('actions/get-post-ads-by-filters', ['pagenum', 'pagesize'], (call) => {
    // The language here is a filter on the seller's contact details, not the language of the
    // reply. For isSold only "false" has an effect and hides sold ads; any other value shows both
    // kinds.
    const { categories, subCategories, language, isSold } = call.query;
    return pageOf(
      call,
      (ad) =>
        allows(categories!, ad.catId) &&
        allows(subCategories!, ad.subCatId) &&
        allows(language!, ad.contactDetails.language) &&
        (isSold !== 'false' || !ad.isSold),
    );
  }),
  get('actions/get-post-adbookmarks-by-userId', ['pageNum', 'pageSize', 'userId'], (call) =>
    pageOf(call, ({ bookmarks }) => bookmarks.includes(call.user.id)),
  ),
  get('actions/get-post-ads-by-userId', ['pageNum', 'pageSize', 'id'], (call) =>
    pageOf(call, ({ userId }) => userId === call.query.id),
  ),
  get('actions/get-post-ad-by-Id', ['id'], (call) => toAdData(call, findAd(call, call.query.id))),
  get('posts/get-latestpostads-by-subcatid', ['subCatId', 'postId', 'userId'], (call) =>
    pageOf(
      call,
      ({ id, subCatId, userId }) =>
        subCatId === call.query.subCatId && id !== call.query.postId && userId !== call.user.id,
    ).slice(0, 5),
  ),
  get('posts/get-latest-postads-homescreen', ['userId'], (call) =>
    pageOf(call, ({ isSold }) => !isSold).slice(0, 5),
  ),

  post('posts/create-ads', ['catId', 'subCatId', 'media', 'title', 'contactDetails'], createAd),
  put('actions/update-post-ad', ['id', 'media', 'title', 'contactDetails'], updateAd),
  route('PUT', 'query')('actions/delete-post-ad-by-Id', ['id'], (call) => {
    const ad = findAd(call, call.query.id);
    mustBeOwn(call, ad.userId);
    // The record stays in the list with its comments; the mark is what hides it from searches and
    // lookups.
    ad.isDeleted = true;
    return success;
  }),
  post('posts/get-ads-location', ['userId', 'longitude', 'latitude'], describePlace),
  post('posts/upload-ad-image', ['formFile'], async ({ body }) => ({
    data: [
      {
        mediaUrl: await keepUpload('ads', body),
        mediaType: (body.formFile as File).type.startsWith('video/') ? 'video' : 'image',
      },
    ],
  })),
  // The store keeps what was uploaded for as long as the service runs; nothing lists it any more.
  route('DELETE', 'body')('posts/delete-ad-image', ['imageUrl'], () => success),

  put('actions/update-ad-upclaps', ['postId', 'isLike'], (call) => {
    const ad = findAd(call, call.body.postId);
    // The body is JSON, so isLike is expected as true or false; the text "false" would count as a
    // clap.
    ad.claps = withMember(ad.claps, call.user.id, Boolean(call.body.isLike));
    return { upVotes: ad.claps };
  }),
  put('actions/update-viewed-ad-users', ['postId'], (call) => {
    const ad = findAd(call, call.body.postId);
    // Each user is kept once, however often she opens the ad.
    ad.views = withMember(ad.views, call.user.id, true);
    return { viewedUsers: ad.views };
  }),
  route('PUT', 'query')(
    'actions/update-post-adbookmark',
    ['postId', 'userId', 'isbookmark'],
    (call) => {
      const ad = findAd(call, call.query.postId);
      // Parameters of the address are text, so the value is compared with "true"; Boolean would
      // also accept "false". The bookmark belongs to the user of the token, whatever userId says.
      ad.bookmarks = withMember(ad.bookmarks, call.user.id, call.query.isbookmark === 'true');
      return { bookmarks: ad.bookmarks };
    },
  ),

  get('comments/get-ads-comments-by-postId', ['postId'], readComments),
  get('posts/get-ad-user-tags', ['postId'], readMentionUsers),
  post('comments/create-ad-comment', ['postId', 'comment', 'commentFormat'], createComment),
  put('comments/update-ad-comment', ['commentId', 'comment', 'commentFormat'], updateComment),
  put('comments/delete-ad-comment-by-Id', ['commentId'], deleteComment),
  put('comments/update-comments-upclaps', ['commentId', 'isLike'], (call) => {
    const comment = findComment(call);
    comment.upvotes = withMember(comment.upvotes, call.user.id, Boolean(call.body.isLike));
    return { upVotes: comment.upvotes };
  }),
];
