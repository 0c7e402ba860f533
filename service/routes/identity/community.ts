/*
 * Serves what ties members to one another: following, finding farmers nearby or by name,
 * invitations, the referral ranking and badges. Following is the one change made here and goes
 * through update, which checks that the caller owns the account; the rest are GET routes made by
 * read. These work out their replies on each request from the users and referrals in
 * state.identity, so no count or rank is stored that could fall behind. People are passed on as
 * personRecord gives them, except in the ranking, which picks its own fields.
 */
import type {
  Badge,
  FellowFarmer,
  Farmer,
  InvitedUsers,
  NextBadge,
  ReferralCampaign,
  ReferralRanks,
} from '@/features/account/types';

import { userNamed, type Call, type Route } from '../../frame';
import { inLanguage, type Texts } from '../../languages';
import { followersOf, type IdentityState, type ServiceUser } from '../../state/identity';
import { daysAgo } from '../../state/ids';
import { distanceKm } from '../../state/places';

import { update } from './account';
import { badgeLevels, badgeRecord, personRecord } from './records';

const userAsked = ({ state, query }: Call) => userNamed(state, query.userId);

/**
 * Keeps the order of the ids and skips those without a user, so a stale id in a list does no harm.
 */
const usersOf = ({ users }: IdentityState, ids: string[]): ServiceUser[] =>
  ids.flatMap((id) => users.get(id) ?? []);

function follow({ state, body, user }: Call) {
  const other = userNamed(state, body.followingUserId).id;
  // The id is taken out before it may be added, so following somebody twice leaves one entry, and
  // a false isFollow simply removes it.
  user.following = user.following.filter((id) => id !== other);
  if (body.isFollow) user.following.push(other);
}

const MOST_FELLOW_FARMERS = 10;

/** Those whom the farmer does not follow yet, the nearest first. */
function fellowFarmers(call: Call): FellowFarmer[] {
  const { state, query } = call;
  const user = userAsked(call);
  // Missing coordinates, or zero for both, fall back on the position saved with the user. Both
  // sources give longitude first.
  const [longitude, latitude] =
    Number(query.latitude) || Number(query.longitude)
      ? [Number(query.longitude), Number(query.latitude)]
      : user.position;
  const distance = ({ position }: ServiceUser) =>
    distanceKm({ latitude, longitude }, { latitude: position[1], longitude: position[0] });
  // The values are copied into an array, so sorting leaves the users themselves in their order.
  // Users without an address are passed over, since there would be no place to show; if just the
  // village is missing, the place is the state alone.
  return [...state.identity.users.values()]
    .filter(({ id, address }) => id !== user.id && address && !user.following.includes(id))
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, MOST_FELLOW_FARMERS)
    .map((other) => ({
      ...personRecord(other),
      place: [other.address?.village, other.address?.state].filter(Boolean).join(', '),
    }));
}

function searchUsers({ state, query }: Call): Farmer[] {
  const name = query.userName!.trim().toLowerCase();
  const size = Number(query.pagesize) || 10;
  const start = (Math.max(Number(query.pagenum) || 1, 1) - 1) * size;
  // Filtering comes before the cut, so pages count matches and not users: page 2 of size 10 starts
  // at the eleventh match. First and last name are joined, so a search may run across both. An
  // empty name matches everybody.
  return [...state.identity.users.values()]
    .filter(({ id }) => id !== query.userId)
    .filter(({ firstName, lastName }) => `${firstName} ${lastName}`.toLowerCase().includes(name))
    .slice(start, start + size)
    .map(personRecord);
}

const referralSteps: { image: string; content: Texts }[] = [
  {
    image: 'referral/share.png',
    content: {
      en: 'Share your invitation with farmers you know.',
      hi: 'अपने जान-पहचान के किसानों को न्योता भेजें।',
      te: 'మీకు తెలిసిన రైతులకు ఆహ్వానం పంపండి.',
      ta: 'உங்களுக்குத் தெரிந்த விவசாயிகளுக்கு அழைப்பை அனுப்புங்கள்.',
      kn: 'ನಿಮಗೆ ಪರಿಚಯವಿರುವ ರೈತರಿಗೆ ಆಹ್ವಾನ ಕಳುಹಿಸಿ.',
    },
  },
  {
    image: 'referral/join.png',
    content: {
      en: 'They install the app and sign in with their number.',
      hi: 'वे ऐप लगाकर अपने नंबर से लॉगिन करें।',
      te: 'వారు యాప్ ఇన్‌స్టాల్ చేసి, తమ నంబర్‌తో లాగిన్ అవుతారు.',
      ta: 'அவர்கள் செயலியை நிறுவி, தங்கள் எண்ணில் உள்நுழைவார்கள்.',
      kn: 'ಅವರು ಆ್ಯಪ್ ಹಾಕಿಕೊಂಡು ತಮ್ಮ ಸಂಖ್ಯೆಯಿಂದ ಲಾಗಿನ್ ಆಗುತ್ತಾರೆ.',
    },
  },
  {
    image: 'referral/earn.png',
    content: {
      en: 'You climb the ranking and can win farm tools.',
      hi: 'आपकी रैंक बढ़ती है और आप खेती के औज़ार जीत सकते हैं।',
      te: 'మీ ర్యాంక్ పెరుగుతుంది, వ్యవసాయ పనిముట్లు గెలుచుకోవచ్చు.',
      ta: 'உங்கள் தரவரிசை உயரும்; விவசாயக் கருவிகளை வெல்லலாம்.',
      kn: 'ನಿಮ್ಮ ಸ್ಥಾನ ಏರುತ್ತದೆ, ಕೃಷಿ ಉಪಕರಣ ಗೆಲ್ಲಬಹುದು.',
    },
  },
];

