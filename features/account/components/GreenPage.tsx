/*
 * Lays out a coloured page with a white, round-cornered sheet that holds the children. The error
 * boundary sits inside the sheet, so the coloured ground and status bar stay when a child fails to
 * render.
 */
import { HeaderShownContext } from '@react-navigation/elements';
import { use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ErrorBoundary, KeyboardSpace, ZUDStatusBar } from '@/components';
import { appColors } from '@/core/theme';

interface GreenPageProps {
  errorTitle: string;
  color?: string;
  children?: ReactNode;
}

/** A white sheet on a green ground. */
export function GreenPage({
  errorTitle,
  color = appColors.sfPrimaryColor,
  children,
}: GreenPageProps) {
  const { top } = useSafeAreaInsets();
  // Under a visible navigation header the top inset is not added again. With an inset of 47, the
  // padding is 20 with a header and 67 without.
  const hasHeader = use(HeaderShownContext);
  return (
    <KeyboardSpace
      style={[styles.page, { paddingTop: (hasHeader ? 0 : top) + 20, backgroundColor: color }]}
    >
      <ZUDStatusBar barStyle="light-content" backgroundColor={color} />
      <View style={styles.sheet}>
        <ErrorBoundary errorTitle={errorTitle}>{children}</ErrorBoundary>
      </View>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: appColors.white,
  },
});
