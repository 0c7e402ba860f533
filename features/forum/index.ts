/** The forum as the rest of the app sees it. The screens are loaded by the navigators. */
export { createPostApi, createPostOfflineApi, replayOfflinePost } from './actions/asking';
export * from './actions/comments';
export * from './actions/composer';
export * from './actions/flags';
export * from './actions/reading';
export * from './actions/writing';
export { CommunityTile } from './components/CommunityTile';
export { ReportFeedbackModal } from './components/ReportFeedbackModal';
export { usePostCard } from './hooks/usePostCard';
export { useRestartIfReplaced } from './hooks/useRestartIfReplaced';
export { logForumEvent } from './events';
export { openMemberPosts } from './openMemberPosts';
export { commentsReducer, communityReducer } from './reducer';
export { communitySaving } from './saving';
export type * from './types';
