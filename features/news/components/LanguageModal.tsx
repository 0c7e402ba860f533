/*
 * Lets the reader tick languages on a card and apply them, and offers the button that opens it. It
 * keeps no state: the ticks come from selectedLangs, and a press only calls back to the parent,
 * which must pass a new selection for the boxes to change. Closing by the icon or the back button
 * reports nothing but the closing, so it is for the parent to keep or drop ticks that weren't
 * applied.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { IconButton, Icon, Touchable, ZUDButton, ZUDCheckBox } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import type { NewsId, TivoranLanguage } from '../types';
import { DarkCard } from './DarkCard';

interface LanguageModalProps {
  languagesData: readonly TivoranLanguage[];
  /**
   * Must hold ids from languagesData without duplicates, since its length decides whether all are
   * chosen.
   */
  selectedLangs: readonly NewsId[];
  isModalVisible: boolean;
  setIsModalVisible: (isVisible: boolean) => void;
  /** Gets whether all of them were ticked before the press. */
  onAllLanguageSelection: (wasAllChosen: boolean) => void;
  /**
   * Called for ticking and unticking alike, so the parent has to toggle the id.
   */
  onLanguageSelection: (id: NewsId) => void;
  /**
   * The card doesn't close itself after this. The parent does that.
   */
  onLanguageSelectionApplied: () => void;
}

export function LanguageModal({
  languagesData,
  selectedLangs,
  isModalVisible,
  setIsModalVisible,
  onAllLanguageSelection,
  onLanguageSelection,
  onLanguageSelectionApplied,
}: LanguageModalProps) {
  const close = () => setIsModalVisible(false);
  // Only the lengths are compared: with 3 languages and 3 ids the box for all is ticked, and
  // pressing it passes true. With 2 ids it passes false.
  const isAllChosen = selectedLangs.length === languagesData.length;
  // Applying is disabled while nothing is ticked, so the parent never gets an empty selection to
  // apply.
  return (
    <DarkCard visible={isModalVisible} onClose={close}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
          {appStrings.selectlanguages}
        </Text>
        <IconButton icon={{ name: 'close' }} label={appStrings.close} onPress={close} />
      </View>
      <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
        <ZUDCheckBox
          title={appStrings.all}
          isChecked={isAllChosen}
          checkHandler={() => onAllLanguageSelection(isAllChosen)}
        />
        {languagesData.map(({ id, language }) => (
          <ZUDCheckBox
            key={id}
            title={language}
            isChecked={selectedLangs.includes(id)}
            checkHandler={() => onLanguageSelection(id)}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <ZUDButton
          id="applyLanguages"
          title={appStrings.apply}
          disabledClickEvent={selectedLangs.length === 0}
          buttonColor={appColors.sfSecondaryColor}
          onSelect={onLanguageSelectionApplied}
        />
      </View>
    </DarkCard>
  );
}

/** Opens the sheet, from above the list that it narrows. */
export function LanguageFilterButton({
  onPress,
  disabled,
}: {
  onPress: () => void;
  disabled: boolean;
}) {
  // disabled stops the press, is told to screen readers and fades the button.
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityState={{ disabled }}
      testID="languageFilter"
      style={[styles.button, disabled && styles.disabled]}
    >
      <Text style={globalStyles.defaultText}>{appStrings.changelangfilter}</Text>
      <Icon name="sort" size={20} color={appColors.sfPrimaryColor} />
    </Touchable>
  );
}

/**
 * Without flexGrow 0 the ScrollView would stretch to fill the card. So a short list keeps the card
 * small, and a long one scrolls from 500 at the latest, leaving header and footer in place.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingLeft: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.borderColor,
  },
  title: { flex: 1 },
  list: { flexGrow: 0, maxHeight: 500 },
  rows: { paddingVertical: 5, paddingHorizontal: 15 },
  footer: { paddingVertical: 10, paddingHorizontal: 15 },
  button: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 6,
    paddingHorizontal: 15,
  },
  disabled: { opacity: 0.4 },
});
