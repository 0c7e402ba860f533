/*
 * Shows the present weather and the forecast from the store, while useWeatherReport tells how the
 * fetching stands and offers a refresh. The two parts are held apart, so one can be drawn while
 * the other is still missing. One shared element, a spinner or an error with a retry, stands in
 * for what can't be drawn yet.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Error, IconButton, ZUDActivityIndicator, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { Forecast } from '../components/Forecast';
import { WeatherToday } from '../components/WeatherToday';
import { getComingWeather, isOfThisHour } from '../forecast';
import { useTimeOfLook } from '../hooks/useTimeOfLook';
import { useWeatherReport } from '../hooks/useWeatherReport';

/** The weather at the farmer's place: now, hour by hour, and for a week. */
export default function DetailedWeatherReport({
  navigation,
}: ScreenProps<'DetailedWeatherReport'>) {
  const current = useAppSelector(({ weather }) => weather.currentWeatherData);
  const readAt = useAppSelector(({ weather }) => weather.currentWeatherTime);
  const held = useAppSelector(({ weather }) => weather.detailedWeatherData);
  const now = useTimeOfLook();
  // Stays empty while no forecast is held. Otherwise the held one is worked out against the time
  // of look, and only that result is drawn.
  const detailed = held && getComingWeather(held, now);
  const { isLocating, hasFailed, refresh } = useWeatherReport();

  // The button closes over refresh, so the header is set again whenever that function changes; it
  // would otherwise call an old one.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <IconButton
          icon={{ name: 'refresh' }}
          label="refresh"
          testID="refresh"
          size={22}
          color={appColors.dimGray}
          onPress={() => void refresh()}
        />
      ),
    });
  }, [navigation, refresh]);

  // An error shows only when no new attempt is locating the farmer, so a retry replaces the
  // message with the spinner.
  const state =
    hasFailed && !isLocating ? (
      <Error errorMsg={appStrings.errorweather} tryAgainHandler={() => void refresh()} />
    ) : (
      <ZUDActivityIndicator iconSize="large" />
    );
  // With neither part at hand the state stands alone. Otherwise today's weather stays visible
  // during a refresh, marked with its time once it is not of this hour, while the forecast gives
  // way to the spinner as long as the place is being found.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundarydetailedweather} header="white">
      {!current && !detailed ? (
        state
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          {current ? (
            <WeatherToday
              weather={current}
              oldTime={readAt && !isOfThisHour(readAt, now) ? readAt : undefined}
              today={detailed?.today}
            />
          ) : (
            state
          )}
          {detailed && !isLocating ? <Forecast forecast={detailed} /> : state}
        </ScrollView>
      )}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({ page: { gap: 20, paddingVertical: 20 } });
