/*
 * Builds the HTML of the store's payment page and thank-you page as plain strings. Both hand a
 * title and a body to document, which adds the styles, the fonts and a script that reports to the
 * parent window. The title is escaped there, while the body is taken as finished markup.
 */
import { deployment } from '@/core/config/deployment';
import { sendingScript } from '@/platform/webView/sending';

import type { Checkout } from '../../state/orders';

/**
 * The single quote is not in this table, so an attribute filled through escape has to stand in
 * double quotes.
 */
const marks: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
/**
 * Null and undefined become an empty text. The text is passed over once, so the ampersand of a
 * fresh &lt; isn't escaped a second time.
 */
export const escape = (text: unknown) =>
  String(text ?? '').replace(/[&<>"]/g, (mark) => marks[mark]!);

/**
 * Takes numbers and numeric texts alike: '99.5' becomes ₹99.50.
 */
export const rupees = (sum: number | string) => `₹${Number(sum).toFixed(2)}`;

/** The letters that a bare machine can't draw. */
const letters = {
  Devanagari: 'U+0900-097F',
  Telugu: 'U+0C00-0C7F',
  Tamil: 'U+0B80-0BFF',
  Kannada: 'U+0C80-0CFF',
};
/**
 * All scripts share the family name Letters, and unicode-range lets the browser fetch just the
 * font files whose characters occur on the page.
 */
const fontFaces = Object.entries(letters).map(
  ([script, range]) =>
    `@font-face { font-family: Letters; unicode-range: ${range}; src: url(/fonts/noto-sans-${script.toLowerCase()}/400Regular/NotoSans${script}_400Regular.ttf) }`,
);

/**
 * The app's browser build can't see into the page, so the page tells where it is, and brings along what
 * the phone's web view puts into every page.
 */
export const document = (title: string, body: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title>
<style>
  ${fontFaces.join('\n  ')}
  body { margin: 0; padding: 16px; font: 15px/1.45 'Open Sans', Letters, system-ui, sans-serif; color: #1b110a; background: #f3f4f7 }
  section { background: #fff; border-radius: 12px; padding: 14px 16px; margin-bottom: 12px }
  h2 { font-size: 15px; margin: 0 0 8px }
  p { margin: 4px 0 }
  .row { display: flex; justify-content: space-between; gap: 12px; padding: 5px 0 }
  .item { align-items: center; justify-content: flex-start }
  .item span:last-child { margin-left: auto }
  .item img { width: 48px; height: 48px; object-fit: contain }
  .sum { border-top: 1px solid #ddd; margin-top: 6px; padding-top: 9px; font-weight: 700 }
  .grey { color: #606665 }
  .refused { color: #b3261e; font-weight: 700 }
  button { display: block; width: 100%; min-height: 48px; margin-top: 10px; border: 0; border-radius: 8px; font: inherit; font-weight: 700; color: #fff; background: #298e4d }
  a { color: #298e4d }
  button.other { color: #298e4d; background: #fff; border: 1px solid #298e4d }
</style>
<script>
  parent.postMessage({ type: 'navigation', url: location.href, title: document.title }, '*');
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
  ${sendingScript}
</script>
</head>
<body>${body}</body>
</html>`;

/**
 * An empty path comes back as it is, so no img element appears. A full http or https address is
 * kept; another path is put under media/ at the origin, which has to end with a slash, and gets
 * the deployment's token appended.
 */
export const picture = (path: string, origin: string) =>
  path &&
  `<img alt="" src="${escape(/^https?:/.test(path) ? path : `${origin}media/${path}${deployment.sasToken}`)}">`;

const row = (label: string, sum: string, look = '') =>
  `<div class="row ${look}"><span>${escape(label)}</span><span>${escape(sum)}</span></div>`;

/**
 * The amounts come from the stored request, whose sums were checked when the checkout was created.
 * The parameter refusal is a plain text for the alert above the buttons, not the function of that
 * name from the frame.
 */
export function checkoutPage(
  { id, request: { cart, userIdentity } }: Checkout,
  origin: string,
  refusal?: string,
): string {
  const { lastName, address1, address2, city, province, zip, phone } = userIdentity.deliveryAddress;
  // The amount at the end of a line is price times quantity, so 3 pieces at 120 show ₹360.00.
  const lines = cart.lineItems.map(
    ({ productTitle, variantTitle, quantity, price, imageUrl }) =>
      `<div class="row item">${picture(imageUrl, origin)}<span>${escape(productTitle)}<br><span class="grey">${escape(variantTitle)} × ${quantity}</span></span><span>${rupees(Number(price) * quantity)}</span></div>`,
  );
  // The sign is dropped here and a minus is written in front: -50 and 50 both show as −₹50.00. A
  // discount of 0 leaves out the coupon row.
  const discount = Math.abs(Number(cart.discountAmount));
  // Empty address parts are filtered out before joining, so a missing address2 leaves no double
  // comma. Both buttons send the same form under the name card, and the value good or refused
  // tells the pay route which one was pressed.
  return document(
    'Checkout',
    `<section><h2>Deliver to</h2>
<p>${escape(lastName)}, ${escape(phone)}</p>
<p class="grey">${[address1, address2, city, province, zip].filter(Boolean).map(escape).join(', ')}</p></section>
<section><h2>Your order</h2>${lines.join('')}</section>
<section>${row('Items', rupees(cart.totalCost))}
${discount ? row(`Coupon ${cart.discountCode}`, `−${rupees(discount)}`) : ''}
${row('Shipping', rupees(cart.shippingCharges))}
${row('To pay', rupees(cart.totalNetCost), 'sum')}</section>
<section>${refusal ? `<p class="refused" role="alert">${escape(refusal)}</p>` : ''}
<form method="post" enctype="multipart/form-data" action="/checkout-store/checkout/${escape(id)}/pay">
<button name="card" value="good">Pay ${rupees(cart.totalNetCost)}</button>
<button class="other" name="card" value="refused">Pay with a card that is refused</button>
</form>
<p><a href="tel:18001234567">Call the store</a></p></section>`,
  );
}

export const thankYouPage = (orderId: string) =>
  document(
    'Thank you',
    `<section><h2>Thank you for your order</h2><p>Order #${escape(orderId)} is placed.</p></section>`,
  );
