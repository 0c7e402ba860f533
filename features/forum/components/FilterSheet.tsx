/*
 * Shows the feed's filter in a bottom sheet: chips for the languages, chips for the sort order,
 * and buttons to reset and apply. It holds no state, so the marked chips are just what the parent
 * passes in and each press is reported back. While the choice is being applied, a spinner takes
 * the place of the chips and buttons, and only the header with its close button remains.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { BottomSheet, ZUDActivityIndicator, ZUDChipsButton, ZUDFilterButtons } from '@/components';
import { appStrings } from '@/core/strings';
import { globalStyles, heightToPercentage } from '@/core/theme';
import type { SortOrder } from '@/features/account';

import { feedLanguages } from '../filterChoice';
import { SheetHeader } from './SheetHeader';

interface FilterSheetProps {
  isOpen: boolean;
  /**
   * Guards against a second press on apply or a changed choice while the first is under way, since
   * the controls are then not rendered.
   */
  isApplying: boolean;
  /**
   * Several may be marked at once. The chip 'all' is an id like the others here, so the parent has
   * to decide how it excludes or includes them.
   */
  languages: readonly string[];
  /**
   * Exactly one order is held, so at most one sort chip is marked.
   */
  sort: SortOrder;
  onClose: () => void;
  onLanguagePress: (id: string) => void;
  onSortPress: (sort: SortOrder) => void;
  onReset: () => void;
  onApply: () => void;
}

/**
 * The id goes to the parent and the label is a key into appStrings. They aren't interchangeable:
 * the third has the id 'nearBy' but the label 'nearby'. The const assertion keeps the literal
 * types, so that an id fits SortOrder and a misspelt label fails to compile.
 */
const sortOrders = [
  { id: 'latest', label: 'latest' },
  { id: 'popular', label: 'popular' },
  { id: 'nearBy', label: 'nearby' },
] as const;

/** In which languages the feed is, and in what order. */
export function FilterSheet({
  isOpen,
  isApplying,
  languages,
  sort,
  onClose,
  onLanguagePress,
  onSortPress,
  onReset,
  onApply,
}: FilterSheetProps) {
  return (
    <BottomSheet
      visible={isOpen}
      onClose={onClose}
      keepsOpen
      animation="slide"
      style={styles.sheet}
    >
      <SheetHeader title={appStrings.modifyfilter} onClose={onClose} />
      {isApplying ? (
        <ZUDActivityIndicator iconSize="small" />
      ) : (
        <>
          <ScrollView style={styles.body} contentContainerStyle={styles.content}>
            <Text style={[globalStyles.defaultBoldText, styles.title]}>{appStrings.language}</Text>
            <View style={globalStyles.rowWrap}>
              {[{ id: 'all', title: appStrings.all }, ...feedLanguages].map(({ id, title }) => (
                <ZUDChipsButton
                  key={id}
                  title={title}
                  isSelected={languages.includes(id)}
                  onPressHandler={() => onLanguagePress(id)}
                />
              ))}
            </View>
            <Text style={[globalStyles.defaultBoldText, styles.title]}>{appStrings.sortby}</Text>
            <View style={globalStyles.rowWrap}>
              {sortOrders.map(({ id, label }) => (
                <ZUDChipsButton
                  key={id}
                  title={appStrings[label]}
                  isSelected={sort === id}
                  onPressHandler={() => onSortPress(id)}
                />
              ))}
            </View>
          </ScrollView>
          <View style={styles.foot}>
            <ZUDFilterButtons
              resetButtonTitle={appStrings.reset}
              resetButtonOnPress={onReset}
              applyButtonTitle={appStrings.apply}
              applyButtonOnPress={onApply}
            />
          </View>
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: heightToPercentage(0.3) },
  body: { flexGrow: 0 },
  content: { paddingHorizontal: 20, paddingTop: 15 },
  title: { marginBottom: 12 },
  foot: { paddingHorizontal: 20, paddingBottom: 5 },
});
