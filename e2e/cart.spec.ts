/*
 * Drives the shop in a browser from a filled cart over addresses and coupons to the payment page
 * in an iframe, and checks what the cart, the orders and the tracked events say afterwards. Most
 * tests begin in openCart, which writes a saved cart into the browser's storage and only then
 * loads the app; goToCheckout, openCheckout and payWithoutAnswer each carry her a step further
 * from there. The service behind the app is told beforehand to fail, delay or replace single
 * answers, so the order of the steps is part of each test. A wait for a response is set up before
 * the step that causes it, and awaited after.
 */
import {
  expect,
  fillAddress,
  knownFarmer,
  loseAnswer,
  readTrackedEvents,
  sendFromOutside,
  startSignedIn,
  storeSession,
  takePictures,
  test,
  type Page,
  type Service,
} from './journey';

const newFarmer = '9123456780';

interface Size {
  price: number;
  quantity: number;
  stock: number;
}

/**
 * Builds one product with a single variant, in the form that both the service's reply and the
 * saved cart use. The key of the variant and its id must be the same digits: for 7400000000101 the
 * key is that number with a 1 written after it, and id * 10 + 1 gives 74000000001011 too, still
 * small enough to be an exact number.
 */
const product = (id: number, name: string, picture: string, { price, quantity, stock }: Size) => ({
  productId: String(id),
  id: String(id),
  productName: name,
  productType: 'Seeds',
  vendor: 'Golden Ear',
  handle: name.toLowerCase().replaceAll(' ', '-'),
  productImages: [`products/${picture}.png`],
  type: 'Other',
  mapVariant: {
    [`${id}1`]: {
      id: id * 10 + 1,
      productId: String(id),
      title: '500 g',
      price,
      compareAtPrice: price + 50,
      inventoryManagement: 'shopify',
      inventoryPolicy: 'deny',
      inventoryQuantity: stock,
      adminGraphqlApiId: `gid://store/ProductVariant/${id}1`,
      cartQty: quantity,
      isVariantAvailForSale: true,
    },
  },
});

/**
 * The overrides are spread last, so seeds({ price: 450 }) changes the price and keeps quantity 1
 * and stock 20. The default sizes matter to the tests: 480 × 1 here and 390 × 2 for the other
 * product make the 1260 that they look for.
 */
const seeds = (size: Partial<Size> = {}) =>
  product(7400000000101, 'Chilli Seeds', 'chilliSeeds', {
    price: 480,
    quantity: 1,
    stock: 20,
    ...size,
  });
const humic = (size: Partial<Size> = {}) =>
  product(7400000000102, 'Humic Acid', 'humicAcidJar', {
    price: 390,
    quantity: 2,
    stock: 20,
    ...size,
  });

/**
 * Keyed by productId, so two products with the same id would leave only the later one.
 */
const byId = (...products: ReturnType<typeof product>[]) =>
  Object.fromEntries(products.map((one) => [one.productId, one]));

/** The farmer has two products in her cart from yesterday, and the store has them still. */
async function openCart(page: Page, service: Service, mobileNumber = newFarmer) {
  // The store's answer holds the same products as the saved cart, so nothing counts as changed
  // when the app compares them. A test that wants a difference has to replace this reply after the
  // cart has been opened.
  await service.misbehave({
    path: 'get-cartproducts-by-productids',
    reply: byId(seeds(), humic()),
  });
  await storeSession(page, service, mobileNumber);
  // The totals are written by hand and must agree with the products: 480 + 2 × 390 = 1260, and 1 +
  // 2 = 3 items. Whoever changes a default price or quantity changes them here as well.
  const saved = { cart: byId(seeds(), humic()), total: 1260, totalNetAmount: 1260 };
  // Each value is encoded by itself and the whole record once more below, so the total is stored
  // as the string "1260" inside a JSON text, not as a number.
  const record = Object.fromEntries(
    Object.entries({ ...saved, totalNoOfItemsinCart: 3 }).map(([name, value]) => [
      name,
      JSON.stringify(value),
    ]),
  );
  await page.evaluate(
    (text) => localStorage.setItem('store:persist:newVivuDaved', text),
    JSON.stringify(record),
  );
  // Loading the app anew makes it start from the record just written. Written after the start, the
  // cart would stay unnoticed in storage.
  await page.goto('/');
  await expect(page.getByLabel('homeTab')).toBeVisible();
  // Waiting for the home tab first makes sure that the app is up before it is asked from outside
  // to open a screen.
  await sendFromOutside(page, 'openScreen', 'Cart');
  await expect(page.getByTestId('netPrice')).toHaveText('₹1260.00');
}

