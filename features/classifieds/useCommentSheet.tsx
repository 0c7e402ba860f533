import { useState } from 'react';

import { CommentModal } from './components/CommentModal';
import type { ListContext } from './types';

/**
 * The comments of one of the ads that a list or screen holds. The sheet stands beside the cards: a
 * card goes when its list is read again, and a half-written comment must not. Draw the `element`.
 */
export function useCommentSheet(
  commentContext: ListContext,
  opened: { adId?: string; commentId?: string | null } = {},
) {
  const [adId, setAdId] = useState(opened.adId);
  return {
    openComments: setAdId as (adId: string) => void,
    element: adId !== undefined && (
      <CommentModal
        postId={adId}
        commentId={opened.commentId}
        commentContext={commentContext}
        showModal
        setShowModal={() => setAdId(undefined)}
      />
    ),
  };
}
