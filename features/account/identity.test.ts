/*
 * Calls the setters of identity and reads back from the recorder what each service was told. The
 * recorder is shared, so it is cleared before each test. callsOf turns its entries into short
 * arrays of the call's name and its arguments.
 */
import { recorder } from '@/platform/recorder';

import {
  sendLocationDataToExternalSource,
  setUserAttributesToExternalSource,
  setUserIdToExternalSource,
} from './identity';

const callsOf = (service: 'moengage' | 'netcore' | 'hansel') =>
  recorder.calls(service).map(({ call, args }) => [call, ...args]);

beforeEach(() => recorder.clear());

// The last two columns are the calls expected at Netcore, after the DB_USER_ID update that comes
// in each case, and at Hansel. The number 77 arrives as the text '77'.
test.each([
  ['a fresh sign-in', 77, true, [['login', '77']], [['setUserId', '77']]],
  ['a restored session', 77, false, [['setUserIdentity', '77']], [['setUserId', '77']]],
  ['a session without an external id', null, false, [], []],
])('%s', (_name, externalId, isFreshLogin, atNetcore, atHansel) => {
  setUserIdToExternalSource('u1', externalId, isFreshLogin);
  expect(callsOf('netcore')).toEqual([['updateUserProfile', { DB_USER_ID: 'u1' }], ...atNetcore]);
  expect(callsOf('hansel')).toEqual(atHansel);
});

// The second "+" of the address stays, and MoEngage still gets the number with its "+".
test('Netcore gets the number and the address without their first "+"', () => {
  setUserAttributesToExternalSource({
    firstName: 'Lakshmi',
    lastName: 'Gaddam',
    email: 'lakshmi+farm+1@mail.example',
    phone: '+919876543210',
    userCropsLookup: [],
  });
  expect(callsOf('netcore')).toEqual([
    [
      'updateUserProfile',
      { NAME: 'Lakshmi Gaddam', EMAIL: 'lakshmifarm+1@mail.example', MOBILE: '919876543210' },
    ],
  ]);
  expect(callsOf('moengage')).toContainEqual(['setUserContactNumber', '+919876543210']);
});

test('a found place is told by its own coordinates, the farmer by those of her phone', () => {
  // The place and the phone lie a hundredth of a degree apart, so that a mix-up of the two would
  // show. The address has no village, which is told as empty text, and its county goes out as the
  // mandal.
  const place = { lat: 17.8, lon: 79.8, address: { county: 'Nekkonda', state: 'Telangana' } };
  sendLocationDataToExternalSource({ lat: 17.81, long: 79.79 }, null, place, false);
  expect(callsOf('moengage')).toEqual(
    expect.arrayContaining([
      ['setUserAttribute', 'locationCoordinates', '17.8,79.8'],
      ['setUserAttribute', 'village', ''],
      ['setUserAttribute', 'mandal', 'Nekkonda'],
      ['setUserLocation', 17.81, 79.79],
    ]),
  );
});
