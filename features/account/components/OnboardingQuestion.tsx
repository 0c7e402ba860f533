/*
 * Shows a picture, a heading and an explanation, with the answer's controls passed as children
 * below them.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { globalStyles } from '@/core/theme';

interface OnboardingQuestionProps {
  picture: ImageSourcePropType;
  title: string;
  text: string;
  /** The answer's controls. */
  children?: ReactNode;
}

/** What the farmer is asked for, and why. */
export function OnboardingQuestion({ picture, title, text, children }: OnboardingQuestionProps) {
  // A fragment, so picture and body are laid out by the parent. The picture stays outside the body
  // and is therefore not inset by its padding of 20.
  return (
    <>
      <Image source={picture} style={globalStyles.farmerWithPlouge} accessible={false} />
      <View style={styles.body}>
        <Text style={globalStyles.titleStyle} accessibilityRole="header">
          {title}
        </Text>
        <Text style={[globalStyles.defaultText, styles.text]}>{text}</Text>
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { padding: 20, gap: 20 },
  text: { lineHeight: 22 },
});