const referralRules: Texts = {
  en: 'A friend counts once, after the first sign-in with a new mobile number.',
  hi: 'नए मोबाइल नंबर से पहली बार लॉगिन करने पर एक दोस्त एक ही बार गिना जाता है।',
  te: 'కొత్త మొబైల్ నంబర్‌తో మొదటిసారి లాగిన్ అయ్యాక, ఒక్కో మిత్రుడు ఒక్కసారే లెక్కకు వస్తారు.',
  ta: 'புதிய மொபைல் எண்ணில் முதல் முறை உள்நுழைந்த பிறகு, ஒரு நண்பர் ஒரு முறை மட்டுமே கணக்கிடப்படுவார்.',
  kn: 'ಹೊಸ ಮೊಬೈಲ್ ಸಂಖ್ಯೆಯಿಂದ ಮೊದಲ ಬಾರಿ ಲಾಗಿನ್ ಆದ ನಂತರ, ಒಬ್ಬ ಸ್ನೇಹಿತ ಒಮ್ಮೆ ಮಾತ್ರ ಲೆಕ್ಕಕ್ಕೆ ಬರುತ್ತಾರೆ.',
};

function invitedUsers(call: Call): InvitedUsers {
  const { identity } = call.state;
  const { id } = userAsked(call);
  // Only recorded referrals are counted here; the number in invitedEarlier, which the ranking
  // adds, has no entries that could be listed.
  const invited = identity.referrals.filter(({ by }) => by === id);
  // Each referral is looked up by itself, so that its date stays with its user. One whose user is
  // not found still counts, but has no entry in userData.
  return {
    infoImageUrl: 'referral/banner.png',
    invitedUsersCount: invited.length,
    steps: referralSteps.map(({ image, content }) => ({
      image,
      content: inLanguage(content, call.language),
    })),
    disClaimer: inLanguage(referralRules, call.language),
    userData: invited.flatMap(({ userId, at }) =>
      usersOf(identity, [userId]).map((user) => ({ ...personRecord(user), createdOn: at })),
    ),
  };
}

/**
 * A function and not a constant, so daysAgo runs at each request. The negative number stands for a
 * day ahead, which leaves 30.5 days between start and end.
 */
const campaign = (): ReferralCampaign => ({
  name: 'Harvest Festival: bring your friends',
  status: 'ACTIVE',
  campaginStartAt: daysAgo(12),
  campaignEndAt: daysAgo(-18.5),
  media: ['referral/winners.png'],
});

/**
 * Somebody with 4 earlier invitations and 3 recorded referrals has 7.
 */
const invitedCount = ({ referrals }: IdentityState, user: ServiceUser): number =>
  user.invitedEarlier + referrals.filter(({ by }) => by === user.id).length;

function referralRanks(call: Call): ReferralRanks {
  const { identity } = call.state;
  const own = userAsked(call);
  // Those who invited nobody are dropped before ranks are given. Equal counts still get different
  // ranks: 9, 5 and 5 become 1, 2 and 3, and the two equals keep the order of the users map.
  const ranked = [...identity.users.values()]
    .map((user) => ({ user, count: invitedCount(identity, user) }))
    .filter(({ count }) => count > 0)
    .sort((one, other) => other.count - one.count)
    .map((entry, index) => ({ ...entry, rank: index + 1 }));
  // Ranks are given before the top is cut off, so a user in place 57 still learns her rank; 0
  // means that she has invited nobody. She is found by object identity, so userNamed has to give
  // the very object that the map holds.
  return {
    topResults: ranked.slice(0, Number(call.query.topRanks) || 10).map(({ user, count, rank }) => ({
      referredUserId: user.id,
      rank,
      profilePic: user.profilePic,
      referredFirstName: user.firstName,
      referredLastName: user.lastName,
      state: user.address?.state ?? '',
      invitedUsersCount: count,
    })),
    participatedCount: ranked.length,
    specificUserRank: ranked.find(({ user }) => user === own)?.rank ?? 0,
    specificUserFirstName: own.firstName,
    specificUserLastName: own.lastName,
    specificUserprofilePic: own.profilePic,
    specificUserState: own.address?.state ?? '',
    specificUserInvitedCount: invitedCount(identity, own),
  };
}

