import type { ReactNode } from 'react';
import {
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, shadow } from '@/core/theme';

interface CardModalProps {
  visible: boolean;
  /** The back button and a press beside the card. Without it only the card's own controls close it. */
  onClose?: () => void;
  cardStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** White card in the middle of a darkened screen. With large text it scrolls. */
export function CardModal({ visible, onClose, cardStyle, children }: CardModalProps) {
  return (
    <Modal
      visible={visible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onClose?.()}
    >
      <View style={styles.layer}>
        {onClose && (
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={onClose}
            focusable={false}
            accessibilityLabel={appStrings.cancel}
            testID="backdrop"
          />
        )}
        <View style={styles.card}>
          <ScrollView style={styles.scroll} contentContainerStyle={cardStyle}>
            {children}
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.9)',
  },
  card: {
    width: '100%',
    maxWidth: 420,
    maxHeight: '92%',
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: appColors.white,
    ...shadow(20),
  },
  scroll: { flexGrow: 0 },
});
