/*
 * Walks through the shop as a signed-in farmer: collections, product pages, cart, search, wish
 * list and similar products. The tests act on the page through labels and test ids, while some of
 * them have the service or the network delay, fail or change chosen answers. Such a disturbance
 * has to be set after the requests that it must spare and before the one that it is meant for.
 * Screens beneath the open one stay in the page, so many locators narrow to the visible or the
 * last match.
 */
import {
  expect,
  loseAnswer,
  sendFromOutside,
  startSignedIn,
  takePictures,
  test,
  type Page,
  type Service,
} from './journey';

test('a push opens a collection, which goes on after a failed page', async ({ page, service }) => {
  await startSignedIn(page, service);
  await sendFromOutside(page, 'clickMoEngagePush', {
    notificationType: 'productscollection',
    collectionId: 'agri-implements',
    collectionTitle: 'farm machines',
  });
  await expect(page.getByText('Farm Machines')).toBeVisible();
  const tile = (name: string) => page.getByTestId('productTile').filter({ hasText: name }).last();
  await expect(tile('Battery Sprayer')).toContainText('2450');

  // The home screen behind it asks the same a moment after it has opened.
  await page.waitForTimeout(1500);
  // Set only now because the failure is used up by the first matching request: set earlier, it
  // could hit the home screen's request instead of the next page of this collection.
  await service.misbehave({ path: 'get-products-by-collection-handle', status: 500, times: 1 });
  await tile('Battery Sprayer').hover();
  await page.mouse.wheel(0, 3000);
  await page.getByLabel('Try again').click();
  // The end moves away as further pages are added, so scrolling and looking are repeated together.
  // The short inner timeout leaves time for the next turn of the wheel.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('You have reached the end')).toBeVisible({ timeout: 500 });
  }).toPass();
});

async function openStore(page: Page, service: Service) {
  await startSignedIn(page, service);
  await page.getByLabel('vivuDavedTab').click();
  // The icon shows that the store has opened, not that its lists have loaded; tests wait for their
  // own products.
  await expect(page.getByLabel('wishlistIcon', { exact: true })).toBeVisible();
}

/** The home tab stays in the page with categories of its own, but only the open tab has roles. */
const categoryNamed = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).and(page.getByTestId('categoryTile'));

/** Screens beneath the open one stay in the page. */
const cardNamed = (page: Page, name: string) =>
  page.getByTestId('clickProductCard').filter({ hasText: name, visible: true }).first();

test('from the store home through a collection into the cart with another size', async ({
  page,
  service,
}) => {
  await openStore(page, service);
  await categoryNamed(page, 'Seeds').click();
  await cardNamed(page, 'Hybrid Tomato Seeds').click();
  await expect(page.getByTestId('productName')).toHaveText('Hybrid Tomato Seeds GE-12');
  await expect(page.getByTestId('detailPrice')).toHaveText('₹420');
  await page.getByLabel('25 g', { exact: true }).click();
  await expect(page.getByTestId('detailPrice')).toHaveText('₹990');
  // The "+" comes up under the finger, and a double tap still adds one.
  await page.getByLabel('Add to Cart').dblclick({ position: { x: 70, y: 20 } });
  // Keeps the double tap apart from the deliberate press that follows. One piece from the double
  // tap and one from the button make the 2 that is checked at the end.
  await page.waitForTimeout(400);
  await page.getByTestId('increaseQtyBtn').click();
  await page.getByTestId('buyNow').click();
  await expect(page.getByText('25 g').last()).toBeVisible();
  // The product page lies beneath the cart with a button of the same label, so only the visible
  // one is pressed.
  await page.getByLabel('Back', { exact: true }).filter({ visible: true }).click();
  await expect(page.getByTestId('productCartQty')).toHaveText('2');
  await takePictures(page, 'product');
});

test('a list is where she has left it, also after a short look elsewhere on a slow network', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  const path = 'get-home-infinity-products';
  // The wait is set up before the tap, since an answer that comes quickly could otherwise be
  // missed.
  const hasCome = page.waitForResponse(new RegExp(path));
  await page.getByLabel('vivuDavedTab').click();
  await hasCome;
  // The first answer is already in, so the delay meets the next request for this list.
  await service.misbehave({ path, delayMs: 1500, times: 1 });
  await page.getByLabel('homeTab').click();
  await page.getByLabel('vivuDavedTab').click();

  // Of the second page.
  const product = page.getByTestId('bestSellingProductCardView-15');
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(product).toBeInViewport({ timeout: 300 });
  }).toPass();
  await product.getByTestId('clickProductCard').click();
  await expect(page.getByTestId('productName')).toBeVisible();
  await page.goBack();
  // A list that loses its place may do so a moment after the return, so an immediate check could
  // pass too early.
  await page.waitForTimeout(1000);
  await expect(product).toBeInViewport();
});

test('a late answer to an older text does not replace the newer one', async ({ page, service }) => {
  await openStore(page, service);
  await page.getByTestId('clickVivuDavedSearchBar').last().click();
  // Holds only the first search, the one for urea, for 3 seconds. After 1 second the text becomes
  // sprayer, whose answer overtakes it. The 2.5 seconds waited further down bring the total to at
  // least 3.5, so the late answer has arrived before the check that no urea is shown.
  await service.misbehave({ path: 'products/search', delayMs: 3000, times: 1 });
  await page.getByTestId('searchTextBox').fill('urea');
  await page.waitForTimeout(1000);
  await page.getByTestId('searchTextBox').fill('sprayer');
  const results = page.getByTestId('searchResult');
  await expect(results.filter({ hasText: 'Sprayer' }).first()).toBeVisible();
  await page.waitForTimeout(2500);
  await expect(results.filter({ hasText: /urea/i })).toHaveCount(0);
  await page.getByTestId('showAllResults').click();
  await expect(cardNamed(page, 'Sprayer')).toBeVisible();
});

