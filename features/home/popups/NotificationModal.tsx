/*
 * Shows a promotional push as a bottom sheet with a title, a text and an optional picture. The
 * picture can be pressed only when the push also carries a store address, and the press hands that
 * address to the caller, which decides how to open it. Visibility is the caller's state too, so
 * closing only reports back.
 */
import { StyleSheet, Text, View } from 'react-native';

import { BottomSheet, IconButton, Touchable, ZUDImage } from '@/components';
import { appStrings } from '@/core/strings';
import { globalStyles } from '@/core/theme';

/** A promotional push that opened the home screen. */
export interface PromotionalPayload {
  title?: string;
  body?: string;
  /**
   * Without a picture there is nothing to press, so an address that comes alone is not offered.
   */
  bigPicture?: string;
  /** `productinfo` is a page of the web store. */
  additionalData?: { productinfo?: string };
}

interface NotificationModalProps {
  notificationData: PromotionalPayload;
  showModalFlag: boolean;
  setShowModalHandler: (isVisible: boolean) => void;
  /**
   * Gets the address alone. The sheet does not close itself on this press, so the caller has to
   * hide it.
   */
  onPromotionBannerPress: (address: string) => void;
}

export function NotificationModal({
  notificationData: { title, body, bigPicture, additionalData },
  showModalFlag,
  setShowModalHandler,
  onPromotionBannerPress,
}: NotificationModalProps) {
  const close = () => setShowModalHandler(false);
  const address = additionalData?.productinfo;
  // False for a missing or empty picture address, which React draws as nothing. The same value
  // decides below whether there is something to wrap in a Touchable.
  const picture = !!bigPicture && <ZUDImage imageUrl={bigPicture} imageStyle={styles.picture} />;
  return (
    <BottomSheet visible={showModalFlag} onClose={close} keepsOpen animation="slide">
      <View style={styles.head}>
        <IconButton icon={{ name: 'close' }} label={appStrings.close} onPress={close} />
        <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
          {title}
        </Text>
      </View>
      <View style={styles.body}>
        <Text style={globalStyles.defaultText}>{body}</Text>
        {address && picture ? (
          <Touchable onPress={() => onPromotionBannerPress(address)} accessibilityLabel={title}>
            {picture}
          </Touchable>
        ) : (
          picture
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingRight: 15 },
  title: { flex: 1 },
  body: { gap: 12, padding: 15 },
  picture: { width: '100%', height: 150 },
});