/**
 * A frame locator looks the iframe up anew at each use and is strict: with two iframes on the page
 * it fails. Tests that open a second checkout close it before they use this one.
 */
const checkoutPage = (page: Page) => page.frameLocator('iframe');

/** From the list of addresses to the page where the order is paid for. */
async function goToCheckout(page: Page) {
  // The first button leaves the cart for the list of addresses, the second one leaves that list.
  // With the address step switched off the first alone is enough, so such a test doesn't come
  // through here.
  await page.getByTestId('proceed').click();
  await page.getByTestId('proceedBtn').click();
}

async function addFromPage(page: Page, name: string) {
  // Screens that were left can still be in the page, so only visible cards count. For the same
  // reason the button below is the last one found, which belongs to the screen opened last.
  const cards = page.getByTestId('clickProductCard').filter({ hasText: name, visible: true });
  await cards.first().click();
  await page.getByLabel('Add to Cart').last().click();
}

/** She stands before the store's payment page. The function that comes back pays behind the app's back. */
async function openCheckout(page: Page, service: Service) {
  await openCart(page, service, knownFarmer);
  await goToCheckout(page);
  await expect(checkoutPage(page).getByText('Pay ₹1260.00')).toBeVisible();
  const checkoutUrl = (await page.locator('iframe').getAttribute('src'))!;
  // Everything from "payment-mode" to the end of the address goes, its query too, and "pay" takes
  // its place, so the payment belongs to the same checkout as the open page.
  const payAddress = checkoutUrl.replace(/payment-mode.*/, 'pay');
  // The request is sent by Playwright and not by the page in the iframe, so nothing on the screen
  // moves and the app can learn of the payment only by asking.
  return () => page.request.post(payAddress, { multipart: { card: 'good' } });
}

/** She presses "Pay", and no answer comes. What the function returns lets the payment go through. */
async function payWithoutAnswer(page: Page, service: Service) {
  const payUnseen = await openCheckout(page, service);
  // Set after the checkout has been opened and for one request only: her own click uses up the
  // delay, and the payment that a test sends later through the returned function is answered
  // without it.
  await service.misbehave({ path: '/pay', delayMs: 20_000, times: 1 });
  await checkoutPage(page).getByText('Pay ₹1260.00').click();
  return payUnseen;
}

