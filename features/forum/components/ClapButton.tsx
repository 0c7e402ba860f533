import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { playSound } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { ShrinkingButton } from './ShrinkingButton';

interface ClapButtonProps {
  upvotes: readonly string[];
  /** Claps, or takes the clap back. */
  onVote: (isLike: boolean) => void;
  shrinksTo?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A thumb that is filled once the farmer has clapped. It changes when the service has answered. */
export function ClapButton({ upvotes, onVote, shrinksTo = 0.5, style, children }: ClapButtonProps) {
  const userId = useAppSelector(({ auth }) => auth.userId);
  const isClapped = !!userId && upvotes.includes(userId);
  return (
    <ShrinkingButton
      icon={{ set: 'community', name: isClapped ? 'thumb-up' : 'thumb-up-outline' }}
      color={isClapped ? appColors.mediumGreen : appColors.black}
      shrinksTo={shrinksTo}
      onPress={() => {
        playSound('clap.wav');
        onVote(!isClapped);
      }}
      testID="clap"
      accessibilityLabel={appStrings.like}
      isSelected={isClapped}
      style={style}
    >
      {children}
    </ShrinkingButton>
  );
}
