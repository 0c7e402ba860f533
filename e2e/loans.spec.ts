/*
 * Fills in the gold loan and crop loan forms as a farmer would and follows each to its reference
 * number. Both are reached by a push that opens the list of loans; openLoan signs in first, and
 * openForm alone leads back to a form that another push has closed. On the way the tests check
 * refused input, an answer that comes after the form was closed, and that what was written
 * outlives the form without being stored on disk.
 */
import { expect, sendFromOutside, startSignedIn, test, type Page, type Service } from './journey';

async function openLoan(page: Page, service: Service, name: string) {
  await startSignedIn(page, service);
  await openForm(page, name);
}

/**
 * Returns only when the form is drawn, so that callers can fill it at once. The exact name keeps
 * other labels that merely contain it from matching.
 */
async function openForm(page: Page, name: string) {
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'hdfcloans' });
  await page.getByLabel(name, { exact: true }).click();
  await expect(page.getByTestId('submitBtn')).toBeAttached();
}

/**
 * all() does not wait: it takes the boxes that are there now, so the form must already be drawn. A
 * click turns a box over, so this is called once for each opening of a form.
 */
const giveConsents = async (page: Page) => {
  for (const box of await page.getByTestId('checkbox').all()) await box.click();
};

test('asks for a gold loan: a refused pincode, no number as amount, then a reference', async ({
  page,
  service,
}) => {
  await openLoan(page, service, 'Gold Loan');
  await page.getByTestId('pinCode').fill('999999');
  await expect(page.getByText('No branch details found')).toBeVisible();
  // The refused pincode brings no branch, so its details are written by hand.
  await page.getByTestId('state').fill('Telangana');
  await page.getByTestId('city').fill('Wyra');
  await page.getByTestId('district').fill('Khammam');
  await page.getByTestId('branchName').fill('Wyra');
  await page.getByTestId('goldWeight').fill('25.5');
  // A lone decimal point is text but no number. It has to be refused like an amount below 25000,
  // not sent on.
  await page.getByTestId('loanAmountRequired').fill('.');
  await giveConsents(page);
  await page.getByTestId('submitBtn').click();
  await expect(page.getByText('Loan Amount cannot be less than Rs. 25000')).toBeVisible();

  // With the amount put right, the pincode is what remains to be refused: 999999 is still in the
  // form.
  await page.getByTestId('loanAmountRequired').fill('100000');
  await page.getByTestId('submitBtn').click();
  await expect(page.getByText('No branch lends at pincode 999999')).toBeVisible();

  // The branch found for this pincode replaces the 'Wyra' written by hand. Waiting for the new
  // name makes sure that the lookup is over before the form is sent.
  await page.getByTestId('pinCode').fill('507165');
  await expect(page.getByTestId('branchName')).toHaveValue('Wyra Main Branch');
  // A push closes the form, and it is opened again, before the answer is there.
  await service.misbehave({ path: 'submitLead', status: 500, delayMs: 2500, times: 1 });
  await page.getByTestId('submitBtn').click();
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'RavkoBazaarTab' });
  await expect(page.getByTestId('allAdsTab')).toBeVisible();
  await openForm(page, 'Gold Loan');
  // openForm has just found the button by its test id, yet none is called SUBMIT while the first
  // answer is out, so the request cannot be sent twice. The failure, held back for 2.5 seconds, is
  // then shown on the reopened form.
  await expect(page.getByRole('button', { name: 'SUBMIT' })).toHaveCount(0);
  await expect(page.getByText('Unable to submit the details')).toBeVisible();
  // Consents are given anew after the form was closed; the other fields are sent as they were
  // kept.
  await giveConsents(page);
  await page.getByTestId('submitBtn').click();
  await expect(
    page.getByText(/Gold Loan with reference no\. GL\d+ has been created/),
  ).toBeVisible();
  await page.getByTestId('Close').click();
  await expect(page.getByTestId('openAccount')).toBeVisible();
});

test('asks for a farm loan with a crop from the list', async ({ page, service }) => {
  await openLoan(page, service, 'Crop Loan');
  await page.getByTestId('reqLoanAmount').fill('50123');

  // A push takes the form away, and with it nothing that she has written, which no disk has seen.
  await sendFromOutside(page, 'clickMoEngagePush', { notificationType: 'RavkoBazaarTab' });
  await expect(page.getByTestId('allAdsTab')).toBeVisible();
  await openForm(page, 'Crop Loan');
  await expect(page.getByTestId('reqLoanAmount')).toHaveValue('50123');
  // The spread copies the stored entries into a plain object, so that the search covers all keys
  // and values. 50123 is unusual enough not to be found there by chance.
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('50123');

  await page.getByTestId('age').fill('42');
  await page.getByTestId('totalLandInAcres').fill('3');
  await page.getByTestId('cultivatedLandInAcres').fill('2.5');
  await page.getByRole('radio', { name: 'Yes' }).click();
  // Part of the name, in capitals, is enough for the list to offer cotton; the crop is then taken
  // from the list, not from the typed text.
  await page.getByTestId('cropType').fill('COTT');
  await page
    .getByRole('button', { name: /cotton/i })
    .first()
    .click();
  // What is still missing comes into sight.
  await page.getByTestId('firstName').scrollIntoViewIfNeeded();
  await page.getByTestId('submitBtn').click();
  await expect(page.getByText('Please accept the privacy policy')).toBeVisible();
  await expect(page.getByTestId('checkbox').first()).toBeInViewport();
  await giveConsents(page);
  await page.getByTestId('submitBtn').click();
  await expect(page.getByText(/Ravko Gold Card with reference no\. RGC\d+/)).toBeVisible();
});
