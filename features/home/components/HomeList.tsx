/*
 * Lays out the home screen as one list: the sections are its header and the trending products fill
 * its rows, two to a row. useTrending asks for the products page by page and stops at the limit
 * from the settings, after which a footer leads back to the top. Each scroll event drives three
 * things: the corner buttons that step aside, the turns of the lower sections, and the offer of
 * the button to the top. The products wait for such a turn too, so the scroll handler has to keep
 * calling callLowerSections.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { memo, useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  CardPart,
  Error as Failure,
  floatingButtonRoom,
  InTurn,
  ToTopButton,
  Touchable,
  usePages,
  useStepAside,
  ZUDList,
} from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { globalStyles } from '@/core/theme';
import {
  byPosition,
  fetchTrendingProductsForHomePageApi,
  getProductKey,
  ShopifyProductTile,
  SupportButton,
  type StoreProduct,
} from '@/features/shop';

import { callLowerSections, useLowerTurn } from '../lowerSections';
import { openTrendingProduct } from '../taps';
import { HomeSections } from './HomeSections';
import { getTileFacts, logViewedProduct } from './ProductsAccordion';

const pageSize = 10;
/** How far down the way back to the top is offered. */
const farDown = 3500;
const tileHeight = 249;

/** Products that many farmers buy, page by page as far as the settings allow. */
function useTrending() {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(({ auth }) => auth.appSettings.additionalSettings);
  const isTurn = useLowerTurn(0);
  // A limit of 0 from the settings is kept; only a missing one becomes 100.
  const max = settings?.maxInfinityHomeProducts ?? 100;
  // The question stays false until the setting is on and the turn has come, so no page is asked
  // for before that.
  const pages = usePages({
    question: !!settings?.enableInfinityScroll && isTurn && 'trending',
    loadPage: (page, signal) =>
      dispatch(fetchTrendingProductsForHomePageApi(page, pageSize, signal)),
    select: ({ products }) => products.homeTrendingProductsData,
    held: 'keep',
    pageSize,
    getKey: getProductKey,
  });
  // The copy is needed because sort works in place and would otherwise change the array held in
  // the store.
  const products = useMemo(() => [...(pages.data ?? [])].sort(byPosition), [pages.data]);
  // The limit is checked between pages, so the last page is kept whole: with a limit of 95 and
  // full pages of 10 the list ends at 100.
  const isFull = products.length >= max;
  return { pages, products, isFull, next: isFull ? undefined : pages.next };
}

function openTrending(product: StoreProduct) {
  logViewedProduct(product, 'homeTrendingProducts');
  openTrendingProduct(product);
}

/** A page of tiles comes at once: each is drawn in its turn. */
const renderProduct = ({ item }: { item: StoreProduct }) => (
  <View style={styles.cell}>
    <CardPart height={tileHeight}>
      <InTurn>
        <ShopifyProductTile
          {...getTileFacts(item)}
          marginRequired={false}
          style={styles.tile}
          onProductPress={() => openTrending(item)}
        />
      </InTurn>
    </CardPart>
  </View>
);

/** The home screen's page: its sections, and below them the trending products without an end. */
export const HomeList = memo(function HomeList() {
  // The texts come from appStrings and not from props, and the component is memoized: this hook is
  // what makes it draw again in another language.
  useLanguage();
  const list = useRef<FlashListRef<StoreProduct>>(null);
  const [isFarDown, setIsFarDown] = useState(false);
  const corner = useStepAside();
  const trending = useTrending();
  // The ref is read at the press and not when the function is made, so no dependency is needed and
  // one function serves both the footer and the button.
  const moveToTop = useCallback(
    () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    [],
  );

  return (
    <>
      <ZUDList
        ref={list}
        data={trending.products}
        next={trending.next}
        numColumns={2}
        keyExtractor={getProductKey}
        renderItem={renderProduct}
        isLoading={trending.pages.isLoading}
        emptyView={
          trending.pages.hasFailed ? <Failure tryAgainHandler={trending.pages.reload} /> : null
        }
        ListHeaderComponent={
          <>
            <HomeSections />
            {trending.products.length > 0 && (
              <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
                {appStrings.trendingProducts}
              </Text>
            )}
          </>
        }
        footer={
          trending.isFull ? (
            <Touchable
              style={styles.end}
              onPress={moveToTop}
              accessibilityLabel={appStrings.endreached}
            >
              <Text style={globalStyles.defaultText}>{appStrings.endreached}</Text>
            </Touchable>
          ) : undefined
        }
        scrollEventThrottle={16}
        contentContainerStyle={styles.list}
        onScroll={(event) => {
          corner.follow(event);
          callLowerSections(event.nativeEvent);
          // An offset of exactly 3500 is not yet far down. An event that sets the value already
          // held causes no new draw of the list.
          setIsFarDown(event.nativeEvent.contentOffset.y > farDown);
        }}
      />
      <SupportButton style={corner.style} />
      {isFarDown && trending.products.length > 1 && (
        <ToTopButton style={corner.style} onPress={moveToTop} />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  list: { paddingBottom: floatingButtonRoom },
  title: { padding: 15, paddingBottom: 5, textTransform: 'capitalize' },
  cell: { flex: 1, paddingVertical: 8 },
  tile: { width: '92%', alignSelf: 'center' },
  end: { alignItems: 'center', paddingVertical: 20 },
});
