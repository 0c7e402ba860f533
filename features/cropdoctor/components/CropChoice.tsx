/*
 * Lets the farmer name the crop of a photo, from two grids that report a tap through the same
 * callback. The suggested crops come in as a prop and are drawn at once, while the catalogue is
 * read separately and follows below them. What is already suggested is left out of the second
 * grid, so a crop offered above isn't repeated underneath.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { CropGrid, Icon, ReadState, useRead, type CatalogueCrop } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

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
        // A request that was aborted is no failure worth recording. The error is thrown on in
        // either case: a handler that returned normally would turn the failure into a successful
        // read of undefined.
        if (!signal.aborted) recordErrorHandler(error, 'getCropDoctorCrops');
        throw error;
      }),
    { quiet: true },
  );
  // Compared by id, as the two lists come from different sources and needn't share objects. With 3
  // and 7 suggested, a catalogue of 3, 5 and 7 leaves 5; if nothing is left, the second section
  // goes, title and all.
  const isOther = (known: CatalogueCrop) => !suggestedCrops.some(({ id }) => id === known.id);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.heading}>
        <Icon name="touch-app" size={22} color={appColors.sfPrimaryColor} />
        <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
          {appStrings.choosecroptodiagnosis}
        </Text>
      </View>
      <CropSection
        title={appStrings.suggestedcrops}
        crops={suggestedCrops}
        onSelect={onCropSelection}
      />
      <ReadState read={catalogue}>
        {(crops) =>
          crops.some(isOther) && (
            <CropSection
              title={appStrings.nonsuggestedcrops}
              crops={crops.filter(isOther)}
              onSelect={onCropSelection}
            />
          )
        }
      </ReadState>
    </ScrollView>
  );
}

interface CropSectionProps {
  title: string;
  crops: readonly CatalogueCrop[];
  onSelect: (crop: CatalogueCrop) => void;
}

const CropSection = ({ title, crops, onSelect }: CropSectionProps) => (
  <View style={styles.section}>
    <Text style={globalStyles.defaultBoldText}>{title}</Text>
    <CropGrid crops={crops} onSelect={onSelect} />
  </View>
);

const styles = StyleSheet.create({
  page: { padding: 15, gap: 15 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  section: { padding: 12, borderRadius: 10, backgroundColor: appColors.white },
});
