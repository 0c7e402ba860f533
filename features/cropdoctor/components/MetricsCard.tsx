/*
 * Shows the estimated areas of a diagnosis on one pressable card, with a hint to open the location
 * when there is a plot. The affected area decides whether there is a card at all; the crop area
 * and the hint are added each on its own condition. The card only reports the press and leaves the
 * opening to its parent.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Touchable } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone, shadow } from '@/core/theme';
import { images } from '@/src/assets/images';

import type { MetricStress } from '../types';

interface MetricsCardProps {
  metrics: MetricStress;
  areaUnit: string | undefined;
  /**
   * Called for a press anywhere on the card, with or without a plotId, so the parent has to allow
   * for a missing plot.
   */
  onPress: () => void;
}

/** How much of the field is affected; it leads to the map of a plot that has one. */
export function MetricsCard({ metrics, areaUnit = '', onPress }: MetricsCardProps) {
  // The conditions on these values are turned into booleans with a double negation: a bare 0 left
  // among the children of a View would be text outside a Text, which React Native rejects.
  const { plotId, estimatedStress, estimatedCropArea } = metrics;
  // An affected area that is missing or zero hides the whole card, even where the crop area is
  // known.
  if (!estimatedStress) return null;
  return (
    <Touchable pressedOpacity={0.9} onPress={onPress} testID="plotDetails" style={styles.card}>
      <View style={styles.areas}>
        {!!estimatedCropArea && (
          <Area
            picture={images.estimatedCropAreaIcon}
            label={appStrings.estimatedcroparea}
            area={`${estimatedCropArea} ${areaUnit}`}
          />
        )}
        <Area
          picture={images.estimatedAffectedAreaIcon}
          label={appStrings.estimatedaffectedarea}
          area={`${estimatedStress} ${areaUnit}`}
        />
      </View>
      {!!plotId && (
        <View style={styles.plot}>
          <View style={styles.circle}>
            <Image source={images.locationIcon} resizeMode="contain" style={styles.icon} />
          </View>
          <Text style={[globalStyles.defaultSmallText, styles.plotText]}>
            {appStrings.openlocation}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * One line of the card: the picture, and beside it the label above its value. The caller has
 * already joined number and unit, as in "2 ha".
 */
const Area = ({ picture, label, area }: { picture: number; label: string; area: string }) => (
  <View style={styles.line}>
    <Image source={picture} resizeMode="contain" style={styles.icon} />
    <View style={styles.words}>
      <Text style={globalStyles.defaultSmallText}>{label}</Text>
      <Text style={globalStyles.defaultBoldText}>{area}</Text>
    </View>
  </View>
);

/**
 * Half of this is the radius of the circle and also of the bar around it, so the bar's end follows
 * the circle: 40 gives 20.
 */
const circle = isNarrowPhone ? 36 : 40;

/**
 * Areas and hint share the width three to two; without a plot the areas have it all.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 15,
    marginHorizontal: 5,
    padding: 12,
    borderRadius: 12,
    backgroundColor: appColors.white,
    ...shadow(8),
  },
  areas: { flex: 3, gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
  icon: { width: 24, height: 24 },
  plot: {
    flex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingRight: 10,
    borderRadius: circle / 2,
    backgroundColor: appColors.sfSecondaryColor,
  },
  circle: {
    width: circle,
    height: circle,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: circle / 2,
    borderColor: appColors.white,
    backgroundColor: appColors.sfPrimaryColor,
  },
  plotText: { flexShrink: 1, fontFamily: appFonts.mediumFont },
});
