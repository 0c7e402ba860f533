/*
 * Composes the home screen from the search entry, the list, an indicator for a pending store link
 * and the popups. One hook supplies a shown flag and a setter for each popup, while the route's
 * params bring the content of the promotion and the alert. Answers to a promotion or a campaign
 * hide the popup before they are carried out. The location sheet waits until no campaign is shown,
 * so those two don't overlap.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertModal, ZUDOverlayIndicator, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { openWebPage } from '@/core/utils';
import { SearchBand, SearchDoor } from '@/features/shop';
import { hardwareBack } from '@/platform/hardwareBack';

import { getUpdateTexts } from '../appUpdate';
import { onModalActionHandler } from '../campaign';
import { HomeList } from '../components/HomeList';
import { InAppModal } from '../popups/InAppModal';
import { LocationAccessModal } from '../popups/LocationAccessModal';
import { NotificationModal, type PromotionalPayload } from '../popups/NotificationModal';
import { UpdateAppModal } from '../popups/UpdateAppModal';
import { followStoreLinks } from '../storeLinks';
import { onAppExit, openSearch } from '../taps';
import { useHomeLoading } from '../useHomeLoading';
import { useHomePopups } from '../useHomePopups';

/** What every farmer sees first. */
export default function Home({ route }: ScreenProps<'Home'>) {
  // The route may come without params; the empty object lets the payload checks below read them
  // directly.
  const params = route.params ?? {};
  const [isLinkPending, setIsLinkPending] = useState(false);
  const popups = useHomePopups(params);
  useHomeLoading();

  // The function that followStoreLinks returns becomes the cleanup of the effect, so unmounting
  // ends the subscription. The empty list makes it start once for each mount.
  useEffect(() => followStoreLinks(setIsLinkPending), []);
  // Bound to focus and not to mounting, because this screen can stay mounted under others, where
  // Back must not ask about leaving the app. Without useCallback the effect would unsubscribe and
  // subscribe again on each render.
  useFocusEffect(useCallback(() => hardwareBack.subscribe(onAppExit), []));

  // The setters go to the popups as they are, so a popup that closes itself changes the same flag
  // that is read here.
  const [isPromotionShown, showPromotion] = popups.promotion;
  const [isAlertShown, showAlert] = popups.alert;
  const [isCampaignShown, showCampaign] = popups.inApp;
  const [isUpdateShown, showUpdate] = popups.update;
  const [isLocationShown, showLocation] = popups.location;

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      <SearchBand>
        <SearchDoor onOpen={openSearch} />
      </SearchBand>
      <View style={styles.page}>
        <HomeList />
        {isLinkPending && (
          <ZUDOverlayIndicator iconSize="large" iconColor={appColors.sfPrimaryColor} />
        )}
      </View>
      {params.promotionalPayload && (
        <NotificationModal
          notificationData={params.promotionalPayload as PromotionalPayload}
          showModalFlag={isPromotionShown}
          setShowModalHandler={showPromotion}
          onPromotionBannerPress={(address) => {
            // The sheet leaves its closing to this handler, and without this line it would still
            // be open on return from the page.
            showPromotion(false);
            openWebPage(address);
          }}
        />
      )}
      {params.alertPayload && (
        <AlertModal
          alertData={{
            title: params.alertPayload.popupTitle,
            description: params.alertPayload.popupDescription,
          }}
          modalVisible={isAlertShown}
          setModalVisible={showAlert}
        />
      )}
      {isCampaignShown && popups.campaign && (
        <InAppModal
          key={popups.campaign.id}
          notificationData={popups.campaign}
          visibleFlag
          onPressHandler={(campaign, action, product) => {
            // Runs for 'ACT' and 'CNL' alike, since the modal does not hide itself. Once the flag
            // is false, a location sheet that has been waiting can appear.
            showCampaign(false);
            onModalActionHandler(campaign, action, product);
          }}
        />
      )}
      {isUpdateShown && (
        <UpdateAppModal
          updateMessage={getUpdateTexts().updateAlertMessage}
          modalVisible
          setModalVisible={showUpdate}
        />
      )}
      {isLocationShown && !isCampaignShown && (
        <LocationAccessModal modalVisible setModalVisible={showLocation} />
      )}
    </ZUDScreen>
  );
}

/**
 * Gives the list and the indicator the height that is left beside the search band.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