/** "#" is the number that the next level asks for. */
const badgeSteps: Texts[] = [
  {
    en: 'Answer # questions of other farmers',
    hi: 'दूसरे किसानों के # सवालों के जवाब दें',
    te: 'తోటి రైతుల # ప్రశ్నలకు సమాధానం ఇవ్వండి',
    ta: 'மற்ற விவசாயிகளின் # கேள்விகளுக்குப் பதிலளியுங்கள்',
    kn: 'ಇತರ ರೈತರ # ಪ್ರಶ್ನೆಗಳಿಗೆ ಉತ್ತರಿಸಿ',
  },
  {
    en: 'Bring # friends to the app',
    hi: '# दोस्तों को ऐप से जोड़ें',
    te: '# మంది మిత్రులను యాప్‌లో చేర్చండి',
    ta: '# நண்பர்களைச் செயலியில் சேர்த்துவிடுங்கள்',
    kn: '# ಸ್ನೇಹಿತರನ್ನು ಆ್ಯಪ್‌ಗೆ ಸೇರಿಸಿ',
  },
];

const badgeOffer: Texts = {
  en: '5% off on seeds for as long as you hold the badge.',
  hi: 'जब तक बैज आपके पास है, बीजों पर 5% की छूट।',
  te: 'బ్యాడ్జ్ ఉన్నంత కాలం విత్తనాలపై 5% తగ్గింపు.',
  ta: 'பதக்கம் இருக்கும் வரை விதைகளுக்கு 5% தள்ளுபடி.',
  kn: 'ಬ್ಯಾಡ್ಜ್ ಇರುವವರೆಗೆ ಬೀಜಗಳ ಮೇಲೆ 5% ರಿಯಾಯಿತಿ.',
};

function nextBadge(call: Call): NextBadge {
  const { badge } = userAsked(call);
  // Without a badge the next level is the first, at index 0; the holder of the first badge moves
  // on to index 1.
  const next = badge ? badgeLevels.indexOf(badge) + 1 : 0;
  // Whoever holds the last badge gets no steps and no offer.
  if (next >= badgeLevels.length) return { stepsForNextBadge: [], offerDetails: '' };
  // The order matches badgeSteps: answers first, then friends. Index 0 asks for 10 answers and 2
  // friends, index 1 for 30 and 5, index 2 for 90 and 8.
  const counts = [10 * 3 ** next, 2 + 3 * next];
  return {
    stepsForNextBadge: badgeSteps.map((step, index) =>
      inLanguage(step, call.language).replace('#', String(counts[index])),
    ),
    offerDetails: inLanguage(badgeOffer, call.language),
  };
}

/**
 * Where no version is given, the route carries undefined for it.
 */
const read = (
  action: string,
  query: string[],
  reply: (call: Call) => Farmer[] | Badge[] | object,
  version?: string,
): Route => ({
  method: 'GET',
  path: `identity/api/users/${action}`,
  version,
  requires: { query },
  reply,
});

/**
 * Being made by update, the follow route also requires userId in the body, although its list does
 * not name it.
 */
export const communityRoutes: Route[] = [
  update('update-user-followers', ['followingUserId', 'isFollow'], follow),
  read(
    'get-follower-users',
    ['userId'],
    ({ state, query }) => followersOf(state.identity, query.userId!).map(personRecord),
    '2.0',
  ),
  read(
    'get-following-users',
    ['userId'],
    (call) => usersOf(call.state.identity, userAsked(call).following).map(personRecord),
    '2.0',
  ),
  read('get-fellow-users', ['userId', 'latitude', 'longitude'], fellowFarmers),
  read('search-users', ['userName', 'userId', 'pagenum', 'pagesize'], searchUsers),
  read('get-invited-users', ['userId'], invitedUsers),
  read('get-user-badges', [], () => badgeLevels.map(badgeRecord)),
  read('get-user-badge-Info', ['userId'], nextBadge),
  read('get-campaign-details', [], campaign),
  read('get-user-referal-ranks', ['startDate', 'endDate', 'userId', 'topRanks'], referralRanks),
];
