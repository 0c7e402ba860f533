/*
 * Reads the markets of one district and lists them as checkboxes. The choice itself belongs to the
 * caller: `chosen` decides which boxes are checked, and a press only reports the market.
 */
import { StyleSheet, View } from 'react-native';

import { Error, useRead, ZUDActivityIndicator, ZUDCheckBox } from '@/components';
import { useAppDispatch } from '@/core/state';
import { appColors } from '@/core/theme';

import { fetchMandiMarketByDistrictApi } from '../actions';
import type { MandiPrice } from '../types';

interface DistrictMarketsProps {
  cropId: string;
  state: string;
  district: string;
  /**
   * Compared by market name, not by id, so a saved market is still checked if its price entry has
   * another id.
   */
  chosen: MandiPrice[];
  onMandiSelection: (market: MandiPrice) => void;
}

/** The markets of the open district. They are read when it is opened. */
export function DistrictMarkets({
  cropId,
  state,
  district,
  chosen,
  onMandiSelection,
}: DistrictMarketsProps) {
  const dispatch = useAppDispatch();
  // A change of crop, state or district is a new key and so a new read. The signal keeps an
  // aborted answer out of the store.
  const { data, hasFailed, reload } = useRead([cropId, state, district], (signal) =>
    dispatch(fetchMandiMarketByDistrictApi(cropId, state, district, signal)),
  );

  // Checked before `data`, or a failed first read would show the spinner for good. An empty reply
  // does pass the next check and gives an empty list.
  if (hasFailed) return <Error tryAgainHandler={reload} />;
  if (!data) {
    return (
      <View style={styles.loading}>
        <ZUDActivityIndicator iconSize="large" />
      </View>
    );
  }
  return (
    <View style={styles.markets}>
      {data[0]?.mandi.map((market) => (
        <ZUDCheckBox
          key={market.id}
          title={market.market}
          isChecked={chosen.some((other) => other.market === market.market)}
          checkHandler={() => onMandiSelection(market)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { height: 88 },
  markets: { paddingHorizontal: 15, backgroundColor: appColors.mintCreamMPCard },
});
