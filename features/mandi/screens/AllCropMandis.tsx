import { useCallback, useState } from 'react';

import { useRead, ZUDButton, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { fetchMandiPricesApi } from '../actions';
import { CropMarkets } from '../components/CropMarkets';
import type { CommodityMandiPrices } from '../types';
import { usePriceRefresh } from '../usePriceRefresh';

const marketsPerCrop = 5;

/** The prices of all crops that the farmer follows. */
export default function AllCropMandis({ navigation }: ScreenProps<'AllCropMandis'>) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const prices = useAppSelector(({ mandi }) => mandi.mandiData);
  // The prices of the last visit are good until something says otherwise. Without any, as when a
  // notification opens this screen first, only the service can say whether there are none.
  const [startsEmpty] = useState(prices.length === 0);
  const refresh = usePriceRefresh();
  const { isLoading, hasFailed, reload } = useRead(
    (signal) => dispatch(fetchMandiPricesApi(0, marketsPerCrop, false, signal)),
    refresh || (startsEmpty && 'first'),
  );

  const onCropMandiPress = useCallback(
    ({ commodity, mandi }: CommodityMandiPrices) =>
      navigation.navigate('CropMandis', {
        userId,
        commodity,
        cropName: mandi[0]?.cropName ?? '',
      }),
    [navigation, userId],
  );

  return (
    <ZUDScreen
      errorTitle={appStrings.errorboundaryallcropsmandiprices}
      footer={
        <ZUDButton
          id="addcroptoseeprice"
          title={appStrings.addcroptoseeprices}
          buttonColor={appColors.sfSecondaryColor}
          onSelect={() => navigation.navigate('AddMandiCrops')}
        />
      }
    >
      <ZUDList
        data={isLoading ? null : prices}
        keyExtractor={({ commodity }) => commodity}
        renderItem={({ item }) => <CropMarkets group={item} onPress={onCropMandiPress} />}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onTryAgain={reload}
        emptyText={appStrings.nomandidataforselectedcrops}
      />
    </ZUDScreen>
  );
}
