import { StyleSheet, Text, View } from 'react-native';

import { Touchable } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import type { PostData } from '../types';
import { useClaps } from './ClapButton';

interface PostCountsProps {
  post: PostData;
  /** For a card in a list: its answers stand on a page of their own. */
  onRepliesPress?: () => void;
}

/** How many like a question, and how many have answered it. */
export function PostCounts({ post, onRepliesPress }: PostCountsProps) {
  const claps = useClaps(post.id, post.upvotes);
  const replies = (
    <Text style={text} testID="replies">
      {post.replyCount} {appStrings.reply}
    </Text>
  );
  return (
    <View style={styles.counts}>
      <Text style={text} testID="likes">
        {claps.length} {appStrings.like}
      </Text>
      {onRepliesPress ? (
        <Touchable onPress={onRepliesPress} hitSlop={14}>
          {replies}
        </Touchable>
      ) : (
        replies
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  counts: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 15,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
  },
  grey: { color: appColors.dimGray },
});

const text = [globalStyles.defaultSmallText, styles.grey];
