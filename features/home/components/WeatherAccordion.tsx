/*
 * Shows the current weather as a pressable card or, while there is no data, a spinner or a line
 * that says what is in the way, with a button. Data, flags and handlers all come in as props, and
 * findObstacle turns the flags into one message at most. During a reload the old data stays on the
 * card and only the refresh button gives way to a spinner. That button and the obstacle's button
 * call the same enableLocationHandler.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Image, Platform, StyleSheet, Text, View } from 'react-native';

import { CutText, Icon, IconButton, Touchable, ZUDSmallButton } from '@/components';
import { getCurrentDateMonthTime } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import type { CurrentWeatherData } from '@/features/advisory';
import { images, weatherIcons } from '@/src/assets/images';

interface WeatherAccordionProps {
  /**
   * Null leads to the spinner and the obstacles. Once there is data no obstacle is looked for,
   * even if the location is switched off later.
   */
  weatherData: CurrentWeatherData | null;
  /** When it was so, in milliseconds. */
  weatherTime: number | null;
  isWeatherLoading: boolean;
  /** Undefined until it is known. */
  isLocationAllowed?: boolean;
  /**
   * Undefined means not known and is not the same as false: findObstacle compares strictly, so a
   * default of false would change which message appears.
   */
  isDeviceLocationEnabled?: boolean;
  /**
   * Serves three needs: to allow the location, to switch it on and to try again. It is typed
   * without arguments, so the handler itself has to tell them apart.
   */
  enableLocationHandler: () => void;
  weatherDetailsClickHandler: () => void;
}

/** Says that there is more to the right. */
function SlidingChevron() {
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // One round is a second of waiting and a second of sliding. The next round starts from 0
    // again, so the chevron jumps back and doesn't slide back.
    const slide = Animated.loop(
      Animated.timing(shift, {
        toValue: 1,
        delay: 1000,
        duration: 1000,
        useNativeDriver: Platform.OS !== 'web',
        // It never ends, and in the browser lists wait for the end of an interaction.
        isInteraction: false,
      }),
    );
    slide.start();
    // The loop has no end of its own, so it must be stopped when the chevron goes away.
    return () => slide.stop();
  }, [shift]);
  // Turns progress into distance: at 0.5 the chevron stands 4 to the right, at 1 it stands 8. A
  // transform leaves the layout alone, and the native driver can move it, which it can't do with a
  // margin.
  const translateX = shift.interpolate({ inputRange: [0, 1], outputRange: [0, 8] });
  return (
    <Animated.View style={{ transform: [{ translateX }] }}>
      <Icon name="chevron-right" size={20} color={appColors.sfPrimaryColor} />
    </Animated.View>
  );
}

/**
 * The icon name also chooses the source: wind comes from an icon set, humidity from a bundled
 * picture. Both are 16 wide, so the two lines of text start at the same place.
 */
function Fact({ icon, label, value }: { icon: 'wind' | 'humidity'; label: string; value: string }) {
  return (
    <View style={styles.fact}>
      {icon === 'wind' ? (
        <Icon set="community" name="weather-windy" size={16} color={appColors.nevada} />
      ) : (
        <Image source={images.humidityIcon} style={styles.factIcon} accessible={false} />
      )}
      <Text style={globalStyles.defaultSmallText}>{`${label} ${value}`}</Text>
    </View>
  );
}

/** What keeps the weather from being known, and the button that helps. */
function findObstacle(props: WeatherAccordionProps) {
  const { isLocationAllowed, isDeviceLocationEnabled, isWeatherLoading } = props;
  const { locationpermission, devicelocationenable, errorweather, allow, ok, tryagain } =
    appStrings;
  // This check comes first, so with the device location on the permission no longer matters.
  // Missing data then means that it is still loading, which needs no message, or that it failed:
  // true with isWeatherLoading false gives errorweather and the button to try again.
  if (isDeviceLocationEnabled) {
    return isWeatherLoading
      ? undefined
      : ({ icon: 'weather-cloudy', text: errorweather, button: tryagain } as const);
  }
  // Needs a permission that is given and a device location known to be off. While the latter is
  // still undefined, nobody is asked to switch it on.
  if (isLocationAllowed && isDeviceLocationEnabled === false) {
    return { icon: 'map-marker', text: devicelocationenable, button: ok } as const;
  }
  // Strictly false, so that the question doesn't flash up while the permission is still undefined.
  if (isLocationAllowed === false && isDeviceLocationEnabled === undefined) {
    return { icon: 'map-marker', text: locationpermission, button: allow } as const;
  }
  // Reached, for one, while both flags are still undefined: the card then keeps its least height,
  // with a spinner or nothing in it.
  return undefined;
}

