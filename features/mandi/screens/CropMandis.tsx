import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useRead, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';

import { fetchCategorizedMandiCropsApi, getMandiPriceByCommodityApi } from '../actions';
import { CropHead } from '../components/CropHead';
import { MarketPrices } from '../components/MarketPrices';
import { findCrop } from '../cropChoice';

/** The prices of one crop at the markets of one farmer: her own, or who has shared them. */
export default function CropMandis({ navigation, route }: ScreenProps<'CropMandis'>) {
  const { userId, commodity } = route.params;
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ mandi }) => mandi.mandisByCrop);
  const categories = useAppSelector(({ mandi }) => mandi.mandiCrops);
  // Read again at every return: the markets may have been changed above this screen, or another
  // crop opened, whose prices are then the ones that the store holds.
  const isFocused = useIsFocused();
  const { isRead, hasFailed, reload } = useRead(
    (signal) => dispatch(getMandiPriceByCommodityApi(userId, commodity, signal)),
    isFocused && `${userId}-${commodity}`,
  );
  const isOther = held !== null && held.commodity !== commodity;
  const markets = isRead && !isOther ? (held?.mandi ?? []) : undefined;

  // Without a market, the catalogue tells which crop it is, so that markets can be chosen for it.
  const crop = markets && (markets[0] ?? findCrop(categories, commodity));
  useRead((signal) => dispatch(fetchCategorizedMandiCropsApi(signal)), !!markets && !crop);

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
          onMandiPress={() =>
            navigation.navigate(
              'MandiStates',
              { crop, mandiData: { commodity, mandi: markets } },
              // A choice that is still open beneath gives way: the store holds the states of one.
              { pop: true },
            )
          }
        />
      )}
      <ZUDList
        data={markets}
        renderItem={({ item }) => <MarketPrices price={item} />}
        isLoading={!hasFailed && !markets}
        hasFailed={hasFailed}
        onTryAgain={reload}
        emptyText={appStrings.nomandidataforselectedcrops}
      />
    </ZUDScreen>
  );
}
