/*
 * Draws one language as a radio button: a round letter mark, the title, and a check when it is
 * chosen. The tile keeps no choice of its own; a tap reports the id, and the parent must pass the
 * new selection back for the look to change.
 */
import { Animated, StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, useShrinking } from '@/components';
import { appColors, appFonts, globalStyles, isNarrowPhone } from '@/core/theme';

interface LanguageTileProps {
  /**
   * The id is what onLangSelect receives, and it also serves as test id and accessibility label;
   * shortForm and title are only shown.
   */
  langData: { id: string; shortForm: string; title: string };
  langSelectedFlag: boolean;
  selectedLang?: string | null;
  onLangSelect: (id: string) => void;
  disableTile?: boolean;
}

/** A language to choose, in its own script. */
export function LanguageTile({
  langData: { id, shortForm, title },
  langSelectedFlag,
  selectedLang,
  onLangSelect,
  disableTile,
}: LanguageTileProps) {
  // Both conditions are needed: while langSelectedFlag is false no check is drawn, even if
  // selectedLang equals this id.
  const isSelected = langSelectedFlag && selectedLang === id;
  // The two halves belong together: press goes to the Touchable, style to the animated view inside
  // it.
  const shrinking = useShrinking(0.8, 100);

  return (
    <Touchable
      pressedOpacity={1}
      {...shrinking.press}
      onPress={() => onLangSelect(id)}
      disabled={disableTile}
      testID={id}
      accessibilityLabel={id}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, disabled: disableTile }}
    >
      <Animated.View style={[styles.tile, isSelected && styles.selectedTile, shrinking.style]}>
        <View style={styles.letter}>
          <Text style={styles.letterText}>{shortForm}</Text>
        </View>
        <Text style={[styles.title, isSelected && styles.selectedTitle]}>{title}</Text>
        <View style={[styles.mark, isSelected && styles.selectedMark]}>
          {isSelected && <Icon name="check" size={18} color={appColors.sfPrimaryColor} />}
        </View>
      </Animated.View>
    </Touchable>
  );
}

/**
 * Half of this is the corner radius, which makes the letter's ground a circle: 40 wide gives a
 * radius of 20.
 */
const letterSide = isNarrowPhone ? 30 : 40;

/**
 * The mark keeps its 22 by 22 box whether or not it holds a check, so choosing a tile doesn't
 * shift the title.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 58,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: appColors.sfPrimaryColor,
    backgroundColor: appColors.white,
  },
  selectedTile: { backgroundColor: appColors.sfPrimaryColor },
  letter: {
    width: letterSide,
    height: letterSide,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: letterSide / 2,
    backgroundColor: appColors.lightGreen,
  },
  letterText: { ...globalStyles.titleStyle, color: appColors.greenPea },
  title: {
    ...globalStyles.header5Style,
    flex: 1,
    fontFamily: appFonts.boldFont,
    color: appColors.sfPrimaryColor,
  },
  selectedTitle: { color: appColors.white },
  mark: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 11,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  selectedMark: { borderColor: appColors.sfPrimaryColor },
});
