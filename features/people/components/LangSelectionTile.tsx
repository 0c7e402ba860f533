/*
 * Shows one language as a tile with its short form in a circle, its title and a check mark when it
 * is chosen. It keeps no state: a press reports the id, and the mark changes once the owner passes
 * a new `selectedFlag`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable } from '@/components';
import type { AppLanguage } from '@/core/config/settings';
import { appColors, globalStyles, isNarrowPhone, touchTarget } from '@/core/theme';

interface LangSelectionTileProps {
  langData: AppLanguage;
  selectedFlag: boolean;
  /**
   * Gets the language's `id`, on choosing and on taking back alike; the owner works out which of
   * the two it is.
   */
  onLangSelect: (code: string) => void;
}

/** A language that posts are written in. */
export function LangSelectionTile({
  langData,
  selectedFlag,
  onLangSelect,
}: LangSelectionTileProps) {
  const { id, shortForm, title } = langData;
  return (
    <Touchable
      onPress={() => onLangSelect(id)}
      testID={id}
      accessibilityRole="checkbox"
      accessibilityLabel={id}
      accessibilityState={{ checked: selectedFlag }}
      style={styles.tile}
    >
      <View style={styles.circle}>
        <Text style={globalStyles.defaultBoldText}>{shortForm}</Text>
      </View>
      <Text style={[globalStyles.defaultText, styles.title]}>{title}</Text>
      {selectedFlag && (
        <Icon
          name="check-circle"
          size={isNarrowPhone ? 16 : 20}
          color={appColors.sfSecondaryColor}
        />
      )}
    </Touchable>
  );
}

/**
 * The circle's radius is half of this, 15 on a narrow phone and 20 on others, which keeps it
 * round. It is worked out once, when the module loads.
 */
const side = isNarrowPhone ? 30 : 40;

const styles = StyleSheet.create({
  tile: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderRadius: 10,
    backgroundColor: appColors.sfPrimaryColor,
  },
  circle: {
    width: side,
    height: side,
    borderRadius: side / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.clearDay,
  },
  title: { flex: 1, color: appColors.white },
});
