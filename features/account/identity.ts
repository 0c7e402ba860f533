/*
 * Passes the farmer's id, attributes and whereabouts to several outside services, each under the
 * names and in the form used for it here. The exported setters wrap their calls in a function for
 * tell, which runs it at once and watches the promises it may return. The setters give nothing
 * back, so a caller can neither wait for the services nor learn how it went.
 */
import { recordErrorHandler } from '@/core/errors';
import { appCenter } from '@/platform/appCenter';
import { analytics, crashlytics } from '@/platform/firebase';
import { hansel } from '@/platform/hansel';
import { moengage } from '@/platform/moengage';
import { netcore } from '@/platform/netcore';
import { uxcam } from '@/platform/uxcam';

import type { Address, Crop, ExternalId, FoundLocation, SignInReply, UserDetails } from './types';

/**
 * Who the farmer is, told to the outside services that take the app's events, crash reports and
 * campaigns. None of these calls can fail its caller: a failure is reported under the setter's name,
 * and the calls behind it are left out.
 */
function tell(setter: string, calls: () => void | Promise<unknown>[]) {
  const report = (error: unknown) => recordErrorHandler(error, setter);
  try {
    // A rejected promise is reported here, a direct throw in the catch below. Promise.all passes
    // on the first rejection only, so several in one setter give one report. Setters that return
    // nothing count as an empty list.
    Promise.all(calls() ?? []).catch(report);
  } catch (error) {
    report(error);
  }
}

/**
 * ISO text in UTC, so the phone's time zone makes no difference to it.
 */
const now = () => new Date().toISOString();

/** Netcore takes no "+" in numbers and addresses; only the first one is in its way. */
const withoutPlus = (text: string | null | undefined) => (text ?? '').replace('+', '');

/**
 * Throws so that a missing id is not told as the text 'null' or 'undefined'; inside tell, the
 * throw becomes a report. The number 0 passes and gives '0'.
 */
function toText(id: ExternalId | null | undefined): string {
  if (id === null || id === undefined) throw new Error('There is no id to tell');
  return String(id);
}

/** Without an external id, the identities at Netcore and Hansel stay as they are. */
export const setUserIdToExternalSource = (
  userId: string,
  userExternalId: ExternalId | null | undefined,
  isFreshLogin: boolean,
) =>
  tell('setUserIdToExternalSource', () => {
    // The promises are collected and not awaited, so the calls to the other services start without
    // waiting for these.
    const pending = [crashlytics.setUserId(userId), analytics.setUserId(userId)];
    moengage.setUserUniqueID(userId);
    pending.push(appCenter.setUserId(userId));
    uxcam.setUserIdentity(userId);
    netcore.updateUserProfile({ DB_USER_ID: userId });
    // This tests for truth, so 0 or an empty text is passed over like null, without a report.
    if (userExternalId) {
      const identity = toText(userExternalId);
      // Netcore gets one call or the other, never both: login for a fresh sign-in, setUserIdentity
      // for a restored session. Hansel makes no such difference.
      if (isFreshLogin) netcore.login(identity);
      else netcore.setUserIdentity(identity);
      hansel.setUserId(identity);
    }
    return pending;
  });

export const setUserExternalIdToExternalSource = (userExternalId: ExternalId | null | undefined) =>
  tell('setUserExternalIdToExternalSource', () => {
    // Converted before the first service is called, so a missing id stops the setter with nothing
    // told. Here that is reported, whereas setUserIdToExternalSource skips it quietly.
    const id = toText(userExternalId);
    moengage.setUserAttribute('userExternalId', id);
    uxcam.setUserProperty('userExternalId', id);
    return [analytics.setUserProperty('userExternalId', id)];
  });

