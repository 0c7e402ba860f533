import type { Shape } from '@/core/requests';
import type { AppLanguage } from '@/core/config/settings';

import type {
  Badge,
  Crop,
  Farmer,
  FarmerType,
  FellowFarmer,
  InvitedUsers,
  NextBadge,
  ReferralRanks,
  Slide,
  UserDetails,
} from './types';

/** Having none is a badge of the type "Default". */
export const badgeShape: Shape<Badge> = { type: 'Default', imageUrl: '' };

export const cropShape: Shape<Crop> = { id: '', cropName: '' };

export const userShape: Shape<UserDetails> = {
  phone: '',
  pincode: '',
  userCropsLookup: [cropShape],
};

export const farmerShape: Shape<Farmer> = { id: '' };

/** One who is suggested. Once followed, she is none any more. */
export const fellowFarmerShape: Shape<FellowFarmer> = { id: '' };

export const farmerTypeShape: Shape<FarmerType> = { id: '', title: '', imagePath: '' };

export const slideShape: Shape<Slide> = { image: '' };

export const languageShape: Shape<AppLanguage> = { id: '', shortForm: '', title: '' };

export const nextBadgeShape: Shape<NextBadge> = { stepsForNextBadge: [''] };

export const invitedUsersShape: Shape<InvitedUsers> = {
  steps: [{ image: '', content: '' }],
  userData: [{ createdOn: '' }],
};

export const ranksShape: Shape<ReferralRanks> = {
  topResults: [{ referredUserId: '', rank: 0, invitedUsersCount: 0 }],
};
