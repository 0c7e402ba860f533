import { apiEndpoints } from '@/core/endpoints';
import { isGone, request } from '@/core/requests';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';

/** On a slow network the screen opens after this, and tells by itself what it finds. */
const PATIENCE_MS = 2500;

async function isAdGone(id: string): Promise<boolean> {
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), PATIENCE_MS);
  try {
    const found = await request<{ id?: string; isDeleted?: boolean } | null>(
      apiEndpoints.getAdByAdIdUrl,
      { query: { id }, signal: call.signal },
    );
    return !found?.id || !!found.isDeleted;
  } catch (error) {
    return isGone(error);
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Opens the ad that an alert or a push is about. When it was deleted meanwhile, the farmer is told so
 * and stays where she is. A question is opened at once: its screen tells that by itself.
 */
export async function openAdUnlessGone(id: string, open: () => void): Promise<void> {
  if (await isAdGone(id)) showToaster(appStrings.addeleted, 'LONG', 'TOP', 'NOTE');
  else open();
}
