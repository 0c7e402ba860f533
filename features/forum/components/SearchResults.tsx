/*
 * Shows the outcome of a search in two lists, posts above and people below, each fed by its own
 * set of pages. It decides in order: a spinner while something has its first load, a message when
 * neither side has anything, otherwise the sections that have something to show.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Whoops, ZUDActivityIndicator, ZUDList, type Pages } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { FarmerProfileTile, useFarmerTypes, type Farmer } from '@/features/account';

import type { PostData } from '../types';
import { AskButton } from './AskButton';
import { CommunitySearchTile } from './CommunitySearchTile';

interface SearchResultsProps {
  searchedText: string;
  posts: Pages<PostData>;
  people: Pages<Farmer>;
  onPostClick: (postId: string, focusCommentField: boolean) => void;
}

/** What a search has found: questions above, people below. */
export function SearchResults({ searchedText, posts, people, onPostClick }: SearchResultsProps) {
  const farmerTypes = useFarmerTypes();
  const isLoadingForum = useAppSelector(({ community }) => community.initialPostsLoadFlag);
  // An empty array is data too, so a search that found nothing isn't taken for a first load.
  // Neither is fetching a further page, since the earlier rows are already there.
  const isFirstLoad = ({ data, isLoading }: { data?: unknown; isLoading: boolean }) =>
    isLoading && !data;
  // Waits for both searches, so the message below can't appear while one of them is still out.
  if (isLoadingForum || isFirstLoad(posts) || isFirstLoad(people)) {
    return <ZUDActivityIndicator iconSize="large" />;
  }

  // A failed search for posts keeps its section even without rows, so that the list, which gets
  // the failure along with the other props, has a place on the page.
  const hasPosts = !!posts.data?.length || posts.hasFailed;
  const hasPeople = !!people.data?.length;
  if (!hasPosts && !hasPeople) {
    const { nosearchresultsfound1, nosearchresultsfound2 } = appStrings;
    return <Whoops title={nosearchresultsfound1 + searchedText + nosearchresultsfound2} />;
  }
  // With both sections the height is shared 3 to 2, so posts get three fifths of it. People found
  // alone take the style of the posts and fill the page.
  return (
    <View style={styles.page}>
      {hasPosts && (
        <View style={styles.posts} testID="postResults">
          <Text style={[globalStyles.titleStyle, styles.title]}>{appStrings.postresults}</Text>
          <ZUDList
            {...posts}
            renderItem={({ item }) => (
              <CommunitySearchTile postData={item} onPostClick={onPostClick} />
            )}
          />
          <AskButton />
        </View>
      )}
      {hasPeople && (
        <View style={hasPosts ? styles.peopleBelow : styles.posts} testID="userResults">
          <Text style={[globalStyles.titleStyle, styles.title]}>{appStrings.usersresults}</Text>
          <ZUDList
            {...people}
            renderItem={({ item }) => (
              <FarmerProfileTile farmerData={item} farmerTypes={farmerTypes} />
            )}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  posts: { flex: 3 },
  peopleBelow: { flex: 2 },
  title: { paddingVertical: 10, paddingHorizontal: 15, backgroundColor: appColors.solitude1 },
});
