import { createHmac, timingSafeEqual } from 'node:crypto';

/**
 * An access token tells by itself whose it is and until when, so a browser that is signed in stays
 * so when the service is started again.
 */
interface Claims {
  phone: string;
  expiresAt: number;
}

const sign = (claims: string) =>
  createHmac('sha256', 'local service').update(claims).digest('base64url');

export function issueToken(claims: Claims): string {
  const text = Buffer.from(JSON.stringify(claims)).toString('base64url');
  return `${text}.${sign(text)}`;
}

export function readToken(token: string): Claims | undefined {
  const [text = '', signature = ''] = token.split('.');
  const expected = Buffer.from(sign(text));
  const given = Buffer.from(signature);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return JSON.parse(Buffer.from(text, 'base64url').toString());
}
