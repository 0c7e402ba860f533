/*
 * Checks how the phone's permission code reduces the answers for exact and approximate location to
 * a single one, and that it asks nothing when one of the two is already held. React Native's calls
 * are replaced by spies, so no dialog is involved.
 */
import { PermissionsAndroid, type PermissionStatus } from 'react-native';

import type { PermissionAnswer, Permissions } from './types';

/**
 * Loads the real module even where the mock beside it is in force.
 */
const { permissions } = jest.requireActual<{ permissions: Permissions }>('.');

test.each<[fine: PermissionStatus, coarse: PermissionStatus, answer: PermissionAnswer]>([
  ['granted', 'granted', 'granted'],
  ['never_ask_again', 'granted', 'granted'],
  ['denied', 'denied', 'denied'],
  ['never_ask_again', 'never_ask_again', 'blocked'],
])('exact %s, approximate %s: location is %s', async (fine, coarse, answer) => {
  // While neither name is granted, the request can't return early and has to ask.
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  const ask = jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue({
    'android.permission.ACCESS_FINE_LOCATION': fine,
    'android.permission.ACCESS_COARSE_LOCATION': coarse,
  } as Awaited<ReturnType<typeof PermissionsAndroid.requestMultiple>>);
  expect(await permissions.request('location')).toBe(answer);
  // Both names must go into the same question.
  expect(ask.mock.lastCall?.[0]).toHaveLength(2);

  // Who gave the approximate one isn't asked for more at every reading.
  jest
    .spyOn(PermissionsAndroid, 'check')
    .mockImplementation(async (name) => name === 'android.permission.ACCESS_COARSE_LOCATION');
  // The spy still holds the call from the first half, which would fail the last check.
  ask.mockClear();
  expect(await permissions.request('location')).toBe('granted');
  expect(ask).not.toHaveBeenCalled();
});
