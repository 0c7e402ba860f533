/*
 * Forms the head of the side menu: picture and name area, with the two follow counts below.
 * Picture and counts come from `auth` in the store. A press on a count passes through
 * `pressInDrawer` and opens the `Follow` screen on the matching tab.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable, ZUDImage } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, hitSlopFor } from '@/core/theme';

import { openScreen } from '../openScreen';
import type { AppRouteParams } from '../params';
import { NameArea } from './NameArea';
import { pressInDrawer } from './pressInDrawer';

/**
 * Taken from the route's own parameters, so a tab code that `Follow` doesn't accept fails to
 * compile here.
 */
type FollowTab = AppRouteParams['Follow']['defaultTabCode'];

/**
 * The tab's code serves twice, as the context of the press and as the screen's parameter. Both
 * counts share the handler name, so only `contextName` tells them apart.
 */
function followersPress(defaultTabCode: FollowTab) {
  pressInDrawer(
    () => ({ contextName: defaultTabCode, handler: 'followersPress' }),
    () => openScreen('Follow', { defaultTabCode }),
  );
}

function FollowCount({ count, label, tab }: { count: number; label: string; tab: FollowTab }) {
  return (
    <Touchable onPress={() => followersPress(tab)} hitSlop={hitSlopFor(60, 26)}>
      <Text style={[globalStyles.defaultSmallText, styles.count]}>
        <Text style={globalStyles.textCentrBoldFont}>{count}</Text> {label}
      </Text>
    </Touchable>
  );
}

/** The farmer's picture, name, badge and followers. */
export function ProfileHeader() {
  // The header's colour reaches to the top edge while its content starts lower: an inset of 24
  // gives a padding of 24 + 16 = 40.
  const { top } = useSafeAreaInsets();
  const profilePic = useAppSelector(({ auth }) => auth.profilePic);
  // Selects the length, not the list: a new list of the same size redraws nothing. A missing list
  // counts as 0.
  const followers = useAppSelector(({ auth }) => auth.followers?.length ?? 0);
  const following = useAppSelector(({ auth }) => auth.following?.length ?? 0);
  return (
    <View style={[styles.header, { paddingTop: top + 16 }]}>
      <View style={styles.person}>
        <ZUDImage imageUrl={profilePic} imageStyle={styles.picture} resizeMode="cover" />
        <View style={styles.nameArea}>
          <NameArea />
        </View>
      </View>
      <View style={styles.counts}>
        <FollowCount count={followers} label={appStrings.followers} tab="followerTab" />
        <FollowCount count={following} label={appStrings.followingcount} tab="followingTab" />
      </View>
    </View>
  );
}

/**
 * `flexWrap` moves the second count to a line of its own where long labels don't fit side by side.
 */
const styles = StyleSheet.create({
  header: {
    paddingHorizontal: 16,
    paddingBottom: 10,
    backgroundColor: appColors.sfPrimaryColor,
  },
  person: { flexDirection: 'row', alignItems: 'center', minHeight: 50 },
  picture: { width: 40, height: 40, borderRadius: 16, backgroundColor: appColors.white },
  nameArea: { flex: 1, marginLeft: 12 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  count: { color: appColors.white, lineHeight: 18, paddingVertical: 4 },
});
