/*
 * Shows the farmer's followers and the people she follows as two tabs of one screen. Each tab
 * starts its own read and selects its rows from the auth part of the store, so the rows on screen
 * are the store's and not a copy kept here. The second tab also asks for suggested farmers and
 * puts them below her own list.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  Error,
  Icon,
  useRead,
  useTimesOpened,
  ZUDActivityIndicator,
  ZUDList,
  ZUDScreen,
  ZUDTopTabs,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import {
  FarmerProfileTile,
  FellowFarmerSection,
  fetchFellowFarmersApi,
  fetchFollowersUserApi,
  fetchFollowingUserApi,
  useFarmerTypes,
} from '@/features/account';

/** Who follows the farmer, and whom she follows. */
export default function Follow({ route }: ScreenProps<'Follow'>) {
  // Chooses the tab that is in front at first. The tab names below have to match the codes that
  // callers pass here.
  const { defaultTabCode } = route.params;
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryfollowers} header="light">
      <ZUDTopTabs
        // A push tells of a new follower, also while the list is open.
        key={useTimesOpened()}
        firstTab={defaultTabCode}
        tabs={[
          { name: 'followerTab', title: appStrings.followers, content: <Followers /> },
          { name: 'followingTab', title: appStrings.peopleyoufollow, content: <Following /> },
        ]}
      />
    </ZUDScreen>
  );
}

function Nobody({ text }: { text: string }) {
  return (
    <View style={styles.nobody}>
      <Icon name="people-outline" size={70} color={appColors.mediumGreen} />
      <Text style={[globalStyles.defaultBoldText, styles.nobodyText]}>{text}</Text>
    </View>
  );
}

function Followers() {
  const dispatch = useAppDispatch();
  const farmerTypes = useFarmerTypes();
  const followers = useRead('followers', () => dispatch(fetchFollowersUserApi()), {
    select: ({ auth }) => auth.followersUserData,
    held: 'show',
  });
  return (
    <ZUDList
      {...followers}
      emptyView={<Nobody text={appStrings.nofollowers} />}
      renderItem={({ item }) => <FarmerProfileTile farmerData={item} farmerTypes={farmerTypes} />}
    />
  );
}

/** With more rows than this, the suggestions would be out of sight. */
const ROWS_ABOVE_SUGGESTIONS = 4;

function Following() {
  const dispatch = useAppDispatch();
  const farmerTypes = useFarmerTypes();
  // The thunk fills the store and the selector picks the rows out of it, so the result of the
  // dispatch itself isn't used for drawing.
  const following = useRead('following', () => dispatch(fetchFollowingUserApi()), {
    select: ({ auth }) => auth.followingUserData,
    held: 'show',
  });
  // The state of this read is left aside: waiting for suggestions doesn't hold back the farmer's
  // own list. The rows come from the selector below.
  useRead('suggestions', () => dispatch(fetchFellowFarmersApi()));
  const fellowFarmers = useAppSelector(({ auth }) => auth.fellowFarmersData);
  const list = useRef<ScrollView>(null);

  const farmers = following.data ?? [];
  // The indicator stands in only while there is nothing to show. Rows that are already held stay
  // on screen during a reload.
  if (!farmers.length && following.isLoading) return <ZUDActivityIndicator iconSize="large" />;
  // Five farmers and one suggestion give the inner list its fixed height, so it scrolls by itself
  // and the suggestions stay near. Four farmers, or no suggestions, let it grow with its content.
  const isLong = farmers.length > ROWS_ABOVE_SUGGESTIONS && fellowFarmers.length > 0;

  const renderFarmers = () => {
    if (farmers.length) {
      return farmers.map((farmer) => (
        <FarmerProfileTile key={farmer.id} farmerData={farmer} farmerTypes={farmerTypes} />
      ));
    }
    // Reached only without rows, so a failed reload never replaces farmers that are already
    // listed.
    return following.hasFailed ? (
      <Error tryAgainHandler={following.reload} />
    ) : (
      <Nobody text={appStrings.nofollowing} />
    );
  };
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <ScrollView
        ref={list}
        nestedScrollEnabled
        style={isLong && styles.long}
        // Whoever was followed last stands at the end.
        onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
        testID="followingList"
      >
        {renderFarmers()}
      </ScrollView>
      {fellowFarmers.length > 0 && (
        <FellowFarmerSection fellowFarmers={fellowFarmers} defaultFarmerTypes={farmerTypes} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  nobody: { alignItems: 'center', gap: 10, padding: 40 },
  nobodyText: { color: appColors.sfPrimaryColor, textAlign: 'center' },
  long: { height: 400 },
});
