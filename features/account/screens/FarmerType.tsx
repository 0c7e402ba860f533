import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useOneAtATime, ZUDButton, ZUDLink } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { getUserTypeByCode } from '@/core/utils';

import { updateUserFarmerTypeApi } from '../actions/profile';
import { FarmerTile } from '../components/FarmerTile';
import { OnboardingPage } from '../components/OnboardingPage';
import { useFarmerTypes } from '../hooks/useFarmerTypes';

/** Its English title begins with a vowel. */
const expertFarmerType = '5f870162a9ba040488a5572f';

export default function FarmerType({ navigation }: ScreenProps<'FarmerType'>) {
  const dispatch = useAppDispatch();
  const farmerTypes = useFarmerTypes();
  const defaultFarmerType = useAppSelector(({ auth }) => auth.appSettings.defaultFarmerType ?? '');
  const [selected, setSelected] = useState(defaultFarmerType);
  const [isSaving, saveOnce] = useOneAtATime();

  const openCropSelection = () =>
    navigation.navigate('SelectCrop', { navigatedFromEditCrop: false });

  const saveFarmerTypeHandler = () =>
    saveOnce(async () => {
      logUserEvent('user_type', selected, 'selected farmer', 'save');
      await dispatch(updateUserFarmerTypeApi(selected));
      logUserEvent('user_type', selected, 'selected farmer', 'success');
      openCropSelection();
    });

  const onSkipFarmerTypeSave = () => {
    try {
      logUserEvent('user_type', null, 'user type skip', 'skip');
      openCropSelection();
    } catch (error) {
      recordErrorHandler(error, 'onSkipFarmerTypeSave');
    }
  };

  return (
    <OnboardingPage errorTitle={appStrings.errorboundarywhoareyou}>
      <View style={styles.body}>
        <View>
          <Text style={globalStyles.titleStyle} accessibilityRole="header">
            {appStrings.selecttype}
          </Text>
          <Text style={[globalStyles.defaultText, styles.line]}>
            {selected === expertFarmerType ? appStrings.typecontentan : appStrings.typecontenta}
            <Text style={styles.bold}>{getUserTypeByCode(farmerTypes, selected)}</Text>
          </Text>
        </View>
        {farmerTypes.map((farmerData) => (
          <FarmerTile
            key={farmerData.id}
            farmerData={farmerData}
            onFarmerSelect={setSelected}
            farmerSelectedFlag
            selectedFarmer={selected}
          />
        ))}
        <ZUDButton
          id="next"
          title={appStrings.next}
          buttonColor={appColors.sfSecondaryColor}
          isLoading={isSaving}
          onSelect={saveFarmerTypeHandler}
        />
        <ZUDLink id="skip" title={appStrings.skip} onSelect={onSkipFarmerTypeSave} />
      </View>
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  body: { padding: 20, gap: 12 },
  line: { marginTop: 5 },
  bold: { fontFamily: appFonts.boldFont },
});
