/*
 * Draws one alert of the inbox as a card with a headline, a fixed line below it and an icon, which
 * gives way to a spinner while the alert is being opened. The row keeps no state: its owner tells
 * it whether it is opening, and a press hands the alert back.
 */
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable } from '@/components';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles, shadow } from '@/core/theme';

import { getAlertTitle } from '../alertKinds';
import type { UserAlert } from '../types';

interface AlertRowProps {
  alert: UserAlert;
  /** What it is about is being looked up. */
  isOpening: boolean;
  /**
   * Gets the row's alert, so one function can serve the whole list. A new function on each render
   * would undo the `memo` below.
   */
  onPress: (alert: UserAlert) => void;
}

export const AlertRow = memo(function AlertRow({ alert, isOpening, onPress }: AlertRowProps) {
  // The result isn't needed. The texts come from `appStrings`, which is no prop, so `memo` alone
  // would not notice a change of language.
  useLanguage();
  return (
    <Touchable
      pressedOpacity={0.7}
      onPress={() => onPress(alert)}
      testID="alert"
      accessibilityState={{ busy: isOpening }}
      style={styles.card}
    >
      <View style={styles.circle}>
        {isOpening ? (
          <ActivityIndicator size="small" color={appColors.sfPrimaryColor} />
        ) : (
          <Icon name="message" size={18} color={appColors.sfPrimaryColor} />
        )}
      </View>
      <View style={styles.texts}>
        <Text style={globalStyles.defaultBoldText}>{getAlertTitle(alert)}</Text>
        <Text style={[globalStyles.defaultSmallText, styles.more]}>
          {appStrings.answeredcontent}
        </Text>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 10,
    marginHorizontal: 15,
    padding: 12,
    borderRadius: 10,
    backgroundColor: appColors.white,
    ...shadow(2),
  },
  circle: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.lightGreen,
  },
  texts: { flex: 1, gap: 2 },
  more: { color: appColors.nevada },
});
