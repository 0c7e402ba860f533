import { logEventsIntoExternalSource } from '@/core/analytics';
import { deployment } from '@/core/config/deployment';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { addToLaunchRecord } from '@/core/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { getParametersFromDeepLinkUrl, getQueryParamsFromFirebaseDynamicLink } from '@/core/utils';
import { setLaunchLinkWork } from '@/navigation';
import { dynamicLinks } from '@/platform/firebase';
import { linking } from '@/platform/linking';
import { storage } from '@/platform/storage';

type LinkParameters = Readonly<Record<string, string | undefined>>;

const arrival = (openedApp: boolean) => (openedApp ? 'background' : 'foreground');

/** Remembers for all events of this run that a link led here, and of which campaign. */
function tagLaunch(appOpenSource: string, link: LinkParameters) {
  addToLaunchRecord({
    appOpenSource,
    utmSourceName: link.utm_source ?? '',
    utmMediumName: link.utm_medium ?? '',
    utmCampaignName: link.utm_campaign ?? '',
  });
}

/** A link into the web store. The home screen opens what it leads to. */
export function logDeepLinkDataIntoEvent(url: string, openedApp: boolean): void {
  try {
    const link = getParametersFromDeepLinkUrl(url);
    // With this value it is the target of a dynamic link, which is handled as such.
    if (!link || link.deepLinkParam) return;
    startAndForget(storage.setItem('hasExternalNavigation', 'YES'));
    tagLaunch('deepLink', link);
    void logEventsIntoExternalSource(
      'mobile_app_deeplink',
      null,
      link.deepLinkPrefix,
      arrival(openedApp),
      null,
      link,
    );
  } catch (error) {
    recordErrorHandler(error, 'logDeepLinkDataIntoEvent');
  }
}

/** The first farmer who referred this one gets the thanks: a later link changes nothing. */
async function rememberReferrer(referredUserId: string) {
  if ((await storage.getItem('referredDetails')) === null) {
    await storage.setJson('referredDetails', { referredUserId });
  }
}

/**
 * Records a dynamic link. One that opened the app is parked until a farmer is signed in; one that
 * arrives later is routed by the signed-in screens.
 */
export async function handleFirebaseDynamicLink(url: string, openedApp: boolean): Promise<void> {
  try {
    const link = getQueryParamsFromFirebaseDynamicLink(url);
    tagLaunch('firebaseDynamicLink', link);
    void logEventsIntoExternalSource(
      'mobile_app_firebase_deeplink',
      null,
      link.deepLinkType,
      arrival(openedApp),
      null,
      link,
    );
    if (link.deepLinkType === 'referfriend') await rememberReferrer(link.deepLinkId);
    else if (openedApp) await storage.setJson('deepLinkDetails', { deepLinkData: link });
  } catch (error) {
    recordErrorHandler(error, 'handleFirebaseDynamicLink');
  }
}

/** A short link was tapped, and she waits for what it names. */
function tellLostLink(error: unknown) {
  recordErrorHandler(error, 'getInitialLink');
  showToaster(appStrings.errorboundarycommonmessage, 'LONG', 'TOP', 'ERROR');
}

async function getFirebaseDynamicLinkDetailsOnBackground() {
  try {
    const link = await dynamicLinks.getInitialLink().catch(tellLostLink);
    if (link) await handleFirebaseDynamicLink(link.url, true);
    else await storage.removeItem('deepLinkDetails');
  } catch (error) {
    recordErrorHandler(error, 'getFirebaseDynamicLinkDetailsOnBackground');
  }
}

/** Records the links that open the app or reach it. Returns the way to stop. */
export function watchOpeningLinks(): () => void {
  linking.getInitialUrl().then(
    (url) => url && logDeepLinkDataIntoEvent(url, true),
    (error) => recordErrorHandler(error, 'logDeepLinkDataIntoEvent'),
  );
  const stopAppLinks = linking.subscribe((url) => logDeepLinkDataIntoEvent(url, false));

  dynamicLinks.setShortLinks(deployment.shortLinksUrl);
  setLaunchLinkWork(getFirebaseDynamicLinkDetailsOnBackground());
  const stopDynamicLinks = dynamicLinks.onLink(
    ({ url }) => void handleFirebaseDynamicLink(url, false),
    tellLostLink,
  );

  return () => {
    stopAppLinks();
    stopDynamicLinks();
  };
}
