/*
 * Draws a sheet in a Modal of its own and moves it with one animated offset: 0 is fully open, and
 * the sheet's height is out of sight. Opening, closing, dragging and springing back all work on
 * that offset. The back button, the mask, a long enough drag and a lowered modalVisible end in the
 * same close function, which tells the parent only after the slide has finished. The Modal is
 * visible for as long as the component is mounted, so the parent must unmount it to free the
 * screen.
 */
import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  Modal,
  PanResponder,
  Platform,
  Pressable,
  StyleSheet,
  View,
  type ModalProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { IconButton, KeyboardSpace } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, isNarrowPhone, shadow } from '@/core/theme';
import { ToastHost } from '@/core/toasts';
import { hardwareBack } from '@/platform/hardwareBack';
import { useLatest } from '@/platform/useLatest';

interface BottomModalProps {
  /**
   * Starts the slides. It doesn't show or hide the Modal itself.
   */
  modalVisible?: boolean;
  /** Called with false when the sheet has slid away. */
  setModalVisible?: (isVisible: boolean) => void;
  /**
   * The Modal's own animation, which runs besides the slide of the sheet.
   */
  animationType?: ModalProps['animationType'];
  /**
   * Also sets where the sheet starts from and how far a drag must go to close it.
   */
  height?: number;
  /** How much of the sheet is left in sight when it closes. */
  minClosingHeight?: number;
  openDuration?: number;
  closeDuration?: number;
  /** The sheet can be dragged down, and shows a handle for it. */
  closeOnDragDown?: boolean;
  /** What scrolls in the sheet keeps its own drags. */
  dragFromTopOnly?: boolean;
  closeOnPressMask?: boolean;
  closeOnPressBack?: boolean;
  keyboardAvoidingViewEnabled?: boolean;
  customStyles?: { draggableIcon?: StyleProp<ViewStyle> };
  showCloseIcon?: boolean;
  /**
   * The icon only calls this. To close the sheet, the parent lowers modalVisible here.
   */
  onCloseIconPress?: () => void;
  children?: ReactNode;
}

/**
 * The web has no native animation driver, so the animations run in JavaScript there.
 */
const useNativeDriver = Platform.OS !== 'web';

/** A sheet that slides up from the foot of the screen and leaves what is above it bright. */
export function BottomModal({
  modalVisible = false,
  setModalVisible,
  animationType = 'none',
  height = 290,
  minClosingHeight = 0,
  openDuration = 300,
  closeDuration = 200,
  closeOnDragDown = false,
  dragFromTopOnly = false,
  closeOnPressMask = true,
  closeOnPressBack = true,
  // Android no longer makes room for the keyboard by itself.
  keyboardAvoidingViewEnabled = true,
  customStyles,
  showCloseIcon = false,
  onCloseIconPress,
  children,
}: BottomModalProps) {
  /** How far the sheet stands below its place. */
  const [offset] = useState(() => new Animated.Value(height));
  // With a height of 290 and a minClosingHeight of 40, the sheet stops at 250. finished is false
  // when another animation takes over the offset, such as opening again halfway, and the parent
  // then isn't told that the sheet has closed.
  const close = useLatest(() => {
    const toValue = height - minClosingHeight;
    Animated.timing(offset, { toValue, duration: closeDuration, useNativeDriver }).start(
      ({ finished }) => finished && setModalVisible?.(false),
    );
  });
  // A quarter of the height: at 290 a drag must pass 72.5, so 80 closes the sheet and 60 lets it
  // spring back.
  const closingDrag = useLatest(height / 4);

  // Mounted with modalVisible false, the sheet is already out of sight, yet close still runs and
  // calls setModalVisible(false) after closeDuration.
  useEffect(() => {
    if (!modalVisible) {
      close.current();
      return;
    }
    Animated.timing(offset, { toValue: 0, duration: openDuration, useNativeDriver }).start();
  }, [modalVisible, openDuration, close, offset]);

  const onBack = useLatest(() => {
    if (closeOnPressBack) close.current();
  });
  useEffect(() => hardwareBack.coverScreen(() => onBack.current()), [onBack]);

  // Made once and kept, so its handlers would hold on to the first render's props. That is why
  // they reach close and closingDrag through refs.
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_event, { dy }) => {
        // Only downward drags count. A negative dy would lift the sheet above its place.
        if (dy > 0) offset.setValue(dy);
      },
      onPanResponderRelease: (_event, { dy }) => {
        if (dy > closingDrag.current) close.current();
        else Animated.spring(offset, { toValue: 0, useNativeDriver }).start();
      },
    }),
  );

  // The mask comes before the sheet and so lies under it. The drag handlers go either on the whole
  // sheet or on the handle alone, and on neither without closeOnDragDown. The Modal covers the
  // app's own views, so it needs a ToastHost inside for toasts to be seen.
  return (
    <Modal
      visible
      transparent
      animationType={animationType}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onBack.current()}
    >
      <KeyboardSpace enabled={keyboardAvoidingViewEnabled} style={styles.layer}>
        <Pressable
          style={styles.mask}
          focusable={false}
          accessibilityLabel={appStrings.close}
          onPress={() => closeOnPressMask && close.current()}
        />
        <Animated.View
          {...(closeOnDragDown && !dragFromTopOnly && panHandlers)}
          style={[styles.sheet, { height, transform: [{ translateY: offset }] }]}
        >
          {closeOnDragDown && (
            <View {...(dragFromTopOnly && panHandlers)} style={styles.handle} testID="dragHandle">
              <View style={[styles.bar, customStyles?.draggableIcon]} />
            </View>
          )}
          {showCloseIcon && (
            <IconButton
              icon={{ name: 'close' }}
              label={appStrings.close}
              size={isNarrowPhone ? 24 : 26}
              onPress={onCloseIconPress}
              testID="closeSheet"
              style={styles.close}
            />
          )}
          {children}
        </Animated.View>
      </KeyboardSpace>
      <ToastHost />
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end' },
  mask: { position: 'absolute', inset: 0 },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    backgroundColor: appColors.white,
    ...shadow(20),
  },
  handle: { height: 24, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 40, height: 5, borderRadius: 3, backgroundColor: appColors.silver },
  close: { position: 'absolute', top: 4, right: 6, zIndex: 1 },
});
