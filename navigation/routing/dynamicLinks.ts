/*
 * Opens the screens that dynamic links name, by two ways in. A link that arrives while the app
 * runs is parsed and opened directly; one that started the app is read from storage once
 * waitForLaunchLink has finished. Both meet in one function, which reports the link, looks up its
 * row and opens the result. Errors are recorded and not thrown on.
 */
import { createDeepLinkHistoryApi } from '@/core/calls';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { getSession } from '@/core/state/session';
import { getQueryParamsFromFirebaseDynamicLink, type DeepLinkData } from '@/core/utils';
import type { DynamicLink } from '@/platform/firebase';
import { storage } from '@/platform/storage';

import { waitForLaunchLink } from '../launchLink';
import { dynamicLinkTypes } from './dynamicLinkTypes';
import { open } from './open';
import { findRow, toUpdate } from './opening';

const parkedLinkKey = 'deepLinkDetails';

/** Tells the service that a link was opened, and opens what it names. */
export function navigateUsingFirebaseDynamicLinkData({
  deepLinkType,
  deepLinkId,
}: Pick<DeepLinkData, 'deepLinkType' | 'deepLinkId'>) {
  try {
    const { userId, accessToken } = getSession();
    // Not awaited, so a slow history request doesn't hold up the screen.
    startAndForget(() => createDeepLinkHistoryApi(deepLinkId, userId, accessToken));
    const row = findRow(dynamicLinkTypes, deepLinkType);
    open(row ? row(deepLinkId) : toUpdate(), 'firebaseDynamicLink');
  } catch (error) {
    recordErrorHandler(error, 'navigateUsingFirebaseDynamicLinkData');
  }
}

/** A link that arrives while the signed-in app runs. */
export function handleFirebaseDynamicLinkOnForeground(link: DynamicLink | null | undefined) {
  try {
    const data = link && getQueryParamsFromFirebaseDynamicLink(link.url);
    if (data) navigateUsingFirebaseDynamicLinkData(data);
  } catch (error) {
    recordErrorHandler(error, 'handleFirebaseDynamicLinkOnForeground');
  }
}

/** The link that started the app. */
export async function handleFirebaseDynamicLinkOnBackground() {
  try {
    await waitForLaunchLink();
    const stored = await storage.getItem(parkedLinkKey);
    if (!stored) return;
    const { deepLinkData } = JSON.parse(stored) as { deepLinkData: DeepLinkData };
    // Removed before the screen opens, so that a failure while opening can't bring the same link
    // back at the next start.
    await storage.removeItem(parkedLinkKey);
    navigateUsingFirebaseDynamicLinkData(deepLinkData);
  } catch (error) {
    recordErrorHandler(error, 'handleFirebaseDynamicLinkOnBackground');
  }
}
