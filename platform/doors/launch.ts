/*
 * Keeps no messages between starts: writing throws, and taking gives an empty object.
 */
import type { LaunchMessages } from './types';

export function writeLaunchMessages(_messages: LaunchMessages): void {
  throw new Error('Only the browser can leave messages for the next start');
}

export const takeLaunchMessages = (): LaunchMessages => ({});
