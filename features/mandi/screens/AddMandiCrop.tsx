/*
 * Reads the catalogue and the farmer's saved codes, matches the two into a list of crops, and lets
 * her edit that list as a draft. Taps change only the draft; Done checks that it is neither empty
 * nor over the limit and then sends all of it. The callback given to useSending drops the draft
 * and goes back to the prices.
 */
import { useCallback, useMemo } from 'react';

import {
  CropAccordion,
  FormFields,
  showCropLimit,
  useDraft,
  useRead,
  useSending,
  ZUDButton,
  ZUDList,
  ZUDScreen,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import {
  fetchCategorizedMandiCropsApi,
  fetchUserMandiCropsApi,
  updateUserMandiCropsApi,
} from '../actions';
import { getSavedCrops, toSelectedMandiCrop } from '../cropChoice';
import type { MandiCrop } from '../types';

/** The farmer chooses the crops whose prices she wants to see. */
export default function AddMandiCrop({ navigation }: ScreenProps<'AddMandiCrops'>) {
  const dispatch = useAppDispatch();
  // Where the settings name no limit, 8 holds.
  const maxCropCount = useAppSelector(({ auth }) => auth.appSettings.maxCropCount ?? 8);
  const refreshMandis = useAppSelector(({ mandi }) => mandi.refreshMandis);
  const catalogue = useRead('crops', (signal) => dispatch(fetchCategorizedMandiCropsApi(signal)));
  // Until her crops and their names are known there is nothing to change: a save would replace them.
  const own = useRead(refreshMandis, (signal) => dispatch(fetchUserMandiCropsApi(signal)));
  // An empty array counts as known, so a farmer who follows no crops yet can still choose her
  // first ones.
  const isKnown = !!own.data && !!catalogue.data;
  // Memoised because the draft is based on this list: without new data from either read it stays
  // the same array.
  const saved = useMemo(
    () => getSavedCrops(catalogue.data ?? [], own.data ?? []),
    [catalogue.data, own.data],
  );
  const [chosen, setChosen, forget] = useDraft('price crops', saved);
  const [isSaving, saveOnce] = useSending('price crops', () => {
    forget();
    navigation.popTo('AllCropMandis');
  });
  const chosenIds = useMemo(() => chosen.map(({ id }) => id), [chosen]);

  const onCropSelection = useCallback(
    (crop: MandiCrop) => {
      // Ids are compared, so a crop that stands under two types is held once. With a limit of 8
      // and 8 crops chosen, a tap on another shows the limit, while a tap on a chosen one still
      // removes it.
      if (chosenIds.includes(crop.id)) {
        setChosen((held) => held.filter(({ id }) => id !== crop.id));
      } else if (chosenIds.length >= maxCropCount) showCropLimit(maxCropCount);
      else setChosen((held) => [...held, crop]);
    },
    [chosenIds, maxCropCount, setChosen],
  );

  const onCropsSelectionSave = () => {
    if (!chosen.length) {
      showToaster(appStrings.noteselectatleastonecrop, 'LONG', 'TOP', 'NOTE');
      return;
    }
    // Others can have come in elsewhere since she chose.
    if (chosen.length > maxCropCount) {
      showCropLimit(maxCropCount);
      return;
    }
    void saveOnce(() => dispatch(updateUserMandiCropsApi(chosen.map(toSelectedMandiCrop), true)));
  };

  const tryAgain = () => {
    // Only a read that has no data is asked again; what has come already is kept.
    if (!own.data) own.reload();
    if (!catalogue.data) catalogue.reload();
  };

  // The list waits for both reads: without own.data it gets no data, even when the catalogue is
  // there. Types without plants are left out.
  return (
    <ZUDScreen
      errorTitle={appStrings.errorboundarycrop}
      footer={
        <ZUDButton
          id="done"
          title={appStrings.done}
          buttonColor={appColors.sfSecondaryColor}
          isReady={isKnown}
          disabledClickEvent={!isKnown}
          isLoading={isSaving}
          onSelect={onCropsSelectionSave}
        />
      }
    >
      <FormFields isSending={isSaving} style={globalStyles.flexColumn}>
        <ZUDList
          data={own.data && catalogue.data?.filter(({ plants }) => plants.length > 0)}
          keyExtractor={({ cropType }) => cropType}
          extraData={chosenIds}
          renderItem={({ item }) => (
            <CropAccordion
              cropContent={item}
              cropSelectionHandler={onCropSelection}
              selectedIds={chosenIds}
            />
          )}
          isLoading={own.isLoading || catalogue.isLoading}
          hasFailed={own.hasFailed || catalogue.hasFailed}
          reload={tryAgain}
          emptyText={appStrings.nocropsfound}
        />
      </FormFields>
    </ZUDScreen>
  );
}
