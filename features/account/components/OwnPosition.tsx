/*
 * Shows the user's location with a button that reads the position through useOwnPosition. The hook
 * supplies the handler and the busy flag, while the title and the place are read from the auth
 * state, so they change when that state does.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';

import { useOwnPosition } from '../hooks/useOwnPosition';

/** The farmer's place, with a button that reads it anew. */
export function OwnPosition() {
  // While isReading is true the button is disabled and a spinner of the icon's size takes its
  // place, so the title doesn't move.
  const { isReading, locationAccessHandler } = useOwnPosition('location_access_new');
  // Coordinates of only zeros, or an empty list, count as unknown. One part that isn't zero is
  // enough: [0, 77] is known.
  const isKnown = useAppSelector(({ auth }) => auth.locData.coordinates.some((part) => part !== 0));
  // Needs both state and postcode; otherwise the empty string hides the line. Returning a string
  // rather than a new object lets an unchanged place compare as equal.
  const place = useAppSelector(({ auth }) => {
    const { state, postcode } = auth.detailedLocationData ?? {};
    return state && postcode ? `${state}, ${postcode}` : '';
  });
  const title = isKnown ? appStrings.updatemylocation : appStrings.usemylocation;
  return (
    <View style={styles.section}>
      <Text style={globalStyles.defaultBoldText}>{appStrings.location}</Text>
      <Touchable
        style={styles.button}
        onPress={locationAccessHandler}
        disabled={isReading}
        testID="mylocation"
        accessibilityLabel={title}
        accessibilityState={{ busy: isReading }}
      >
        {isReading ? (
          <ActivityIndicator size={20} color={appColors.white} />
        ) : (
          <Icon name="my-location" size={20} color={appColors.white} />
        )}
        <Text style={[globalStyles.defaultText, styles.label]}>{title}</Text>
      </Touchable>
      {!!place && <Text style={[globalStyles.defaultText, styles.place]}>{place}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8, marginTop: 5 },
  button: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: appColors.mediumGreen,
  },
  label: { flexShrink: 1, fontFamily: appFonts.mediumFont, color: appColors.white },
  place: { color: appColors.corduroy },
});
