/*
 * Checks how a farmer signs in and stays signed in: by OTP or SMS, through failures of the network
 * or the service, and after her session has expired. The tests tell the service how to misbehave
 * before the tap that sends the request, and read its OTPs and its record of calls to see what
 * really reached it. The last two also follow what the browser stores, such as a text being
 * written or an unclear payment, across expiry and restarts.
 */
import {
  askForOtp,
  expect,
  knownFarmer,
  sendFromOutside,
  signIn,
  startSignedIn,
  storeSession,
  takePictures,
  test,
  type Service,
} from './journey';

const newFarmer = '7012345678';

/**
 * Matches by a part of the path and counts refused calls as well, so a needless repetition shows
 * up even when it failed.
 */
const countCalls = async (service: Service, path: string) =>
  (await service.calls()).filter((call) => call.path.includes(path)).length;

/**
 * Takes each digit as an index into the Telugu ones, so 12 becomes ౧౨. Other characters, such as a
 * plus sign or a space, stay as they are.
 */
const inTeluguDigits = (text: string) =>
  text.replace(/\d/g, (digit) => '౦౧౨౩౪౫౬౭౮౯'.charAt(+digit));

const savesCrops = 'update-user-crops';

test('a new farmer signs in in Telugu and stays signed in', async ({ page, service }) => {
  await signIn(page, service, newFarmer, 'te');
  await expect(page.getByText('హోమ్')).toBeVisible();
  // Exactly one: her choice of crops must be neither lost nor sent twice.
  expect(await countCalls(service, savesCrops)).toBe(1);

  await page.reload();
  await expect(page.getByText('హోమ్')).toBeVisible();
});

test('a known farmer keeps her crops, also when another OTP could not be sent', async ({
  page,
  service,
}) => {
  // Shortens the wait before another OTP can be asked for, so that the test can soon press the
  // button.
  await service.configure({ appConfig: { additionalSettings: { resendOtpSecs: 1 } } });
  await askForOtp(page, knownFarmer);
  // Read before the failed resend, because this first OTP has to stay valid after it.
  const otp = await service.otp(knownFarmer);
  await service.misbehave({ path: 'send-otp', status: 500, times: 1 });
  await page.getByTestId('resendOtp').click();
  await expect(page.getByText(/Facing an issue in sending OTP/)).toBeVisible();

  await page.getByTestId('otp').fill(otp);
  await page.getByTestId('login').click();
  await expect(page.getByLabel('homeTab')).toBeVisible();
  // A save here would write over the crops that she already has.
  expect(await countCalls(service, savesCrops)).toBe(0);
});

test('wrong and expired OTPs are told, and the right one still works', async ({
  page,
  service,
}) => {
  await askForOtp(page, knownFarmer, 'te');
  const refusal = page.getByText(/ఈ ఓటీపీ తప్పు/);
  // Pressed with nothing typed, which has a message of its own and not the refusal that a wrong
  // OTP gets.
  await page.getByTestId('login').click();
  await expect(page.getByText('దయచేసి సరైన ఓటీపీ రాయండి')).toBeVisible();

  const otp = await service.otp(knownFarmer);
  // Wrong in any case: 1111 is typed unless that happens to be the real OTP, and then 2222.
  await page.getByTestId('otp').fill(otp === '1111' ? '2222' : '1111');
  await page.getByTestId('login').click();
  await expect(refusal).toBeVisible();

  await page.getByTestId('otp').fill(inTeluguDigits(otp));
  // Typing alone has to clear the refusal, before login is pressed again. Otherwise the next check
  // could see the old message.
  await expect(refusal).toBeHidden();
  // A negative lifetime makes the right OTP count as expired. With 300 seconds the same OTP, still
  // in the field, is accepted, so expiry was the only reason for the refusal.
  await service.configure({ otpSeconds: -1 });
  await page.getByTestId('login').click();
  await expect(refusal).toBeVisible();

  await service.configure({ otpSeconds: 300 });
  await page.getByTestId('login').click();
  await expect(page.getByLabel('homeTab')).toBeVisible();
});

