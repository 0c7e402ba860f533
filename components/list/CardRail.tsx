import { useDeferredValue, useState, type ReactNode } from 'react';
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

import { deviceDimensions } from '@/core/theme';

import { RowGuard } from './RowGuard';

interface CardRailProps<Item> {
  items: readonly Item[];
  getKey: (item: Item, index: number) => string;
  renderCard: (item: Item, index: number) => ReactNode;
  /** Of each card, with its distance from the next. */
  cardWidth: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * A short rail of cards, all of one width, on a screen with many of them. Only the cards in sight are
 * drawn until the farmer moves it. For long or paged rails there is a horizontal `ZUDList`.
 */
export function CardRail<Item>({
  items,
  getKey,
  renderCard,
  cardWidth,
  style,
}: CardRailProps<Item>) {
  const [isMoved, setIsMoved] = useState(false);
  const inSight = Math.ceil(deviceDimensions.deviceWidth / cardWidth) + 1;
  // The first card gives the rail its height. The others follow without holding up a moving finger.
  const count = useDeferredValue(isMoved ? items.length : Math.min(items.length, inSight), 1);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={style}
      scrollEventThrottle={100}
      onScroll={() => setIsMoved(true)}
    >
      {items.slice(0, count).map((item, index) => (
        <View key={getKey(item, index)} style={{ width: cardWidth }}>
          <RowGuard item={item} render={() => renderCard(item, index)} />
        </View>
      ))}
      {count < items.length && <View style={{ width: (items.length - count) * cardWidth }} />}
    </ScrollView>
  );
}
