import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CardRail, Error, Touchable, ZUDLoader } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget, widthToPercentage } from '@/core/theme';

import { logShopEvent } from '../productEvents';
import { byPosition, getProductKey } from '../productLists';
import { tryAgainHandler } from '../tryAgainHandler';
import type { StoreProduct } from '../types';
import { ZUDVerticalProductCard } from './ZUDVerticalProductCard';

/** A rail shows so many products; "View All" has the rest. */
export const railLength = 11;

export function RailHeader({ title, onViewAll }: { title?: string; onViewAll?: () => void }) {
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
        {title}
      </Text>
      {onViewAll && (
        <Touchable
          style={styles.viewAll}
          onPress={onViewAll}
          accessibilityLabel={`${appStrings.viewall} ${title ?? ''}`}
          testID="viewall"
        >
          <Text style={globalStyles.textButton}>{appStrings.viewall}</Text>
        </Touchable>
      )}
    </View>
  );
}

interface RailCardsProps {
  /** In the order in which they arrived. */
  products: readonly StoreProduct[];
  /** Where the rail begins among them. */
  start?: number;
  /** Source of the list. */
  from: string;
  /** Begins the name of each card. */
  label: string;
  hideVariantPopUp?: boolean;
  isFromMainStack?: boolean;
}

/** The row of cards itself. */
export function RailCards({ products, start = 0, label, ...card }: RailCardsProps) {
  const shown = useMemo(
    () => products.slice(start, start + railLength).sort(byPosition),
    [products, start],
  );
  return (
    <CardRail
      items={shown}
      getKey={getProductKey}
      cardWidth={cardWidth}
      style={styles.cards}
      renderCard={(product, index) => (
        <View testID={`${label}ProductCardView-${product.position || index}`} style={styles.cell}>
          <ZUDVerticalProductCard productDetails={product} {...card} />
        </View>
      )}
    />
  );
}

interface RailStateProps {
  isLoading: boolean;
  hasFailed: boolean;
  reload: () => void;
}

/** What stands in place of the cards while there is no network, no answer or no product. */
export function RailState({ isLoading, hasFailed, reload }: RailStateProps) {
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const renderState = () => {
    if (!isOnline) {
      return (
        <Error
          errorMsg={appStrings.nointernet}
          tryAgainHandler={() => void tryAgainHandler(dispatch)}
        />
      );
    }
    if (isLoading) return <ZUDLoader />;
    if (hasFailed) {
      return <Error errorMsg={appStrings.errorboundaryproducts} tryAgainHandler={reload} />;
    }
    return <Text style={[globalStyles.defaultText, styles.empty]}>{appStrings.noproducts}</Text>;
  };
  return <View style={styles.state}>{renderState()}</View>;
}

/** Tells of a press on "View All". `contextName` is the source of the rail. */
export const logViewAll = (contextName: string, extra: object): void =>
  logShopEvent('mobile_app_viewall', contextName, 'view', { viewAllType: 'products', ...extra });

const cardWidth = widthToPercentage(0.5);

const styles = StyleSheet.create({
  header: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 15,
  },
  // Two lines keep their distance from the cards.
  title: { flex: 1, paddingVertical: 8 },
  viewAll: { minHeight: touchTarget, justifyContent: 'center', paddingHorizontal: 15 },
  cards: { paddingHorizontal: 10, paddingBottom: 10 },
  cell: { paddingHorizontal: 5 },
  // About as high as a row of cards, so that little moves when they come.
  state: { minHeight: 300, justifyContent: 'center' },
  empty: { textAlign: 'center', color: appColors.nevada },
});
