import { useCallback, useMemo, useState } from 'react';

import {
  CropAccordion,
  showCropLimit,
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
import { getChosenCrops, toggleCrop, toSelectedMandiCrop } from '../cropChoice';
import type { MandiCrop } from '../types';

/** The farmer chooses the crops whose prices she wants to see. */
export default function AddMandiCrop({ navigation }: ScreenProps<'AddMandiCrops'>) {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(({ mandi }) => mandi.mandiCrops);
  const savedCodes = useAppSelector(({ mandi }) => mandi.userMandiCrops.selectedCrops);
  const maxCropCount = useAppSelector(({ auth }) => auth.appSettings.maxCropCount ?? 8);
  const catalogue = useRead((signal) => dispatch(fetchCategorizedMandiCropsApi(signal)));
  // Until her crops are known there is nothing to change: a save would replace them.
  const own = useRead((signal) => dispatch(fetchUserMandiCropsApi(signal)));
  const [toggled, setToggled] = useState<MandiCrop[]>([]);
  const [isSaving, saveOnce] = useOneAtATime();

  const chosen = useMemo(
    () => getChosenCrops(categories, savedCodes, toggled),
    [categories, savedCodes, toggled],
  );
  const chosenIds = useMemo(() => chosen.map(({ id }) => id), [chosen]);

  const onCropSelection = useCallback(
    (crop: MandiCrop) => {
      if (chosenIds.includes(crop.id) || chosenIds.length < maxCropCount) {
        setToggled((crops) => toggleCrop(crops, crop));
        return;
      }
      showCropLimit(maxCropCount);
    },
    [chosenIds, maxCropCount],
  );

  const onCropsSelectionSave = () => {
    if (!chosen.length) {
      showToaster(appStrings.noteselectatleastonecrop, 'LONG', 'TOP', 'NOTE');
      return;
    }
    void saveOnce(async () => {
      await dispatch(updateUserMandiCropsApi(chosen.map(toSelectedMandiCrop), true));
      if (navigation.isFocused()) navigation.navigate('AllCropMandis', undefined, { pop: true });
    });
  };

  const tryAgain = () => {
    if (!own.isRead) void own.reload();
    if (!catalogue.isRead) void catalogue.reload();
  };

  return (
    <ZUDScreen
      errorTitle={appStrings.errorboundarycrop}
      footer={
        <ZUDButton
          id="done"
          title={appStrings.done}
          buttonColor={own.isRead ? appColors.sfSecondaryColor : appColors.bodyColor}
          disabledClickEvent={!own.isRead}
          isLoading={isSaving}
          onSelect={onCropsSelectionSave}
        />
      }
    >
      <ZUDList
        data={own.isRead ? categories.filter(({ plants }) => plants.length > 0) : null}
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
        onTryAgain={tryAgain}
        emptyText={appStrings.nocropsfound}
      />
    </ZUDScreen>
  );
}
