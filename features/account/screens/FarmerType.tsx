import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ZUDButton, ZUDLink } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { showFailure } from '@/core/toasts';
import { getUserTypeByCode } from '@/core/utils';

import { updateUserFarmerTypeApi } from '../actions/profile';
import { FarmerTile } from '../components/FarmerTile';
import { OnboardingPage } from '../components/OnboardingPage';
import { useOnboardingEvent } from '../hooks/useOnboardingEvent';

/** Its English title begins with a vowel. */
const expertFarmerType = '5f870162a9ba040488a5572f';

export default function FarmerType({ navigation }: ScreenProps<'FarmerType'>) {
  const dispatch = useAppDispatch();
  const logEvent = useOnboardingEvent('user_type');
  const farmerTypes = useAppSelector(({ auth }) => auth.farmerTypes);
  const defaultFarmerType = useAppSelector(({ auth }) => auth.appSettings.defaultFarmerType ?? '');
  const [selected, setSelected] = useState(() => ({
    id: defaultFarmerType,
    title: getUserTypeByCode(farmerTypes, defaultFarmerType),
  }));
  const [isSaving, setIsSaving] = useState(false);
  const isBusy = useRef(false);

  const openCropSelection = () =>
    navigation.navigate('SelectCrop', { navigatedFromEditCrop: false });

  const saveFarmerTypeHandler = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSaving(true);
    logEvent('selected farmer', 'save', selected.id);
    try {
      await dispatch(updateUserFarmerTypeApi(selected.id));
      logEvent('selected farmer', 'success', selected.id);
      if (navigation.isFocused()) openCropSelection();
    } catch (error) {
      showFailure(error);
    }
    isBusy.current = false;
    setIsSaving(false);
  };

  const onSkipFarmerTypeSave = () => {
    try {
      logEvent('user type skip', 'skip');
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
            {selected.id === expertFarmerType ? appStrings.typecontentan : appStrings.typecontenta}
            <Text style={styles.bold}>{selected.title}</Text>
          </Text>
        </View>
        {farmerTypes.map((farmerData) => (
          <FarmerTile
            key={farmerData.id}
            farmerData={farmerData}
            onFarmerSelect={(id, title) => setSelected({ id, title })}
            farmerSelectedFlag
            selectedFarmer={selected.id}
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
