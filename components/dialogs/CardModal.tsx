import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors, shadow } from '@/core/theme';

import { Overlay } from './Overlay';

interface CardModalProps {
  visible: boolean;
  /** The back button and a press beside the card. Without it only the card's own controls close it. */
  onClose?: () => void;
  /** A press beside the card does nothing. */
  keepsOpen?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** White card in the middle of a darkened screen. With large text it scrolls. */
export function CardModal({
  visible,
  onClose,
  keepsOpen = false,
  cardStyle,
  children,
}: CardModalProps) {
  return (
    <Overlay
      visible={visible}
      onBackButton={onClose}
      onPressBeside={keepsOpen ? undefined : onClose}
    >
      <View style={styles.layer}>
        <View style={styles.card}>
          <ScrollView style={styles.scroll} contentContainerStyle={cardStyle}>
            {children}
          </ScrollView>
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    pointerEvents: 'box-none',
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