test('buys two products with a coupon to a new address and follows the parcel', async ({
  page,
  service,
}) => {
  // Taking pictures makes this long journey slower, so it gets five minutes when they are asked
  // for.
  if (process.env.PICTURES) test.setTimeout(300_000);
  await startSignedIn(page, service, newFarmer);
  await sendFromOutside(page, 'openScreen', 'VivuDavedProductsList', {
    categoryHandle: 'seeds',
    categoryTitle: 'Seeds',
    from: 'Category',
  });
  await addFromPage(page, 'Hybrid Tomato Seeds');
  await page.getByLabel('back').last().click();
  await addFromPage(page, 'Chilli Seeds');
  await page.getByTestId('buyNow').last().click();
  await expect(page.getByTestId('netPrice')).toHaveText('₹900.00');
  await takePictures(page, 'cart');

  await page.getByTestId('applyCoupon').click();
  await expect(page.getByTestId('applySOWING10')).toBeVisible();
  await takePictures(page, 'coupons');
  await page.getByTestId('applySOWING10').click();
  await takePictures(page, 'discount');
  await page.getByTestId('closeDiscount').click();
  // The coupon takes a tenth off: 900 − 90 = 810. The payment page further down has to ask for the
  // same sum.
  await expect(page.getByTestId('netPrice')).toHaveText('₹810.00');

  await page.getByTestId('proceed').click();
  await fillAddress(page, 'Anitha Reddy', newFarmer, '2-14, School Street');
  await takePictures(page, 'addressForm');
  await page.getByTestId('saveAddress').click();

  const checkout = checkoutPage(page);
  await expect(checkout.getByText('Anitha Reddy')).toBeVisible();
  await takePictures(page, 'checkout');
  // After the refusal the same page must still take a payment. The test goes on from it without
  // opening the checkout again.
  await checkout.getByText('Pay with a card that is refused').click();
  await expect(checkout.getByRole('alert')).toBeVisible();
  await checkout.getByRole('button', { name: 'Pay ₹810.00' }).click();
  await expect(page.getByTestId('orderId')).toContainText('#1042');
  await takePictures(page, 'orderSuccess');

  await page.getByTestId('MyOrdersBtn').click();
  await expect(page.getByTestId('order')).toHaveCount(1);
  // An expected list also fixes the number of elements: one order, but two statuses, one for each
  // product in it.
  await expect(page.getByTestId('orderStatus')).toHaveText(['Order Placed', 'Order Placed']);
  // The parcel moves while the list is open. She leaves the list and opens it again, which is what
  // makes the new status appear.
  await service.configure({ parcelScans: 2 });
  await page.getByLabel('back').last().click();
  await page.getByTestId('MyOrdersBtn').click();
  await expect(page.getByTestId('orderStatus').first()).toHaveText('In-Transient');
  await takePictures(page, 'orders');
  await page.getByTestId('orderItem').first().click();
  await takePictures(page, 'order');
  await page.getByTestId('trackShipments').click();
  await expect(page.getByTestId('scan')).toHaveCount(2);
  await takePictures(page, 'tracking');
});

test('a price that changed and a size that sold out stop the order until she has seen the bill', async ({
  page,
  service,
  context,
}) => {
  await openCart(page, service, knownFarmer);
  await page.getByTestId('proceed').click();
  await expect(page.getByTestId('proceedBtn')).toBeVisible();
  await takePictures(page, 'addresses');
  // The reply that openCart has set is taken away before the new one with the lower price and the
  // empty stock is put in its place.
  await service.behave();
  await service.misbehave({
    path: 'get-cartproducts-by-productids',
    reply: byId(seeds({ price: 450 }), humic({ stock: 0 })),
  });
  // The cart below hears of it first.
  await context.setOffline(true);
  // The button disappears while there is no network. Seeing it gone proves that the app has
  // noticed, so that coming back online is a real change for it.
  await expect(page.getByTestId('proceedBtn')).toHaveCount(0);
  // The wait begins while the phone is still offline. Begun after the next line, it could miss a
  // response that came at once.
  const isAsked = page.waitForResponse(/get-cartproducts/);
  await context.setOffline(false);
  await isAsked;
  await page.getByTestId('proceedBtn').click();

  await expect(page.getByText('Your cart has changed')).toBeVisible();
  await expect(page.getByText('This product has ran out of stock')).toBeVisible();
  await expect(page.getByTestId('netPrice')).toHaveText('₹520.00');
  await takePictures(page, 'soldOut');
  // This has to stand before the next walk to the checkout, which does create one. The message
  // above has been awaited already, so her first press has had its effect by now.
  expect((await service.calls()).filter(({ path }) => path.endsWith('checkout/create'))).toEqual(
    [],
  );

  // Now that she has seen the new bill, the same two steps go through, and the page asks for the
  // 520 that the cart has shown.
  await goToCheckout(page);
  await expect(checkoutPage(page).getByText('Pay ₹520.00')).toBeVisible();
});

