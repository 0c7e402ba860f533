/*
 * Shows a member's followers and those she follows under two tabs, with her name in the header.
 * Both lists arrive with the route, so switching tabs only picks the other array and requests
 * nothing.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Touchable, ZUDHeader, ZUDList, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';

import { FollowingListItem } from '../components/FollowingListItem';

/**
 * Gives the order of the tabs. Each value is also a key of appStrings and a value of the route's
 * type, so a new one needs a text of the same name.
 */
const types = ['followers', 'following'] as const;

/** The people around a member of the forum, as they were when her page was left. */
export default function UserFollowerList({ navigation, route }: ScreenProps<'UserFollowerList'>) {
  // Whatever the caller leaves out gets a default, so the screen opens with empty lists and the
  // followers in front.
  const { userName = '', followers = [], following = [], type = 'followers' } = route.params;
  // The route sets only the first tab. After that the presses decide, and a later change of the
  // parameter doesn't move it.
  const [shown, setShown] = useState(type);
  // The list below has the shown tab as its key, so a switch mounts it anew and it starts at the
  // top instead of at the other list's scroll position.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryfollowers} header="white">
      <ZUDHeader
        title={userName}
        iconColor={appColors.black}
        headerTitleStyle={styles.title}
        onPressBack={navigation.goBack}
      />
      <View style={styles.tabs} role="tablist">
        {types.map((tab) => {
          const isShown = tab === shown;
          return (
            <Touchable
              key={tab}
              onPress={() => setShown(tab)}
              testID={tab}
              accessibilityRole="tab"
              accessibilityState={{ selected: isShown }}
              style={[styles.tab, isShown && styles.shownTab]}
            >
              <Text style={[globalStyles.defaultText, styles.label, isShown && styles.shownLabel]}>
                {appStrings[tab]}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <ZUDList
        key={shown}
        data={shown === 'followers' ? followers : following}
        emptyText={shown === 'followers' ? appStrings.nofollowers : appStrings.nofollowing}
        renderItem={({ item }) => <FollowingListItem userData={item} />}
        contentContainerStyle={styles.list}
      />
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  title: { color: appColors.black },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: appColors.borderColor,
  },
  shownTab: { borderBottomColor: appColors.black },
  label: { color: appColors.nevada, textAlign: 'center' },
  shownLabel: { fontFamily: appFonts.mediumFont, color: appColors.black },
  list: { paddingHorizontal: 15, paddingVertical: 5 },
});
