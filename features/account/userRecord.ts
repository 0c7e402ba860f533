import type { GeoPoint } from '@/core/calls';
import { fit } from '@/core/requests';

import { defaultProfilePic } from './initialState';
import { badgeShape } from './shapes';
import type { AuthState, Badge, UserDetails } from './types';

type Column<Value> = (user: UserDetails, held: Value) => Value;

/** A farmer who has never told where she is can have a place without coordinates. */
export const hasPosition = (location: GeoPoint | null | undefined): location is GeoPoint =>
  location?.coordinates?.length === 2;

/** What each field of the slice takes from the user's record. A list stays when no list came. */
const columns = {
  userFirstname: (user) => user.firstName ?? null,
  userLastname: (user) => user.lastName ?? null,
  profilePic: (user) => user.profilePic || defaultProfilePic,
  userExternalId: (user) => user.userExternalId ?? null,
  userEmail: (user) => user.email ?? null,
  userDescription: (user) => user.description ?? null,
  communityLanguage: (user) => user.communityLanguage ?? null,
  selectedFarmer: (user) => user.userType ?? null,
  selectedCrops: (user) => user.userCropsLookup,
  selectedCropZud: (user) => user.userCropsLookup.map(({ id }) => id),
  userBadgeData: (user, held) =>
    user.badgesData ? fit<Badge[]>([badgeShape], user.badgesData) : held,
  locData: (user, held) => (hasPosition(user.location) ? user.location : held),
  pinCode: (user) => user.pincode ?? null,
  following: (user, held) => user.followingUsers ?? held,
  followers: (user, held) => user.followers ?? held,
  mobileNumber: (user) => user.phone ?? null,
  userCreatedOn: (user) => user.createdAt ?? null,
  notifications: (user) => user.notifications ?? null,
  detailedLocationData: (user) => user.detailedLocationInfo ?? null,
  currentAppVersion: (user) => user.currentVersion ?? null,
} satisfies { [Field in keyof AuthState]?: Column<AuthState[Field]> };

type UserField = keyof typeof columns;

/** The farmer as others see her, without her name. */
export const profileFields = [
  'userDescription',
  'communityLanguage',
  'selectedFarmer',
  'selectedCrops',
  'userBadgeData',
] as const satisfies UserField[];

export const nameFields = [
  'userFirstname',
  'userLastname',
  'profilePic',
] as const satisfies UserField[];

/** What a saved profile doesn't touch. */
export const accountFields = [
  'locData',
  'pinCode',
  'following',
  'followers',
  'mobileNumber',
  'userCreatedOn',
  'notifications',
  'detailedLocationData',
  'currentAppVersion',
] as const satisfies UserField[];

export const takeFromUser = (
  state: AuthState,
  user: UserDetails,
  fields: readonly UserField[],
): Partial<AuthState> =>
  Object.fromEntries(
    fields.map((field) => [field, (columns[field] as Column<unknown>)(user, state[field])]),
  );

const recordFields = [...(Object.keys(columns) as UserField[]), 'selectedLanguage'] as const;

/** Whether anything of the user's record was stored between the two states. */
export const hasOtherRecord = (before: AuthState, after: AuthState): boolean =>
  recordFields.some((field) => before[field] !== after[field]);
