import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CustomSearchBar, ErrorBoundary, Touchable } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

interface ProductSearchBarProps {
  onSearchHandler: (text: string, typed: boolean) => void;
  /** The bar leads to the search screen; only speaking works in it. */
  isDisabled?: boolean;
  searchPhrase?: string;
}

/** The store's search box. `typed` is false for a spoken phrase. */
export function ProductSearchBar({
  onSearchHandler,
  isDisabled = false,
  searchPhrase = '',
}: ProductSearchBarProps) {
  return (
    <ErrorBoundary errorTitle={appStrings.errorboundaryproductsearch}>
      <CustomSearchBar
        searchText={searchPhrase}
        placeholder={appStrings.searchproductshere}
        isDisplayOnly={isDisabled}
        autoFocus
        onSearch={onSearchHandler}
        clearSearch={() => onSearchHandler('', true)}
      />
    </ErrorBoundary>
  );
}

interface SearchBandProps {
  children: ReactNode;
  /** For a screen without a header: the height of the phone's own bar, under which the band begins. */
  top?: number;
}

/** The green of the header fades out behind the search box. */
export const SearchBand = ({ children, top }: SearchBandProps) => (
  <LinearGradient
    colors={
      top === undefined
        ? [appColors.sfGradientEndGreenColor, appColors.white]
        : [appColors.sfPrimaryColor, appColors.sfGradientEndGreenColor, appColors.white]
    }
    style={[styles.band, { paddingTop: (top ?? 0) + 6 }]}
  >
    {children}
  </LinearGradient>
);

interface SearchDoorProps {
  /** Called without a phrase for a tap, with one for what was said. */
  onOpen: (searchPhrase?: string) => void;
}

/** The way to the search screen: a tap, or a spoken phrase. */
export const SearchDoor = ({ onOpen }: SearchDoorProps) => (
  <Touchable
    pressedOpacity={0.9}
    onPress={() => onOpen()}
    testID="clickVivuDavedSearchBar"
    accessibilityRole="search"
    accessibilityLabel={appStrings.searchproductshere}
  >
    <ProductSearchBar isDisabled onSearchHandler={(phrase) => onOpen(phrase)} />
  </Touchable>
);

const styles = StyleSheet.create({ band: { paddingBottom: 10 } });
