import { StyleSheet, Text, type TextProps } from 'react-native';

/**
 * Text that ends in dots after `numberOfLines`, usually one. Cut text needs the script's own line
 * height: with the theme's, the signs below Telugu and Kannada letters are cut off too.
 */
export function CutText({ numberOfLines = 1, style, ...text }: TextProps) {
  return (
    <Text
      numberOfLines={numberOfLines}
      {...text}
      style={{ ...StyleSheet.flatten(style), lineHeight: undefined }}
    />
  );
}
