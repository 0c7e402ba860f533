import { memo } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Touchable, useOneAtATime, ZUDImage } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, hitSlopFor } from '@/core/theme';
import { updateUserFollowersApi, type Farmer } from '@/features/account';

const nobody: Partial<Farmer> = {};

/** Somebody who follows a member or is followed by her, to be followed or left. */
export const FollowingListItem = memo(function FollowingListItem({
  userData = nobody,
}: {
  userData?: Partial<Farmer>;
}) {
  const { id = '', firstName, lastName, profilePic } = userData;
  useLanguage();
  const dispatch = useAppDispatch();
  const isFollowed = useAppSelector(({ auth }) => auth.following.includes(id));
  const isOwn = useAppSelector(({ auth }) => auth.userId === id);
  const [isBusy, followOnce] = useOneAtATime();

  const follow = (isFollow: boolean, reportName: string) =>
    followOnce(async () => {
      logUserEvent('ravko_pranel_follow', id, isFollow ? 'follow' : 'unfollow', 'click');
      try {
        await dispatch(updateUserFollowersApi(id, isFollow));
      } catch (error) {
        recordErrorHandler(error, reportName);
      }
    });
  const onPress = () =>
    isFollowed
      ? follow(false, 'unFollowUserInFollwingListItem')
      : follow(true, 'followUserInFollwingListItem');

  return (
    <View style={styles.row} testID="followingListItem">
      <ZUDImage imageUrl={profilePic || undefined} imageStyle={styles.picture} resizeMode="cover" />
      <Text style={[globalStyles.defaultBoldText, styles.name]}>
        {firstName ?? ''} {lastName ?? ''}
      </Text>
      {!isOwn && (
        <Touchable
          onPress={() => void onPress()}
          testID="follow"
          accessibilityLabel={isFollowed ? appStrings.following : appStrings.follow}
          accessibilityState={{ selected: isFollowed, busy: isBusy }}
          hitSlop={hitSlopFor(96, 36)}
          style={[styles.button, isFollowed && styles.followed]}
        >
          {isBusy ? (
            <ActivityIndicator
              size="small"
              color={isFollowed ? appColors.mediumGreen : appColors.white}
            />
          ) : (
            <Text style={[globalStyles.defaultSmallText, styles.label, isFollowed && styles.green]}>
              {isFollowed ? appStrings.following : appStrings.follow}
            </Text>
          )}
        </Touchable>
      )}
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
  button: {
    minWidth: 96,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: appColors.sfPrimaryColor,
    borderRadius: 8,
    backgroundColor: appColors.sfPrimaryColor,
  },
  followed: { borderColor: appColors.borderColor, backgroundColor: appColors.white },
  label: { fontFamily: appFonts.mediumFont, color: appColors.white, textAlign: 'center' },
  green: { color: appColors.sfPrimaryColor },
});
