import type { ProfileUpdateModalProps } from './ProfileUpdateSheet';

/** Quick edit of the farmer's own profile. Its host draws it only while it is open. */
export function ProfileUpdateModal(props: ProfileUpdateModalProps) {
  // Loaded when it is first opened: this file is part of the account's public face.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const sheet = require('./ProfileUpdateSheet') as typeof import('./ProfileUpdateSheet');
  return <sheet.ProfileUpdateSheet {...props} />;
}