test('a checkout that is left keeps the cart; one that is paid for never counts twice', async ({
  page,
  service,
}) => {
  await openCart(page, service, knownFarmer);
  // Only the first attempt fails. She is still on the list of addresses after the message, so a
  // second press of its button is enough to get the page.
  await service.misbehave({ path: 'checkout/create', status: 500, times: 1 });
  await goToCheckout(page);
  await expect(page.getByText('Something went wrong !!')).toBeVisible();
  await page.getByTestId('proceedBtn').click();
  await expect(checkoutPage(page).getByText('Pay ₹1260.00')).toBeVisible();
  const checkoutUrl = (await page.locator('iframe').getAttribute('src'))!;
  // To call somebody is no payment.
  const call = checkoutPage(page).getByText('Call the store');
  // The click is dispatched in the page itself, without the pointer and the checks that Playwright
  // makes before a usual click.
  await call.evaluate((link: HTMLElement) => link.click());
  await page.getByLabel('close', { exact: true }).click();
  // The full sum shows that neither following the link nor closing the page has been taken for a
  // payment.
  await expect(page.getByTestId('netPrice')).toHaveText('₹1260.00');

  // A page can send the payment by script, which nobody sees; and her orders can't be read.
  await service.misbehave({ path: 'orders-by-user-externalid', status: 500 });
  const payAddress = checkoutUrl.replace(/payment-mode.*/, 'pay');
  await page.request.post(payAddress, { multipart: { card: 'good' } });
  // With the orders unreadable, the way to the checkout itself must bring up the order that the
  // hidden payment made, and not a second page to pay on.
  await goToCheckout(page);
  await expect(page.getByTestId('orderId')).toContainText('#1042');
  await page.getByTestId('ContinueShopifyBtn').click();
  await sendFromOutside(page, 'openScreen', 'Cart');
  await expect(page.getByText('No items in cart')).toBeVisible();

  // A push of an hour ago opens the same checkout: it shows the order that there is.
  await sendFromOutside(page, 'openScreen', 'CheckoutWebview', {
    checkoutUrl,
    navigationSource: 'pushNotification',
  });
  // Awaited before the check below it: a count of zero would hold at once, while the page was
  // still loading, and prove nothing.
  await expect(checkoutPage(page).getByText('Order #1042 is placed.')).toBeVisible();
  await expect(page.getByTestId('orderId')).toHaveCount(0);
});

test('a payment whose answer she did not wait for is never repeated unasked, and its order is told once', async ({
  page,
  service,
}) => {
  const goesThrough = await payWithoutAnswer(page, service);
  // Her orders must be unreadable before she closes the page. Only then can the app not find out
  // whether the payment went through, which is the state this test is about.
  await service.misbehave({ path: 'orders-by-user-externalid', status: 500 });
  await page.getByLabel('close', { exact: true }).click();
  await expect(page.getByTestId('unsurePayment')).toBeVisible();
  await expect(page.getByTestId('proceed')).toHaveCount(0);
  await takePictures(page, 'unsurePayment');

  // Neither the end of the app nor another way to the checkout changes that.
  await page.goto('/');
  await expect(page.getByLabel('homeTab')).toBeVisible();
  await sendFromOutside(page, 'openScreen', 'UserAddressList', { source: 'Cart' });
  // The press below must have led to the question about the cart's products before the service is
  // set right again, so the wait spans both.
  const isChecked = page.waitForResponse(/get-cartproducts/);
  await page.getByTestId('proceedBtn').click();
  await isChecked;
  await service.behave();
  await page.getByTestId('seeOrders').click();
  // This farmer has three orders to begin with, as the test with the next farmer on the phone
  // shows too. Still three means that the payment has made none so far.
  await expect(page.getByTestId('order')).toHaveCount(3);
  await page.getByLabel('back').last().click();

  // It comes in when she has chosen to pay once more.
  await page.getByTestId('payAgain').click();
  await expect(page.getByTestId('proceedBtn')).toBeVisible();
  // The payment lands between her choice to pay again and her press of the button. That press must
  // lead to order #1042 and not to another payment page.
  await goesThrough();
  await page.getByTestId('proceedBtn').click();
  await expect(page.getByTestId('orderId')).toContainText('#1042');
  await page.getByTestId('ContinueShopifyBtn').click();
  await sendFromOutside(page, 'openScreen', 'Cart');
  await expect(page.getByText('No items in cart')).toBeVisible();
  const events = JSON.stringify(await readTrackedEvents(page));
  // The events are counted in one long text. The cart holds two products, so two purchased items
  // but a single order are right; twice as many would mean that the order was told again.
  expect(events.match(/store_item_purchased/g)).toHaveLength(2);
  expect(events.match(/store_order_placed/g)).toHaveLength(1);
});

