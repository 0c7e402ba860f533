/*
 * Shows the signed-in farmer's own page: a profile header and a card for asking, both scrolling as
 * the head of the list, above her paged posts. `usePages` loads the posts and takes its rows from
 * `myPosts` in the store. `OwnProfile` reads followers, following and the number of posts
 * separately, so the list doesn't wait for them. The header gets `posts.reload`, which lets it
 * have the same list read again.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePages, useRead, ZUDList, ZUDScreen } from '@/components';
import { reportAs } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { useFarmerTypes } from '@/features/account';
import { getPostUserUploadsCountApi, UserProfileHeader } from '@/features/people';

import {
  fetchPostsByUserIdApi,
  getFollowerUsersByUserIdApi,
  getFollowingUsersByUserIdApi,
} from '../actions/reading';
import { CommunityTile } from '../components/CommunityTile';
import { ComposerCard } from '../components/ComposerCard';
import { usePostCard } from '../hooks/usePostCard';

/** The farmer's own page: who she is, a place to ask, and what she has asked. */
export default function MyPosts({ navigation, route }: ScreenProps<'MyPosts'>) {
  const dispatch = useAppDispatch();
  // A missing id becomes an empty string here and `false` wherever it is the question of a read,
  // so being without an id never counts as a question of its own.
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.ravkoPranelPageSize);
  // Joined inside the selector, so the result is a string and compares by value. An object with
  // both names would be new each time and cause needless renders.
  const name = useAppSelector(
    ({ auth }) => `${auth.userFirstname ?? ''} ${auth.userLastname ?? ''}`,
  );
  const { card } = usePostCard('MyPosts');
  const posts = usePages({
    question: userId || false,
    loadPage: (page, signal) =>
      dispatch(fetchPostsByUserIdApi(userId, pageSize, page, 'myPosts', signal)),
    pageSize,
    // A list of its own in the store, apart from the feed's `posts` and from `personPosts`.
    select: ({ community }) => community.myPosts,
  });

  // Runs again when the name changes, so the title follows an edited profile.
  useLayoutEffect(() => navigation.setOptions({ title: name }), [name, navigation]);

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryaskpranel}>
      <ZUDList
        {...posts}
        emptyText={appStrings.nopostsfound}
        // Who writes looks up what she has asked before.
        keyboardDismissMode="none"
        ListHeaderComponent={
          <View style={styles.top}>
            <OwnProfile userId={userId} name={name} reloadPosts={posts.reload} />
            <ComposerCard params={route.params} />
          </View>
        }
        renderItem={({ item }) => (
          <View style={styles.row}>
            <CommunityTile {...card} postData={item} allowProfileClick={false} />
          </View>
        )}
        footer={<View style={styles.end} />}
      />
    </ZUDScreen>
  );
}

interface OwnProfileProps {
  userId: string;
  name: string;
  reloadPosts: () => void;
}

/** What it shows is read for itself: the store may hold the followers of somebody else. */
function OwnProfile({ userId, name, reloadPosts }: OwnProfileProps) {
  const dispatch = useAppDispatch();
  const farmerTypes = useFarmerTypes();
  const profilePic = useAppSelector(({ auth }) => auth.profilePic);
  const userType = useAppSelector(({ auth }) => auth.selectedFarmer);
  const state = useAppSelector(({ auth }) => auth.detailedLocationData?.state);
  const quiet = { quiet: true };
  // The three reads below share this question and start side by side.
  const question = userId || false;
  // Both follower reads report under this one name. Each catches its own failure, so one that
  // fails doesn't hold up the others.
  const fail = reportAs('getFollowingFollowersUserData');
  const followers = useRead(
    question,
    () => dispatch(getFollowerUsersByUserIdApi(userId)).catch(fail),
    quiet,
  );
  const following = useRead(
    question,
    () => dispatch(getFollowingUsersByUserIdApi(userId)).catch(fail),
    quiet,
  );
  // The token is taken from the session when the request starts, not when the component renders.
  // Until a count is there the header shows 0.
  const count = useRead(
    question,
    () =>
      getPostUserUploadsCountApi(userId, getSession().accessToken).catch(
        reportAs('getUserPostsCount'),
      ),
    quiet,
  );
  return (
    <UserProfileHeader
      fromMyPosts
      isLoggedInUser
      userData={{
        userId,
        profilePic,
        userName: name,
        userType,
        state: state ?? '',
        usersPostCount: count.data?.ravkoPranelPosts ?? 0,
      }}
      farmerTypes={farmerTypes}
      followersData={followers.data}
      followingData={following.data}
      reloadPosts={reloadPosts}
    />
  );
}

const styles = StyleSheet.create({
  top: { gap: 10 },
  row: { paddingTop: 10 },
  end: { height: 70 },
});
