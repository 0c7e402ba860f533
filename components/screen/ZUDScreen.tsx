import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { appColors, shadow } from '@/core/theme';

import { ErrorBoundary } from '../feedback/ErrorBoundary';
import { ZUDStatusBar } from '../statusBar/ZUDStatusBar';
import { AboveBar, useFootRoom } from './footRoom';

/** The colours that go with the header above the screen. */
const looks = {
  green: { barStyle: 'light-content', bar: appColors.sfPrimaryColor, page: appColors.solitude1 },
  darkGreen: { barStyle: 'light-content', bar: appColors.greenPea, page: appColors.white },
  white: { barStyle: 'dark-content', bar: appColors.white, page: appColors.white },
  light: { barStyle: 'dark-content', bar: appColors.clearDay, page: appColors.white },
} as const;

interface ZUDScreenProps {
  /** Told in place of the content when that fails while it is drawn. */
  errorTitle: string;
  header?: keyof typeof looks;
  /** What the screen's main button stands in: a bar that stays below the content. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** The frame of a screen below its header. */
export function ZUDScreen({ errorTitle, header = 'green', footer, children }: ZUDScreenProps) {
  const room = useFootRoom();
  const { barStyle, bar, page } = looks[header];
  return (
    <View style={[styles.page, { backgroundColor: page }]}>
      <ZUDStatusBar barStyle={barStyle} backgroundColor={bar} />
      <ErrorBoundary errorTitle={errorTitle}>
        <View style={[styles.content, !footer && { paddingBottom: room }]}>
          <AboveBar>{children}</AboveBar>
        </View>
        {footer && <View style={[styles.footer, { paddingBottom: 10 + room }]}>{footer}</View>}
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1 },
  footer: {
    paddingTop: 10,
    paddingHorizontal: 20,
    backgroundColor: appColors.white,
    ...shadow(15),
  },
});