test('a push leaves the page where she pays, and an order that comes in below another screen is told there', async ({
  page,
  service,
}) => {
  await openCheckout(page, service);
  const checkoutUrl = (await page.locator('iframe').getAttribute('src'))!;
  // Only the part after "checkout/" is replaced, so the push points to a different checkout on the
  // same store. It must open above the one where she pays and not in its place, hence two iframes.
  await sendFromOutside(page, 'openScreen', 'CheckoutWebview', {
    checkoutUrl: checkoutUrl.replace(/checkout\/[^/]+/, 'checkout/another'),
    navigationSource: 'pushNotification',
  });
  await expect(page.locator('iframe')).toHaveCount(2);
  await page.getByLabel('close', { exact: true }).last().click();
  const pay = checkoutPage(page).getByText('Pay ₹1260.00');
  await expect(pay).toBeVisible();

  await sendFromOutside(page, 'openScreen', 'ReferFriend');
  await expect(page.getByTestId('invitedUsers')).toBeVisible();
  // The payment page lies below another screen, where a usual click would find the button covered.
  // A click made by script in the page reaches it all the same.
  await pay.evaluate((button: HTMLElement) => button.click());
  await expect(page.getByText('Your order ID: #1042')).toBeVisible();
  await page.getByLabel('back').last().click();
  await expect(page.getByText('No items in cart')).toBeVisible();
});

test('a coupon that the store has withdrawn since stops the order until she has seen the bill', async ({
  page,
  service,
}) => {
  await openCart(page, service, knownFarmer);
  await page.getByTestId('applyCoupon').click();
  await page.getByTestId('applySOWING10').click();
  await page.getByTestId('closeDiscount').click();
  await expect(page.getByTestId('netPrice')).toHaveText('₹1134.00');
  // The coupon is refused only after it was accepted and the cart has shown 1260 − 126 = 1134. On
  // the way to the checkout it is checked again, and the bill goes back to 1260.
  await service.misbehave({ path: 'discounts/validate', status: 400 });
  await goToCheckout(page);
  await expect(page.getByText('Your cart has changed')).toBeVisible();
  await expect(page.getByTestId('netPrice')).toHaveText('₹1260.00');
});

