import { createCipheriv } from 'node:crypto';

import { deployment } from '@/core/config/deployment';

import { encipherOtpRequest } from './otpCipher';

test('the body is what an independent AES-256-CBC makes of it, in any script', () => {
  const settings = {
    ...deployment,
    secretKey: 'abcdefghijklmnopqrstuvwxyz01234567',
    saltKey: 'SALTSALTSALTSALT',
    ivKey: '0123456789abcdefXYZ',
  };
  const text = JSON.stringify({ mobileNumber: '9876543210', name: 'లక్ష్మి' });

  const cipher = createCipheriv(
    'aes-256-cbc',
    'abcdefghijklmnopqrstuvwxyz012345',
    '0123456789abcdef',
  );
  const expected = cipher.update(text, 'utf8', 'base64') + cipher.final('base64');

  expect(encipherOtpRequest(text, settings)).toBe(expected);
});
