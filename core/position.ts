import { Platform } from 'react-native';

import { permissions } from '@/platform/permissions';
import { position, type Position } from '@/platform/position';

/** Why there is no position; "blocked" can be undone in the phone's settings only. */
export type PositionRefusal = 'denied' | 'blocked' | 'switchedOff' | 'noFix';

interface PositionRequest {
  /** False reads only where the farmer has allowed it before; true unless given. */
  asks?: boolean;
  /** The farmer has agreed, and the phone begins to look for its place. */
  onReading?: () => void;
}

/** A browser asks by itself when the position is read. */
async function findRefusal(asks: boolean): Promise<PositionRefusal | undefined> {
  if (Platform.OS !== 'android') return undefined;
  if (!asks) return (await permissions.check('location')) ? undefined : 'denied';
  const answer = await permissions.request('location');
  if (answer !== 'granted') return answer;
  return (await position.switchOn()) ? undefined : 'switchedOff';
}

/**
 * Where the farmer is now: asks for the permission and to switch location on, then takes one fix.
 * It never fails; without a position it tells why, and the screen decides what to say.
 */
export async function readOwnPosition({ asks = true, onReading }: PositionRequest = {}): Promise<
  { position: Position; refusal?: undefined } | { position?: undefined; refusal: PositionRefusal }
> {
  try {
    const refusal = await findRefusal(asks);
    if (refusal) return { refusal };
    onReading?.();
    return { position: await position.getCurrent({ timeoutMs: 5000 }) };
  } catch {
    return { refusal: 'noFix' };
  }
}
