/*
 * Turns a stored user into the records that replies carry. userRecord gives the full view: it adds
 * +91 to the phone number, works out the followers from the identity state and replaces each
 * crop's key with the crop's record in the asked language, where the user's own crop fields win
 * over equal names. personRecord is the short view for others and leaves out phone, email and all
 * of the address but the state. Both use badgeRecord, but the full view wraps the badge in an
 * array and the short one doesn't.
 */
import type { Farmer, UserDetails } from '@/features/account/types';

import { cropRecord } from '../../state/crops';
import { followersOf, type IdentityState, type ServiceUser } from '../../state/identity';
import type { BadgeLevel } from '../../state/people';

/**
 * The names also shape the badge record: gold gives the id badge-gold, the type Gold and the
 * picture badges/goldBadge.png.
 */
export const badgeLevels: BadgeLevel[] = ['bronze', 'silver', 'gold', 'platinum'];

/** A level's colour is also a colour name of the app's theme where it has one. */
export const badgeRecord = (level: BadgeLevel | null) =>
  level
    ? {
        id: `badge-${level}`,
        type: level.charAt(0).toUpperCase() + level.slice(1),
        imageUrl: `badges/${level}Badge.png`,
      }
    : { id: 'badge-none', type: 'Default', imageUrl: '' };

/** The whole user record, as its owner reads it. */
export const userRecord = (
  identity: IdentityState,
  user: ServiceUser,
  language: string,
): UserDetails => ({
  id: user.id,
  firstName: user.firstName,
  lastName: user.lastName,
  email: user.email,
  phone: `+91${user.phone}`,
  profilePic: user.profilePic,
  description: user.description,
  language: user.language,
  communityLanguage: user.communityLanguage,
  userType: user.userType,
  userExternalId: user.externalId,
  createdAt: user.createdAt,
  location: { type: 'Point', coordinates: user.position },
  pincode: user.pincode,
  detailedLocationInfo: user.address,
  userCropsLookup: user.crops.map(({ key, ...profile }) => ({
    ...cropRecord(key, language),
    ...profile,
  })),
  followingUsers: user.following,
  followers: followersOf(identity, user.id).map(({ id }) => id),
  notifications: user.notifications,
  badgesData: [badgeRecord(user.badge)],
  currentVersion: user.currentVersion,
});

/** Somebody as lists of people show them. */
export const personRecord = (user: ServiceUser): Farmer & { description: string } => ({
  id: user.id,
  firstName: user.firstName,
  lastName: user.lastName,
  profilePic: user.profilePic,
  userType: user.userType,
  description: user.description,
  badgesData: badgeRecord(user.badge),
  detailedLocationInfo: { state: user.address?.state ?? '' },
});
