import { useContext, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { appColors } from '@/core/theme';

import { KeyboardSpace } from '../screen/KeyboardSpace';
import { Overlay } from './Overlay';

interface BottomSheetProps {
  visible: boolean;
  /** The back button, and the backdrop unless `keepsOpen` is set. */
  onClose?: () => void;
  /** A press beside the sheet does nothing. */
  keepsOpen?: boolean;
  animation?: 'slide' | 'fade';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** White sheet at the foot of the screen. It stays above the keyboard and the system's own bar. */
export function BottomSheet({
  visible,
  onClose,
  keepsOpen = false,
  animation = 'fade',
  style,
  children,
}: BottomSheetProps) {
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <Overlay
      visible={visible}
      onBackButton={onClose}
      onPressBeside={keepsOpen ? undefined : onClose}
      animation={animation}
    >
      <KeyboardSpace style={styles.layer}>
        <View style={[styles.sheet, { paddingBottom: insets?.bottom ?? 0 }, style]}>
          {children}
        </View>
      </KeyboardSpace>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    width: '100%',
    maxHeight: '90%',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    backgroundColor: appColors.white,
  },
});
