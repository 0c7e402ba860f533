/*
 * Lays a panel over the search page with the products found for a text, or with the reason why
 * there are none. The caller runs the search and passes its read state in; this code picks between
 * rows, spinner, error and empty text. Presses go back to the caller, either with the chosen
 * product or as a wish to see the full list.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Error, Touchable, ZUDActivityIndicator, type Read } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles, touchTarget } from '@/core/theme';

import type { StoreProduct } from '../types';
import { OfflinePanel } from './OfflinePanel';
import { ProductPicture } from './ProductPicture';

function Result({ product, onPress }: { product: StoreProduct; onPress: () => void }) {
  // Takes the first variant to stand for the product. An empty map gives undefined, and the price
  // line is then left out; the map itself must be an object, as Object.values throws on null or
  // undefined.
  const [variant] = Object.values(product.mapVariant);
  // The older price is struck through beside the current one when it is present and different: 450
  // with 500 before shows both, 450 with 450 shows one.
  return (
    <Touchable
      style={styles.result}
      onPress={onPress}
      testID="searchResult"
      accessibilityLabel={product.productName}
    >
      <View style={styles.frame}>
        <ProductPicture product={product} size={40} missingSize={24} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {product.productName}
        </Text>
        {!!variant?.price && (
          <Text style={globalStyles.defaultSmallText}>
            {`${appStrings.price} ₹${variant.price} `}
            {!!variant.compareAtPrice && variant.compareAtPrice !== variant.price && (
              <Text
                style={globalStyles.disabledTextWithStirke}
              >{`₹${variant.compareAtPrice}`}</Text>
            )}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

interface SearchResultsProps {
  query: string;
  results: Read<StoreProduct[]>;
  onProduct: (product: StoreProduct) => void;
  onShowAll: () => void;
}

/** The first products for a text, over the search page. */
export function SearchResults({ query, results, onProduct, onShowAll }: SearchResultsProps) {
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  // Runs when there are no rows to show. The order of the checks matters: a failed read may also
  // have no data, and would look like one still loading if the spinner came first.
  const renderState = () => {
    // Being offline is not enough by itself; until the read has failed, the spinner below stays.
    if (results.hasFailed && !isOnline) return <OfflinePanel />;
    // Reached with a network, so asking again makes sense here.
    if (results.hasFailed) {
      return (
        <Error
          errorMsg={appStrings.errorboundaryinappnotification}
          tryAgainHandler={results.reload}
        />
      );
    }
    if (!results.data) return <ZUDActivityIndicator iconSize="large" />;
    // What remains is an answer that came back with an empty list.
    return <Text style={[globalStyles.defaultText, styles.none]}>{appStrings.noproducts}</Text>;
  };
  // Rows are tested first, so products already at hand stay visible even if a later read fails.
  // Handled taps let a press on a row count while the keyboard is open, instead of just closing
  // it.
  return (
    <View style={styles.backdrop}>
      <ScrollView
        style={styles.panel}
        keyboardShouldPersistTaps="handled"
        accessibilityLiveRegion="polite"
      >
        {results.data?.length ? (
          <>
            {results.data.map((product) => (
              <Result
                key={product.productId}
                product={product}
                onPress={() => onProduct(product)}
              />
            ))}
            <Touchable
              style={styles.all}
              onPress={onShowAll}
              testID="showAllResults"
              accessibilityLabel={`${appStrings.showresults} ${query}`}
            >
              <Text style={globalStyles.textButton}>{`${appStrings.showresults} ${query}`}</Text>
            </Touchable>
          </>
        ) : (
          <View style={styles.state}>{renderState()}</View>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The panel does not grow, so a short list leaves the dark backdrop in view below it. The state
 * area takes a quarter of the screen height, 200 on a screen of 800.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  panel: { flexGrow: 0, backgroundColor: appColors.white },
  state: { minHeight: deviceDimensions.deviceHeight / 4, justifyContent: 'center' },
  none: { textAlign: 'center', color: appColors.nevada },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: appColors.whiteSmoke,
  },
  frame: { borderWidth: 1, borderRadius: 6, borderColor: appColors.borderColor },
  texts: { flex: 1 },
  name: { ...StyleSheet.flatten(globalStyles.defaultBoldText), textTransform: 'capitalize' },
  all: { minHeight: touchTarget, alignItems: 'center', justifyContent: 'center', padding: 10 },
});
