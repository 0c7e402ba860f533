import { cbc } from '@noble/ciphers/aes.js';
import { utf8ToBytes } from '@noble/ciphers/utils.js';

import { deployment } from '@/core/config/deployment';

const keyLength = 32;
const ivLength = 16;

const toBase64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));

/**
 * Enciphers the body of the OTP request: AES-256 in CBC mode, the ciphertext alone as Base64. Key and
 * vector are the same for every request, because the service knows no others.
 */
export function encipherOtpRequest(text: string, settings = deployment): string {
  const key = utf8ToBytes((settings.secretKey + settings.saltKey).slice(0, keyLength));
  const iv = utf8ToBytes(settings.ivKey.slice(0, ivLength));
  return toBase64(cbc(key, iv).encrypt(utf8ToBytes(text)));
}