test('without the address step the checkout opens from the cart, and none does offline', async ({
  page,
  service,
  context,
}) => {
  // Set before openCart loads the app, so that it starts with the address step switched off.
  await service.configure({ appConfig: { additionalSettings: { enableAddressScreen: false } } });
  await openCart(page, service, knownFarmer);
  await expect(page.getByTestId('addressBar')).toHaveCount(0);
  await context.setOffline(true);
  await page.getByTestId('proceed').click();
  await expect(page.getByText('Something went wrong !!')).toBeVisible();
  await context.setOffline(false);

  // The list of addresses can still be opened from outside although the cart no longer leads
  // there, so it has to hold back without a network as well.
  await sendFromOutside(page, 'openScreen', 'UserAddressList', { source: 'Cart' });
  await expect(page.getByTestId('proceedBtn')).toBeVisible();
  await context.setOffline(true);
  await expect(
    page.getByText('Check your internet connection').filter({ visible: true }),
  ).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByTestId('proceedBtn')).toBeVisible();
  await page.getByLabel('back').last().click();

  // One press is enough here: no list of addresses comes between, and the page already has her
  // address.
  await page.getByTestId('proceed').click();
  await expect(checkoutPage(page).getByText('Lakshmi')).toBeVisible();
  await expect(checkoutPage(page).getByText('Pay ₹1260.00')).toBeVisible();
});

/** What the page in the web view has kept, before it keeps a name itself. */
const keepInPage = (page: Page) =>
  checkoutPage(page)
    .locator('body')
    .evaluate(() => {
      // Reads first and writes after, so each call reports what earlier calls have left. Local
      // storage and cookies are joined in one string, and a name that was never stored counts as
      // nothing instead of the word "null".
      const kept = (localStorage.getItem('name') ?? '') + document.cookie;
      localStorage.setItem('name', 'Lakshmi');
      document.cookie = 'name=Lakshmi; path=/';
      return kept;
    });

test('the next farmer on the phone finds no cart, address or order of the first, nor what web pages kept of her', async ({
  page,
  service,
}) => {
  await openCart(page, service, knownFarmer);
  await expect(page.getByTestId('addressBar')).toContainText('Lakshmi');
  await sendFromOutside(page, 'openScreen', 'OrdersList');
  await expect(page.getByTestId('order')).toHaveCount(3);
  await sendFromOutside(page, 'openScreen', 'SingleStore', { hasHeader: true });
  await keepInPage(page);
  // The second call proves that the web view does keep things between calls. Without that, finding
  // nothing after the sign-out would say little.
  expect(await keepInPage(page)).toContain('Lakshmi');
  await page.getByLabel('back').filter({ visible: true }).click();

  await page.getByTestId('homeTab').click();
  await page.getByTestId('drawer').filter({ visible: true }).click();
  await page.getByText('Sign Out').click();
  await page.getByRole('button', { name: 'Sign Out' }).last().click();
  await expect(page.getByText('Choose your Language')).toBeVisible();
  await page.getByTestId('en').click();
  // A web page that can be opened before anybody has signed in, so what it still holds can only
  // come from the farmer before.
  await page.getByText('Privacy Policy').click();
  expect(await keepInPage(page)).toBe('');

  await startSignedIn(page, service, newFarmer);
  await sendFromOutside(page, 'openScreen', 'Cart');
  await expect(page.getByText('No items in cart')).toBeVisible();
  await expect(page.getByTestId('addressBar')).toHaveText(/Add new address/);
  await sendFromOutside(page, 'openScreen', 'OrdersList');
  await expect(page.getByText('No orders placed yet')).toBeVisible();
});

test('a phone that had no room to forget her gives her cart to nobody else', async ({
  page,
  service,
}) => {
  await openCart(page, service, knownFarmer);
  // Only the session changes hands; the saved cart of the first farmer stays in storage. After the
  // reload the app has to see for itself that the cart isn't hers.
  await storeSession(page, service, newFarmer);
  await page.goto('/');
  await expect(page.getByLabel('homeTab')).toBeVisible();
  await sendFromOutside(page, 'openScreen', 'Cart');
  await expect(page.getByText('No items in cart')).toBeVisible();
  await expect(page.getByTestId('addressBar')).toHaveText(/Add new address/);
});

