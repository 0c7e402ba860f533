/*
 * Tries the side menu by tap, by the browser's Back and by swipe. The closed menu stays in the
 * page, moved out of sight, so whether it is open is judged by its 'App Version' text being in the
 * viewport, not by its being present. Dialogs and sheets above it are checked for closing in the
 * right order.
 */
import { expect, startSignedIn, takePictures, test } from './journey';

test('a new farmer names herself in the side menu, looks at her orders and signs out', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service, '6000000001');
  // More than one screen in the page can have this button, so only the visible one is tapped.
  const openMenu = () => page.getByTestId('drawer').filter({ visible: true }).tap();

  await openMenu();
  await expect(page.getByText('App Version')).toBeInViewport();
  await takePictures(page, 'menu');
  await page.getByLabel('Edit Profile').tap();
  await page.getByTestId('nameDrawer').fill('Sita');
  await page.getByLabel('Save').tap();
  await expect(page.getByText('User profile updated successfully')).toBeVisible();
  await expect(page.getByText('Sita')).toBeVisible();
  await expect(page.getByLabel('Edit Profile')).toBeHidden();

  await page.getByText('My Orders').tap();
  await expect(page.getByText('No orders placed yet')).toBeVisible();
  await expect(page.getByText('App Version')).not.toBeInViewport();

  await page.getByTestId('homeTab').tap();
  await openMenu();
  await page.getByText('Sign Out').tap();
  await expect(page.getByText('Do you really want to sign out?')).toBeVisible();
  // The menu beneath the question has an entry of the same name; the last match is the button of
  // the question.
  await page.getByRole('button', { name: 'Sign Out' }).last().tap();
  await expect(page.getByText('Choose your Language')).toBeVisible();
});

test("the browser's Back does what the phone's does", async ({ page, service }) => {
  await startSignedIn(page, service);
  const openMenu = () => page.getByTestId('drawer').filter({ visible: true }).tap();
  const version = page.getByText('App Version');

  await openMenu();
  await page.getByText('Change Language').tap();
  await expect(page.getByTestId('change')).toBeVisible();
  // Back has to close what lies on top and stay in the app, not leave the page.
  await page.goBack();
  await expect(page.getByTestId('change')).toBeHidden();

  await openMenu();
  await page.getByText('Sign Out').tap();
  const question = page.getByText('Do you really want to sign out?');
  await expect(question).toBeVisible();
  // Only its buttons close it.
  await page.goBack();
  await expect(question).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).tap();
  await expect(version).toBeInViewport();
  // The Back that the question ignored must not have used up the menu's own step: one more Back
  // still closes the menu.
  await page.goBack();
  await expect(version).not.toBeInViewport();

  // On the first screen too, it is for what lies above.
  await page.getByTestId('userSupport').filter({ visible: true }).tap();
  const contacts = page.getByText('Contact us');
  await expect(contacts).toBeVisible();
  await page.goBack();
  await expect(contacts).toBeHidden();
  await expect(page.getByLabel('homeTab')).toBeVisible();
});

test('a finger from the edge pulls the menu in; one within the page moves the page alone', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  const version = page.getByText('App Version');
  await expect(version).toBeAttached();
  // Playwright's own touchscreen only taps, so the swipe is sent as raw touch events through the
  // DevTools protocol, which needs Chromium.
  const touch = await page.context().newCDPSession(page);
  const swipe = async (from: number, to: number) => {
    const put = (type: 'touchStart' | 'touchMove', x: number) =>
      touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 400 }] });
    await put('touchStart', from);
    // The finger moves in eight equal steps, as a real one would, not in one jump: from 10 to 250
    // it is at 40, 70, 100 and so on.
    for (let step = 1; step <= 8; step++) await put('touchMove', from + ((to - from) * step) / 8);
    // The end of a touch carries no points, since no finger is left on the screen.
    await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };

  // Starting at 150, well away from the edge, the same movement to the right must leave the menu
  // closed.
  await swipe(150, 330);
  // Put away, it is out of the keyboard's reach.
  await expect(page.locator('[inert]').filter({ has: version })).toHaveCount(1);
  await expect(version).not.toBeInViewport();
  await swipe(10, 250);
  await expect(version).toBeInViewport();
  // The open menu follows the finger back to the left and closes.
  await swipe(250, 60);
  await expect(version).not.toBeInViewport();
});
