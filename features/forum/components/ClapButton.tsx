import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { playSound, useWishAmong } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { clapOn } from '../wishNames';
import { ShrinkingButton } from './ShrinkingButton';

interface ClapButtonProps {
  /** The id of what is liked. */
  of: string;
  upvotes: readonly string[];
  /** She claps, or takes it back. */
  onVote: (isLike: boolean) => void;
  shrinksTo?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The claps of a question or comment, with hers as she wants it. */
export const useClaps = (id: string, upvotes: readonly string[]) =>
  useWishAmong(clapOn(id), upvotes);

/** A thumb that is filled once the farmer has clapped. */
export function ClapButton({
  of,
  upvotes,
  onVote,
  shrinksTo = 0.5,
  style,
  children,
}: ClapButtonProps) {
  const userId = useAppSelector(({ auth }) => auth.userId);
  const isClapped = useClaps(of, upvotes).includes(userId ?? '');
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