test('an address that she adds or changes from the cart is where the order goes', async ({
  page,
  service,
}) => {
  await openCart(page, service, knownFarmer);
  const bar = page.getByTestId('addressBar').filter({ visible: true });
  await bar.click();
  await page.getByTestId('addAddress').click();
  await page.getByTestId('lastName').fill('Suresh Gaddam');
  // As it is copied, with a 0 before it: cut to ten characters it would be somebody else's.
  await page.getByTestId('mobileNo').fill('09000000099');
  await expect(page.getByTestId('mobileNo')).toHaveValue('9000000099');
  await page.getByTestId('pinCode').fill('506122');
  await expect(page.getByTestId('city')).toHaveValue('Nekkonda');
  await page.getByTestId('address1').fill('Cold store, Ring Road');
  await page.getByTestId('saveAddress').click();
  await page.getByTestId('editAddress1').click();
  await page.getByTestId('lastName').fill('Suresh G');
  await page.getByTestId('saveAddress').click();
  await expect(page.getByTestId('userAddress1')).toContainText('Suresh G');
  await page.getByLabel('back').last().click();
  await expect(bar).toContainText('Suresh G - Nekkonda');
  await goToCheckout(page);
  // The comma closes the name. Text is matched by its parts, so without it the longer name from
  // before the correction would be found as well.
  await expect(checkoutPage(page).getByText('Suresh G,')).toBeVisible();

  // She corrects it above the page, and then while a page is being made: neither goes to the old one.
  const correct = async (name: string) => {
    await sendFromOutside(page, 'openScreen', 'UserAddressList', { source: 'Other' });
    await page.getByTestId('editAddress1').click();
    await page.getByTestId('lastName').fill(name);
    await page.getByTestId('saveAddress').click();
    // The form has to be gone before the caller goes on; until then the new name may not have been
    // saved.
    await expect(page.getByTestId('saveAddress')).toHaveCount(0);
  };
  await correct('Suresh Gadam');
  await page.getByLabel('back').last().click();
  await expect(bar).toContainText('Suresh Gadam');
  // Five seconds leave time to open the list, change the name and save it before the checkout is
  // answered. The page made with the old name must then not open, so the cart's bar is visible
  // again and she goes to the checkout anew.
  await service.misbehave({ path: 'checkout/create', delayMs: 5000, times: 1 });
  const isMade = page.waitForResponse(/checkout\/create/);
  await goToCheckout(page);
  await correct('Suresh Gaddam');
  await isMade;
  await expect(bar).toContainText('Suresh Gaddam');
  await goToCheckout(page);
  await expect(checkoutPage(page).getByText('Suresh Gaddam,')).toBeVisible();
});

test('keeps her addresses: a second one, another default, one that goes', async ({
  page,
  service,
}) => {
  // While her addresses can't be read, a new one isn't taken for the first, which is the default one.
  await service.misbehave({ path: '/address-by-userid', status: 500 });
  await startSignedIn(page, service, knownFarmer);
  await sendFromOutside(page, 'openScreen', 'AddUserAddress');
  await page.getByTestId('lastName').fill('Suresh Gaddam');
  await page.getByTestId('mobileNo').fill('9000000099');
  await page.getByTestId('address1').fill('Cold store, Ring Road');

  // The pincode can't be looked up: she fills in the rest by hand.
  await service.misbehave({ path: 'get-pincodes-details', status: 500, times: 1 });
  await page.getByTestId('pinCode').fill('507165');
  await expect(page.getByText('Whoops! Failed to fetch address details')).toBeVisible();
  await page.getByTestId('city').fill('Wyra');
  await page.getByTestId('saveAddress').click();
  await expect(page.getByText('Please Enter State')).toBeVisible();
  await page.getByTestId('Please Select').click();
  await page.getByText('Telangana', { exact: true }).click();
  await service.behave();
  await page.getByTestId('saveAddress').click();
  await expect(page.getByText('Address saved successfully')).toBeVisible();

  await page.getByTestId('makeAsDefaultAddress1').click();
  await expect(page.getByTestId('userAddress1')).toContainText('Default Address');
  await page.getByTestId('deleteAddress0').click();
  await page.getByTestId('confirm').click();
  await expect(page.getByText('Address has been successfully deleted')).toBeVisible();
  // The numbers in these names are places in the list: once the first address is deleted, the one
  // that was number 1 is number 0.
  await expect(page.getByTestId('userAddress0')).toContainText('Suresh Gaddam');

  // Saved without an answer, and corrected before her addresses have been read again.
  await page.getByTestId('editAddress0').click();
  await page.getByTestId('city').fill('Golapudi');
  await loseAnswer(page, /update-address/);
  await service.misbehave({ path: '/address-by-userid', delayMs: 1500, times: 1 });
  const isRead = page.waitForResponse(/\/address-by-userid/);
  await page.getByTestId('saveAddress').click();
  // The button can be pressed again once the app has given up on the lost answer. The correction
  // below is typed while the late reading is still under way.
  await expect(page.getByTestId('saveAddress')).toBeEnabled();
  await page.getByTestId('city').fill('Gollapudi');
  // A response is reported when its headers are there; finished() waits for the body too. Only
  // then could the old spelling, which the service did save, come back over the corrected one.
  await (await isRead).finished();
  await page.getByTestId('saveAddress').click();
  await expect(page.getByTestId('userAddress0')).toContainText('Gollapudi, Telangana');
});

