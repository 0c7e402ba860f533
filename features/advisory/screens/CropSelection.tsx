/*
 * Lists the farmer's own crops above the other ones and opens the tool named by tabCode for the
 * crop she taps. Her own come from the store, the others from a read that depends on the language
 * and on whether the tool belongs to crop care. Both grids share one handler, which asks
 * getCropScreen for the route and its params and adds the crop's id and whether it is hers.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { CropGrid, ReadState, useRead, ZUDHeaderIcon, ZUDScreen } from '@/components';
import { useNavigate, type ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { fetchOtherCropsApi } from '../actions';
import { getCropScreen } from '../cropTabs';
import type { CropData } from '../types';

/** Which crop a tool is opened for: one of the farmer's, or any other. */
export default function CropSelection({ navigation, route }: ScreenProps<'CropSelection'>) {
  const navigate = useNavigate();
  const { tabCode } = route.params;
  // Two tab codes count as crop care; they narrow the farmer's own list and are passed on to the
  // read of the others.
  const isCropCare = tabCode === 'cropAdvisory' || tabCode === 'cropCare';
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const selectedCrops: CropData[] = useAppSelector(({ auth }) => auth.selectedCrops);
  // What is chosen elsewhere meanwhile doesn't move the tiles under the finger.
  const [chosenCrops] = useState(selectedCrops);
  // Only a crop care tool drops crops without crop care. With three own crops of which one has it
  // enabled, such a tool shows one tile and any other tool three.
  const ownCrops = chosenCrops.filter(({ isCropCareEnabled }) => !isCropCare || isCropCareEnabled);
  // A change of either key calls for another read, since the answer depends on both; the signal
  // lets a read that is no longer wanted be aborted.
  const otherCrops = useRead([isCropCare, language], (signal) =>
    dispatch(fetchOtherCropsApi(isCropCare, signal)),
  );

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <ZUDHeaderIcon
          title={appStrings.close}
          iconName="close"
          color={appColors.dimGray}
          onPress={navigation.goBack}
        />
      ),
    });
  }, [navigation]);

  const onCropSelection = (crop: CropData) => {
    const { route: name, ...params } = getCropScreen(!!crop.isCropCareEnabled, tabCode);
    // Looks in the live selection, not in the frozen one behind the tiles. A crop that became hers
    // while this screen was open is thus opened as her own, even from the lower grid.
    const isUserCrop = selectedCrops.some(({ id }) => id === crop.id);
    navigate(name, { ...params, cropId: crop.id, isUserCrop });
  };

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycropselection} header="white">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Text style={globalStyles.titleStyle}>{appStrings.yourcrops}</Text>
        {ownCrops.length ? (
          <CropGrid crops={ownCrops} onSelect={onCropSelection} />
        ) : (
          <Text style={[globalStyles.defaultText, styles.none]}>{appStrings.nousercrops}</Text>
        )}
        <Text style={[globalStyles.titleStyle, styles.others]}>{appStrings.othercrops}</Text>
        <ReadState read={otherCrops}>
          {(crops) => <CropGrid crops={crops} onSelect={onCropSelection} />}
        </ReadState>
      </ScrollView>
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  page: { padding: 15 },
  none: { paddingVertical: 20, textAlign: 'center', color: appColors.nevada },
  others: { marginTop: 15 },
});
