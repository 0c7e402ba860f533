/*
 * Makes links that bring people into the app, and accepts a few records that it answers without
 * keeping. A short link holds its own target: one route encodes link type and id into the code,
 * and the share route decodes the code and redirects to the store with the target in
 * `deepLinkParam`. No table stands between the two, so both sides must use the same encoding.
 */
import type { Call, Route } from '../../frame';
import { inLanguage, type Texts } from '../../languages';

const invitation: Texts = {
  en: 'I use Quorvia for my farm: crop advice, market prices and inputs in one app. Join me!',
  hi: 'मेरी खेती में Quorvia बहुत काम आता है: फ़सल सलाह, मंडी भाव और खाद-बीज एक ही ऐप में। आप भी जुड़ें!',
  te: 'నా వ్యవసాయానికి Quorvia వాడుతున్నాను: పంట సలహాలు, మార్కెట్ ధరలు, విత్తనాలు, ఎరువులు అన్నీ ఒకే యాప్‌లో. మీరూ చేరండి!',
  ta: 'என் விவசாயத்துக்கு Quorvia பயன்படுத்துகிறேன்: பயிர் ஆலோசனை, சந்தை விலை, இடுபொருட்கள் எல்லாம் ஒரே செயலியில். நீங்களும் சேருங்கள்!',
  kn: 'ನನ್ನ ಕೃಷಿಗೆ Quorvia ಬಳಸುತ್ತೇನೆ: ಬೆಳೆ ಸಲಹೆ, ಮಾರುಕಟ್ಟೆ ದರ, ಬೀಜ-ಗೊಬ್ಬರ ಎಲ್ಲವೂ ಒಂದೇ ಆ್ಯಪ್‌ನಲ್ಲಿ. ನೀವೂ ಸೇರಿ!',
};

/** It carries what it leads to, so that it outlives the service. */
const shortLink = ({ query, user, origin }: Call) => ({
  shortUrl: `${origin}share/${Buffer.from(`${query.linkType}-${query.linkId}`).toString('base64url')}`,
  ...(query.linkType === 'ReferFriend' && { smsContent: inLanguage(invitation, user.language) }),
});

/** A record that the service takes note of and gives nothing back for. */
const note = (path: string, body: string[], access?: Route['access']): Route => ({
  method: 'POST',
  path: `identity/api/${path}`,
  access,
  requires: { body },
  // The empty object is the whole answer; the body's fields are listed as required but not stored
  // here.
  reply: () => ({}),
});

export const sharedRoutes: Route[] = [
  {
    method: 'GET',
    path: 'identity/api/users/get-dynamic-short-url',
    version: '3.0',
    requires: { query: ['linkId', 'linkType', 'linkFormat', 'isDeepLinkRequired', 'userId'] },
    reply: shortLink,
  },
  {
    method: 'GET',
    path: 'share/:code',
    access: 'none',
    // Who doesn't have the app comes to the store.
    reply: ({ context, origin }) => {
      // For type `ReferFriend` and id `7`, the code decodes to `ReferFriend-7`. The base64url
      // alphabet has no slash, so a code stays within one path segment.
      const target = Buffer.from(context.req.param('code') ?? '', 'base64url').toString();
      // Encoding keeps an ampersand or hash in the target from ending the parameter early.
      return context.redirect(`${origin}store?deepLinkParam=${encodeURIComponent(target)}`);
    },
  },
  note('deeplink/create-deep-link', ['linkId', 'linkType', 'linkName', 'deepLinkUrl']),
  note('deeplink/create-deep-link-history', ['linkId', 'accessedBy']),
  note('users/log-user-network-info', ['deviceId', 'userId', 'location'], 'apiKey'),
  note('users/register-user-activity', [], 'apiKey'),
  {
    method: 'POST',
    path: 'identity/api/users/log-user-device-info',
    access: 'apiKey',
    requires: { body: ['userId', 'deviceId', 'signedIn', 'deviceModal', 'source'] },
    // Derived from the device alone: `a1` gives `device-a1` at every call.
    reply: ({ body }) => ({ userDeviceInfoId: `device-${body.deviceId}` }),
  },
];