export const setLoginAttributesToExternalSource = (
  name: string,
  mobileNumber: string,
  creationType: string | null,
  reply: SignInReply,
) =>
  tell('setLoginAttributesToExternalSource', () => {
    // Read once, so that the services get the same time of login.
    const time = now();
    moengage.setUserName(name);
    moengage.setUserEmailID(reply.email ?? '');
    // The number has to come without its country code: 9876543210 becomes +919876543210 here and
    // 919876543210 at Netcore.
    moengage.setUserContactNumber(`+91${mobileNumber}`);
    moengage.setUserAttributeISODateString('loggedInTime', time);
    // Null goes to MoEngage and Netcore as it is, but to UXCam as empty text.
    moengage.setUserAttribute('creationType', creationType);
    netcore.updateUserProfile({
      NAME: name,
      EMAIL: withoutPlus(reply.email),
      MOBILE: `91${mobileNumber}`,
      LOGGED_IN_TIME: time,
      CREATION_TYPE: creationType,
    });
    uxcam.setUserProperty('userName', name);
    uxcam.setUserProperty('loggedInTime', time);
    uxcam.setUserProperty('creationType', creationType ?? '');
  });

/**
 * Missing parts become empty text, but the blank between them stays: "Lakshmi" without a last name
 * gives "Lakshmi " with a blank at its end.
 */
const joinName = (firstName?: string | null, lastName?: string | null) =>
  `${firstName ?? ''} ${lastName ?? ''}`;

function tellNameToUXCam(firstName?: string | null, lastName?: string | null) {
  // The userName is the first name alone, as in setUserName at MoEngage. Only Netcore gets the
  // joined name.
  uxcam.setUserProperty('userName', firstName ?? '');
  uxcam.setUserProperty('firstName', firstName ?? '');
  uxcam.setUserProperty('lastName', lastName ?? '');
}

export const setUserAttributesToExternalSource = (user: UserDetails) =>
  tell('setUserAttributesToExternalSource', () => {
    moengage.setUserName(user.firstName ?? '');
    moengage.setUserEmailID(user.email ?? '');
    // Sent as it stands, so the phone in UserDetails must bring its own country code, unlike the
    // mobile number at sign-in.
    moengage.setUserContactNumber(user.phone ?? '');
    moengage.setUserFirstName(user.firstName ?? '');
    moengage.setUserLastName(user.lastName ?? '');
    netcore.updateUserProfile({
      NAME: joinName(user.firstName, user.lastName),
      EMAIL: withoutPlus(user.email),
      MOBILE: withoutPlus(user.phone),
    });
    tellNameToUXCam(user.firstName, user.lastName);
  });

/**
 * Leaves address and number out, so that a change of name does not send empty text for them.
 */
export const setUserNameToExternalSource = (firstName: string, lastName: string) =>
  tell('setUserNameToExternalSource', () => {
    moengage.setUserName(firstName);
    moengage.setUserFirstName(firstName);
    moengage.setUserLastName(lastName);
    netcore.updateUserProfile({ NAME: joinName(firstName, lastName) });
    tellNameToUXCam(firstName, lastName);
  });

/** One attribute under the same name at MoEngage and UXCam, in capitals at Netcore. */
function tellAttribute(setter: string, name: string, netcoreName: string, value: string) {
  tell(setter, () => {
    moengage.setUserAttribute(name, value);
    netcore.updateUserProfile({ [netcoreName]: value });
    uxcam.setUserProperty(name, value);
  });
}

export const setUserLanguageToExternalSource = (language: string) =>
  tellAttribute('setUserLanguageToExternalSource', 'userLanguage', 'USER_LANGUAGE', language);

/**
 * A missing type is told as empty text; the services are still called.
 */
export const setUserTypeToExternalSource = (userType: string | null | undefined) =>
  tellAttribute('setUserTypeToExternalSource', 'userType', 'USER_TYPE', userType ?? '');

export const setUserVersionToExternalSource = (version: string) =>
  tellAttribute('setUserVersionToExternalSource', 'userVersion', 'USER_APP_VERSION', version);

export const setSelectedCropsToExternalSource = (crops: readonly Crop[]) =>
  tell('setSelectedCropsToExternalSource', () => {
    // An empty code falls back to the name too: codes "RICE" and "" with the names "Rice" and
    // "Okra" give "RICE,Okra". No crops give empty text and a length of 0.
    const names = crops.map(({ cropCode, cropName }) => cropCode || cropName).join(',');
    moengage.setUserAttribute('selectedCrops', names);
    moengage.setUserAttribute('cropsLength', crops.length);
    netcore.updateUserProfile({ SELECTED_CROPS: names });
    netcore.updateUserProfile({ CROPS_LENGTH: crops.length });
    uxcam.setUserProperty('selectedCrops', names);
    // UXCam gets the count as text, the other two as a number.
    uxcam.setUserProperty('cropsLength', String(crops.length));
  });

