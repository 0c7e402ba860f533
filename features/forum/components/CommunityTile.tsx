/*
 * Draws one post as a card in a list, with its options menu, its report dialog and its clap,
 * answer and share buttons. Opening, clapping and finding similar posts are passed up to the
 * parent; only the menu and the report dialog are the card's own state. Both are held as the id of
 * the post they were opened for and compared with the current id at each render. Choosing an
 * option logs it, closes the menu and then acts, which for a report means opening the dialog.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CardPart, IconButton, Touchable, ZUDShare } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';

import type { PostList } from '../actions/reading';
import type { ReportableList } from '../actions/writing';
import type { ReportConfig } from '../reportOptions';
import type { PostData } from '../types';
import { ClapButton } from './ClapButton';
import { PostCounts } from './PostCounts';
import { PostHead } from './PostHead';
import { PostMedia } from './PostMedia';
import { PostOptions } from './PostOptions';
import { ReportModal } from './ReportModal';
import { ShrinkingButton } from './ShrinkingButton';

export interface CommunityTileProps {
  /** The signed-in farmer's id. */
  userId: string | null;
  postData: PostData;
  /**
   * The flag is true from the answer button alone; the media, the text and the reply count pass
   * false.
   */
  onPostClick: (postId: string, focusCommentField: boolean) => void;
  onVoteClap: (postId: string, isLike: boolean) => void;
  /**
   * Gets the id of the post's first crop, or an empty string when the post has no crops, so the
   * receiver must cope with both.
   */
  onSeeSimilarPostsClick?: (cropId: string, postTitle: string) => void;
  /** The list that holds the card. */
  followContext: PostList;
  allowProfileClick?: boolean;
  postReportConfig?: ReportConfig;
  /** After a report: the list thanks for it. */
  showFeedbackModalHandler?: () => void;
  /** The menu of its options has come or gone. */
  onMenuShown?: (isShown: boolean) => void;
}

const FOOT_HEIGHT = 89;

/**
 * One object for the whole module, so that a card without postReportConfig hands ReportModal the
 * same reference at each render. A literal as the default would be a new object every time.
 */
const noReasons: ReportConfig = {};

