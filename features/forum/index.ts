export {
  fetchPostsApi,
  updateInitialPostsLoadFlagToStore,
  updatePageIndexFlagToStore,
} from './actions';
export { commentsReducer, communityReducer } from './reducer';
export type { PostData } from './types';
