/*
 * Draws the weather of a place: its name, sky, temperature, wind and humidity, then the limits of
 * the day. Current values and daily limits come from separate records, so the limits can be
 * missing while the rest is shown. Temperatures go through the shared component, which rounds them
 * up: 21.2 becomes 22°C.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components';
import { getCurrentDateMonthTime } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone } from '@/core/theme';
import { images, weatherIcons } from '@/src/assets/images';

import type { CurrentWeatherData, DailyWeather } from '../types';

import { Temperature } from './Temperature';

interface WeatherTodayProps {
  /**
   * Supplies everything except the limits of the day.
   */
  weather: CurrentWeatherData;
  /** When it was so, where that is no longer now. */
  oldTime: number | undefined;
  /** For the day's lowest and highest. */
  today: DailyWeather | undefined;
}

/**
 * A time is shown only when oldTime is given. The test is against undefined, so a time of 0 would
 * still be written.
 */
export function WeatherToday({ weather, oldTime, today }: WeatherTodayProps) {
  // The conditions come as a list, of which only the first is shown. An empty list leaves sky
  // undefined, and the description is then blank.
  const [sky] = weather.weather;
  // The wind is rounded to a whole number before it is written with one decimal, so 12.4 appears
  // as 12.0. Icons and the sky picture are hidden from screen readers because the texts beside
  // them carry the values.
  return (
    <View style={styles.block} testID="weatherToday">
      <Text style={globalStyles.header4Style}>{weather.name}</Text>
      <Text style={[globalStyles.defaultText, styles.sky]}>{sky?.description}</Text>
      <Temperature degrees={weather.main.temp} style={styles.degrees} />
      {oldTime !== undefined && (
        <Text style={globalStyles.defaultText}>{getCurrentDateMonthTime(oldTime)}</Text>
      )}
      <View style={styles.row}>
        <View style={styles.item}>
          <Icon set="community" name="weather-windy" size={18} color={appColors.nevada} />
          <Text style={globalStyles.defaultText}>
            {`${appStrings.wind} ${Math.round(weather.wind.speed).toFixed(1)} km/h`}
          </Text>
        </View>
        <View style={styles.item}>
          <Image source={images.humidityIcon} style={styles.humidity} accessible={false} />
          <Text style={globalStyles.defaultText}>
            {`${appStrings.humidity} ${weather.main.humidity}%`}
          </Text>
        </View>
      </View>
      <Image
        source={weatherIcons[sky?.icon ?? '']}
        resizeMode="contain"
        style={styles.picture}
        accessible={false}
      />
      {today && (
        <View style={styles.row}>
          <View style={styles.item}>
            <Text style={globalStyles.defaultText}>{appStrings.min}</Text>
            <Temperature degrees={today.temp.min} style={styles.limit} />
          </View>
          <View style={styles.item}>
            <Text style={globalStyles.defaultText}>{appStrings.max}</Text>
            <Temperature degrees={today.temp.max} style={styles.limit} />
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * Sets the large temperature; the line height follows from it, so 70 gives 94.5 and 60 gives 81.
 * It has to be defined before the styles read it.
 */
const size = isNarrowPhone ? 60 : 70;

/**
 * Rows may wrap, so long translated labels move to a second line instead of being cut off.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingHorizontal: 15 },
  sky: { textTransform: 'capitalize', color: appColors.nevada },
  degrees: { fontSize: size, lineHeight: size * 1.35 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 20 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  humidity: { width: 14, height: 14 },
  picture: { width: 70, height: 70, marginVertical: 10 },
  limit: { fontFamily: appFonts.boldFont },
});
