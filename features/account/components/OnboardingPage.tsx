import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ErrorBoundary, ZUDStatusBar } from '@/components';
import { appColors } from '@/core/theme';

interface OnboardingPageProps {
  errorTitle: string;
  children?: ReactNode;
}

/** A white sheet on the green ground, which scrolls when it has to. */
export function OnboardingPage({ errorTitle, children }: OnboardingPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.page, { paddingTop: top + 20 }]}>
      <ZUDStatusBar
        barStyle="light-content"
        backgroundColor={appColors.sfPrimaryColor}
        hidden={false}
        translucent={false}
      />
      <View style={styles.sheet}>
        <ErrorBoundary errorTitle={errorTitle}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingBottom: 20 + bottom }}
          >
            {children}
          </ScrollView>
        </ErrorBoundary>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.sfPrimaryColor },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: appColors.white,
  },
});
