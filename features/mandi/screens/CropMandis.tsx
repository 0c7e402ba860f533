import { useEffect } from 'react';

import { useRead, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';

import { OPEN_MARKET_CHOICE } from '../actionTypes';
import { fetchCategorizedMandiCropsApi, getMandiPriceByCommodityApi } from '../actions';
import { CropHead } from '../components/CropHead';
import { MarketPrices } from '../components/MarketPrices';
import { findCrop } from '../cropChoice';

/** The prices of one crop at the markets of one farmer: her own, or who has shared them. */
export default function CropMandis({ navigation, route }: ScreenProps<'CropMandis'>) {
  const { userId, commodity } = route.params;
  const dispatch = useAppDispatch();
  // The markets may be changed above this screen.
  const refreshMandis = useAppSelector(({ mandi }) => mandi.refreshMandis);
  const prices = useRead([userId, commodity, refreshMandis], (signal) =>
    dispatch(getMandiPriceByCommodityApi(userId, commodity, signal)),
  );
  const markets = prices.data === undefined ? undefined : (prices.data?.mandi ?? []);

  const catalogue = useRead(
    markets?.length === 0,
    (signal) => dispatch(fetchCategorizedMandiCropsApi(signal)),
    { quiet: true },
  );
  // Without a market, the catalogue tells which crop it is, so that markets can be chosen for it.
  const crop = markets && (markets[0] ?? findCrop(catalogue.data ?? [], commodity));

  // A link names the crop by its code, and a name that was read earlier may be in another language.
  const cropName = crop?.cropName;
  useEffect(() => {
    if (cropName) navigation.setParams({ cropName });
  }, [cropName, navigation]);

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryallcropsmandiprices}>
      {crop && (
        <CropHead
          crop={crop}
          commodity={commodity}
          userId={userId}
          onMandiPress={() => {
            dispatch(OPEN_MARKET_CHOICE({ commodity, mandi: markets }));
            // A choice that is still open beneath gives way: the store holds the states of one.
            navigation.navigate('MandiStates', { crop, commodity }, { pop: true });
          }}
        />
      )}
      <ZUDList
        {...prices}
        data={markets}
        renderItem={({ item }) => <MarketPrices price={item} />}
        emptyText={appStrings.nomandidataforselectedcrops}
      />
    </ZUDScreen>
  );
}
