import { recordErrorHandler } from '@/core/errors';
import { updateTokenRecord, writeTokenRecord, type TokenRecord } from '@/core/session';

/**
 * Writers of the stored session. Nobody waits for them, and a failure only means that the next start
 * asks for a new sign-in, so it is reported and goes no further.
 */
const report = (writer: string) => (error: unknown) => recordErrorHandler(error, writer);

export const saveSession = (record: TokenRecord): Promise<void> =>
  writeTokenRecord(record).catch(report('saveSession'));

/** The data selection after sign-in is through: from now on a start restores the session. */
export const updateDataSelectionInTokenRecord = (languageCode: string): Promise<void> =>
  updateTokenRecord({ languageCode, isUserDataSelected: true }).catch(
    report('updateDataSelectionInTokenRecord'),
  );

export const updateLanguageInTokenRecord = (languageCode: string): Promise<void> =>
  updateTokenRecord({ languageCode }).catch(report('updateLanguageInTokenRecord'));

export const updateCropDoctorSliderFlagInTokenRecord = (
  hideCropDoctorSliderFlag: boolean,
): Promise<void> =>
  updateTokenRecord({ hideCropDoctorSliderFlag }).catch(
    report('updateCropDoctorSliderFlagInTokenRecord'),
  );
