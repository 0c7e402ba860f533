import type { AudioPlayer } from 'expo-audio';

/**
 * Android's `remove` only forgets the player, which would play on and hold its memory. The pause
 * before lets other apps sound again.
 */
export function freePlayer(player: AudioPlayer): void {
  player.pause();
  player.remove();
  player.release();
}
