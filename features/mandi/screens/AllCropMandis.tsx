/*
 * Lists the crops that the farmer follows with their prices, and leads on to the prices of one
 * crop or to the choice of crops. The rows come from mandiData in the store, which the reducer
 * empties when a new choice of crops or markets is saved.
 */
import { useCallback } from 'react';

import { useRead, useTimesOpened, ZUDButton, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { fetchMandiPricesApi } from '../actions';
import { CropMarkets } from '../components/CropMarkets';
import type { CommodityMandiPrices } from '../types';

const marketsPerCrop = 5;

/** The prices of all crops that the farmer follows. */
export default function AllCropMandis({ navigation }: ScreenProps<'AllCropMandis'>) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const refreshMandis = useAppSelector(({ mandi }) => mandi.refreshMandis);
  // Added to refreshMandis to make the read's version, so that either one can call for new prices:
  // from 2 and 1 the version is 3, and a rise of one in either makes it 4.
  const timesOpened = useTimesOpened();
  // Those of the last visit bridge the time until today's have come.
  const prices = useRead(
    'all',
    (signal) => dispatch(fetchMandiPricesApi(0, marketsPerCrop, false, signal)),
    {
      select: ({ mandi }) => mandi.mandiData,
      held: 'show',
      version: refreshMandis + timesOpened,
    },
  );

  // The name is taken from the crop's first market. A crop without markets goes with an empty one,
  // and CropMandis sets it once the catalogue has told it.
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
        {...prices}
        renderItem={({ item }) => <CropMarkets group={item} onPress={onCropMandiPress} />}
        emptyText={appStrings.nomandidataforselectedcrops}
      />
    </ZUDScreen>
  );
}
