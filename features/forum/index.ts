/** The forum as the rest of the app sees it. The screens are loaded by the navigators. */
export { createPostApi, createPostOfflineApi, replayOfflinePost } from './actions/asking';
export {
  deleteCommentApi,
  fetchCommentsByPostIdApi,
  postCommentApi,
  updateCommentApi,
  updateCommentLevelSolvedApi,
  updateCommentVoteApi,
} from './actions/comments';
export { deletePostedImageApi, uploadPostedImageApi } from './actions/media';
export {
  updateInitialPostsLoadFlagToStore,
  updatePageIndexFlagToStore,
  updatePostsRefreshFlagToStore,
  updatePostsScrollToTopFlagToStore,
  updateReloadPostsFlagToStore,
} from './actions/flags';
export {
  clearPersonPostsFromStore,
  fetchPostsApi,
  fetchPostsByIdApi,
  fetchPostsByUserIdApi,
  fetchSimilarPostsApi,
  getBrandProfileDataApi,
  getFollowerUsersByUserIdApi,
  getFollowingUsersByUserIdApi,
  getHasLatestPostsFlagApi,
  getMentionedUserDataByUserId,
  getPostDiseaseTagsApi,
  getPostUserTagsApi,
  isPostList,
  restorePersonPosts,
  updatePostDataBackToStoreApi,
  type PostList,
} from './actions/reading';
export {
  deletePostApi,
  newQuestionBody,
  reportRPPostByIdApi,
  updatePostApi,
  updatePostLevelSolvedApi,
  updatePostVoteApi,
  updateViewedUsersApi,
  type ReportableList,
  type VoteContext,
} from './actions/writing';
export { CommunityTile } from './components/CommunityTile';
export { ReportFeedbackModal } from './components/ReportFeedbackModal';
export { usePostCard } from './hooks/usePostCard';
export { openMemberPosts } from './openMemberPosts';
export { commentsReducer, communityReducer } from './reducer';
export { communitySaving } from './saving';
export { personShape } from './shapes';
export type * from './types';
