/*
 * Lets the farmer fill in area, unit, sowing date and nutrients for one of her crops, and then
 * moves on to that crop's first screen. The outer component finds the crop in the store, sets the
 * header and decides where to go; the inner one holds the form. What is typed lives in a draft
 * under a key of its own, started from the stored crop. Submitting checks the area and dispatches
 * the save, while skipping saves nothing; both ways out forget the draft and then call onDone.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  FormFields,
  useDraft,
  useSending,
  ZUDButton,
  ZUDDatepicker,
  ZUDHeaderIcon,
  ZUDImage,
  ZUDLink,
  ZUDScreen,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { getCropDetailsByCropId } from '@/core/utils';
import { saveCropProfile, withOwnRecord } from '@/features/account';

import { AreaField, NutrientFields, UnitField } from '../components/FarmFields';
import { hasSowingDate } from '../cropFacts';
import { getFirstCropScreen } from '../cropTabs';
import { isAreaMissing, noNutrients, writeOwnArea, writeOwnNutrients } from '../fertiliser';
import type { CropData } from '../types';

/** What the farmer tells of one of her crops: area, sowing date and nutrients. */
function CropProfile({ navigation, route }: ScreenProps<'CropProfile'>) {
  const { cropId } = route.params;
  const crop: CropData | undefined = useAppSelector(({ auth }) =>
    getCropDetailsByCropId(auth.selectedCrops, cropId),
  );
  // A sowing date is the sign that details were given before, so its absence alone makes this
  // adding instead of editing.
  const title =
    crop && hasSowingDate(crop) ? appStrings.editCropDetails : appStrings.addCropDetails;
  // A layout effect sets the header before the screen is painted, so no other title flashes up. It
  // runs again when the title changes, as when a first sowing date reaches the store.
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerLeft: () => (
        <ZUDHeaderIcon
          title={appStrings.close}
          iconName="close"
          color={appColors.dimGray}
          onPress={navigation.goBack}
        />
      ),
    });
  }, [navigation, title]);

  const openCrop = () => {
    if (!crop) return;
    // The route is renamed because this component already has a route of its own. The crop's id
    // and isUserCrop come after the spread, so they win over params of the same name.
    const { route: name, ...params } = getFirstCropScreen(!!crop.isCropCareEnabled);
    // In place of this screen, or back to the crop's own that lies beneath.
    navigation.popTo(name, { ...params, cropId, isUserCrop: true });
  };

  // An id that is not among the farmer's selected crops leaves nothing to edit. This return has to
  // stay below the hooks, which must run in the same order on every render.
  if (!crop) return <ZUDScreen errorTitle={appStrings.errorboundarycropprofile} header="white" />;
  // The key makes React mount a new form when the crop changes, so the state of one crop's form
  // never carries over to another's.
  return <Profile key={cropId} crop={crop} onDone={openCrop} />;
}

export default withOwnRecord(CropProfile, 'errorboundarycropprofile');

/**
 * Start values of the form. Without a sowing date the other stored fields are passed over and the
 * form starts blank, in acres. With one, a missing or empty unit still falls back to acre, while
 * area and nutrients are turned into what the fields edit.
 */
const getStart = (crop: CropData) =>
  hasSowingDate(crop)
    ? {
        sowingDate: crop.sowingDate!,
        nutrients: writeOwnNutrients(crop.npk),
        unit: crop.farmAreaType || 'acre',
        area: writeOwnArea(crop.farmArea),
      }
    : { sowingDate: '', nutrients: noNutrients, unit: 'acre', area: '' };