/** The weather where the farmer is, or what keeps it from being known. */
export function WeatherAccordion(props: WeatherAccordionProps) {
  const { weatherData, weatherTime, isWeatherLoading, enableLocationHandler } = props;
  const { weatherDetailsClickHandler } = props;

  if (!weatherData) {
    // The spinner and a message about the location can stand together, as only the failure message
    // waits for the loading to end.
    const obstacle = findObstacle(props);
    return (
      <View style={styles.card}>
        {isWeatherLoading && <ActivityIndicator color={appColors.sfPrimaryColor} />}
        {obstacle && (
          <View style={styles.ask}>
            <Icon set="community" name={obstacle.icon} color={appColors.sfPrimaryColor} />
            <Text style={[globalStyles.defaultText, styles.grow]}>{obstacle.text}</Text>
            <ZUDSmallButton
              id="allowLocation"
              title={obstacle.button}
              onSelect={enableLocationHandler}
            />
          </View>
        )}
      </View>
    );
  }
  // Only the first entry is shown. An empty list leaves sky undefined, hence the optional chaining
  // below. An icon code that weatherIcons doesn't know draws no picture, and the rest of the card
  // stays.
  const [sky] = weatherData.weather;
  const { temp, humidity } = weatherData.main;
  // Temperatures are rounded up, also below zero: 21.2 shows as 22 and -3.7 as -3. The
  // accessibility label rounds the same way, so that what is heard agrees with what is seen. Wind
  // is rounded first and then given one decimal, so 12.6 reads 13.0 km/h.
  return (
    <Touchable
      style={styles.card}
      pressedOpacity={0.9}
      onPress={weatherDetailsClickHandler}
      testID="weatherCard"
      accessibilityLabel={`${weatherData.name}, ${Math.ceil(temp)} °C, ${sky?.description ?? ''}`}
    >
      <View style={styles.columns}>
        <View style={styles.grow}>
          <View style={styles.place}>
            <CutText style={[globalStyles.titleStyle, styles.name]}>{weatherData.name}</CutText>
            {isWeatherLoading ? (
              <ActivityIndicator color={appColors.sfPrimaryColor} style={styles.refreshing} />
            ) : (
              <IconButton
                icon={{ name: 'refresh' }}
                size={18}
                color={appColors.sfPrimaryColor}
                label={appStrings.updatemylocation}
                testID="refreshWeather"
                onPress={enableLocationHandler}
              />
            )}
          </View>
          <View style={styles.now}>
            {weatherIcons[sky?.icon ?? ''] !== undefined && (
              <Image source={weatherIcons[sky!.icon]} style={styles.sky} accessible={false} />
            )}
            <Text style={globalStyles.header3Style}>{`${Math.ceil(temp)}°C`}</Text>
            <View style={styles.grow}>
              <Text style={globalStyles.defaultXSText}>{getCurrentDateMonthTime(weatherTime)}</Text>
              <CutText style={[globalStyles.defaultSmallText, styles.description]}>
                {sky?.description}
              </CutText>
            </View>
          </View>
        </View>
        <View style={styles.facts}>
          <Fact
            icon="wind"
            label={appStrings.wind}
            value={`${Math.round(weatherData.wind.speed).toFixed(1)} km/h`}
          />
          <Fact icon="humidity" label={appStrings.humidity} value={`${humidity}%`} />
          <View style={styles.fact}>
            <Text style={[globalStyles.defaultSmallText, styles.forecast]}>
              {appStrings.forecast}
            </Text>
            <SlidingChevron />
          </View>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The place name may shrink, so a long one is cut and doesn't push the refresh button out of its
 * line. The left column grows and the facts keep their own width, so narrow screens take room from
 * the left.
 */
const styles = StyleSheet.create({
  // As high with the weather as without it, so that nothing below jumps.
  card: {
    minHeight: 100,
    justifyContent: 'center',
    paddingHorizontal: 15,
    backgroundColor: appColors.white,
  },
  refreshing: { width: touchTarget, height: touchTarget },
  ask: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
  columns: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  place: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  now: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sky: { width: 40, height: 40 },
  description: { textTransform: 'capitalize' },
  facts: { gap: 6 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  factIcon: { width: 16, height: 16 },
  forecast: { color: appColors.sfPrimaryColor },
});
