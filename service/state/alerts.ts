/*
 * Works out a user's alerts anew at each call from the forum, the ads, the followers and two fixed
 * messages. Each source gives `News` rows, and `alertsOf` joins them, drops what is too old, not
 * yet due or the user's own doing, sorts the rest and turns it into records. The alerts themselves
 * are not stored; only the ids of opened ones are, so an alert must get the same id at each call
 * to stay away.
 */
import type { UserAlert } from '@/features/people/types';

import { inLanguage, type Texts } from '../languages';

import type { ServiceState } from './index';
import { followersOf, type ServiceUser } from './identity';
import { daysAgo, idOf } from './ids';

export interface AlertBook {
  /** Ids of alerts that were opened. */
  deleted: Set<string>;
  /** Ids of users who have answered the campaign. */
  doneWithCampaign: Set<string>;
}

export const createAlertBook = (): AlertBook => ({
  deleted: new Set(),
  doneWithCampaign: new Set(),
});

interface News {
  type: UserAlert['type'];
  /**
   * ISO time in UTC. Times are compared and sorted as text, which works only while all sources
   * write the same form.
   */
  at: string;
  /** Whose doing it was. */
  by?: string;
  /**
   * For news of an ad this holds the id of the ad.
   */
  postId?: string;
  commentId?: string;
  title?: string;
  message?: string;
}

const hour = 3_600_000;
/**
 * Takes parts of an hour: 0.5 adds 1,800,000 ms, so 10:00 becomes 10:30.
 */
const after = (time: string, hours: number) =>
  new Date(new Date(time).getTime() + hours * hour).toISOString();

function newsOfForum({ forum }: ServiceState, user: ServiceUser): News[] {
  const follows = (id: string) => user.following.includes(id);
  const authors = new Map(forum.posts.map((post) => [post.id, post.userId]));
  const comments = forum.comments.flatMap(
    ({ id, postId, userId, commentFormat, commentedAt }): News[] => {
      // One comment gives at most one alert, and a mention goes before authorship. The brackets
      // keep an id from matching inside a longer one.
      const type = commentFormat.includes(`(${user.id})`)
        ? 'user-mention'
        : authors.get(postId) === user.id
          ? 'comment'
          : 'followercomment';
      // Comments by followed users count for 0.2 days, which is 4.8 hours.
      if (type === 'followercomment' && (!follows(userId) || commentedAt < daysAgo(0.2))) return [];
      return [{ type, at: commentedAt, by: userId, postId, commentId: id }];
    },
  );
  const posts = forum.posts
    .filter(({ isDeleted }) => !isDeleted)
    .flatMap(({ id, userId, postedAt, upvotes }): News[] => {
      if (follows(userId)) return [{ type: 'followerpost', at: postedAt, by: userId, postId: id }];
      // A post gives one clap alert however many voted. It names the first voter other than the
      // author.
      const [first] = upvotes.filter((other) => other !== user.id);
      if (userId !== user.id || !first) return [];
      // Votes are bare user ids without a time, so half an hour after posting is used. Until then
      // `alertsOf` holds the alert back as not yet due.
      return [{ type: 'clap', at: after(postedAt, 0.5), by: first, postId: id }];
    });
  return [...comments, ...posts];
}

const newsOfAds = ({ classifieds }: ServiceState, user: ServiceUser): News[] =>
  classifieds.comments.flatMap(({ id, adId, userId, commentFormat, commentedAt }): News[] => {
    const ad = classifieds.ads.find((other) => other.id === adId);
    const isMentioned = commentFormat.includes(`(${user.id})`);
    // If the ad isn't found, only a mention still gives an alert.
    if (!isMentioned && ad?.userId !== user.id) return [];
    const type = isMentioned ? 'ad-user-mention' : 'ad-comment';
    return [{ type, at: commentedAt, by: userId, postId: adId, commentId: id }];
  });

const rainTitle: Texts = {
  en: 'Rain is expected from Thursday',
  hi: 'गुरुवार से बारिश की संभावना',
  te: 'గురువారం నుంచి వర్ష సూచన',
  ta: 'வியாழன் முதல் மழை எதிர்பார்க்கப்படுகிறது',
  kn: 'ಗುರುವಾರದಿಂದ ಮಳೆ ನಿರೀಕ್ಷೆ',
};

