/*
 * Lists the states that have markets for a crop, below the markets already saved for it, and leads
 * on to the districts of the one tapped. The crop's id asks the service, while its code finds the
 * saved markets in the store. Nothing is edited here, so SelectedMandis gets no onRemove.
 */
import { useRead, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';

import { fetchMandiBystateApi } from '../actions';
import { PlaceRow } from '../components/PlaceRow';
import { SelectedMandis } from '../components/SelectedMandis';
import { useSavedMarkets } from '../marketChoice';

/** The states that have markets for a crop. */
export default function MandiStates({ navigation, route }: ScreenProps<'MandiStates'>) {
  const { crop, commodity } = route.params;
  const dispatch = useAppDispatch();
  // CropMandis fills this entry with OPEN_MARKET_CHOICE just before it navigates here.
  const markets = useSavedMarkets(commodity);
  const states = useRead(crop.cropId, (signal) =>
    dispatch(fetchMandiBystateApi(crop.cropId, signal)),
  );

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycropmandistates}>
      <ZUDList
        {...states}
        ListHeaderComponent={
          <SelectedMandis crop={crop} title={appStrings.selectstate} markets={markets} />
        }
        keyExtractor={(state) => state}
        renderItem={({ item }) => (
          <PlaceRow
            name={item}
            onPress={() => navigation.navigate('MandiDistricts', { crop, commodity, state: item })}
          />
        )}
        emptyText={appStrings.nomandidataforselectedcrops}
      />
    </ZUDScreen>
  );
}
