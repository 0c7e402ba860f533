import { apiEndpoints } from '@/core/endpoints';
import { fit, request, requestList, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  GET_BADGES_INFO,
  GET_INVITED_USERS,
  GET_REFERRAL_CAMPAIGN_DETAILS,
  GET_USER_BADGE_DETAILS,
  GET_USERS_RANK_DETAILS,
} from '../actionTypes';
import { badgeShape, invitedUsersShape, nextBadgeShape, ranksShape } from '../shapes';
import type { Badge, ReferralCampaign } from '../types';

export const getBadgesInfoApi = (): AppThunk<Promise<void>> => (dispatch) =>
  withFailureText('errorbadgeinfo', async () => {
    const resData = await requestList<Badge>(apiEndpoints.getBadgesInfoUrl, {
      language: true,
      shape: badgeShape,
    });
    dispatch(GET_BADGES_INFO({ resData }));
  });

/** What the farmer still has to do for her next badge. */
export const getUserBadgesDetailsApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('erroruserbadgedetails', async () => {
    const reply = await request(apiEndpoints.getUserBadgeDetailsUrl, {
      query: { userId: getState().auth.userId },
      language: true,
    });
    dispatch(GET_USER_BADGE_DETAILS({ resData: fit(nextBadgeShape, reply) }));
  });

export const fetchInvitedUsersApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorinvitedusers', async () => {
    const reply = await request(apiEndpoints.getInvitedUsersUrl, {
      query: { userId: getState().auth.userId },
      language: true,
    });
    dispatch(GET_INVITED_USERS({ invitedUsers: fit(invitedUsersShape, reply) }));
  });

export const getReferralCampaignDetailsApi = (): AppThunk<Promise<void>> => (dispatch) =>
  withFailureText('errorreferralcampaigndetails', async () => {
    const campaign = await request<ReferralCampaign | null>(
      apiEndpoints.getReferralCampaignDetailsUrl,
    );
    dispatch(GET_REFERRAL_CAMPAIGN_DETAILS({ campaignDetails: campaign ?? {} }));
  });

const shownRanks = 10;

/** The best of a campaign's period, and the farmer's own place. */
export const getUsersReferralRankDetailsApi =
  (startDate: string | undefined, endDate: string | undefined): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorusersreferralrankdetails', async () => {
      const { userId } = getState().auth;
      const reply = await request(apiEndpoints.getUsersReferralRankDetailsUrl, {
        query: { startDate, endDate, userId, topRanks: shownRanks },
      });
      dispatch(GET_USERS_RANK_DETAILS({ usersRankDetails: fit(ranksShape, reply) }));
    });
