/*
 * Lets the user pick a kind of machinery from a card with three columns of pictures. The parent
 * owns both visibility and selection: a choice is reported through setCategorySelected, and hiding
 * is requested through setShowPopup.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { CardModal, IconButton, Touchable, ZUDImage } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

import type { MachineryCategory } from '../machinery';
import { logShopEvent } from '../productEvents';

/** The picture of a kind; that of all kinds is the app's own. */
export const CategoryPicture = ({ image, size }: { image?: string; size: number }) =>
  image ? (
    <ZUDImage imageUrl={image} imageStyle={{ width: size, height: size }} />
  ) : (
    <Image source={images.allCategoriesIcon} style={{ width: size, height: size }} />
  );

interface FarmMachineryModalProps {
  isVisible?: boolean;
  /**
   * Called here with false only; showing the card is up to the parent.
   */
  setShowPopup: (isVisible: boolean) => void;
  /**
   * Labels must be unique, since they are the keys of the cells. Without data the card still
   * opens, with a count of 0 over an empty grid.
   */
  data?: readonly MachineryCategory[];
  setCategorySelected: (category: MachineryCategory) => void;
}

/** The choice of another kind of machinery. */
export function FarmMachineryModal({
  isVisible = false,
  setShowPopup,
  data = [],
  setCategorySelected,
}: FarmMachineryModalProps) {
  const close = () => setShowPopup(false);
  // Logs the choice, hands it to the parent and then hides the card. The modal doesn't know which
  // kind is current, so pressing that one again runs the same steps, and the parent must bear
  // receiving it twice.
  const choose = (category: MachineryCategory) => {
    const extra = { eventFrom: 'farmMachineryModal' };
    logShopEvent('mobile_app_subcategories', category.label, 'click', extra);
    setCategorySelected(category);
    close();
  };
  return (
    <CardModal visible={isVisible} onClose={close} cardStyle={styles.card}>
      <View style={styles.top}>
        <View style={styles.heading}>
          <Text style={globalStyles.titleStyle} accessibilityRole="header">
            {appStrings.shopbycategories}
          </Text>
          <Text style={globalStyles.defaultSmallText}>
            {`${data.length} ${appStrings.categories}`}
          </Text>
        </View>
        <IconButton icon={{ name: 'close' }} label={appStrings.close} onPress={close} />
      </View>
      <ScrollView contentContainerStyle={styles.grid}>
        {data.map((category) => (
          <Touchable
            key={category.label}
            style={styles.cell}
            onPress={() => choose(category)}
            testID="machineryKind"
            accessibilityLabel={category.label}
          >
            <CategoryPicture image={category.image} size={70} />
            <Text style={[globalStyles.defaultSmallText, styles.label]} numberOfLines={1}>
              {category.label}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </CardModal>
  );
}

/**
 * Three cells of 33.3% fill 99.9% of the row and the fourth wraps. A horizontal gap in the grid
 * would push the third cell down too, so spacing between columns has to come from within the
 * cells.
 */
const styles = StyleSheet.create({
  card: { padding: 15, backgroundColor: appColors.white },
  top: { flexDirection: 'row' },
  heading: { flex: 1, gap: 4 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 15 },
  cell: { width: '33.3%', alignItems: 'center', gap: 6, paddingVertical: 8 },
  label: { textAlign: 'center' },
});
