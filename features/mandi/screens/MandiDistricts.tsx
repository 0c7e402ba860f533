/*
 * Shows the districts of one state, at most one of them open, and gathers the markets tapped there
 * in a draft that starts from the saved ones. The chosen markets stand in the list's header, where
 * the same handler takes them out again. Done hands saveMarkets a function instead of a finished
 * list, so that the draft is settled against the markets as they are at that moment.
 */
import { useState } from 'react';
import { View } from 'react-native';

import {
  carryOver,
  FormFields,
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

import { fetchMandiByDistrictApi, saveMarkets } from '../actions';
import { DistrictMarkets } from '../components/DistrictMarkets';
import { PlaceRow } from '../components/PlaceRow';
import { SelectedMandis } from '../components/SelectedMandis';
import { useSavedMarkets } from '../marketChoice';
import type { MandiPrice } from '../types';

/** The farmer chooses the markets of a crop in the districts of one state. */
export default function MandiDistricts({ navigation, route }: ScreenProps<'MandiDistricts'>) {
  const { crop, commodity, state } = route.params;
  const { cropId, cropName = '' } = crop;
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const districts = useRead([cropId, state], (signal) =>
    dispatch(fetchMandiByDistrictApi(cropId, state, signal)),
  );
  const [openDistrict, setOpenDistrict] = useState<string>();
  // The draft and the sending share this key. For crop 12 and Telangana it is "markets 12
  // Telangana", so each pair of crop and state has its own.
  const key = `markets ${cropId} ${state}`;
  const saved = useSavedMarkets(commodity);
  const [chosen, setChosen, forget] = useDraft(key, saved);
  const [isSaving, saveOnce] = useSending(key, () => {
    forget();
    // With pop, a CropMandis that lies beneath is returned to, and the screens of the choice above
    // it leave the stack.
    navigation.navigate('CropMandis', { userId, commodity, cropName }, { pop: true });
  });

  const onMandiSelection = (item: MandiPrice) =>
    setChosen((held) => {
      // One filter serves both cases: if the market was held, the rest is shorter and becomes the
      // draft; if not, the lengths are equal and the item is added. From [Wyra, Kodad] a tap on
      // Wyra leaves [Kodad], and another gives [Kodad, Wyra]. A market of the same name in another
      // district counts as the same one.
      const others = held.filter(({ market }) => market !== item.market);
      return others.length < held.length ? others : [...held, item];
    });

  const onMandisSelectionSave = () => {
    // A crop sent without markets keeps those it has, so an empty draft could not be saved as
    // "none".
    if (!chosen.length) {
      showToaster(appStrings.noteselectatleastonemandi, 'LONG', 'TOP', 'NOTE');
      return;
    }
    void saveOnce(() =>
      dispatch(saveMarkets({ cropId, commodity }, (now) => carryOver([saved], chosen, now))),
    );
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
      <FormFields isSending={isSaving} style={globalStyles.flexColumn}>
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
            // Only the open district mounts its markets. Closing it unmounts them, but the choice
            // survives because the screen holds it. Rows depend on openDistrict and chosen besides
            // their own item, which is why both are in extraData.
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
      </FormFields>
    </ZUDScreen>
  );
}
