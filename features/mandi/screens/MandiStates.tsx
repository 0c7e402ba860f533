import { useRead, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';

import { fetchMandiBystateApi } from '../actions';
import { PlaceRow } from '../components/PlaceRow';
import { SelectedMandis } from '../components/SelectedMandis';

/** The states that have markets for a crop. */
export default function MandiStates({ navigation, route }: ScreenProps<'MandiStates'>) {
  const { crop, mandiData } = route.params;
  const dispatch = useAppDispatch();
  const states = useAppSelector(({ mandi }) => mandi.mandiByState);
  const { isRead, isLoading, hasFailed, reload } = useRead(
    (signal) => dispatch(fetchMandiBystateApi(crop.cropId, signal)),
    crop.cropId,
  );

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycropmandistates}>
      <ZUDList
        ListHeaderComponent={<SelectedMandis crop={crop} title={appStrings.selectstate} />}
        data={isRead ? states : null}
        keyExtractor={(state) => state}
        renderItem={({ item }) => (
          <PlaceRow
            name={item}
            onPress={() => navigation.navigate('MandiDistricts', { crop, mandiData, state: item })}
          />
        )}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onTryAgain={reload}
        emptyText={appStrings.nomandidataforselectedcrops}
      />
    </ZUDScreen>
  );
}
