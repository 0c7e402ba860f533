/*
 * Reads each link twice: once where every app may be opened, as at checkout, and once elsewhere,
 * where only contact links reach an app.
 */
import { readAppLink } from './appLinks';

const shop = 'https://shop.test/pay?a=1&b=2';
const intent = (target: string, fields: string) => `intent:${target}#Intent;${fields};end`;
/**
 * Encoded here and decoded by `readAppLink`, so `shop` must come back whole, `&b=2` included.
 */
const withPage = `S.browser_fallback_url=${encodeURIComponent(shop)}`;

test.each([
  ['upi://pay?pa=a@b&am=480.00', { app: 'upi://pay?pa=a@b&am=480.00' }, {}],
  ['tel:18001234', { app: 'tel:18001234' }, { app: 'tel:18001234' }],
  [
    intent('//pay?pa=a@b#1', `scheme=upi;package=com.bank.app;${withPage}`),
    { app: 'upi://pay?pa=a@b#1', page: shop },
    { page: shop },
  ],
  [intent('//send?text=hi', 'package=x;scheme=whatsapp'), { app: 'whatsapp://send?text=hi' }, null],
  [intent('//shop.test/a', 'scheme=https;package=x'), { page: 'https://shop.test/a' }, null],
  // Nothing of the phone itself is opened, whoever names it.
  ['file:///data/user/0/app/token', {}, {}],
  ['content://media/external/images/1', {}, {}],
  [intent('//x', 'scheme=content'), {}, {}],
  [intent('alert(1)', 'scheme=javascript'), {}, {}],
  [intent('', 'component=com.other/.Secret;S.browser_fallback_url=file%3A%2F%2F%2Fa'), {}, {}],
  [intent('//pay', 'scheme=upi;S.browser_fallback_url=%E0%A4%A'), { app: 'upi://pay' }, {}],
  ['', {}, {}],
])('%s', (address, atCheckout, elsewhere) => {
  expect(readAppLink(address, true)).toEqual(atCheckout);
  // Null means the same result as at checkout; `{}` isn't nullish and stays an expectation of its
  // own.
  expect(readAppLink(address, false)).toEqual(elsewhere ?? atCheckout);
});