/**
 * Differs from tellAttribute in that MoEngage gets the value through its setter for ISO dates, not
 * as a plain attribute.
 */
function tellTime(setter: string, name: string, netcoreName: string) {
  tell(setter, () => {
    const time = now();
    moengage.setUserAttributeISODateString(name, time);
    netcore.updateUserProfile({ [netcoreName]: time });
    uxcam.setUserProperty(name, time);
  });
}

export const setLastOpenedTimeToExternalSource = () =>
  tellTime('setLastOpenedTimeToExternalSource', 'lastOpenedTime', 'LAST_OPENED_TIME');

export const setLoggedOutTimeToExternalSource = () =>
  tellTime('setLoggedOutTimeToExternalSource', 'loggedOutTime', 'LOGGED_OUT_TIME');

export interface Position {
  lat: number;
  /**
   * Spelled long here but lon in FoundLocation, so one cannot stand in for the other.
   */
  long: number;
}

/** Attribute at MoEngage, field at Netcore, part of the address. */
const addressAttributes = [
  ['village', 'VILLAGE', 'village'],
  ['mandal', 'MANDAL', 'county'],
  ['city', 'CITY', 'city'],
  ['district', 'DISTRICT', 'district'],
  ['state', 'STATE', 'state'],
  ['country', 'COUNTRY', 'country'],
  ['countryCode', 'COUNTRY_CODE', 'countryCode'],
  ['postcode', 'POST_CODE', 'postcode'],
] as const satisfies [string, string, keyof Address][];

/**
 * Tells where the farmer is. The place comes from her own record, as the bare parts of the address,
 * or is what the service has just found for a position or a pincode.
 */
export function sendLocationDataToExternalSource(
  position: Position | null,
  pincode: string | null | undefined,
  place: Address | null | undefined,
  fromUserRecord: true,
): void;
/**
 * A found place may not be null, because its address is read without a check.
 */
export function sendLocationDataToExternalSource(
  position: Position | null,
  pincode: string | null | undefined,
  place: FoundLocation,
  fromUserRecord: false,
): void;
/**
 * Callers see only the two signatures above, which tie the type of place to the flag. The casts
 * below rely on that pairing.
 */
export function sendLocationDataToExternalSource(
  position: Position | null,
  pincode: string | null | undefined,
  place: Address | FoundLocation | null | undefined,
  fromUserRecord: boolean,
): void {
  tell('sendLocationDataToExternalSource', () => {
    const found = place as FoundLocation;
    const address = (fromUserRecord ? place : found.address) as Address | null | undefined;
    // A bare address has no coordinates, so for her own record they come from position. A found
    // place brings its own, even when position is given as well.
    const [latitude, longitude] = fromUserRecord
      ? [position?.lat, position?.long]
      : [found.lat, found.lon];

    // Missing coordinates leave just the comma, while a coordinate of 0 is kept.
    moengage.setUserAttribute('locationCoordinates', `${latitude ?? ''},${longitude ?? ''}`);
    // Built once for both services, so that they get the same values. A part that the address
    // lacks is sent as empty text and not left out.
    const parts = addressAttributes.map(
      ([name, netcoreName, part]) => [name, netcoreName, address?.[part] ?? ''] as const,
    );
    parts.forEach(([name, , value]) => moengage.setUserAttribute(name, value));
    netcore.updateUserProfile(
      Object.fromEntries(parts.map(([, netcoreName, value]) => [netcoreName, value])),
    );
    // This is where the farmer is, which may differ from the coordinates of the place told above.
    // Without a position, neither service gets this call.
    if (position) {
      moengage.setUserLocation(position.lat, position.long);
      netcore.setUserLocation(position.lat, position.long);
    }
    if (pincode) {
      moengage.setUserAttribute('userPincode', pincode);
      netcore.updateUserProfile({ USER_PINCODE: pincode });
    }
  });
}
