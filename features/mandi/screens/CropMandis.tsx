import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, useRead, ZUDList, ZUDScreen, ZUDShare } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import { getMandiPriceByCommodityApi } from '../actions';
import { CropTitle } from '../components/CropTitle';
import { MarketPrices } from '../components/MarketPrices';
import type { CommodityMandiPrices } from '../types';

interface HeadProps {
  group: CommodityMandiPrices;
  userId: string;
  onMandiPress: () => void;
}

function Head({ group, userId, onMandiPress }: HeadProps) {
  return (
    <View style={styles.head}>
      <CropTitle crop={group.mandi[0]} />
      <View style={styles.actions}>
        <Touchable style={styles.select} onPress={onMandiPress} testID="selectmandis">
          <Icon set="community" name="plus-circle" size={18} color={appColors.mariner} />
          <Text style={[globalStyles.textButton, styles.selectText]}>
            {appStrings.selectmandis}
          </Text>
        </Touchable>
        <ZUDShare
          linkType="mandi"
          linkId={`${userId}-${group.commodity}`}
          linkFormat="UNGUESSABLE"
          linkName="Crop Mandi"
          displayText={false}
        />
      </View>
    </View>
  );
}

/** The prices of one crop at the markets of one farmer: her own, or who has shared them. */
export default function CropMandis({ navigation, route }: ScreenProps<'CropMandis'>) {
  const { userId, commodity } = route.params;
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ mandi }) => mandi.mandisByCrop);
  // Read again at every return: the markets may have been changed above this screen, or another
  // crop opened, whose prices are then the ones that the store holds.
  const isFocused = useIsFocused();
  const { isRead, hasFailed, reload } = useRead(
    (signal) => dispatch(getMandiPriceByCommodityApi(userId, commodity, signal)),
    isFocused && `${userId}-${commodity}`,
  );
  const isOther = held !== null && held.commodity !== commodity;
  const group = isRead && !isOther && held?.mandi.length ? held : undefined;

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryallcropsmandiprices}>
      {group && (
        <Head
          group={group}
          userId={userId}
          onMandiPress={() => navigation.navigate('MandiStates', { mandiData: group })}
        />
      )}
      <ZUDList
        data={group?.mandi}
        renderItem={({ item }) => <MarketPrices price={item} />}
        isLoading={!hasFailed && (!isRead || isOther)}
        hasFailed={hasFailed}
        onTryAgain={reload}
        emptyText={appStrings.nomandidataforselectedcrops}
      />
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  actions: { flexShrink: 0, alignItems: 'flex-end' },
  select: { minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: 5 },
  selectText: { color: appColors.mariner, textTransform: 'uppercase' },
});