const rainText: Texts = {
  en: 'Pick the cotton that has opened and keep it dry. Put off spraying until two days after the rain.',
  hi: 'खिली हुई कपास चुन लें और सूखी जगह रखें। छिड़काव बारिश के दो दिन बाद करें।',
  te: 'విచ్చుకున్న పత్తిని తీసి పొడి చోట ఉంచండి. వర్షం తగ్గిన రెండు రోజుల తర్వాతే మందు కొట్టండి.',
  ta: 'வெடித்த பருத்தியைப் பறித்து உலர்ந்த இடத்தில் வையுங்கள். மழை நின்று இரண்டு நாட்களுக்குப் பிறகு மருந்து தெளியுங்கள்.',
  kn: 'ಅರಳಿದ ಹತ್ತಿಯನ್ನು ಬಿಡಿಸಿ ಒಣಗಿದ ಜಾಗದಲ್ಲಿಡಿ. ಮಳೆ ನಿಂತ ಎರಡು ದಿನಗಳ ನಂತರ ಸಿಂಪಡಿಸಿ.',
};

const termsTitle: Texts = {
  en: 'We have made the terms of use easier to read',
  hi: 'उपयोग की शर्तें अब पढ़ने में आसान हैं',
  te: 'వినియోగ నిబంధనలు ఇప్పుడు సులువుగా చదవవచ్చు',
  ta: 'பயன்பாட்டு விதிமுறைகள் இப்போது எளிதாகப் படிக்கலாம்',
  kn: 'ಬಳಕೆಯ ನಿಯಮಗಳನ್ನು ಈಗ ಸುಲಭವಾಗಿ ಓದಬಹುದು',
};

/**
 * The times move along with the present, so these two don't grow too old. They have no post,
 * comment or user, so the type alone tells their ids apart: a second `Text` would share the id of
 * the first.
 */
const newsForAll = (language: string, origin: string): News[] => [
  {
    type: 'Text',
    at: daysAgo(0.15),
    title: inLanguage(rainTitle, language),
    message: inLanguage(rainText, language),
  },
  {
    type: 'Url',
    at: daysAgo(0.3),
    title: inLanguage(termsTitle, language),
    message: `${origin}identity/terms?lang=${language}`,
  },
];

/**
 * Followers are set two days apart: 0.4, 2.4 and 4.4 days ago. A fourth, at 6.4, falls outside
 * `KEPT_DAYS`.
 */
const newsOfFollowers = ({ identity }: ServiceState, user: ServiceUser): News[] =>
  followersOf(identity, user.id).map(({ id }, index) => ({
    type: 'follower',
    at: daysAgo(0.4 + 2 * index),
    by: id,
  }));

const KEPT_DAYS = 6;

/** What has happened around a user lately and wasn't opened yet, the newest first. */
export function alertsOf(state: ServiceState, user: ServiceUser, origin: string): UserAlert[] {
  const [oldest, now] = [daysAgo(KEPT_DAYS), new Date().toISOString()];
  return [
    ...newsOfForum(state, user),
    ...newsOfAds(state, user),
    ...newsOfFollowers(state, user),
    ...newsForAll(user.language, origin),
  ]
    .filter(({ at, by }) => at >= oldest && at <= now && by !== user.id)
    .sort((one, other) => other.at.localeCompare(one.at))
    .map(({ type, by, title, message, postId, commentId }) => {
      // The most exact subject names the alert: the comment, else the post, else the user.
      const id = idOf(`alert ${user.id} ${type} ${commentId ?? postId ?? by ?? ''}`);
      return {
        id,
        notificationId: id,
        type,
        firstName: by ? (state.identity.users.get(by)?.firstName ?? '') : '',
        title: title ?? '',
        message: message ?? '',
        postId: postId ?? null,
        commentId: commentId ?? null,
      };
    })
    .filter(({ id }) => !state.alerts.deleted.has(id));
}
