import { deployment } from '@/core/config/deployment';
import type { SpeechVoice } from '@/core/config/settings';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { requestList } from '@/core/requests';

import { callService } from './callService';

/** Deletes the alert behind a push that was opened. It may run before anybody is signed in. */
export const deleteNotificationFromAlertsApi = (notificationId: string): Promise<unknown> =>
  callService('errordeletenotification', apiEndpoints.deleteRavkoPranelPostAlertUrl, {
    method: 'DELETE',
    credentials: 'apiKey',
    query: { notificationId },
    version: '2.0',
    headers: { 'Content-Type': 'application/json' },
  });

/** The crop types that the agri-loan form offers, from a file of the media store. */
export const getHDFCRGCCropTypesDataApi = (address: string): Promise<string[]> =>
  requestList<string>(address, { credentials: 'none' });

export interface SpeechReply {
  /** The speech as MP3, in Base64. */
  audioContent: string;
}

export async function googleTextToSpeechConverterApi(
  text: string,
  voice: SpeechVoice,
): Promise<SpeechReply> {
  try {
    return await callService<SpeechReply>(
      'errorfailedtoconverttexttospeech',
      apiEndpoints.googleTextToSpeechConverterUrl,
      {
        method: 'POST',
        credentials: 'none',
        query: { key: deployment.googleApiKey },
        body: { input: { text }, voice, audioConfig: { audioEncoding: 'MP3' } },
      },
    );
  } catch (error) {
    recordErrorHandler((error as Error).cause, 'googleTextToSpeechConverterApi');
    throw error;
  }
}
