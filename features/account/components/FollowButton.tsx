/*
 * Draws a button that toggles whether the user follows the person with the given id. The saved
 * state is read from the auth slice's list of followed ids and passed through useWish, whose
 * result decides title, colours and the selected state. A tap hands the opposite value to wish,
 * together with the function that sends it to the server and reports the outcome through the
 * optional callbacks.
 */
import { StyleSheet, Text } from 'react-native';

import { Touchable, useWish, wish } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, hitSlopFor, touchTarget } from '@/core/theme';

import { updateUserFollowApi } from '../actions/people';

interface FollowButtonProps {
  /** The id of the farmer to be followed or left. */
  of: string;
  /**
   * Runs on the tap itself, before anything is sent, with the value asked for: false when the
   * person is followed at that moment.
   */
  onPress?: (isFollow: boolean) => void;
  onSaved?: () => void;
  /** The button tells her by itself. */
  onFailed?: (error: unknown, isFollow: boolean) => void;
  /** Beside the other large buttons of a card. */
  isLarge?: boolean;
}

/** Follows a farmer, or leaves her. */
export function FollowButton({
  of: id,
  onPress,
  onSaved,
  onFailed,
  isLarge = false,
}: FollowButtonProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  // The same key must go to useWish and wish, and it holds the id so that buttons for different
  // people stay apart.
  const key = `follow ${id}`;
  const isSaved = useAppSelector(({ auth }) => auth.following.includes(id));
  const isFollowed = useWish(key, isSaved);
  const title = isFollowed ? appStrings.following : appStrings.follow;
  return (
    <Touchable
      onPress={() => {
        onPress?.(!isFollowed);
        void wish(key, !isFollowed, async (isFollow) => {
          try {
            await dispatch(updateUserFollowApi(id, isFollow));
          } catch (error) {
            onFailed?.(error, isFollow);
            // Thrown again so that wish learns of the failure too; swallowed here, the promise
            // would resolve as if saved and onSaved would run.
            throw error;
          }
          onSaved?.();
        });
      }}
      testID="follow"
      accessibilityLabel={title}
      accessibilityState={{ selected: isFollowed }}
      hitSlop={hitSlopFor(118, 36)}
      style={[styles.button, isLarge && styles.large, isFollowed && styles.followed]}
    >
      <Text
        style={[
          isLarge ? globalStyles.defaultText : globalStyles.defaultSmallText,
          styles.title,
          isFollowed && styles.green,
        ]}
      >
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    // Room for either title, so that a tap moves nothing beside it.
    minWidth: 118,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: appColors.sfPrimaryColor,
    borderRadius: 8,
    backgroundColor: appColors.sfPrimaryColor,
  },
  large: { minHeight: touchTarget, borderRadius: 10 },
  followed: { backgroundColor: appColors.white },
  title: { fontFamily: appFonts.mediumFont, color: appColors.white, textAlign: 'center' },
  green: { color: appColors.sfPrimaryColor },
});
