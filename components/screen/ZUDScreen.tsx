import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { appColors, shadow } from '@/core/theme';

import { ErrorBoundary } from '../feedback/ErrorBoundary';
import { ZUDStatusBar } from '../statusBar/ZUDStatusBar';

interface ZUDScreenProps {
  /** Told in place of the content when that fails while it is drawn. */
  errorTitle: string;
  /** What the screen's main button stands in: a bar that stays below the content. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** The frame of a screen below a green header. */
export function ZUDScreen({ errorTitle, footer, children }: ZUDScreenProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <ZUDStatusBar
        barStyle="light-content"
        backgroundColor={appColors.sfPrimaryColor}
        hidden={false}
        translucent={false}
      />
      <ErrorBoundary errorTitle={errorTitle}>
        <View style={styles.content}>{children}</View>
        {footer && <View style={[styles.footer, { paddingBottom: 10 + bottom }]}>{footer}</View>}
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.solitude1 },
  content: { flex: 1 },
  footer: {
    paddingTop: 10,
    paddingHorizontal: 20,
    backgroundColor: appColors.white,
    ...shadow(15),
  },
});
