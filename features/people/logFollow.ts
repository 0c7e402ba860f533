/*
 * Builds for one member the handler that logs whether she was followed or unfollowed.
 */
import { logUserEvent } from '@/core/analytics';

export const logFollow = (userId: string) => (isFollow: boolean) =>
  logUserEvent('ravko_pranel_follow', userId, isFollow ? 'follow' : 'unfollow', 'click');