test('without a connection or a service the number stays, and the next try works', async ({
  page,
  context,
  service,
}) => {
  await page.goto('/');
  await page.getByTestId('en').click();
  // Country code, space, leading zero and Telugu digits all have to go: +91 09876543210 must end
  // up as the ten digits 9876543210.
  await page.getByTestId('mobileNo').fill(inTeluguDigits(`+91 0${knownFarmer}`));
  await expect(page.getByTestId('mobileNo')).toHaveValue(knownFarmer);
  const failure = page.getByText(/Facing an issue in sending OTP/);

  await context.setOffline(true);
  await page.getByTestId('sendOtp').click();
  await expect(failure).toBeVisible();
  await context.setOffline(false);
  // No tap comes in between: the message has to leave by itself once the connection is back.
  await expect(failure).toBeHidden();

  // Given without a number of times, so it lasts until the service is told to behave.
  await service.misbehave({ path: 'send-otp', drop: true });
  await page.getByTestId('sendOtp').click();
  await expect(failure).toBeVisible();
  await service.behave();

  await page.getByTestId('sendOtp').click();
  await expect(page.getByTestId('otp')).toBeVisible();
});

test('the SMS signs a known farmer in, once, and a failed last step is repeated alone', async ({
  page,
  service,
}) => {
  // The delay keeps the first verification running while the same SMS arrives again. The second
  // one must not start another.
  await service.misbehave({ path: 'verify-otp', delayMs: 800 });
  await service.misbehave({ path: 'get-user-by-Id', status: 500, times: 1 });
  await askForOtp(page, knownFarmer);
  const otp = await service.otp(knownFarmer);
  const sms = `${otp} is your OTP\nbrowser0000`;
  await sendFromOutside(page, 'receiveSms', sms);
  await sendFromOutside(page, 'receiveSms', sms);
  await expect(page.getByText(/Not able to update/)).toBeVisible();

  // The OTP has already been verified, and only fetching the user failed. This tap has to repeat
  // that step alone, which is why a single verify-otp is counted below.
  await page.getByTestId('login').click();
  await expect(page.getByLabel('homeTab')).toBeVisible();
  expect(await countCalls(service, 'verify-otp')).toBe(1);
});

test('where the OTP is not waited for, a running verification comes first', async ({
  page,
  service,
}) => {
  await service.configure({
    appConfig: { additionalSettings: { temporaryLoginEnabledV2: true, resendOtpSecs: 2 } },
  });
  // The 2 seconds until a resend run out before this answer comes after 2.5. The login without an
  // OTP must still wait for it, so the refusal of 0000 (400) is recorded first and verify-non-otp
  // (200) second.
  await service.misbehave({ path: 'verify-otp', delayMs: 2500 });
  await askForOtp(page, knownFarmer);
  await page.getByTestId('otp').fill('0000');
  await page.getByTestId('login').click();
  await expect(page.getByLabel('homeTab')).toBeVisible();
  const ways = (await service.calls()).filter(({ path }) => /verify-(non-)?otp/.test(path));
  expect(ways.map(({ path, status }) => [path.split('/').pop(), status])).toEqual([
    ['verify-otp', 400],
    ['verify-non-otp', 200],
  ]);
});

test('who goes back during her sign-in is not signed in with the number that she has left', async ({
  page,
  service,
}) => {
  // Keeps the answer for the first number on its way while she goes back and enters another.
  await service.misbehave({ path: 'verify-otp', delayMs: 1500, times: 1 });
  await askForOtp(page, knownFarmer);
  await page.getByTestId('otp').fill(await service.otp(knownFarmer));
  await page.getByTestId('login').click();
  await page.goBack();
  await page.getByTestId('mobileNo').filter({ visible: true }).fill(newFarmer);
  await page.getByTestId('sendOtp').click();
  await expect(page.getByTestId('otp')).toBeVisible();
  // Outlasts the late answer, so that it would have done its harm before the second OTP is typed.
  await page.waitForTimeout(1500);

  await page.getByTestId('otp').fill(await service.otp(newFarmer));
  await page.getByTestId('login').click();
  await expect(page.getByLabel('homeTab')).toBeVisible();
  // The known farmer has crops and the new one has none, so this text tells whose account is open.
  await expect(page.getByText('No Crops Selected')).toBeVisible();
});

