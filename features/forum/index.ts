export {
  fetchPostsApi,
  updateInitialPostsLoadFlagToStore,
  updatePageIndexFlagToStore,
} from './actions';
export { commentsReducer, communityReducer } from './reducer';
export type { CommentsState, CommunityState, PostData } from './types';
