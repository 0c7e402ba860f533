import { storage } from '@/platform/storage';

import { handleFirebaseDynamicLink, logDeepLinkDataIntoEvent } from './openingLinks';

const link = (target: string) => `https://app.example/?deepLinkParam=${target}&utm_source=sms`;

beforeEach(async () => {
  await storage.removeMany(await storage.getAllKeys());
  await storage.setJson('sessionDetails', { appOpenSource: 'direct', sessionId: 's' });
});

test('the link that opened the app waits for the signed-in screens, a later one does not', async () => {
  await handleFirebaseDynamicLink(link('news-7'), false);
  await expect(storage.getItem('deepLinkDetails')).resolves.toBeNull();
  await handleFirebaseDynamicLink(link('News-7-a'), true);
  await expect(storage.getJson('deepLinkDetails')).resolves.toMatchObject({
    deepLinkData: { deepLinkType: 'news', deepLinkId: '7-a' },
  });
  await expect(storage.getJson('sessionDetails')).resolves.toEqual({
    appOpenSource: 'firebaseDynamicLink',
    sessionId: 's',
    utmSourceName: 'sms',
    utmMediumName: '',
    utmCampaignName: '',
  });
});

test('the first referrer stays', async () => {
  await handleFirebaseDynamicLink(link('referfriend-first'), true);
  await handleFirebaseDynamicLink(link('referfriend-second'), true);
  await expect(storage.getJson('referredDetails')).resolves.toEqual({ referredUserId: 'first' });
  await expect(storage.getItem('deepLinkDetails')).resolves.toBeNull();
});

test('only a link into the store is left for the home screen', async () => {
  logDeepLinkDataIntoEvent(link('news-7'), true);
  await expect(storage.getItem('hasExternalNavigation')).resolves.toBeNull();
  logDeepLinkDataIntoEvent('https://store.example/products/hoe?deepLinkParam=', true);
  await expect(storage.getItem('hasExternalNavigation')).resolves.toBe('YES');
});
