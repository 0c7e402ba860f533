/*
 * Draws a row of shortcuts from the forum to other screens. Each shortcut is a constant record
 * with its label, event name, icon and navigation call, and the component merely picks which
 * records to show and draws them alike. A press first logs the event and then navigates. To add a
 * neighbour, write a record and put it in both lists below.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Touchable } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings, useLanguage, type StringKey } from '@/core/strings';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';
import { selectAdditionalSetting } from '@/features/account';

import { BazaarSvg, BytesSvg, MypostsSvg, TivoranSvg } from './HeaderIcons';

interface Shortcut {
  /**
   * A key into appStrings, not the text itself, so the words are looked up at each render. It is
   * also the React key and must differ between shortcuts.
   */
  label: StringKey;
  /**
   * Serves as the testID as well as the name in the log, so a change touches both.
   */
  eventName: string;
  /**
   * A function, so that the icon is created when the row is drawn.
   */
  icon: () => React.ReactNode;
  open: () => void;
  isNew?: boolean;
}

const { brightGrey } = appColors;

const news: Shortcut = {
  label: 'ravkotivoran',
  eventName: 'ravkoTivoran',
  // Keeps the icon's own default colour, while the other three are given the grey of the labels.
  icon: () => <TivoranSvg />,
  open: () => navigate('Tivoran', { defaultTabCode: 'newsTab', tipId: null }),
};
const shortVideos: Shortcut = {
  label: 'ravkobytes',
  eventName: 'ravkoBytes',
  icon: () => <BytesSvg fillColor={brightGrey} />,
  open: () => navigate('RavkoBytes'),
  isNew: true,
};
const ownPosts: Shortcut = {
  label: 'myposts',
  eventName: 'myPosts',
  icon: () => <MypostsSvg stroke={brightGrey} />,
  open: () => navigate('MyPosts', { postEditFlag: false, navigatedFrom: 'Community' }),
};
const classifieds: Shortcut = {
  label: 'ravkobazaar',
  eventName: 'ravkoBazaar',
  icon: () => <BazaarSvg fillColor={brightGrey} />,
  open: () =>
    navigate('RavkoBazaarTab', { screen: 'Buy', params: { defaultTabCode: 'allAdsTab' } }),
};

/** The way from the forum to its neighbours. */
export const FeedShortcuts = memo(function FeedShortcuts() {
  // The result isn't used. The component is memoised and has no props, so a render of its parent
  // alone wouldn't refresh the labels.
  useLanguage();
  const hasShortVideos = useAppSelector(selectAdditionalSetting('enableRavkoBytes'));
  // Written out twice to keep the order fixed: short videos stand second when the setting is on,
  // and the other three keep their sequence either way.
  const shortcuts = hasShortVideos
    ? [news, shortVideos, ownPosts, classifieds]
    : [news, ownPosts, classifieds];
  return (
    <View style={styles.row}>
      {shortcuts.map(({ label, eventName, icon, open, isNew }) => (
        <Touchable
          key={label}
          style={styles.column}
          testID={eventName}
          accessibilityLabel={appStrings[label]}
          onPress={() => {
            logUserEvent('ravko_pranel_header', null, eventName, 'click');
            open();
          }}
        >
          <View>
            {icon()}
            {isNew && (
              <View style={styles.badge}>
                <Text style={[globalStyles.defaultXSText, styles.badgeText]}>{appStrings.new}</Text>
              </View>
            )}
          </View>
          <Text style={[globalStyles.defaultSmallText, styles.label]} numberOfLines={1}>
            {appStrings[label]}
          </Text>
        </Touchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  // Each as wide as its name needs, and an equal part of what is left.
  column: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: touchTarget,
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 4,
  },
  label: { fontFamily: appFonts.mediumFont, color: brightGrey },
  badge: {
    position: 'absolute',
    top: -4,
    left: 18,
    paddingHorizontal: 4,
    borderRadius: 7,
    backgroundColor: appColors.scarlet,
  },
  badgeText: { fontFamily: appFonts.mediumFont, color: appColors.white },
});
