/*
 * Draws one search result as a single pressable row: the title, at most two lines of the
 * description, the author's name and a hint that there is more to see. A press anywhere on the row
 * hands the post's id to the parent, which decides what opening means.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable } from '@/components';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { getUserFullname } from '@/core/utils';

import type { PostData } from '../types';

interface CommunitySearchTileProps {
  postData: PostData;
  /**
   * The second argument asks for the comment field to be focused. A search result passes false,
   * since it is opened to be read.
   */
  onPostClick: (postId: string, focusCommentField: boolean) => void;
}

/** A question among the results of a search. */
export const CommunitySearchTile = memo(function CommunitySearchTile({
  postData: { id, title, description, users },
  onPostClick,
}: CommunitySearchTileProps) {
  // The first user stands for the author. An empty list leaves author undefined, which the
  // optional chaining below allows for, but users itself must be an array.
  const [author] = users;
  useLanguage();
  // The double negation turns an empty description into false, which renders nothing, where a bare
  // string would land in the View outside a Text.
  return (
    <Touchable
      style={styles.row}
      onPress={() => onPostClick(id, false)}
      testID="postResult"
      accessibilityLabel={title}
    >
      <Text style={globalStyles.defaultBoldText}>{title}</Text>
      {!!description && (
        <Text style={globalStyles.defaultText} numberOfLines={2}>
          {description}
        </Text>
      )}
      <View style={styles.foot}>
        <Text style={[globalStyles.defaultSmallText, styles.author]}>
          {getUserFullname(author?.firstName, author?.lastName)}
        </Text>
        <Text style={[globalStyles.defaultSmallText, styles.details]}>
          {appStrings.viewdetails}
        </Text>
        <Icon name="chevron-right" size={16} color={appColors.dimGray} />
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 2 },
  author: { flex: 1, fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
  details: { color: appColors.dimGray },
});
