/*
 * Draws one person of a follower list with picture, name and a follow button. The row itself sends
 * nothing: it gives `FollowButton` the person's id, a callback from `logFollow` and a handler that
 * records failures.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ZUDImage } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { useAppSelector } from '@/core/state';
import { appColors, globalStyles } from '@/core/theme';
import { FollowButton, type Farmer } from '@/features/account';

import { logFollow } from '../logFollow';

/**
 * Used when no person is given, so that the fields can still be read; the id is then an empty text
 * and the name blank.
 */
const nobody: Partial<Farmer> = {};

/**
 * Stands outside the component, so it stays the same function on every render. The recorded name
 * tells whether following or leaving has failed.
 */
const reportFailure = (error: unknown, isFollow: boolean) =>
  recordErrorHandler(
    error,
    isFollow ? 'followUserInFollwingListItem' : 'unFollowUserInFollwingListItem',
  );

/** Somebody who follows a member or is followed by her, to be followed or left. */
export const FollowingListItem = memo(function FollowingListItem({
  userData = nobody,
}: {
  userData?: Partial<Farmer>;
}) {
  const { id = '', firstName, lastName, profilePic } = userData;
  // The farmer may meet herself in somebody's list and gets no button there. The selector yields a
  // boolean, so other changes of the auth state don't redraw the row.
  const isOwn = useAppSelector(({ auth }) => auth.userId === id);

  return (
    <View style={styles.row} testID="followingListItem">
      <ZUDImage imageUrl={profilePic || undefined} imageStyle={styles.picture} resizeMode="cover" />
      <Text style={[globalStyles.defaultBoldText, styles.name]}>
        {firstName ?? ''} {lastName ?? ''}
      </Text>
      {!isOwn && <FollowButton of={id} onPress={logFollow(id)} onFailed={reportFailure} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  picture: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.whiteSmoke,
  },
  name: { flex: 1 },
});
