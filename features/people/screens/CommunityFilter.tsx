/*
 * Lets the farmer choose languages, crops, own posts and the order of the feed. Every control
 * shows a value of one draft and reports back through its change function, so nothing here reaches
 * the stored filter until apply is pressed. Languages and crops share one kind of row, in which an
 * empty list means all. Their add buttons open a picker over the page, and its result replaces the
 * whole list in the draft.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  SelectionTile,
  Touchable,
  ZUDCheckBox,
  ZUDFilterButtons,
  ZUDHeaderIcon,
  ZUDRadio,
  ZUDScreen,
  ZUDSmallButton,
  ZUDSwitch,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { getUserLanguageByCode } from '@/core/utils';

import { CropPicker, LanguagePicker } from '../components/FilterPickers';
import { useFilterDraft } from '../hooks/useFilterDraft';

/** Which questions the forum's feed shows, and in what order. */
export default function CommunityFilter({ navigation }: ScreenProps<'CommunityFilter'>) {
  // The remaining handlers are gathered under filter. The draft's unsolved flag has no control on
  // this screen: it keeps its stored value until a reset sets it to false.
  const { draft, change, crops, catalogue, isApplying, ...filter } = useFilterDraft();
  const languagesData = useAppSelector(({ auth }) => auth.appSettings.languagesData);
  // One value serves both pickers, so at most one is open; undefined means none.
  const [picker, setPicker] = useState<'crops' | 'languages'>();
  const closePicker = () => setPicker(undefined);

  // Runs before the screen is painted, so the header does not first appear with another button.
  useLayoutEffect(() => {
    navigation.setOptions({
      // Going back applies nothing, because the draft lives only in the state of this screen.
      headerLeft: () => (
        <ZUDHeaderIcon title={appStrings.close} iconName="close" onPress={navigation.goBack} />
      ),
    });
  }, [navigation]);

  // Removing the last tile leaves an empty list, which the row then shows as all, with its box
  // checked. For crops, both that check and the removal go by the ids in the draft and not by the
  // tiles, so an id whose crop is not known yet still counts as a choice and survives the removal
  // of others.
  return (
    <ZUDScreen
      errorTitle={appStrings.errorboundaryrpfilter}
      footer={
        <ZUDFilterButtons
          resetButtonTitle={appStrings.reset}
          resetButtonOnPress={filter.onFiltersResetHandler}
          applyButtonTitle={appStrings.apply}
          applyButtonOnPress={filter.onFiltersAppliedHandler}
          applyButtonStyle={styles.apply}
          loading={isApplying}
        />
      }
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <ChoiceRow
          label={appStrings.languages}
          allText={appStrings.alllanguages}
          addId="addLanguage"
          isAll={draft.languages.length === 0}
          onToggleAll={filter.onToggleAllLanguages}
          onAdd={() => setPicker('languages')}
        >
          {draft.languages.map((code) => (
            <SelectionTile
              key={code}
              id={code}
              title={getUserLanguageByCode(languagesData ?? [], code)}
              onRemove={() =>
                change({ languages: draft.languages.filter((other) => other !== code) })
              }
            />
          ))}
        </ChoiceRow>
        <ChoiceRow
          label={appStrings.crops}
          allText={appStrings.allcrops}
          addId="addCrop"
          isAll={draft.cropZud.length === 0}
          onToggleAll={filter.onToggleAllCrops}
          onAdd={() => setPicker('crops')}
        >
          {crops.map(({ id, cropName, extraAttributes }) => (
            <SelectionTile
              key={id}
              id={cropName}
              title={cropName}
              imageUrl={extraAttributes?.imageUrl}
              onRemove={() => change({ cropZud: draft.cropZud.filter((other) => other !== id) })}
            />
          ))}
        </ChoiceRow>
        <View style={styles.line}>
          <Text style={[globalStyles.titleStyle, styles.label]}>{appStrings.yourpostonly}</Text>
          <ZUDSwitch
            switchFlag={draft.yourPosts}
            switchHandler={(yourPosts) => change({ yourPosts })}
            accessibilityLabel={appStrings.yourpostonly}
          />
        </View>
        <ZUDRadio
          title={appStrings.sortby}
          data={[
            { label: appStrings.latest, value: 'latest' },
            { label: appStrings.popular, value: 'popular' },
            { label: appStrings.nearby, value: 'nearBy' },
          ]}
          activeType={draft.sort}
          onSelect={(sort) => change({ sort })}
        />
      </ScrollView>
      {picker === 'crops' && (
        <CropPicker
          catalogue={catalogue}
          chosen={draft.cropZud}
          onClose={closePicker}
          onDone={(cropZud) => {
            // The field is replaced and not merged, so the picker has to hand back the earlier
            // choices along with the new ones. Closing without being done leaves the draft as it
            // was.
            change({ cropZud });
            closePicker();
          }}
        />
      )}
      {picker === 'languages' && (
        <LanguagePicker
          chosen={draft.languages}
          onClose={closePicker}
          onDone={(languages) => {
            // An empty list handed back here is read as all languages.
            change({ languages });
            closePicker();
          }}
        />
      )}
    </ZUDScreen>
  );
}

interface ChoiceRowProps {
  label: string;
  allText: string;
  /**
   * Tells the add buttons of the two rows apart.
   */
  addId: string;
  isAll: boolean;
  /**
   * Called from the text as well as from the box, so it takes no argument and the caller works out
   * the new state from the draft.
   */
  onToggleAll: () => void;
  onAdd: () => void;
  /** What was chosen instead of all. */
  children: React.ReactNode;
}

/**
 * While all are chosen, a single tile with the text for all takes the place of the children, and
 * it has no handler for removal. The touchable around text and box is not accessible itself, so a
 * screen reader gets the checkbox with its label instead of two controls for one action.
 */
const ChoiceRow = ({
  label,
  allText,
  addId,
  isAll,
  onToggleAll,
  onAdd,
  children,
}: ChoiceRowProps) => (
  <View>
    <View style={styles.line}>
      <Text style={[globalStyles.titleStyle, styles.label]}>{label}</Text>
      <Touchable onPress={onToggleAll} accessible={false} style={styles.all}>
        <Text style={[globalStyles.defaultText, styles.allText]}>{allText}</Text>
        <View style={styles.box}>
          <ZUDCheckBox isChecked={isAll} checkHandler={onToggleAll} accessibilityLabel={allText} />
        </View>
      </Touchable>
    </View>
    <View style={styles.line}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.chips}
        contentContainerStyle={styles.chipRow}
      >
        {isAll ? <SelectionTile title={allText} /> : children}
      </ScrollView>
      <ZUDSmallButton id={addId} title={appStrings.add} onSelect={onAdd} />
    </View>
  </View>
);

/**
 * The scroller of tiles takes the width that is left over, so the add button stays in view however
 * many tiles there are.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: appColors.sfPrimaryColor },
  content: { gap: 20, padding: 15 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flex: 1, color: appColors.white },
  all: { minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: 8 },
  allText: { color: appColors.white },
  box: { borderRadius: 4, backgroundColor: appColors.white },
  chips: { flex: 1 },
  chipRow: { alignItems: 'center', paddingVertical: 6 },
  apply: { backgroundColor: appColors.sfSecondaryColor },
});
