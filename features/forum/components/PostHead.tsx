/*
 * Draws the head of a question from its post: the author's line, with place and age as its
 * details, and the number of views. No state is kept; everything is worked out anew from the props
 * on each render. Whatever the caller puts inside follows the views, in the same MemberLine.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components';
import { getDifferenceInDates } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { getUserLocationByTags } from '@/core/utils';

import { openMemberPosts } from '../openMemberPosts';
import type { PostData } from '../types';
import { MemberLine } from './MemberLine';

interface PostHeadProps {
  post: PostData;
  /**
   * When false, MemberLine gets undefined instead of a handler that does nothing, so it can tell
   * that there is nothing to press.
   */
  allowProfileClick: boolean;
  children?: ReactNode;
}

/** Who asked, where, how long ago, and how many have looked at it. */
export function PostHead({ post, allowProfileClick, children }: PostHeadProps) {
  // The first entry of `users` counts as the author. With an empty array this is undefined and
  // goes to MemberLine as it is.
  const [author] = post.users;
  // The length of the list is the count, so three entries show as 3 and an empty list as 0.
  const views = post.viewedUsers.length;
  return (
    <View style={styles.head}>
      <MemberLine
        member={author}
        onPress={
          allowProfileClick ? () => openMemberPosts(post.userId, author, post.title) : undefined
        }
        details={
          <>
            <Text style={[globalStyles.defaultSmallText, styles.grey]}>
              {getUserLocationByTags(post.tags)}
            </Text>
            <Icon name="access-time" size={12} color={appColors.grey} style={styles.clock} />
            <Text style={[globalStyles.defaultSmallText, styles.grey]}>
              {getDifferenceInDates(post.postedAt)}
            </Text>
          </>
        }
      >
        <View
          style={styles.views}
          accessible
          accessibilityLabel={`${views}${appStrings.views}`}
          testID="views"
        >
          <Icon name="visibility" size={isNarrowPhone ? 12 : 14} color={appColors.grey} />
          <Text style={[globalStyles.defaultSmallText, styles.grey]}>{views}</Text>
        </View>
        {children}
      </MemberLine>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { paddingVertical: 10, paddingHorizontal: 15 },
  grey: { color: appColors.grey },
  clock: { marginRight: 3 },
  views: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 8 },
});
