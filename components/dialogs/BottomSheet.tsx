import { useContext, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { ToastHost } from '@/core/toasts';

interface BottomSheetProps {
  visible: boolean;
  /** The back button, and the backdrop unless `keepsOpen` is set. */
  onClose?: () => void;
  /** A press beside the sheet does nothing. */
  keepsOpen?: boolean;
  animation?: 'slide' | 'fade';
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** White sheet at the foot of the screen. It stays above the keyboard and the system's own bar. */
export function BottomSheet({
  visible,
  onClose,
  keepsOpen = false,
  animation = 'fade',
  backdropColor = 'rgba(0, 0, 0, 0.9)',
  style,
  children,
}: BottomSheetProps) {
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <Modal
      visible={visible}
      transparent
      animationType={animation}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onClose?.()}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.layer}>
        {keepsOpen ? (
          <View style={[styles.backdrop, { backgroundColor: backdropColor }]} />
        ) : (
          <Pressable
            style={[styles.backdrop, { backgroundColor: backdropColor }]}
            onPress={() => onClose?.()}
            focusable={false}
            accessibilityLabel={appStrings.cancel}
          />
        )}
        <View style={[styles.sheet, { paddingBottom: insets?.bottom ?? 0 }, style]}>
          {children}
        </View>
      </KeyboardAvoidingView>
      {/* The app's own banner lies behind this window. */}
      <ToastHost />
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { position: 'absolute', inset: 0 },
  sheet: {
    width: '100%',
    maxHeight: '90%',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    backgroundColor: appColors.white,
  },
});
