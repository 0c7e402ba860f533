import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { readTokenRecord, type TokenRecord } from '@/core/session';
import type { AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import {
  authenticate,
  clearOtherUser,
  loadFilterDataFromFilterRecord,
  readFilterRecord,
  setDidTryAL,
  updateUserDataToStoreApi,
  writeDefaultFilterRecord,
} from '@/features/account';
import { emptyHomeProductsCollection } from '@/features/shop';

type Session = TokenRecord & { languageCode: string };

/** Milliseconds that the stored session is still good for; 0 when it can't be used. */
export function remainingLifetime(record: TokenRecord, now = Date.now()): number {
  const { accessToken, userId, languageCode, isUserDataSelected, expiryDate } = record;
  if (!accessToken || !userId || !languageCode || !isUserDataSelected) return 0;
  // An unreadable date gives NaN, which is past too.
  return Math.max(0, new Date(expiryDate).getTime() - now) || 0;
}

const restore =
  (session: Session, lifetime: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { userId, accessToken, hideCropDoctorSliderFlag, languageCode } = session;
    // Without its texts, which the browser fetches, the app is better in English than not at all.
    await appStrings
      .setLanguage(languageCode)
      .catch((error) => recordErrorHandler(error, 'setLanguage'));
    await dispatch(
      authenticate(
        userId,
        accessToken,
        true,
        lifetime,
        Boolean(hideCropDoctorSliderFlag),
        languageCode,
      ),
    );
    dispatch(emptyHomeProductsCollection());
    startAndForget(dispatch(updateUserDataToStoreApi(languageCode)));
  };

/** Signs the farmer in from the stored session, if there is a good one. Never rejects. */
export const tryLogin = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const record = await readTokenRecord();
    // A phone without room has kept the state of the farmer before.
    if (record) dispatch(clearOtherUser(record.userId));
    const filter = await readFilterRecord();
    if (!filter) startAndForget(writeDefaultFilterRecord());
    const lifetime = record ? remainingLifetime(record) : 0;
    if (record && lifetime > 0) {
      await dispatch(restore(record as Session, lifetime));
      if (filter) dispatch(loadFilterDataFromFilterRecord(filter));
    }
  } catch (error) {
    recordErrorHandler(error, 'tryLogin');
    showToaster(appStrings.errorcommonmessage, 'LONG', 'TOP', 'ERROR');
  }
  dispatch(setDidTryAL());
};
