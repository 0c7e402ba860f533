/*
 * Serves a user's alerts and the campaign shown inside the app. The count and the pages are drawn
 * from the same list, made afresh by ownAlerts for each request. Two sets in state.alerts remember
 * what the user has done: deleted takes the ids of cleared alerts, and doneWithCampaign takes user
 * ids, after which getCampaign has nothing more to show that user.
 */
import type { InAppNotification } from '@/features/people/types';

import { userNamed, type Call, type Route } from '../../frame';
import { inLanguage, type Texts } from '../../languages';
import { alertsOf } from '../../state/alerts';
import { catalogue } from '../../state/catalogue';
import { idOf } from '../../state/ids';

const ownAlerts = ({ state, query, origin }: Call) =>
  alertsOf(state, userNamed(state, query.userId), origin);

function pageOfAlerts(call: Call) {
  // Missing values mean page 1 with 10 alerts; page 2 of that size starts at index 10.
  const size = Number(call.query.pagesize) || 10;
  const start = (Math.max(Number(call.query.pagenum) || 1, 1) - 1) * size;
  return ownAlerts(call).slice(start, start + size);
}

const campaignTitle: Texts = {
  en: 'Good seed is half the harvest',
  hi: 'अच्छा बीज, आधी फ़सल',
  te: 'మంచి విత్తనం, సగం పంట',
  ta: 'நல்ல விதை, பாதி விளைச்சல்',
  kn: 'ಒಳ್ಳೆಯ ಬೀಜ, ಅರ್ಧ ಬೆಳೆ',
};

const look: Texts = { en: 'Have a look', hi: 'देखें', te: 'చూడండి', ta: 'பாருங்கள்', kn: 'ನೋಡಿ' };

/** The campaign of the kind that the settings name, until the user has answered it. */
function getCampaign({ state, query, language, origin }: Call): InAppNotification {
  const type = state.settings.inAppCampaign;
  // An id of null is the reply for no campaign, both when the settings name none and when this
  // user has answered.
  if (!type || state.alerts.doneWithCampaign.has(String(query.userId))) return { id: null };
  const [post] = state.forum.posts;
  // The details of all five kinds are built before one is picked, so the forum needs a first post
  // and the catalogue a first entry whichever kind is set.
  const details: Record<typeof type, Partial<InAppNotification>> = {
    type_1: { redirectLink: 'ravkoPranel', handleName: post!.id, mediaUrl: 'banners/forum.png' },
    type_2: { redirectLink: `${origin}store/collections/seeds`, mediaUrl: 'banners/seeds.png' },
    type_3: { handleName: 'seeds', mediaUrl: 'banners/harvestOffers.png' },
    type_4: { handleName: 'seeds' },
    type_5: { handleName: catalogue[0]!.handle },
  };
  return {
    id: idOf(`campaign ${type}`),
    notificationCriteriaId: idOf('criteria seeds'),
    type,
    title: inLanguage(campaignTitle, language),
    buttonText: inLanguage(look, language),
    ...details[type],
  };
}

export const alertRoutes: Route[] = [
  {
    method: 'GET',
    path: 'identity/api/users/get-user-notifications-count',
    requires: { query: ['userId'] },
    reply: (call) => ({ notificationsCount: ownAlerts(call).length }),
  },
  {
    method: 'GET',
    path: 'identity/api/users/get-user-notifications',
    version: '2.0',
    requires: { query: ['userId', 'pagenum', 'pagesize'] },
    reply: pageOfAlerts,
  },
  {
    // An opened push clears its alert with the app's key, the inbox with the user's token.
    method: 'DELETE',
    path: 'identity/api/users/delete-notification',
    access: 'either',
    requires: { query: ['notificationId'] },
    reply: ({ state, query }) => {
      // The id goes into a set, so clearing the same alert twice changes nothing.
      state.alerts.deleted.add(query.notificationId!);
      return {};
    },
  },
  {
    method: 'GET',
    path: 'identity/api/InApp/inapp-notifications-by-userId',
    requires: { query: ['userId'] },
    reply: getCampaign,
  },
  {
    method: 'POST',
    path: 'identity/api/InApp/create-appNotifications-activity',
    requires: {
      body: ['notificationCriteriaId', 'notificationId', 'userId', 'notificationAction'],
    },
    reply: ({ state, user }) => {
      // The action itself is not read: whatever the user did with the campaign ends it.
      state.alerts.doneWithCampaign.add(user.id);
      return {};
    },
  },
];
