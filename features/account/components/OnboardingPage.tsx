/*
 * Puts the children of an introduction step into a scrolling area on the green page's white sheet.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { useFootRoom } from '@/components';

import { GreenPage } from './GreenPage';

interface OnboardingPageProps {
  errorTitle: string;
  children?: ReactNode;
}

/** A step of the introduction. It scrolls when it has to. */
export function OnboardingPage({ errorTitle, children }: OnboardingPageProps) {
  // Added to the 20 below the content, inside the scrolled area: room of 34 gives 54 beneath the
  // last control.
  const bottom = useFootRoom();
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
