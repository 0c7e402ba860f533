/*
 * Puts a yes-or-no question about a deletion on a card in the middle of the screen. Yes runs
 * `onSubmit`; No and the cross both run `onClose`. Nothing is deleted or hidden here: the parent
 * acts on the callback and then turns `showModal` off.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles, shadow } from '@/core/theme';
import { images } from '@/src/assets/images';

import { IconButton } from '../buttons/IconButton';
import { ZUDButton } from '../buttons/ZUDButton';
import { Overlay } from './Overlay';

/**
 * Both callbacks come without arguments about what is to be deleted, so the parent must remember
 * the item for as long as the dialog is open. With an empty `message` only the picture and the
 * buttons are shown.
 */
interface ZUDAlertModalProps {
  showModal?: boolean;
  message?: string;
  onSubmit?: () => void;
  onClose?: () => void;
}

/** Some questions have a space before their mark, which must not start a line of its own. */
const keepMarkOnLine = (question: string) => question.replace(/ \?$/, '\u00A0?');

/** Asks before something is deleted. Only its buttons and its cross answer. */
export function ZUDAlertModal({
  showModal = false,
  message = '',
  onSubmit,
  onClose,
}: ZUDAlertModalProps) {
  // `Overlay` gets neither `onBackButton` nor `onPressBeside`, which is what makes the back button
  // and the backdrop inert. The buttons stand outside the scroll view, so they stay in reach
  // however long the question is. The cross comes last in the card to lie above the scrolling
  // content.
  return (
    <Overlay visible={showModal}>
      <View style={styles.layer}>
        <View style={styles.card}>
          <ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
            <Image
              source={images.deleteVectorImg}
              resizeMode="contain"
              style={styles.picture}
              accessible={false}
            />
            {!!message && (
              <Text style={[globalStyles.header3Style, styles.message]}>
                {keepMarkOnLine(message)}
              </Text>
            )}
          </ScrollView>
          <View style={styles.buttons}>
            <ZUDButton
              id="confirm"
              title={appStrings.yes}
              onSelect={onSubmit}
              buttonColor={appColors.sfSecondaryColor}
              disableLeafCurve
              btnStyle={styles.button}
            />
            <ZUDButton
              id="deny"
              title={appStrings.no}
              onSelect={onClose}
              disableLeafCurve
              btnStyle={styles.button}
            />
          </View>
          <IconButton
            icon={{ name: 'close' }}
            label={appStrings.close}
            onPress={onClose}
            size={26}
            color={appColors.disableText}
            style={styles.close}
          />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The card leaves 30 free on each side until it reaches its widest: a window of 360 gives 300,
 * while one of 600 would give 540 and is held at 420. The width is worked out once, when the
 * module loads.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: deviceDimensions.deviceWidth - 60,
    maxWidth: 420,
    maxHeight: '92%',
    paddingHorizontal: 20,
    paddingBottom: 10,
    borderRadius: 20,
    backgroundColor: appColors.white,
    ...shadow(20),
  },
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', paddingTop: 20 },
  picture: { width: 200, height: 200 },
  message: { marginVertical: 10, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
  // The cross itself stands 15 from both edges.
  close: { position: 'absolute', top: 6, right: 6 },
});