test('of two languages tapped quickly the later one counts, whichever comes first', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByTestId('te').waitFor();
  // The first script asked for after Telugu is tapped is held for a second, while later ones pass,
  // so Hindi can come first. The 300 ms after it give the late script time to take effect, which
  // it must not.
  const slow = new Promise((done) => setTimeout(done, 1000));
  await page.route(/\.js/, (route) => slow.then(() => route.continue()), { times: 1 });
  await page.getByTestId('te').click();
  await page.getByTestId('hi').click();
  await expect(page.getByTestId('sendOtp')).toHaveText('OTP भेजें');
  await slow;
  await page.waitForTimeout(300);
  await page.goBack();
  await expect(page.getByTestId('hi')).toBeChecked();
});

test('an expired session ends at the language screen and keeps what she was writing for her alone', async ({
  page,
  service,
}) => {
  // Installed before the app loads, so that the app's timers follow the clock that is moved
  // forward later.
  await page.clock.install();
  await startSignedIn(page, service, knownFarmer, 'te');
  const openProfile = () => sendFromOutside(page, 'openScreen', 'UserProfileEdit');
  const description = page.getByTestId('description');
  await openProfile();
  await description.fill('Okra and beans');
  // Jumps past the end of the session while her text is written but not saved.
  await page.clock.fastForward('25:00:00');
  await expect(page.getByTestId('te')).toBeVisible();
  await page.clock.resume();

  await signIn(page, service);
  await openProfile();
  await expect(description).toHaveValue('Okra and beans');

  await storeSession(page, service, knownFarmer, 'te', -1000);
  await signIn(page, service, newFarmer);
  await openProfile();
  await expect(description).toHaveValue('');
  const stored = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
  // Polls because the stored copy may go a little later than the field empties. The whole storage
  // is searched, so the text may not remain under any key.
  await expect.poll(stored).not.toContain('Okra and beans');
});

test('what fails outside of the screens ends neither the app nor her session, and no button takes what is hers', async ({
  page,
  service,
}) => {
  await startSignedIn(page, service);
  const home = page.getByLabel('homeTab');
  const cart = page.getByTestId('homeCart');
  const restart = page.getByTestId('restart');
  await expect(cart).toBeVisible();

  // A count that can't be drawn.
  await service.misbehave({ path: 'get-user-notifications-count', status: 500 });
  // A page on the same address that does not run the app: its storage can be changed here without
  // the running app writing over it.
  await page.goto(`${service.address}/control/calls`);
  await page.evaluate(() => {
    // An object stands where a number is expected, so drawing it fails. As the service's own count
    // fails too, no good value replaces it.
    const alerts = JSON.stringify({ alertsCount: { notificationsCount: { few: 3 } } });
    localStorage.setItem('store:persist:root', JSON.stringify({ alerts }));
    // Planted to be looked for at the end: no restart may remove the trace of a payment that is
    // still unclear.
    const unsureGoods = JSON.stringify(['paid for?']);
    localStorage.setItem('store:persist:orderTracking', JSON.stringify({ unsureGoods }));
  });
  await page.goto('/');
  await expect(home).toBeVisible();
  await expect(cart).toBeHidden();
  await expect(restart).toBeHidden();

  // A screen whose title needs what it isn't given. The second restart also takes the count away.
  for (const cartAfter of [0, 1]) {
    await sendFromOutside(page, 'openScreen', 'Browser');
    await expect(restart).toBeVisible();
    await takePictures(page, 'restart');
    await restart.click();
    await expect(home).toBeVisible();
    // The first restart leaves the broken count, so the cart stays away (0); the second clears it
    // and the cart is back (1).
    await expect(cart).toHaveCount(cartAfter);
  }

  // A button that fails whenever she presses it, and goes on failing.
  for (let press = 0; press < 3; press++) {
    await cart.evaluate((button) =>
      button.addEventListener('click', () => {
        // Throws from a timer, outside of any drawing and of the click itself, and repeats so that
        // one caught error is not the end of it.
        setInterval(() => {
          throw new Error('Broken');
        }, 50);
      }),
    );
    await cart.click();
    await restart.click();
    await expect(home).toBeVisible();
  }
  const payment = await page.evaluate(() => localStorage.getItem('store:persist:orderTracking'));
  expect(payment).toContain('paid for?');
});
