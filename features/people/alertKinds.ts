/*
 * Turns an alert of the inbox into its headline and into what happens on a press. `getAlertTitle`
 * and `openAlert` both look the type up in one table through `findKind`, so a new type needs a
 * single entry there. An entry leads to a post, an advert, the followers, a web page or a text on
 * the inbox itself. The caller hands in the means for this as a `Way`, and a failure while opening
 * is recorded, not passed on.
 */
import { recordErrorHandler } from '@/core/errors';
import type { navigate as navigateAnywhere } from '@/core/navigation';
import { appStrings, type StringKey } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { isWebAddress } from '@/core/utils';

import { openAdUnlessGone } from './openUnlessGone';
import type { UserAlert } from './types';

interface Way {
  /** The inbox's own: a slow network may answer after she has left. */
  navigate: typeof navigateAnywhere;
  /** Shows a text on the inbox itself. */
  showText: (text: { title: string; description: string }) => void;
}

interface AlertKind {
  /** What somebody did; without it the alert brings a headline. */
  deed?: StringKey;
  /**
   * May return a promise; `openAlert` waits for it, so a rejection is recorded there.
   */
  open: (alert: UserAlert, way: Way) => Promise<void> | void;
}

const openPost: AlertKind['open'] = ({ postId, commentId }, { navigate }) =>
  navigate('CommunityReply', {
    postId: postId ?? '',
    showEditButton: false,
    navFrom: 'Home',
    focusCommentField: false,
    commentId: commentId ?? null,
  });

/**
 * The navigation is handed over as a callback, so the advert's screen opens only if
 * `openAdUnlessGone` calls it.
 */
const openAd: AlertKind['open'] = ({ postId, commentId }, { navigate }) =>
  openAdUnlessGone(postId ?? '', () =>
    navigate('SingleAd', {
      paramAdId: postId ?? '',
      navFrom: 'HOME',
      showComments: true,
      commentId: commentId ?? null,
      showRelatedAds: true,
    }),
  );

function openPage({ title, message }: UserAlert, { navigate }: Way) {
  const address = (message ?? '').trim().replace(/^www\./i, 'https://www.');
  if (isWebAddress(address)) navigate('Browser', { title: title ?? '', webUrl: address });
  else showToaster(appStrings.errorboundarybrowser, 'LONG', 'TOP', 'ERROR');
}

/** By the service's names, which are compared as they stand. */
const userAlertTypes: Readonly<Record<string, AlertKind>> = {
  comment: { deed: 'answered', open: openPost },
  clap: { deed: 'clapped', open: openPost },
  follower: {
    deed: 'followingyou',
    open: (_alert, { navigate }) => navigate('Follow', { defaultTabCode: 'followerTab' }),
  },
  followerpost: { deed: 'followerpost', open: openPost },
  followercomment: { deed: 'newanswer', open: openPost },
  'user-mention': { deed: 'mentionedincomment', open: openPost },
  'ad-comment': { deed: 'commentedtoad', open: openAd },
  'ad-user-mention': { deed: 'mentionedinadcomment', open: openAd },
  Text: {
    open: ({ title, message }, { showText }) =>
      showText({ title: title ?? '', description: message ?? '' }),
  },
  Url: { open: openPage },
};

/**
 * `hasOwn` keeps a type such as `constructor` from finding what every object inherits.
 */
const findKind = (type: string): AlertKind | undefined =>
  Object.hasOwn(userAlertTypes, type) ? userAlertTypes[type] : undefined;

export function getAlertTitle({ type, firstName, title }: UserAlert): string {
  const deed = findKind(type)?.deed;
  // Without a first name, `trim` takes away the space and the deed stands alone. Unknown types and
  // those without a deed show the alert's own title.
  return deed ? `${firstName ?? ''} ${appStrings[deed]}`.trim() : (title ?? '');
}

/** Opens what the alert speaks of. One of a type that this version doesn't know opens nothing. */
export async function openAlert(alert: UserAlert, way: Way): Promise<void> {
  try {
    // Without this `await`, a rejected promise would slip past the `catch`.
    await findKind(alert.type)?.open(alert, way);
  } catch (error) {
    recordErrorHandler(error, 'onAlertPress');
  }
}