test('a product on the wish list is still there after a restart, and is bought also on a poor network', async ({
  page,
  service,
}) => {
  await openStore(page, service);
  await categoryNamed(page, 'Seeds').click();
  await expect(cardNamed(page, 'Hybrid Tomato Seeds')).toBeVisible();
  const hearts = page.getByLabel('clickWishlistIcon').filter({ visible: true });
  const isSaved = page.waitForResponse(/wishlist\/save/);
  await hearts.first().click();
  await expect(hearts.first()).toHaveAttribute('aria-selected', 'true');
  // The heart alone does not prove that the service has the product. A reload before the answer
  // could cut the saving short.
  await isSaved;
  await page.reload();
  await page.getByLabel('vivuDavedTab').click();
  await page.getByLabel('wishlistIcon', { exact: true }).click();
  await page.getByTestId('wishlistProductCardView-0').getByText('Move to cart').click();
  await loseAnswer(page, /wishlist\/update/);
  await page.getByText('Buy Now').first().click();
  // Exactly one line has to stand in the cart: the lost answer may neither drop the product nor
  // add it twice.
  await expect(page.getByTestId('cartLine')).toHaveCount(1);
});

test('a lost network takes nothing away, and what failed without it comes by itself', async ({
  page,
  service,
  context,
}) => {
  await openStore(page, service);
  await page.getByTestId('clickVivuDavedSearchBar').last().click();
  await page.getByTestId('searchTextBox').fill('secateurs');
  await page.getByTestId('searchResult').click();
  await expect(page.getByTestId('soldOut')).toBeDisabled();
  await context.setOffline(true);
  // Still offline: the earlier results have to show again without any help from the network.
  await page.getByLabel('back').last().click();
  await expect(page.getByTestId('searchResult')).toBeVisible();
  await page.getByTestId('searchTextBox').fill('sprayer');
  await expect(
    page.getByText('Check your internet connection').filter({ visible: true }),
  ).toBeVisible();
  await context.setOffline(false);
  // The text is not typed again, so the search that failed offline has to recover without new
  // input.
  await page.getByTestId('showAllResults').click();
  await expect(cardNamed(page, 'Sprayer')).toBeVisible();
});

test('a price that the cart has learnt stands on the page of the product too', async ({
  page,
  service,
}) => {
  await openStore(page, service);
  await categoryNamed(page, 'Seeds').click();
  await cardNamed(page, 'Hybrid Tomato Seeds').click();
  await expect(page.getByTestId('detailPrice')).toHaveText('₹420');
  // Lets the real answers through but changes the price on the way, from the number 420 to the
  // text "495.00", which has to appear as ₹495. It starts only after the product page has shown
  // ₹420, so that page has to take over the new price later.
  await page.route(/get-(cartproducts-by-productids|product-by-id)/, async (route) => {
    const response = await route.fetch();
    const text = (await response.text()).replaceAll('"price":420', '"price":"495.00"');
    await route.fulfill({ response, body: text });
  });
  await page.getByTestId('buyNow').click();
  await expect(page.getByText('₹495').first()).toBeVisible();
  await page.getByLabel('Back', { exact: true }).filter({ visible: true }).click();
  await expect(page.getByTestId('detailPrice')).toHaveText('₹495');
});

test('without the native store its web pages serve the shop', async ({ page, service }) => {
  // Set before the sign-in, so that the app already starts with this setting.
  await service.configure({ appConfig: { additionalSettings: { enableNativeStore: false } } });
  await startSignedIn(page, service);
  await page.getByLabel('vivuDavedTab').click();
  // Locators of the page do not reach into a frame, so the shop's web pages need this one. The
  // Back button is looked up on the page, as it belongs to the app around the frame.
  const store = page.frameLocator('iframe');
  await store.getByText('Seeds', { exact: true }).click();
  await expect(store.getByText('Hybrid Tomato Seeds GE-12')).toBeVisible();
  await page.getByLabel('Back').last().click();
  await store.getByText('Market prices').click();
  // Looked up on the page and not in the frame: the link in the web page has to lead to a screen
  // of the app itself.
  await expect(page.getByTestId('addcroptoseeprice')).toBeVisible();
});

test('a similar product chosen in the sheet shows its page', async ({ page, service }) => {
  await openStore(page, service);
  await cardNamed(page, '').click();
  await page.getByTestId('viewSimilar').click();
  await expect(page.getByLabel('closeSimilarProductsModal')).toBeVisible();
  // The page has the same rail beneath the sheet.
  const similar = page.getByTestId('similarProductCardView-1').last();
  // Read before the tap, because the sheet closes with it.
  const name = await similar.getByTestId('productTitle').innerText();
  await similar.click();
  await expect(page.getByLabel('closeSimilarProductsModal')).toHaveCount(0);
  // Compared without regard to case, since innerText gives the text as styled, for instance in
  // capitals.
  await expect(page.getByTestId('productName').last()).toHaveText(new RegExp(name, 'i'));
});
