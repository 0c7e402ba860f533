/*
 * Serves the requests that read and change a member's account: profile, crops, place, language,
 * kind of user and notification switches. Changes to the caller's own record are built by update,
 * which makes a PUT route and wraps its handler in ownOnly, so the id in the body is compared with
 * the caller's before the handler runs. The handlers then write to the user object held in the
 * shared state, and some reply with the whole record through own. Crops, codes and positions are
 * checked before anything is assigned, so a refused request leaves the account as it was.
 */
import type { FoundLocation, UserDetails } from '@/features/account/types';

import { refusal, userNamed, type Call, type Route } from '../../frame';
import { isLanguage } from '../../languages';
import { keepUpload } from '../../mediaStore';
import { cropKeyOf, cropRecord } from '../../state/crops';
import { chosenCrop, type GrownCrop, type ServiceUser } from '../../state/identity';
import { farmerType } from '../../state/people';
import { nearestPlace, placeOfPincode, type Place } from '../../state/places';

import { userRecord } from './records';

const own = ({ state, user, language }: Call): UserDetails =>
  userRecord(state.identity, user, language);

/**
 * The record is that of whichever user Id names, while the language stays the caller's.
 */
const readUser = ({ state, query, language }: Call): UserDetails =>
  userRecord(state.identity, userNamed(state, query.Id), language);

/** The chosen crops, each with the crop profile that comes with it. */
function readCrops({ body }: Call): GrownCrop[] {
  if (!Array.isArray(body.crops)) throw refusal(400, 'crops must be a list');
  return (body.crops as Record<string, unknown>[]).map((crop) => {
    const key = cropKeyOf(crop.id);
    // One unknown crop refuses the whole list, since the error ends the map before the caller can
    // assign anything.
    if (!key) throw refusal(400, `There is no crop ${crop.id}`);
    const fresh = chosenCrop(key);
    // Without a sowing date the default profile is taken whole, even if an area was sent. With a
    // date, the values sent win and the gaps are filled: a farmArea of 2 without npk keeps the 2
    // and takes the default npk.
    if (!crop.sowingDate) return fresh;
    return {
      key,
      sowingDate: String(crop.sowingDate),
      farmArea: Number(crop.farmArea ?? fresh.farmArea),
      farmAreaType: String(crop.farmAreaType ?? fresh.farmAreaType),
      npk: Array.isArray(crop.npk) ? crop.npk : fresh.npk,
    };
  });
}

function updateCropProfile({ body, user }: Call) {
  const crop = user.crops.find(({ key }) => key === cropKeyOf(body.cropId));
  if (!crop) throw refusal(404, 'The user does not grow this crop');
  // Changes the entry inside the user's list in place. Fields left out are reset, not kept: the
  // area becomes 0 and its unit 'acre'. The order n, p, k is fixed.
  Object.assign(crop, {
    sowingDate: body.sowingDate || null,
    farmArea: Number(body.farmArea ?? 0),
    farmAreaType: String(body.farmAreaType ?? 'acre'),
    npk: [body.n, body.p, body.k].map(Number),
  });
}

function readLanguage(code: unknown): string {
  if (!isLanguage(code)) throw refusal(400, `There is no language ${code}`);
  return code;
}

function readUserType(id: unknown): string {
  // Gives back the entry of farmerType, not the id received, so an unknown value becomes a plain
  // string without a cast.
  const known = Object.values(farmerType).find((type) => type === id);
  if (!known) throw refusal(400, `There is no user type ${id}`);
  return known;
}

function updateProfile(call: Call): UserDetails {
  const { body, user } = call;
  // The object is complete before Object.assign starts, so a bad language or user type changes
  // nothing. Missing names and description become empty, while a missing picture or user type
  // keeps what the user had.
  Object.assign(user, {
    firstName: String(body.firstName ?? ''),
    lastName: String(body.lastName ?? ''),
    profilePic: String(body.profilePic || user.profilePic),
    description: String(body.description ?? ''),
    language: readLanguage(body.language),
    communityLanguage: String(body.communityLanguage ?? body.language),
    userType: body.userType ? readUserType(body.userType) : user.userType,
  });
  return own(call);
}

/**
 * Sets the address only; the position is left to the caller. The pair comes longitude first, as in
 * user.position.
 */
function moveTo(
  user: ServiceUser,
  { address }: Place,
  [lon, lat]: [number, number],
): FoundLocation {
  user.address = address;
  return { lat, lon, address };
}

function updateLocation({ body, user }: Call): FoundLocation {
  const latitude = Number(body.latitude);
  const longitude = Number(body.longitude);
  // The sum is finite only if neither part is NaN or infinite, so one test covers both: 'abc'
  // becomes NaN and is refused.
  if (!Number.isFinite(latitude + longitude)) throw refusal(400, 'That is no position');
  user.position = [longitude, latitude];
  // The exact position is kept for measuring distances, while the address is that of the nearest
  // known place.
  return moveTo(user, nearestPlace(latitude, longitude), user.position);
}

