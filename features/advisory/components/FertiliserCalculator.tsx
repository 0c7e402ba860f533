import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ZUDButton } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, shadow } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { hasSowingDate, isOtherCrop } from '../cropFacts';
import {
  calculateFertilisers,
  isAreaMissing,
  isAreaUnit,
  writeArea,
  writeOwnNutrients,
  writeRecommendedNutrients,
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

/** What the fields begin with: the farmer's own field, or what the crop needs. */
function getDefaults(cropData: CropData, isUserCrop: boolean) {
  const { farmArea, farmAreaType, npk, npkValues } = cropData;
  const recommended = writeRecommendedNutrients(npkValues);
  if (!isUserCrop || !hasSowingDate(cropData)) {
    return { unit: 'acre', area: '', nutrients: recommended };
  }
  return {
    unit: farmAreaType || 'acre',
    area: writeArea(farmArea),
    nutrients: npk?.some(Boolean) ? writeOwnNutrients(npk) : recommended,
  };
}

export function FertiliserCalculator(props: FertiliserCalculatorProps) {
  const { cropData, isUserCrop, onCropDetailsPress } = props;
  const defaults = getDefaults(cropData, isUserCrop);
  const hasProfileButton = isUserCrop && !isOtherCrop(cropData) && !cropData.isCropCareEnabled;
  return (
    <View style={styles.page}>
      {/* Begins anew for another crop or field, but not because the same crop was read again. */}
      <Calculator key={JSON.stringify([cropData.id, defaults])} defaults={defaults} />
      {hasProfileButton && <CropDetailsButton cropData={cropData} onPress={onCropDetailsPress} />}
    </View>
  );
}

/** Time for the results to be laid out. */
const SCROLL_DELAY = 500;

function Calculator({ defaults }: { defaults: ReturnType<typeof getDefaults> }) {
  const [nutrients, setNutrients] = useState(defaults.nutrients);
  const [area, setArea] = useState(defaults.area);
  const [unit, setUnit] = useState(defaults.unit);
  const [results, setResults] = useState<Combination[]>();
  const page = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const calculatorHandler = () => {
    if (nutrients.includes('')) {
      showToaster(appStrings.warningnpkvalues, 'LONG', 'TOP', 'WARNING');
      return;
    }
    if (isAreaMissing(area)) {
      showToaster(appStrings.warningareamandatory, 'LONG', 'TOP', 'WARNING');
      return;
    }
    if (!isAreaUnit(unit)) return;
    const [n, p, k] = nutrients;
    setResults(calculateFertilisers([Number(n), Number(p), Number(k)], Number(area), unit));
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
        <NutrientFields values={nutrients} onChange={setNutrients} />
      </View>
      <AreaField area={area} unit={unit} onChange={setArea} />
      <UnitField unit={unit} onChange={setUnit} />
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
