/*
 * Offers an update of the app: a bottom sheet shows the message the caller supplies, and its
 * button closes the sheet and then opens the Play Store. The sheet keeps no state of its own, so
 * closing goes through the setter it is given.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { BottomSheet, IconButton, ZUDButton } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { images } from '@/src/assets/images';

import { openPlayStore } from '../appUpdate';

interface UpdateAppModalProps {
  updateMessage: string;
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
}

/** Something was opened that this version of the app doesn't have. */
export function UpdateAppModal({
  updateMessage,
  modalVisible,
  setModalVisible,
}: UpdateAppModalProps) {
  const close = () => setModalVisible(false);
  // Closes first, so the sheet is not left standing when the user returns from the store. If the
  // store fails to open, the error is recorded and the user sees no message.
  const onUpdateAppHandler = () => {
    close();
    // Nothing awaits this promise, so without the catch a failure would be an unhandled rejection.
    openPlayStore().catch((error) => recordErrorHandler(error, 'onUpdateAppHandler'));
  };
  return (
    <BottomSheet visible={modalVisible} onClose={close} keepsOpen animation="slide">
      <IconButton
        icon={{ name: 'close' }}
        label={appStrings.close}
        style={styles.close}
        onPress={close}
      />
      <View style={styles.body}>
        <Image source={images.updateVersionIcon} style={styles.picture} accessible={false} />
        <Text style={[globalStyles.titleStyle, styles.message]}>{updateMessage}</Text>
        <ZUDButton
          id="update"
          title={appStrings.update}
          buttonColor={appColors.sfSecondaryColor}
          onSelect={onUpdateAppHandler}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * Used for both width and height; with "contain" the whole icon fits inside the square.
 */
const side = isNarrowPhone ? 50 : 60;

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  body: { alignItems: 'center', gap: 15, paddingHorizontal: 25, paddingBottom: 25 },
  picture: { width: side, height: side, resizeMode: 'contain' },
  message: { textAlign: 'center' },
});
