import { useState } from 'react';
import { View } from 'react-native';

import { useDraft, useOneAtATime, useRead, ZUDButton, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { fetchMandiByDistrictApi, updateUserMandiCropsApi } from '../actions';
import { addChange, applyChanges, type Change } from '../choice';
import { DistrictMarkets } from '../components/DistrictMarkets';
import { PlaceRow } from '../components/PlaceRow';
import { SelectedMandis } from '../components/SelectedMandis';
import { getMarketName, getMarketsOnce } from '../marketChoice';
import type { MandiPrice } from '../types';

const noChanges: Change<MandiPrice>[] = [];

/** The farmer chooses the markets of a crop in the districts of one state. */
export default function MandiDistricts({ navigation, route }: ScreenProps<'MandiDistricts'>) {
  const { crop, mandiData, state } = route.params;
  const { cropId, cropName = '' } = crop;
  const { commodity } = mandiData;
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const districts = useRead([cropId, state], (signal) =>
    dispatch(fetchMandiByDistrictApi(cropId, state, signal)),
  );
  const [openDistrict, setOpenDistrict] = useState<string>();
  const [changes, setChanges, forget] = useDraft(
    `changes of markets ${cropId} ${state}`,
    noChanges,
  );
  const chosen = applyChanges(getMarketsOnce(mandiData.mandi), changes, getMarketName);
  const [isSaving, saveOnce] = useOneAtATime();

  const onMandiSelection = (item: MandiPrice) => {
    const isChosen = !chosen.some(({ market }) => market === item.market);
    setChanges((held) => addChange(held, { item, isChosen }, getMarketName));
  };

  const onMandisSelectionSave = () => {
    if (!chosen.length) {
      showToaster(appStrings.noteselectatleastonemandi, 'LONG', 'TOP', 'NOTE');
      return;
    }
    void saveOnce(async () => {
      await dispatch(updateUserMandiCropsApi([{ cropId, commodity, mandis: chosen }], false));
      forget();
      navigation.navigate('CropMandis', { userId, commodity, cropName }, { pop: true });
    });
  };

  return (
    <ZUDScreen
      errorTitle={appStrings.errorboundarycropmandidistrict}
      footer={
        <ZUDButton
          id="done"
          title={appStrings.done}
          buttonColor={appColors.sfSecondaryColor}
          isLoading={isSaving}
          onSelect={onMandisSelectionSave}
        />
      }
    >
      <ZUDList
        {...districts}
        ListHeaderComponent={
          <SelectedMandis
            crop={crop}
            title={appStrings.selectdistricts}
            markets={chosen}
            onRemove={onMandiSelection}
          />
        }
        keyExtractor={(district) => district}
        extraData={[openDistrict, chosen]}
        renderItem={({ item: district }) => {
          const isOpen = district === openDistrict;
          return (
            <View>
              <PlaceRow
                name={district}
                isOpen={isOpen}
                onPress={() => setOpenDistrict(isOpen ? undefined : district)}
              />
              {isOpen && (
                <DistrictMarkets
                  key={district}
                  cropId={cropId}
                  state={state}
                  district={district}
                  chosen={chosen}
                  onMandiSelection={onMandiSelection}
                />
              )}
            </View>
          );
        }}
        emptyText={appStrings.nomandidataforselectedcrops}
      />
    </ZUDScreen>
  );
}
