import { memo } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';

import { appColors, appFonts, globalStyles } from '@/core/theme';
import { openWebPage } from '@/core/utils';

import { readComment, type CommentPart, type Trigger } from './markup';

/** How mentions and links stand out, in a comment and in the box where it is written. */
export function styleOfPart(part: CommentPart): TextStyle | undefined {
  if (part.kind === 'link') return { color: appColors.navyBlue };
  if (part.kind === 'text') return undefined;
  return { fontFamily: appFonts.boldFont, color: mentionColors[part.trigger] };
}

const mentionColors: Record<Trigger, string> = {
  '@': appColors.sfSecondaryText,
  '#': appColors.greenPea,
};

interface CommentTextProps {
  /** The comment's `commentFormat`. */
  markup: string;
  onUserTagPress?: (userId: string) => void;
  onDiseaseTagPress?: (diseaseId: string) => void;
  /** Opens the page inside the app unless given. */
  onHyperLinkPress?: (address: string) => void;
  style?: StyleProp<TextStyle>;
}

const openPage = (address: string) => void openWebPage(address);

/** A comment with its mentions and links, each of which can be pressed. */
export const CommentText = memo(function CommentText({
  markup,
  onUserTagPress,
  onDiseaseTagPress,
  onHyperLinkPress = openPage,
  style,
}: CommentTextProps) {
  const pressOn = (part: CommentPart) => {
    if (part.kind === 'link') return () => onHyperLinkPress(part.address);
    if (part.kind === 'text') return undefined;
    const onPress = part.trigger === '@' ? onUserTagPress : onDiseaseTagPress;
    return onPress && (() => onPress(part.id));
  };
  return (
    <Text style={[globalStyles.defaultText, style]}>
      {readComment(markup).map((part, index) => {
        const onPress = pressOn(part);
        return (
          <Text
            key={index}
            onPress={onPress}
            accessibilityRole={onPress && 'link'}
            style={[styleOfPart(part), part.kind === 'link' && { textDecorationLine: 'underline' }]}
          >
            {part.text}
          </Text>
        );
      })}
    </Text>
  );
});