test('with late and failed answers, what she has saved and tapped last is what her order goes by', async ({
  page,
  service,
}) => {
  await openCart(page, service, knownFarmer);
  // Two delays for two coupons. The second is tapped while the first still shows its progress, and
  // the one tapped last must stay, whichever answer comes in.
  await service.misbehave({ path: 'discounts/validate', delayMs: 1500, times: 2 });
  await page.getByTestId('applyCoupon').click();
  await page.getByTestId('applySOWING10').click();
  await expect(page.getByTestId('applySOWING10').getByRole('progressbar')).toBeVisible();
  await page.getByTestId('applyKISAN100').click();
  await page.getByTestId('closeDiscount').click();
  await expect(page.getByTestId('appliedCoupon')).toContainText('KISAN100');

  await page.getByTestId('proceed').click();
  await page.getByTestId('addAddress').click();
  await fillAddress(page, 'Suresh Gaddam', '9000000099', 'Cold store, Ring Road');
  // The address is saved but the list can't be read afterwards, so the choice on the screen has to
  // come from what she has just saved.
  await service.misbehave({ path: '/address-by-userid', status: 500 });
  await page.getByTestId('saveAddress').click();
  await expect(page.getByRole('radio', { name: 'Suresh Gaddam' })).toBeChecked();
  await page.getByTestId('proceedBtn').click();
  await expect(checkoutPage(page).getByText('Suresh Gaddam,')).toBeVisible();

  // To change it, she needs the list.
  await sendFromOutside(page, 'openScreen', 'UserAddressList', { source: 'Other' });
  await expect(page.getByText('Try again')).toBeVisible();
  await service.behave();
  await page.getByText('Try again').click();
  await page.getByTestId('editAddress1').click();
  await page.getByTestId('city').fill('Wyra');
  // From here each reading is three seconds late, while she saves, changes the default and deletes
  // without waiting. An old list that comes in late must not undo these steps.
  await service.misbehave({ path: '/address-by-userid', delayMs: 3000 });
  await page.getByTestId('saveAddress').click();
  await page.getByTestId('makeAsDefaultAddress1').click();
  await page.getByTestId('deleteAddress0').click();
  await page.getByTestId('confirm').click();
  await expect(page.getByTestId('userAddress0').last()).toContainText('Wyra');
  await service.behave();

  // What the service has.
  await page.goto('/');
  await expect(page.getByLabel('homeTab')).toBeVisible();
  await sendFromOutside(page, 'openScreen', 'UserAddressList', { source: 'Cart' });
  await expect(page.getByRole('radio')).toHaveCount(1);
  await expect(page.getByRole('radio')).toContainText(/Default Address.*Wyra/s);
});
