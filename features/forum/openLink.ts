import { recordErrorHandler } from '@/core/errors';
import { dispatchToStore } from '@/core/state';
import { openTextLink } from '@/features/shop';

/** Opens an address that somebody has written in a comment. */
export function openCommentLink(link: string): void {
  try {
    dispatchToStore(openTextLink(link, { navigationSource: 'rpComments' }));
  } catch (error) {
    recordErrorHandler(error, 'hyperlinkPressHandler');
  }
}
