import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GreenPage } from './GreenPage';

interface OnboardingPageProps {
  errorTitle: string;
  children?: ReactNode;
}

/** A step of the introduction. It scrolls when it has to. */
export function OnboardingPage({ errorTitle, children }: OnboardingPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <GreenPage errorTitle={errorTitle}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: 20 + bottom }}
      >
        {children}
      </ScrollView>
    </GreenPage>
  );
}
