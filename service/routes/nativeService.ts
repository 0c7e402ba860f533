/*
 * Answers with a customer access token of 16 random bytes, written as 32 hex digits; each call
 * makes a new one, stored nowhere here.
 */
import { randomBytes } from 'node:crypto';

import type { Route } from '../frame';
import { daysAgo } from '../state/ids';

export const nativeServiceRoutes: Route[] = [
  {
    method: 'GET',
    path: 'native-service/api/customer/get-customer-token',
    requires: { query: ['mobileNumber', 'name'] },
    reply: () => ({
      customerAccessTokenCreate: {
        customerAccessToken: {
          accessToken: randomBytes(16).toString('hex'),
          expiresAt: daysAgo(-30),
        },
      },
    }),
  },
];
