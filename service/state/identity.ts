import { crops, type CropKey } from './crops';
import { daysAgo, idOf } from './ids';
import {
  farmerType,
  follows,
  people,
  type BadgeLevel,
  type Person,
  type PersonKey,
} from './people';
import { places, type Address } from './places';

export interface GrownCrop {
  key: CropKey;
  sowingDate: string | null;
  farmArea: number;
  farmAreaType: string;
  npk: number[];
}

export interface ServiceUser {
  id: string;
  /** The ten digits. */
  phone: string;
  externalId: number;
  firstName: string;
  lastName: string;
  email: string;
  profilePic: string;
  description: string;
  language: string;
  communityLanguage: string;
  userType: string;
  creationType: string;
  createdAt: string;
  /** Longitude and latitude; [0, 0] while they are unknown. */
  position: [number, number];
  pincode: string | null;
  address: Address | null;
  crops: GrownCrop[];
  following: string[];
  badge: BadgeLevel | null;
  notifications: {
    isNotificationEnabled: boolean;
    isClapNotificEnabled: boolean;
    isNewUserNotificEnabled: boolean;
    isPostUserFollowerNotificEnabled: boolean;
    isCommentUserFollowerNotificEnabled: boolean;
  };
  hasCropDoctorUploads: boolean;
  currentVersion: string | null;
  /** Friends who came by this one's invitation before the service was started. */
  invitedEarlier: number;
}

export interface OneTimeCode {
  code: string;
  sentAt: number;
  wrongTries: number;
}

export interface Referral {
  by: string;
  userId: string;
  at: string;
}

export interface IdentityState {
  users: Map<string, ServiceUser>;
  /** By mobile number. */
  otps: Map<string, OneTimeCode>;
  referrals: Referral[];
}

/** The service's name for somebody who has set none. */
const defaultUserName = 'Quorvia Farmer';

export const userIdOf = (phone: string): string => idOf(`user ${phone}`);

/** The id of somebody who is there from the start. */
const personId = (key: PersonKey): string => userIdOf(people[key].phone);

const newUser = (phone: string): ServiceUser => ({
  id: userIdOf(phone),
  phone,
  externalId: Number.parseInt(userIdOf(phone).slice(0, 7), 16),
  firstName: defaultUserName,
  lastName: '',
  email: '',
  profilePic: 'users/defaultUserImg.png',
  description: '',
  language: 'en',
  communityLanguage: 'en',
  userType: farmerType.farmer,
  creationType: 'MOBILE',
  createdAt: new Date().toISOString(),
  position: [0, 0],
  pincode: null,
  address: null,
  crops: [],
  following: [],
  badge: null,
  notifications: {
    isNotificationEnabled: true,
    isClapNotificEnabled: true,
    isNewUserNotificEnabled: true,
    isPostUserFollowerNotificEnabled: true,
    isCommentUserFollowerNotificEnabled: true,
  },
  hasCropDoctorUploads: false,
  currentVersion: null,
  invitedEarlier: 0,
});

/** The user of this mobile number; a number that was never seen becomes a new farmer. */
export function findOrAddUser(identity: IdentityState, phone: string): ServiceUser {
  const known = identity.users.get(userIdOf(phone));
  if (known) return known;
  const user = newUser(phone);
  identity.users.set(user.id, user);
  return user;
}

/** A crop that was chosen, without a crop profile yet. */
export const chosenCrop = (key: CropKey): GrownCrop => ({
  key,
  sowingDate: null,
  farmArea: 0,
  farmAreaType: 'acre',
  npk: [0, 0, 0],
});

/** A crop in the middle of its season: the first one the youngest. */
const growingCrop = (key: CropKey, index: number): GrownCrop => ({
  ...chosenCrop(key),
  sowingDate: daysAgo(Math.round(Math.min(crops[key].weeks, 30) * 7 * (0.3 + 0.2 * (index % 3)))),
  farmArea: [2.5, 1, 1.5][index % 3]!,
});

function userOf(person: Person, following: string[]): ServiceUser {
  const { latitude, longitude, address } = places[person.place];
  const [firstName, lastName] = person.name;
  // The last crop was only chosen: its profile is still to be filled in.
  const inSeason = person.crops.length > 2 ? person.crops.length - 1 : person.crops.length;
  return {
    ...newUser(person.phone),
    firstName,
    lastName,
    profilePic: person.picture ?? 'users/defaultUserImg.png',
    description: person.description ?? '',
    language: person.language,
    communityLanguage: person.language,
    userType: farmerType[person.type ?? 'farmer'],
    createdAt: daysAgo(person.joinedDaysAgo),
    position: [longitude, latitude],
    pincode: address.postcode,
    address,
    crops: person.crops.map((key, index) =>
      index < inSeason ? growingCrop(key, index) : chosenCrop(key),
    ),
    following,
    badge: person.badge ?? null,
    hasCropDoctorUploads: person.phone === people.lakshmi.phone,
    currentVersion: '8.0.14',
    invitedEarlier: person.invited ?? 0,
  };
}

export function createIdentityState(): IdentityState {
  const users = (Object.keys(people) as PersonKey[]).map((key) =>
    userOf(people[key], (follows[key] ?? []).map(personId)),
  );
  return {
    users: new Map(users.map((user) => [user.id, user])),
    otps: new Map(),
    referrals: (['sattemma', 'mallesh', 'venkatesh'] as const).map((key) => ({
      by: personId('lakshmi'),
      userId: personId(key),
      at: daysAgo(people[key].joinedDaysAgo),
    })),
  };
}

export const followersOf = ({ users }: IdentityState, userId: string): ServiceUser[] =>
  [...users.values()].filter(({ following }) => following.includes(userId));
