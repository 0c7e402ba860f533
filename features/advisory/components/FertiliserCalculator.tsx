/*
 * Works out fertiliser amounts from three nutrient values, an area and a unit, and shows a card
 * for each combination. The outer component derives the defaults from the crop and keys the inner
 * `Calculator` by them. There the inputs live in a draft and the results in plain state. Edits go
 * through `change`, which drops the results; the button fills them again and then schedules a
 * scroll down to them.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useDraft, ZUDButton } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, shadow } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { isOtherCrop } from '../cropFacts';
import {
  calculateFertilisers,
  getDefaults,
  isAreaMissing,
  type CalculatorInputs,
  type Combination,
} from '../fertiliser';
import type { CropData } from '../types';

import { CropDetailsButton } from './CropAdvisory';
import { AreaField, NutrientFields, UnitField } from './FarmFields';

interface FertiliserCalculatorProps {
  cropData: CropData;
  isUserCrop: boolean;
  onCropDetailsPress: () => void;
}

export function FertiliserCalculator(props: FertiliserCalculatorProps) {
  const { cropData, isUserCrop, onCropDetailsPress } = props;
  const defaults = getDefaults(cropData, isUserCrop);
  // Compares by content: a crop read again gives new objects but the same text, so the key stays.
  // A different default changes the text, and `Calculator` is mounted anew without its results.
  const field = JSON.stringify([cropData.id, defaults]);
  // The button is a sibling of `Calculator`, so it neither scrolls with the results nor is mounted
  // anew with the key.
  const hasProfileButton = isUserCrop && !isOtherCrop(cropData) && !cropData.isCropCareEnabled;
  return (
    <View style={styles.page}>
      {/* Begins anew for another crop or field, but not because the same crop was read again. */}
      <Calculator key={field} cropId={cropData.id} defaults={defaults} />
      {hasProfileButton && <CropDetailsButton cropData={cropData} onPress={onCropDetailsPress} />}
    </View>
  );
}

/** Time for the results to be laid out. */
const SCROLL_DELAY = 500;

interface CalculatorProps {
  cropId: string;
  defaults: CalculatorInputs;
}

function Calculator({ cropId, defaults }: CalculatorProps) {
  // The crop's id is part of the draft's name, so the inputs of two crops don't mix.
  const [inputs, setInputs] = useDraft(`fertiliser ${cropId}`, defaults);
  const { nutrients, area, unit } = inputs;
  // Undefined before the first calculation and again after an edit; no cards are drawn then.
  const [results, setResults] = useState<Combination[]>();
  const change = (part: Partial<CalculatorInputs>) => {
    // The amounts for two acres must not stand under five.
    setResults(undefined);
    // The setter gets a whole object, so untouched fields are copied: `change({ area: '2' })`
    // keeps the nutrients and the unit. It builds on the inputs of this render, so fields that
    // change together belong in one call.
    setInputs({ ...inputs, ...part });
  };
  const page = useRef<ScrollView>(null);
  // In a ref, because it has to outlast renders and setting it should not cause one.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The cleanup reads the ref on unmounting, so it cancels the latest timer and not the one known
  // at mounting.
  useEffect(() => () => clearTimeout(timer.current), []);

  const calculatorHandler = () => {
    // `Number('')` is 0, so without this check an empty field would count as a zero that was
    // entered. A typed '0' passes.
    if (nutrients.includes('')) {
      showToaster(appStrings.warningnpkvalues, 'LONG', 'TOP', 'WARNING');
      return;
    }
    // The same check drives `isReady` of the button; here it also guards the calculation itself.
    if (isAreaMissing(area)) {
      showToaster(appStrings.warningareamandatory, 'LONG', 'TOP', 'WARNING');
      return;
    }
    const [n, p, k] = nutrients;
    // The texts become numbers only at this point: '120', '60' and '40' go in as [120, 60, 40].
    setResults(calculateFertilisers([Number(n), Number(p), Number(k)], Number(area), unit));
    // A second press within the delay replaces the waiting scroll, so the page scrolls once,
    // counted from the latest results.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => page.current?.scrollToEnd({ animated: true }), SCROLL_DELAY);
  };

  return (
    <ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      testID="fertiliserCalculator"
    >
      <Text style={globalStyles.titleStyle}>{appStrings.fertilisercalculator}</Text>
      <View style={styles.card}>
        <Text style={[globalStyles.defaultBoldText, styles.cardTitle]}>
          {appStrings.addnpkvalues}
        </Text>
        <NutrientFields values={nutrients} onChange={(values) => change({ nutrients: values })} />
      </View>
      <AreaField area={area} unit={unit} onChange={(text) => change({ area: text })} />
      <UnitField unit={unit} onChange={(chosen) => change({ unit: chosen })} />
      <ZUDButton
        id="calculate"
        title={appStrings.calculate}
        buttonColor={appColors.sfSecondaryColor}
        isReady={!isAreaMissing(area)}
        onSelect={calculatorHandler}
      />
      {results?.map((combination) => (
        <CombinationCard key={combination.name} combination={combination} />
      ))}
    </ScrollView>
  );
}

function CombinationCard({ combination }: { combination: Combination }) {
  const { name, urea, phosphate, mop } = combination;
  // Only the combination named 'dap' has a translated label; another name is shown as it stands.
  // The labels are also the keys of the entries, so the three have to differ. An amount of 54.5
  // reads '54.50 kg'.
  const entries = [
    [appStrings.urea, urea],
    [name === 'dap' ? appStrings.dap : name, phosphate],
    [appStrings.mop, mop],
  ] as const;
  return (
    <View style={[styles.card, styles.result]} testID="fertiliserResult">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.entries}
      >
        {entries.map(([product, amount]) => (
          <View key={product} style={styles.entry}>
            <Text style={globalStyles.defaultText}>{product}</Text>
            <Text style={styles.amount}>{`${amount.toFixed(2)} kg`}</Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `result` follows `card` in the style list and takes away its side padding, so the entries scroll
 * right up to the card's edges. Three entries need at least 3 × 105 = 315; a narrower card scrolls
 * sideways, and in a wider one `flexGrow` shares out the rest.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 15, padding: 15, paddingBottom: 90 },
  card: { padding: 12, borderRadius: 10, backgroundColor: appColors.white, ...shadow(5) },
  cardTitle: { marginBottom: 10 },
  result: { paddingHorizontal: 0 },
  entries: { flexGrow: 1 },
  entry: { flexGrow: 1, minWidth: 105, alignItems: 'center', paddingHorizontal: 8 },
  amount: {
    ...globalStyles.defaultText,
    marginTop: 4,
    fontFamily: appFonts.boldFont,
    color: appColors.sfPrimaryColor,
  },
});