function updatePincode({ body, user }: Call): FoundLocation {
  const place = placeOfPincode(String(body.text));
  if (!place) throw refusal(400, `There is no pincode ${body.text}`);
  user.pincode = String(body.text);
  // The reply carries the coordinates of the pincode's place, but user.position stays as it was.
  return moveTo(user, place, [place.longitude, place.latitude]);
}

/** Only the owner of an account may change it. */
const ownOnly =
  (idField: string, change: Route['reply']): Route['reply'] =>
  (call) => {
    // The field is 'userId' unless update is told otherwise; the profile and the device token use
    // 'id'.
    if (call.body[idField] !== call.user.id) throw refusal(403, 'This is somebody else’s account');
    return change(call);
  };

/** A change of the caller's own record. */
export const update = (
  action: string,
  fields: string[],
  change: Route['reply'],
  idField = 'userId',
): Route => ({
  method: 'PUT',
  path: `identity/api/users/${action}`,
  requires: { body: [idField, ...fields] },
  reply: ownOnly(idField, change),
});

const updateSwitch = (action: string, name: keyof ServiceUser['notifications']): Route =>
  update(action, ['isNotificationEnabled'], ({ body, user }) => {
    // Only the boolean true switches on; the text 'true' switches off. The other switches are
    // carried over.
    user.notifications = { ...user.notifications, [name]: body.isNotificationEnabled === true };
  });

export const accountRoutes: Route[] = [
  {
    method: 'GET',
    path: 'identity/api/users/get-user-by-Id',
    requires: { query: ['Id'] },
    reply: readUser,
  },
  update('update-user-crops', ['crops'], (call) => {
    // The list replaces the old one, so a crop that is not sent again is dropped.
    call.user.crops = readCrops(call);
    return own(call);
  }),
  update('update-crop-profile', ['cropId', 'sowingDate'], updateCropProfile),
  update(
    'update-user-profile',
    ['firstName', 'lastName', 'language', 'userType'],
    updateProfile,
    'id',
  ),
  update('update-user-location', ['longitude', 'latitude'], updateLocation),
  update('update-user-pincode', ['text'], updatePincode),
  update('update-user-language', ['text'], ({ body, user }) => {
    user.language = readLanguage(body.text);
  }),
  update('update-user-types', ['text'], ({ body, user }) => {
    user.userType = readUserType(body.text);
  }),
  updateSwitch('update-user-notification-settings', 'isNotificationEnabled'),
  updateSwitch('update-user-clap-notification', 'isClapNotificEnabled'),
  updateSwitch('update-user-follower-notification', 'isNewUserNotificEnabled'),
  updateSwitch('update-user-post-follower-notification', 'isPostUserFollowerNotificEnabled'),
  updateSwitch('update-user-comment-follower-notification', 'isCommentUserFollowerNotificEnabled'),
  update('update-device-token', ['deviceTokens', 'playerId'], () => ({}), 'id'),
  update('update-user-current-version', ['currentAppVersion'], ({ body, user }) => {
    user.currentVersion = String(body.currentAppVersion);
  }),
  {
    method: 'PUT',
    path: 'identity/api/users/update-user-name',
    access: 'apiKey',
    requires: { body: ['userId', 'userExternalId', 'firstName', 'lastName'] },
    // This route is called with the app's key, so the user is looked up from the body and not
    // taken from the call as in update.
    reply: ({ state, body }) => {
      const user = userNamed(state, body.userId);
      user.firstName = String(body.firstName);
      user.lastName = String(body.lastName);
      return { firstName: user.firstName };
    },
  },
  {
    method: 'POST',
    path: 'identity/api/users/upload-user-profile-image',
    // Only stores the picture; profilePic changes when update-user-profile sends it.
    reply: async ({ body }) => ({ data: await keepUpload('users', body) }),
  },
  {
    method: 'GET',
    path: 'identity/api/users/get-engagement-count-by-userId',
    requires: { query: ['userId', 'type'] },
    // A user who is not found counts as having no uploads, since Boolean turns undefined into
    // false.
    reply: ({ state, query }) => ({
      hasCropDoctorUploads: Boolean(state.identity.users.get(query.userId!)?.hasCropDoctorUploads),
      ravkoPranelPosts: state.forum.posts.filter(
        ({ userId, isDeleted }) => userId === query.userId && !isDeleted,
      ).length,
    }),
  },
  {
    method: 'POST',
    path: 'identity/api/users/create-user-filter-criteria',
    version: '2.0',
    requires: { body: ['filterCreteria'] },
    reply: () => ({}),
  },
  {
    method: 'GET',
    path: 'identity/api/users/get-user-filter-crops',
    version: '2.0',
    requires: { query: ['filterCropZud'] },
    // Codes that name no crop are dropped here, where readCrops would refuse the request.
    reply: ({ query, language }) =>
      query
        .filterCropZud!.split(',')
        .map(cropKeyOf)
        .flatMap((key) => (key ? [cropRecord(key, language)] : [])),
  },
];
