import dayjs from 'dayjs';

import { deployment } from '@/core/config/deployment';
import { appSettingsContent } from '@/core/config/settings';
import { recordErrorHandler } from '@/core/errors';
import { newestOnly, startAndForget } from '@/core/requests';
import { getInstalledVersion } from '@/core/session';
import { getStoreState, type AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { versionCompare } from '@/core/utils';
import { updateUserVersionApi } from '@/features/account';
import { systemAlert } from '@/platform/alert';
import { hardwareBack } from '@/platform/hardwareBack';
import { linking } from '@/platform/linking';
import { storage } from '@/platform/storage';

import { logHomeEvent } from './logHomeEvent';

const key = 'skipForceUpdate';
const maxSkips = 3;
const silentDays = 30;

/** How often in a row an update was put off, and when last. */
interface SkipRecord {
  version: string;
  skipCount: number;
  /** "YYYY/MM/DD" */
  skippedDate: string;
}

/** The phone's own reader of dates knows no slashes. */
const getDaysSince = (dateText: string): number => dayjs().diff(dayjs(dateText), 'day');

/** A record that can't be read must not keep a needed update from being told. */
async function readSkips(current: string): Promise<SkipRecord | null> {
  const record = await storage.getJson<SkipRecord>(key).catch(() => null);
  const isOver =
    !record ||
    !versionCompare(current, record.version) ||
    !(getDaysSince(record.skippedDate) < silentDays);
  if (!isOver) return record;
  await storage.removeItem(key);
  return null;
}

/** In the farmer's language, or else in English. */
export function getUpdateTexts() {
  const auth = getStoreState()?.auth;
  const texts = auth?.appSettings.appUpdateMessages?.translations;
  const shipped = appSettingsContent.appUpdateMessages.translations;
  return { ...shipped.en!, ...(texts?.[auth?.selectedLanguage || 'en'] ?? texts?.en) };
}

export async function openPlayStore() {
  const url = getStoreState()?.auth.appSettings.versionHandleContent?.playStoreUrl;
  await linking.open(url || deployment.playStoreUrl);
}

/** The store first: a closed app would not get to open it. */
function updateNow(name: string) {
  openPlayStore()
    .then(() => hardwareBack.exitApp())
    .catch((error) => recordErrorHandler(error, name));
}

export function forceUpdateAlertBelowVersion(message: string) {
  systemAlert.show(appStrings.pleaseupdate, message, [
    { text: appStrings.update, onPress: () => updateNow('forceUpdateAlertBelowVersion') },
  ]);
}

async function putOff(version: string) {
  const record = await storage.getJson<SkipRecord>(key).catch(() => null);
  const held = record?.version === version ? Number(record.skipCount) || 0 : 0;
  await storage.setJson(key, {
    version,
    skipCount: held + 1,
    skippedDate: dayjs().format('YYYY/MM/DD'),
  } satisfies SkipRecord);
}

export function onupdateActionHandler(update: boolean, version: string) {
  logHomeEvent('home_mobile_app_update', 'App update', {
    eventAction: update ? 'update' : 'later',
  });
  if (update) updateNow('onupdateActionHandler');
  else startAndForget(putOff(version));
}

export function forceUpdateAlert(message: string, version: string) {
  systemAlert.show(appStrings.pleaseupdate, message, [
    { text: appStrings.later, onPress: () => onupdateActionHandler(false, version) },
    { text: appStrings.update, onPress: () => onupdateActionHandler(true, version) },
  ]);
}

/** The rules of the last start and those that have come since must not both be told. */
const beginCheck = newestOnly();

/** Tells the service which version runs, and the farmer when it is too old. */
export const checkVersion = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isNewest = beginCheck();
  try {
    const current = await getInstalledVersion();
    const { versionHandleContent } = getState().auth.appSettings;
    const { isForceUpdateNeeded, latestPlayStoreVersion, forceUpdateVersion } =
      versionHandleContent ?? {};
    const latest = latestPlayStoreVersion ?? '';
    const skips = await readSkips(current);
    await dispatch(updateUserVersionApi(current));
    if (!isNewest()) return;

    const texts = getUpdateTexts();
    const isOld = versionCompare(current, latest);
    if (isForceUpdateNeeded) {
      const isSilent = skips?.version === latest && skips.skipCount >= maxSkips;
      if (isOld && !isSilent) forceUpdateAlert(texts.forceUpdateTextMessage, latest);
    } else if (versionCompare(current, forceUpdateVersion)) {
      forceUpdateAlertBelowVersion(texts.belowVersionForceUpdateMessage);
    } else if (isOld) {
      showToaster(texts.newVersionUpdateTextMessage, 'EXTRALONG', 'TOP', 'NOTE');
    }
  } catch (error) {
    recordErrorHandler(error, 'checkVersion');
  }
};
