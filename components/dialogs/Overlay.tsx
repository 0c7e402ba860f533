import { useEffect, useState, type ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { ToastHost } from '@/core/toasts';
import { hardwareBack } from '@/platform/hardwareBack';
import { useLatest } from '@/platform/useLatest';

import { SecondTapShield } from '../screen/SecondTapShield';
import { useIsScreenInFront } from '../screen/useIsScreenInFront';
import { useIsTabShown } from '../tabs/useIsTabShown';

interface OverlayProps {
  visible: boolean;
  /** Without it the back button does nothing. */
  onBackButton?: () => void;
  /** Without it a press beside the content does nothing. */
  onPressBeside?: () => void;
  animation?: 'slide' | 'fade';
  /** For pictures and videos: nothing of the app shines through. */
  isDark?: boolean;
  /** What fills the window lets presses through (`pointerEvents: 'box-none'`). */
  children?: ReactNode;
}

/**
 * The window of every dialog and viewer: it darkens the app and reaches behind the system's bars. It
 * covers no other screen, which a push may have opened meanwhile, and no other tab: it waits with its own.
 */
export function Overlay(props: OverlayProps) {
  // Most are never opened. A closed one stays, for its last animation.
  const [isUsed, setIsUsed] = useState(props.visible);
  if (props.visible && !isUsed) setIsUsed(true);
  return isUsed ? <Window {...props} /> : null;
}

function Window({
  visible,
  onBackButton,
  onPressBeside,
  animation = 'fade',
  isDark = false,
  children,
}: OverlayProps) {
  const isScreenInFront = useIsScreenInFront();
  const isTabShown = useIsTabShown();
  const isShown = isScreenInFront && isTabShown && visible;
  const close = useLatest(onBackButton);
  useEffect(
    () => (isShown ? hardwareBack.coverScreen(() => close.current?.()) : undefined),
    [isShown, close],
  );
  const backdrop = [styles.backdrop, isDark && styles.dark];
  return (
    <Modal
      visible={isShown}
      transparent
      animationType={animation}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onBackButton?.()}
    >
      {onPressBeside ? (
        <Pressable
          style={backdrop}
          onPress={() => onPressBeside()}
          focusable={false}
          accessibilityLabel={appStrings.close}
          testID="backdrop"
        />
      ) : (
        <View style={backdrop} />
      )}
      {/* A double tap on what opens a dialog doesn't close it again. */}
      {onPressBeside && <SecondTapShield />}
      {children}
      {/* The app's own banner lies behind this window. */}
      <ToastHost />
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', inset: 0, backgroundColor: appColors.overlayColor },
  dark: { backgroundColor: appColors.black },
});
