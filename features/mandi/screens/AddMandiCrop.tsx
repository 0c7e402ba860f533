import { useCallback, useMemo } from 'react';

import {
  CropAccordion,
  showCropLimit,
  useDraft,
  useOneAtATime,
  useRead,
  ZUDButton,
  ZUDList,
  ZUDScreen,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import {
  fetchCategorizedMandiCropsApi,
  fetchUserMandiCropsApi,
  updateUserMandiCropsApi,
} from '../actions';
import { addChange, type Change } from '../choice';
import { getChosenCrops, getCropId, toSelectedMandiCrop } from '../cropChoice';
import type { MandiCrop } from '../types';

const noChanges: Change<MandiCrop>[] = [];

/** The farmer chooses the crops whose prices she wants to see. */
export default function AddMandiCrop({ navigation }: ScreenProps<'AddMandiCrops'>) {
  const dispatch = useAppDispatch();
  const maxCropCount = useAppSelector(({ auth }) => auth.appSettings.maxCropCount ?? 8);
  const refreshMandis = useAppSelector(({ mandi }) => mandi.refreshMandis);
  const catalogue = useRead('crops', (signal) => dispatch(fetchCategorizedMandiCropsApi(signal)));
  // Until her crops are known there is nothing to change: a save would replace them.
  const own = useRead(refreshMandis, (signal) => dispatch(fetchUserMandiCropsApi(signal)));
  const [changes, setChanges] = useDraft('changes of price crops', noChanges);
  const [isSaving, saveOnce] = useOneAtATime();

  const chosen = useMemo(
    () => getChosenCrops(catalogue.data ?? [], own.data ?? [], changes),
    [catalogue.data, own.data, changes],
  );
  const chosenIds = useMemo(() => chosen.map(({ id }) => id), [chosen]);

  const onCropSelection = useCallback(
    (crop: MandiCrop) => {
      const isChosen = !chosenIds.includes(crop.id);
      if (isChosen && chosenIds.length >= maxCropCount) showCropLimit(maxCropCount);
      else setChanges((held) => addChange(held, { item: crop, isChosen }, getCropId));
    },
    [chosenIds, maxCropCount, setChanges],
  );

  const onCropsSelectionSave = () => {
    if (!chosen.length) {
      showToaster(appStrings.noteselectatleastonecrop, 'LONG', 'TOP', 'NOTE');
      return;
    }
    void saveOnce(async () => {
      await dispatch(updateUserMandiCropsApi(chosen.map(toSelectedMandiCrop), true));
      setChanges(noChanges);
      navigation.popTo('AllCropMandis');
    });
  };

  const tryAgain = () => {
    if (!own.data) own.reload();
    if (!catalogue.data) catalogue.reload();
  };

  return (
    <ZUDScreen
      errorTitle={appStrings.errorboundarycrop}
      footer={
        <ZUDButton
          id="done"
          title={appStrings.done}
          buttonColor={appColors.sfSecondaryColor}
          isReady={!!own.data}
          disabledClickEvent={!own.data}
          isLoading={isSaving}
          onSelect={onCropsSelectionSave}
        />
      }
    >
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
    </ZUDScreen>
  );
}
