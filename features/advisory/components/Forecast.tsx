/*
 * Draws the coming weather in two parts: a rail of cards for the hours and a table with a row for
 * each day. Each part has a heading that appears only when its list has entries. The table's
 * titles and its days both go through `Row`, which gives them the same columns, so a title stands
 * above its values. Nothing is kept in state; it all follows from the `forecast` prop.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { CardRail } from '@/components';
import { getDateFromTimeStamp, getTimeFromTimeStamp } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { weatherIcons } from '@/src/assets/images';

import type { ComingWeather } from '../forecast';
import type { DailyWeather } from '../types';

import { Temperature } from './Temperature';

/** The next hours side by side, and a row for each of the days after today. */
export function Forecast({ forecast: { hourly, days } }: { forecast: ComingWeather }) {
  // `dt` is the key in both lists, so it has to be unique within each. An hour hands `Temperature`
  // a single number, a day hands it a pair.
  return (
    <View testID="weatherForecast">
      {hourly.length > 0 && (
        <Text style={[globalStyles.titleStyle, styles.heading]}>{appStrings.next48hours}</Text>
      )}
      <CardRail
        items={hourly}
        getKey={({ dt }) => String(dt)}
        cardWidth={72}
        style={styles.hours}
        renderCard={({ dt, temp, weather }) => (
          <View style={styles.hour}>
            <Text style={globalStyles.defaultSmallText}>{getTimeFromTimeStamp(dt)}</Text>
            <Sky icon={weather[0]?.icon} />
            <Temperature degrees={temp} />
          </View>
        )}
      />
      {days.length > 0 && (
        <Row
          cells={[
            appStrings.nextsevendays,
            appStrings.wind,
            appStrings.humidity,
            appStrings.minmax,
          ].map((title) => (
            <Text key={title} style={[globalStyles.defaultSmallText, styles.title]}>
              {title}
            </Text>
          ))}
        />
      )}
      {days.map((day) => (
        <Day key={day.dt} day={day} />
      ))}
    </View>
  );
}

/**
 * The cells have to follow the order of the titles in `Forecast`: day, wind, humidity, lowest and
 * highest temperature. Nothing is converted here, so `windSpeed` must already be in km/h; a 12
 * reads '12.0 km/h'.
 */
const Day = ({ day: { dt, temp, windSpeed, humidity, weather } }: { day: DailyWeather }) => (
  <Row
    cells={[
      <View key="day" style={styles.weekday}>
        <Text style={globalStyles.defaultText}>{getDateFromTimeStamp(dt)}</Text>
        <Sky icon={weather[0]?.icon} />
      </View>,
      <Text key="wind" style={globalStyles.defaultText}>{`${windSpeed.toFixed(1)} km/h`}</Text>,
      <Text key="humidity" style={globalStyles.defaultText}>{`${humidity}%`}</Text>,
      <Temperature key="temp" degrees={[temp.min, temp.max]} />,
    ]}
  />
);

/**
 * Cells are told apart by position alone, hence the index as key and the special first column.
 * With four cells the widths are shared as 1.1 to 1 to 1 to 1, so in a row 410 wide the first gets
 * 110 and the others 100 each. `firstCell` has to come after `cell` to override its `flex` and
 * alignment.
 */
const Row = ({ cells }: { cells: React.ReactElement[] }) => (
  <View style={styles.row}>
    {cells.map((cell, index) => (
      <View key={index} style={[styles.cell, index === 0 && styles.firstCell]}>
        {cell}
      </View>
    ))}
  </View>
);

/**
 * The icon is undefined when a weather list is empty; the default turns that into a text that can
 * index `weatherIcons`. The fixed size in `styles.sky` holds the place even if no picture is
 * found, so the layout doesn't jump.
 */
const Sky = ({ icon = '' }: { icon?: string }) => (
  <Image source={weatherIcons[icon]} resizeMode="contain" style={styles.sky} accessible={false} />
);

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 15 },
  hours: { paddingHorizontal: 6, paddingVertical: 12 },
  hour: { alignItems: 'center', gap: 6 },
  sky: { width: 24, height: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.borderColor,
  },
  cell: { flex: 1, alignItems: 'center', paddingHorizontal: 2 },
  firstCell: { flex: 1.1, alignItems: 'flex-start' },
  weekday: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontFamily: appFonts.mediumFont, color: appColors.nevada, textAlign: 'center' },
});
