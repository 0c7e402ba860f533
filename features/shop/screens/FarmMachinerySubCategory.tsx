/*
 * Lists the products of one kind of machinery, with a strip of collection chips above the grid and
 * a sheet for changing the kind. The kind (`label`) and the handles of the pressed chips are the
 * state from which the rest follows: they give the category, the order of its collections and,
 * through the first collection, the handle whose products are loaded. `usePages` asks for the
 * pages, which land in a product list of the shared state, and `ProductGrid` shows them.
 */
import { useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  CutText,
  Error,
  Icon,
  IconButton,
  Touchable,
  usePages,
  ZUDLoader,
  ZUDScreen,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { CategoryPicture, FarmMachineryModal } from '../components/FarmMachineryModal';
import { OfflinePanel } from '../components/OfflinePanel';
import { ProductGrid } from '../components/ProductGrid';
import { PRODUCTS_FROM } from '../constants';
import { getMachineryCategories, orderCollections, useMachinery } from '../machinery';
import { logShopEvent } from '../productEvents';
import { fetchProductsPage } from '../productPages';
import { clearProducts } from '../storeReducer';
import { getProductKey } from '../productLists';

/**
 * The same name is used to clear, fill and show the list. If one of them differed, the grid would
 * show products that this screen didn't load.
 */
const from = PRODUCTS_FROM.OTHER;

/** One kind of machinery: its collections and the products of the chosen one. */
export default function FarmMachinerySubCategory({
  navigation,
  route,
}: ScreenProps<'FarmMachinerySubCategory'>) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { filter, canShow, isLoading, hasFailed, reload } = useMachinery();
  const categories = useMemo(() => getMachineryCategories(filter), [filter]);
  // The route gives only the starting kind. Later choices live in this state and don't change the
  // route's params.
  const [label, setLabel] = useState(route.params.selectedCategoryType);
  /** Handles of the chips pressed since the kind was chosen. */
  const [pressed, setPressed] = useState<string[]>([]);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const chips = useRef<ScrollView>(null);

  // Without a matching label `category` is undefined, the collections are empty and `handle` is
  // undefined, so the header has no title and no products are asked for.
  const category = categories.find((entry) => entry.label === label);
  const collections = orderCollections(category?.collections ?? [], pressed);
  // The first collection in the order is the chosen one. The strip relies on this too, marking the
  // chip at index 0 as selected instead of comparing handles.
  const handle = collections[0]?.handle;
  // The question is false until there is something to load. The number of presses is part of it,
  // so pressing the chosen chip again changes it, say from `['seeders', 'Sowing', 1]` to
  // `['seeders', 'Sowing', 2]`. The label keeps two kinds apart that begin with the same
  // collection.
  const pages = usePages({
    question: canShow && !!handle && [handle, label, pressed.length],
    loadPage: (page, signal) => {
      // The list is emptied before the first page is requested, so the products of the previous
      // collection don't linger under the new chip. Later pages must not clear it, or the grid
      // would lose the rows above.
      if (page === 1) dispatch(clearProducts({ type: from }));
      return dispatch(fetchProductsPage({ from, handles: [handle!] }, page, signal));
    },
    getKey: getProductKey,
    quiet: true,
  });

  const pressChip = (collectionName: string, categoryHandle: string) => {
    const extra = { categoryHandle, eventFrom: 'farmMachinerySubCategories' };
    logShopEvent('mobile_app_subcategory_options', collectionName, 'click', extra);
    // Handles are appended even when already present, because the length serves as a press counter
    // in the question and in the grid's key.
    setPressed([...pressed, categoryHandle]);
    // The chosen chip is drawn first, so the strip goes back to its start to bring it into view.
    chips.current?.scrollTo({ x: 0, animated: true });
  };
  const openSheet = () => {
    logShopEvent('store_header_icons', 'expand', 'click');
    setIsSheetOpen(true);
  };
  const openSearch = () => {
    logShopEvent('store_header_icons', 'search', 'click');
    navigation.navigate('ProductSearch', { hasHeader: false });
  };

  const renderBody = () => {
    if (!canShow) return <OfflinePanel />;
    if (isLoading) return <ZUDLoader iconSize="large" />;
    // A failure replaces the whole body here, since without categories there are neither chips nor
    // a handle to load products for.
    if (hasFailed) {
      return <Error errorMsg={appStrings.errorboundaryproducts} tryAgainHandler={reload} />;
    }
    // The key of `ProductGrid` joins the handle and the press count, so each press mounts a new
    // grid that starts at the top with none of the old one's local state.
    return (
      <>
        <ScrollView
          ref={chips}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.chips}
        >
          {collections.map(({ collectionName, collectionImage, handle: own }, index) => (
            <Touchable
              key={own}
              style={styles.chip}
              onPress={() => pressChip(collectionName, own)}
              testID="machineryCollection"
              accessibilityLabel={collectionName}
              accessibilityState={{ selected: index === 0 }}
            >
              <View style={[styles.picture, index === 0 && styles.chosen]}>
                <CategoryPicture image={collectionImage} size={46} />
              </View>
              <CutText numberOfLines={2} style={[globalStyles.defaultSmallText, styles.name]}>
                {collectionName}
              </CutText>
              <View style={[styles.foot, index === 0 && styles.chosenFoot]} />
            </Touchable>
          ))}
        </ScrollView>
        <ProductGrid
          key={`${handle}${pressed.length}`}
          pages={pages}
          from={from}
          label="listingProductCardView"
        />
      </>
    );
  };
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryproducts} header="white">
      <View style={[styles.header, { paddingTop: top }]}>
        <IconButton
          icon={{ name: 'arrow-back' }}
          label={appStrings.back}
          onPress={navigation.goBack}
        />
        <Touchable
          style={styles.title}
          onPress={openSheet}
          testID="expand"
          accessibilityLabel={`${category?.label ?? ''}, ${appStrings.shopbycategories}`}
        >
          <Text style={[globalStyles.titleStyle, styles.titleText]} numberOfLines={1}>
            {category?.label}
          </Text>
          <Icon name="expand-more" color={appColors.dimGray} />
        </Touchable>
        <IconButton icon={{ name: 'search' }} label={appStrings.search} onPress={openSearch} />
      </View>
      {renderBody()}
      <FarmMachineryModal
        isVisible={isSheetOpen}
        setShowPopup={setIsSheetOpen}
        data={categories}
        setCategorySelected={(chosen) => {
          // Choosing the current kind again keeps its pressed chips and products. For another kind
          // the presses are dropped, as their handles belong to the collections of the old one.
          if (chosen.label === label) return;
          setLabel(chosen.label);
          setPressed([]);
        }}
      />
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingHorizontal: 5 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  titleText: { flexShrink: 1 },
  strip: { flexGrow: 0 },
  chips: { gap: 12, paddingHorizontal: 15, paddingBottom: 10 },
  // As wide as a long word needs.
  chip: { minWidth: 76, maxWidth: 110, alignItems: 'center', gap: 4 },
  name: { flexGrow: 1, textAlign: 'center' },
  picture: { padding: 10, borderRadius: 12, backgroundColor: appColors.whiteSmoke },
  chosen: { backgroundColor: appColors.sfPrimaryColor },
  foot: { alignSelf: 'stretch', height: 3, borderRadius: 2, backgroundColor: 'transparent' },
  chosenFoot: { backgroundColor: appColors.sfPrimaryColor },
});
