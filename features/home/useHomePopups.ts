/*
 * Decides which of the home screen's popups stand open and what closes them. Promotion, alert,
 * campaign and update go through useShownFor, which compares the present occasion with the one
 * last closed, while the location popup has a plain flag raised by a timer. The occasions come
 * from the navigation params and from the store, and the campaign's fetch is started at mount.
 * Each popup is handed back as a pair of its visibility and its setter.
 */
import { useEffect, useState } from 'react';

import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchInAppNotificationApi } from '@/features/people';

import { canShowCampaign } from './popups/InAppModal';
import { callPressHandler } from './taps';

interface HomeParams {
  promotionalPayload?: object;
  alertPayload?: { popupTitle: string; popupDescription: string };
  notificationContext?: 'updateApp' | 'supportCall';
}

/** Shown whenever something new comes, hidden when the farmer closes it. */
function useShownFor(occasion: unknown) {
  // The occasion that was closed, compared by identity. With A closed, redraws keep it hidden;
  // when B comes, this is emptied during the render and B shows. A coming back after B shows again
  // too.
  const [closed, setClosed] = useState<unknown>();
  if (occasion !== closed && closed !== undefined) setClosed(undefined);
  const isShown = occasion !== undefined && occasion !== closed;
  return [isShown, (isVisible: boolean) => setClosed(isVisible ? undefined : occasion)] as const;
}

const locationAfterMs = 1000;

/** Which of the home screen's popups show. */
export function useHomePopups(params: HomeParams) {
  const { promotionalPayload, alertPayload, notificationContext } = params;
  const dispatch = useAppDispatch();
  const hasJustSignedIn = useAppSelector(({ auth }) => auth.userOnboarded);
  const asksForLocation = useAppSelector(
    ({ auth }) => auth.appSettings.additionalSettings?.enableLocationPopup,
  );
  const campaign = useAppSelector(({ alerts }) => alerts.inAppNotification);
  // A missing campaign, one that may not show and a falsy id all become undefined, which
  // useShownFor takes as no occasion.
  const campaignId = (campaign && canShowCampaign(campaign) && campaign.id) || undefined;
  const [isLocationShown, setIsLocationShown] = useState(false);

  useEffect(() => {
    startAndForget(dispatch(fetchInAppNotificationApi()));
  }, [dispatch]);

  useEffect(() => {
    if (!hasJustSignedIn) return;
    const timer = setTimeout(() => setIsLocationShown(true), locationAfterMs);
    return () => clearTimeout(timer);
  }, [hasJustSignedIn]);

  useEffect(() => {
    if (notificationContext === 'supportCall') callPressHandler();
    // Each push that asks for the call is one of its own.
  }, [params, notificationContext]);

  // The params object itself is the occasion for an update, so new params with the same context
  // open that popup again after it was closed.
  return {
    campaign,
    promotion: useShownFor(promotionalPayload),
    alert: useShownFor(alertPayload),
    inApp: useShownFor(campaignId),
    update: useShownFor(notificationContext === 'updateApp' ? params : undefined),
    location: [
      isLocationShown && !!asksForLocation && !!hasJustSignedIn,
      setIsLocationShown,
    ] as const,
  };
}
