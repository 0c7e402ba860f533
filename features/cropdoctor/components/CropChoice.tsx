import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { CropSmallTile, Icon, useRead, type CatalogueCrop } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { formatFlatListData } from '@/core/utils';

import { fetchCropsByCropDoctorFlagApi } from '../actions';

interface CropChoiceProps {
  suggestedCrops: readonly CatalogueCrop[];
  onCropSelection: (crop: CatalogueCrop) => void;
}

/** The photo doesn't tell the crop: the farmer does. */
export function CropChoice({ suggestedCrops, onCropSelection }: CropChoiceProps) {
  const language = useLanguage();
  const catalogue = useRead(
    language,
    (signal) =>
      fetchCropsByCropDoctorFlagApi(true, true, undefined, signal).catch((error) => {
        if (!signal.aborted) recordErrorHandler(error, 'getCropDoctorCrops');
        throw error;
      }),
    { quiet: true },
  );
  const otherCrops = (catalogue.data ?? []).filter(
    (known) => known && !suggestedCrops.some(({ id }) => id === known.id),
  );
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.heading}>
        <Icon name="touch-app" size={22} color={appColors.sfPrimaryColor} />
        <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
          {appStrings.choosecroptodiagnosis}
        </Text>
      </View>
      <CropGrid
        title={appStrings.suggestedcrops}
        crops={suggestedCrops}
        onPress={onCropSelection}
      />
      {otherCrops.length > 0 && (
        <CropGrid
          title={appStrings.nonsuggestedcrops}
          crops={otherCrops}
          onPress={onCropSelection}
        />
      )}
    </ScrollView>
  );
}

interface CropGridProps {
  title: string;
  crops: readonly CatalogueCrop[];
  onPress: (crop: CatalogueCrop) => void;
}

const COLUMNS = 4;

function CropGrid({ title, crops, onPress }: CropGridProps) {
  const cells = formatFlatListData(crops, COLUMNS) ?? [];
  const rows = Array.from({ length: cells.length / COLUMNS }, (_, row) =>
    cells.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );
  return (
    <View style={styles.section}>
      <Text style={globalStyles.defaultBoldText}>{title}</Text>
      {rows.map((row) => (
        <View key={row[0]!.id} style={styles.row}>
          {row.map((cell) => (
            <CropSmallTile
              key={cell.id}
              cropData={cell}
              onSelect={(crop) => onPress(crop as CatalogueCrop)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 15, gap: 15 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  section: { padding: 12, borderRadius: 10, backgroundColor: appColors.white },
  row: { flexDirection: 'row' },
});
