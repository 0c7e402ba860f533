import { createCipheriv } from 'node:crypto';

import { deployment } from '../core/config/deployment';
import type { Page, Service } from './journey';

const knownFarmer = '9876543210';

async function post(service: Service, path: string, body: object) {
  const response = await fetch(service.address + path, {
    method: 'POST',
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`${path}: ${await response.text()}`);
  return response.json();
}

/** Gets a session from the service, as the sign-in screens would. */
async function startSession(service: Service, mobileNumber: string) {
  const key = (deployment.secretKey + deployment.saltKey).slice(0, 32);
  const cipher = createCipheriv('aes-256-cbc', key, deployment.ivKey.slice(0, 16));
  const request = JSON.stringify({
    mobileNumber,
    hashCode: 'FA+9qCX9VSu',
    referredBy: '',
    playerId: 'phone',
    isInvited: false,
    currentDate: new Date().toISOString(),
  });
  await post(service, '/identity/api/otp/send-otp?api-version=2.0', {
    encryptedData: cipher.update(request, 'utf8', 'base64') + cipher.final('base64'),
  });
  return post(service, '/identity/api/otp/verify-otp', {
    mobileNumber,
    name: '',
    otpCode: await service.otp(mobileNumber),
    referredBy: '',
    creationType: 'MOBILE',
  });
}

/**
 * Leaves a session in the browser, so that the app starts signed in. The page must be on the
 * service's address; the session counts from the next load.
 */
export async function storeSession(
  page: Page,
  service: Service,
  { language = 'en', mobileNumber = knownFarmer } = {},
) {
  const { userId, accessToken } = await startSession(service, mobileNumber);
  const record = {
    userId,
    accessToken,
    expiryDate: new Date(Date.now() + 86_400_000).toISOString(),
    languageCode: language,
    isUserDataSelected: true,
    hideCropDoctorSliderFlag: true,
  };
  await page.evaluate(
    (text) => localStorage.setItem('secure:userData', text),
    JSON.stringify(record),
  );
}