function Profile({ crop, onDone }: { crop: CropData; onDone: () => void }) {
  const dispatch = useAppDispatch();
  // The crop's id in the key keeps the drafts and the sendings of different crops apart.
  const key = `profile of crop ${crop.id}`;
  const [profile, setProfile, forget] = useDraft(key, getStart(crop));
  const { area, unit, nutrients } = profile;
  // A date that she hasn't told is today's.
  const sowingDate = profile.sowingDate || new Date().toISOString();
  // Merges into the held profile, not the one of this render, so two changes in quick succession
  // don't undo each other.
  const change = (part: Partial<typeof profile>) => setProfile((held) => ({ ...held, ...part }));
  const [isPickerShown, setIsPickerShown] = useState(false);
  const [isSaving, saveOnce] = useSending(key, () => {
    forget();
    onDone();
  });

  // The same area check sets the button's isReady. Here it also tells the farmer what is missing
  // and stops before anything is logged or dispatched.
  const onSumbitHandler = () => {
    if (isAreaMissing(area)) {
      showToaster(appStrings.warningareamandatory, 'LONG', 'TOP', 'WARNING');
      return;
    }
    const log = (action: string) =>
      logUserEvent('crop_profile_save', crop.id, crop.cropName, action, { sowingDate });
    // The order matters: "save" is logged before the request and "success" only after it. If the
    // dispatch rejects, neither the second event nor the success toast follows.
    void saveOnce(async () => {
      log('save');
      // The date sent is the one shown, so submitting an untouched picker stores the present
      // moment as the sowing date. The area is held as text and becomes a number only here: "2.5"
      // is sent as 2.5.
      const told = { sowingDate, farmArea: Number(area), farmAreaType: unit };
      // Number ignores the index that map also passes. An empty text becomes 0, which in npk means
      // not given.
      await dispatch(saveCropProfile(crop.id, { ...told, npk: nutrients.map(Number) }));
      log('success');
      showToaster(appStrings.successcropprofilesucess, 'SHORT', 'TOP', 'SUCCESS');
    });
  };

  const skip = () => {
    forget();
    onDone();
  };

  return (
    <ZUDScreen
      errorTitle={appStrings.errorboundarycropprofile}
      header="white"
      footer={
        <View style={globalStyles.rowSpaceBetweenItemCenter}>
          <ZUDLink id="skip" title={appStrings.skip} onSelect={skip} />
          <ZUDButton
            id="submit"
            title={appStrings.submit}
            buttonColor={appColors.sfSecondaryColor}
            isReady={!isAreaMissing(area)}
            isLoading={isSaving}
            onSelect={onSumbitHandler}
          />
        </View>
      }
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={styles.chip}>
          <ZUDImage imageUrl={crop.extraAttributes?.imageUrl} imageStyle={globalStyles.icon20} />
          <Text style={globalStyles.defaultText}>{crop.cropName}</Text>
        </View>
        <FormFields isSending={isSaving} style={styles.fields}>
          <FieldTitle title={appStrings.areaoffarm} />
          <AreaField area={area} unit={unit} onChange={(text) => change({ area: text })} />
          <UnitField unit={unit} onChange={(chosen) => change({ unit: chosen })} />
          <FieldTitle title={appStrings.addcropdate} />
          <ZUDDatepicker
            date={sowingDate}
            show={isPickerShown}
            showDatepicker={() => setIsPickerShown(true)}
            onChange={({ type }, date) => {
              // The picker closes on whatever event comes, dismissal included; otherwise it would
              // stay open.
              setIsPickerShown(false);
              // A dismissal may still bring a date, so the type is checked as well and the draft
              // keeps its former date.
              if (type !== 'dismissed' && date) change({ sowingDate: date.toISOString() });
            }}
          />
          <FieldTitle title={appStrings.addnpkvalues} />
          <NutrientFields values={nutrients} onChange={(values) => change({ nutrients: values })} />
        </FormFields>
      </ScrollView>
    </ZUDScreen>
  );
}

const FieldTitle = ({ title }: { title: string }) => (
  <Text style={[globalStyles.titleStyle, styles.title]}>{title}</Text>
);

const styles = StyleSheet.create({
  content: { gap: 10, padding: 15, paddingBottom: 30 },
  fields: { gap: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: appColors.lightGreen,
  },
  title: { marginTop: 8 },
});
