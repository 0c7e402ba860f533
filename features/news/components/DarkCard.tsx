import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Overlay } from '@/components';
import { appColors } from '@/core/theme';

interface DarkCardProps {
  visible: boolean;
  onClose: () => void;
  /** Stand over the card's edges. */
  controls?: ReactNode;
  children: ReactNode;
}

/** Card over a nearly black screen. A press beside it does nothing. */
export function DarkCard({ visible, onClose, controls, children }: DarkCardProps) {
  return (
    <Overlay visible={visible} onBackButton={onClose}>
      <View style={styles.layer}>
        <View style={styles.frame}>
          <View style={styles.card}>{children}</View>
          {controls}
        </View>
      </View>
    </Overlay>
  );
}

/** Between the card and the window's edge. */
export const cardMargin = 25;

const styles = StyleSheet.create({
  // Over the usual backdrop.
  layer: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: cardMargin,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  frame: { maxHeight: '85%' },
  card: {
    flexShrink: 1,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: appColors.white,
  },
});