/** One question in a list. */
export const CommunityTile = memo(function CommunityTile({
  userId,
  postData,
  onPostClick,
  onVoteClap,
  onSeeSimilarPostsClick,
  followContext,
  allowProfileClick = true,
  postReportConfig = noReasons,
  showFeedbackModalHandler,
  onMenuShown,
}: CommunityTileProps) {
  const { id, userId: authorId, crops, title, description, upvotes } = postData;
  // Named by the post: a row that is reused for another one has neither open.
  const [openMenu, setOpenMenu] = useState<string>();
  // Example: the report is opened for post 'a' and the row is then given post 'b'. The state still
  // says 'a', the comparison with 'b' fails, and no dialog appears over the wrong post.
  const [openReport, setOpenReport] = useState<string>();
  // With userId null, a post that has an author id counts as someone else's.
  const isOwn = authorId === userId;
  // In the list of similar posts the option would lead back to the same kind of list, so it is
  // left out there.
  const offersSimilar = followContext !== 'SimilarPosts';
  const open = () => onPostClick(id, false);
  const closeMenu = () => setOpenMenu(undefined);

  const toggleMenu = () => {
    // Only an opening is logged, not a closing. An id left over from an earlier post in this row
    // differs from the current one, so the press counts as an opening.
    if (openMenu !== id) logUserEvent('ravko_pranel_post_options', id, 'open', 'click');
    setOpenMenu(openMenu === id ? undefined : id);
  };
  // Builds the handler for one menu option and runs nothing yet. The option name ends up in the
  // log, so renaming it changes the recorded events.
  const choose = (option: string, act: () => void) => () => {
    logUserEvent('ravko_pranel_post_options', id, option, 'click');
    closeMenu();
    act();
  };

  // The options button is shown only if the menu would have an entry. Someone else's post offers
  // both, or just the report among similar posts; one's own offers just similar posts, and among
  // similar posts it has no button at all.
  return (
    <View style={styles.card} testID="post">
      <PostHead post={postData} allowProfileClick={allowProfileClick}>
        {(offersSimilar || !isOwn) && (
          <IconButton
            icon={{ name: 'more-vert' }}
            label={appStrings.moreoptions}
            testID="postOptions"
            size={22}
            color={appColors.dimGray}
            onPress={toggleMenu}
            style={styles.options}
          />
        )}
      </PostHead>
      {openMenu === id && (
        <PostOptions
          onShown={onMenuShown}
          onClose={closeMenu}
          onSimilarPosts={
            offersSimilar
              ? choose('similarPosts', () => onSeeSimilarPostsClick?.(crops[0]?.id ?? '', title))
              : undefined
          }
          onReport={isOwn ? undefined : choose('reportPost', () => setOpenReport(id))}
        />
      )}
      <View
        // Whatever is touched here closes the menu first.
        onStartShouldSetResponderCapture={() => {
          // The capture phase runs before the children see the touch. The head, with the options
          // button, lies outside this View; otherwise a press on that button would close the menu
          // here and toggleMenu would open it again.
          if (openMenu) closeMenu();
          // False declines the touch, so it goes on to the child beneath: one tap on the title
          // closes the menu and opens the post.
          return false;
        }}
      >
        <PostMedia post={postData} onImagePress={open} onVideoPress={open} onYoutubePress={open} />
        <Touchable
          pressedOpacity={0.9}
          onPress={open}
          testID="openPost"
          accessibilityLabel={[title, description].filter(Boolean).join('. ')}
          style={styles.texts}
        >
          <Text style={globalStyles.titleStyle}>{title}</Text>
          {!!description && <Text style={globalStyles.defaultText}>{description}</Text>}
        </Touchable>
        <CardPart height={FOOT_HEIGHT}>
          <PostCounts post={postData} onRepliesPress={open} />
          <View style={styles.actions}>
            <ClapButton
              of={id}
              upvotes={upvotes}
              onVote={(isLike) => onVoteClap(id, isLike)}
              shrinksTo={0.8}
              style={styles.action}
            >
              <Text style={actionText}>{appStrings.like}</Text>
            </ClapButton>
            <ShrinkingButton
              icon={{ set: 'community', name: 'comment-outline' }}
              shrinksTo={0.5}
              onPress={() => onPostClick(id, true)}
              testID="answer"
              accessibilityLabel="answer"
              style={styles.action}
            >
              <Text style={actionText}>{appStrings.reply}</Text>
            </ShrinkingButton>
            <ZUDShare
              linkType="ravkoPranelReply"
              linkId={id}
              linkFormat="UNGUESSABLE"
              linkName="Ravko Pranel Post"
              containerStyle={styles.action}
              iconAlignment={styles.centred}
              textStyles={actionText}
            />
          </View>
        </CardPart>
      </View>
      {openReport === id && (
        <ReportModal
          postId={id}
          postUserId={authorId}
          reportFrom={followContext as ReportableList}
          showModal
          setShowModal={(isShown) => setOpenReport(isShown ? id : undefined)}
          reportConfig={postReportConfig}
          triggerFeedbackModal={showFeedbackModalHandler}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { backgroundColor: appColors.white },
  options: { width: 32, marginRight: -10 },
  texts: { gap: 4, paddingTop: 12, paddingHorizontal: 15 },
  actions: { flexDirection: 'row' },
  action: { flex: 1, minHeight: touchTarget + 8 },
  actionText: { marginTop: 2, fontFamily: appFonts.mediumFont, color: appColors.dimGray },
  centred: { alignSelf: 'center' },
});

/**
 * Made once and shared by the three actions of every card. It reads styles as the module loads, so
 * it must stay below the StyleSheet.
 */
const actionText = [globalStyles.defaultSmallText, styles.actionText];
