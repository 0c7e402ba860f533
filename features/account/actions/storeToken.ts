import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { request, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import { GET_SHOPIFY_USER_TOKEN } from '../actionTypes';
import type { StoreToken } from '../types';

const countryPrefixLength = 3;
const lengthWithPrefix = 13;

/** The ten digits, as the store knows its customers. */
export const withoutCountryPrefix = (mobileNumber: string | null) =>
  mobileNumber?.length === lengthWithPrefix
    ? mobileNumber.slice(countryPrefixLength)
    : mobileNumber;

const toSeconds = (time: number) => Math.floor(time / 1000);

const isValid = ({ expiresAt }: StoreToken) =>
  Boolean(expiresAt) && toSeconds(Date.parse(expiresAt!)) >= toSeconds(Date.now());

/** Fetches the store customer's token, unless a valid one is held or nobody is known to ask for. */
export const getShopifyAccessToken = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { mobileNumber, userFirstname, shopifyAccessToken } = getState().auth;
  if (isValid(shopifyAccessToken) || (!mobileNumber && !userFirstname)) return;

  await withFailureText('errorfetchShopifyAccessToken', async () => {
    try {
      const resData = await request<{
        customerAccessTokenCreate?: { customerAccessToken?: StoreToken };
      }>(apiEndpoints.shopifyIdentityService, {
        query: { mobileNumber: withoutCountryPrefix(mobileNumber), name: userFirstname },
      });
      const customerAccessToken = resData?.customerAccessTokenCreate?.customerAccessToken;
      if (!customerAccessToken) throw new Error('The reply holds no store token');
      dispatch(
        GET_SHOPIFY_USER_TOKEN({ resData: { customerAccessTokenCreate: { customerAccessToken } } }),
      );
    } catch (error) {
      recordErrorHandler(error, 'getShopifyAccessToken');
      throw error;
    }
  });
};
