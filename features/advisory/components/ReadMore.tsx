/*
 * Shows a text cut to two lines and offers a link to open or close it, but only where the text is
 * longer than that. The visible copy and an invisible, uncut copy each report their height on
 * layout. Comparing the two heights decides whether the link is drawn.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CutText, ZUDLink } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

const LINES = 2;

/** A text of two lines that can be opened where it has more. */
export function ReadMore({ text }: { text: string }) {
  const [isOpen, setIsOpen] = useState(false);
  // Both heights start at 0, so no link is drawn until the uncut copy has been measured.
  const [heights, setHeights] = useState({ cut: 0, whole: 0 });
  if (!text) return null;
  // The extra 1 absorbs small differences in layout: 40 against 40.5 is not long, 40 against 60
  // is. An open text keeps its link, so it can be closed again.
  const isLong = isOpen || heights.whole > heights.cut + 1;
  return (
    <View style={styles.block}>
      <CutText
        numberOfLines={isOpen ? 0 : LINES}
        onLayout={({ nativeEvent }) => {
          // Measured only while closed. The height of the opened text would otherwise replace that
          // of the two lines and spoil the comparison.
          if (!isOpen) setHeights((last) => ({ ...last, cut: nativeEvent.layout.height }));
        }}
        style={[globalStyles.defaultText, styles.text]}
      >
        {text}
      </CutText>
      {/* Only its height counts. */}
      <View style={styles.measure} aria-hidden importantForAccessibility="no-hide-descendants">
        <Text
          onLayout={({ nativeEvent }) =>
            setHeights((last) => ({ ...last, whole: nativeEvent.layout.height }))
          }
          style={[globalStyles.defaultText, styles.whole]}
        >
          {text}
        </Text>
      </View>
      {isLong && (
        <View style={styles.link}>
          <ZUDLink
            title={isOpen ? appStrings.readless : appStrings.readmore}
            onSelect={() => setIsOpen(!isOpen)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 4 },
  text: { color: appColors.nevada },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  whole: { lineHeight: undefined },
  link: { alignSelf: 'flex-start', marginTop: 4 },
});
