import { readMobileNumber } from './mobileNumber';

test.each([
  ['9876543210', '9876543210'],
  ['09876543210', '9876543210'],
  ['+91 98765-43210', '9876543210'],
  ['0091 09876543210', '9876543210'],
  // Its own digits begin as the country code does.
  ['9198765432', '9198765432'],
  ['919198765432', '9198765432'],
  // The last digit is still to come, or is one too many.
  ['0987654321', undefined],
  ['91987654321', undefined],
  ['98765432101', undefined],
])('%s is the number %s', (text, number) => {
  expect(readMobileNumber(text)).toBe(number);
});
