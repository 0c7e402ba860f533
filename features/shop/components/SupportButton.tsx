/*
 * Floats a round button over the bottom right corner of its parent and opens the customer care
 * modal from it. The modal offers a phone call and a WhatsApp chat, and each handler logs the tap
 * before it tries to leave the app. Whether anything shows at all hangs on the `userSupport`
 * setting in the store.
 */
import { useState } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';

import { CustomerCareModal, IconButton } from '@/components';
import { deployment } from '@/core/config/deployment';
import { recordErrorHandler } from '@/core/errors';
import { getStoreState, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, shadow } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { callSupport } from '@/core/utils';
import { linking } from '@/platform/linking';

import { logShopEvent } from '../productEvents';

const logTap = (name: string) => logShopEvent('home_customer_floating_icon', name, 'click');

/** The floating way to customer care, where the service offers it. `style` lets it step aside. */
export function SupportButton({ style }: { style: Animated.WithAnimatedValue<ViewStyle> }) {
  const isOffered = useAppSelector(({ auth }) => auth.appSettings.additionalSettings?.userSupport);
  const [isOpen, setIsOpen] = useState(false);
  // Stands after both hooks, since React needs the same hooks in the same order on each render.
  if (!isOffered) return null;

  const onMissedCallPressHandler = async () => {
    logTap('missedCall');
    try {
      // The modal closes only once this has resolved. After a failure it stays open, so that she
      // can try again or take WhatsApp instead.
      await callSupport();
      setIsOpen(false);
    } catch (error) {
      recordErrorHandler(error, 'onMissedCallPressHandler');
    }
  };
  const whatsAppPressHandler = async () => {
    logTap('whatsApp');
    // Read at the moment of the tap, so these settings cause no render. The defaults fill in for
    // undefined only, not for null.
    const {
      whatsAppMobileNumber = deployment.whatsAppMobileNumber,
      whatsAppInitialMessage = 'Hi',
    } = getStoreState()?.auth.appSettings.additionalSettings ?? {};
    // The text becomes a value in the link's query, so signs such as `&` must be escaped: "Hi &
    // bye" goes out as "Hi%20%26%20bye".
    const message = encodeURIComponent(whatsAppInitialMessage);
    try {
      await linking.open(`whatsapp://send?phone=+91${whatsAppMobileNumber}&text=${message}`);
    } catch {
      // The phone has nothing that opens it.
      showToaster(appStrings.notewhatsappnotinstalled, 'LONG', 'TOP', 'NOTE');
    }
    // Reached after a failure too, because the catch above ends in a toast and throws nothing on.
    setIsOpen(false);
  };
  return (
    <>
      <Animated.View style={[styles.corner, style]}>
        <IconButton
          icon={{ name: 'support-agent' }}
          label={appStrings.contactus}
          testID="userSupport"
          color={appColors.white}
          style={styles.button}
          onPress={() => {
            logTap('floating');
            setIsOpen(true);
          }}
        />
      </Animated.View>
      <CustomerCareModal
        showModal={isOpen}
        onPhonePress={() => void onMissedCallPressHandler()}
        onWhatsAppPress={() => void whatsAppPressHandler()}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 15, bottom: 15 },
  button: {
    width: 46,
    height: 46,
    borderRadius: 23,
    backgroundColor: appColors.sfPrimaryColor,
    ...shadow(6),
  },
});
