import { fetch } from 'expo/fetch';

/** Where a short link leads, without going there. React Native's own client would follow it. */
export async function readTarget(address: string, signal: AbortSignal): Promise<string | null> {
  const { headers } = await fetch(address, { redirect: 'manual', signal });
  const target = headers.get('location');
  return target && new URL(target, address).href;
}
