/*
 * Takes loans through the application, the payment gateway's iframe and the pay-out, adding bank
 * accounts on the way. What the pages show is backed by book, which lists the loans that the
 * sandbox holds for a customer, so a double press or a broken connection that creates an extra
 * loan is noticed. chooseLoan is the short way through the application; the first journey takes
 * those steps itself to include a typed amount and a tenure from the longer list. The last journey
 * transfers a refund instead of a loan.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { loansOf } from '../sandbox/answers/loans';
import { planAnswer } from '../sandbox/journal';
import { isLoan } from '../sandbox/records/emi';
import { personNamed } from '../sandbox/state';
import { journey, open, press, pressInSheet, see, send, signIn, type, waitForRoute } from './phone';

/**
 * Locators on the page don't reach into an iframe, so the gateway's links need frameLocator. The
 * exact match keeps Confirm apart from “Confirm, but the account refuses it”.
 */
const onGateway = (page: Page, button: string) =>
  page.frameLocator('iframe').getByRole('link', { name: button, exact: true }).click();
const choose = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).click();
/**
 * Reduces each loan to a tuple, so that one comparison covers the number of loans, their order and
 * their outcome.
 */
const book = (name: string) =>
  loansOf(personNamed(name)).map(({ amount, category, tenure, bankUID, way }) => [
    amount,
    category,
    tenure,
    bankUID,
    way,
  ]);

/** Enters the amount, purpose and tenure of a loan. Ends on the page to choose a bank account. */
async function chooseLoan(page: Page, amount: string, tenure: string): Promise<void> {
  await choose(page, amount);
  await press(page, 'Select a category');
  await choose(page, 'Education');
  await pressInSheet(page, 'Proceed');
  // The sheet and the page below both have a Proceed button. The sheet must be gone before the
  // next press, which is meant for the page.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await press(page, 'Proceed');
  await choose(page, new RegExp(tenure));
  await press(page, 'Proceed');
  await pressInSheet(page, 'Proceed');
}

journey(
  'a loan is paid out once to a new bank account, and all pages show the loan',
  'asha',
  async (page) => {
    await signIn(page);
    await see(page, '₹ 1,37,499');
    await page.getByRole('tab', { name: 'Service' }).click();
    await press(page, 'Apply Now');
    await press(page, 'Skip');

    // The customer selects a suggested amount first, and then types another amount.
    await choose(page, '20,000');
    // The button's name includes the selected amount, so finding it also proves that 20,000 was
    // taken over.
    await page.getByRole('button', { name: 'Amount ₹ 20,000' }).click();
    // The anchors keep this from matching longer names such as “Amount ₹ 20,000”.
    await type(page, /^Amount$/, '30,000');
    await pressInSheet(page, 'Continue');
    await press(page, 'Select a category');
    await choose(page, 'Travel');
    await pressInSheet(page, 'Proceed');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await press(page, 'Proceed');
    await press(page, 'More Options');
    await page.getByRole('dialog').getByRole('radio', { name: '18 months' }).click();
    await press(page, 'Choose 18 months');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await press(page, 'Proceed');
    await see(page, '₹ 600');
    await pressInSheet(page, 'Proceed');

    await press(page, 'Add a new account');
    await page.getByRole('button', { name: /^UPI ID/ }).click();
    await type(page, 'Enter UPI ID', 'asha.rao@qv');
    await press(page, 'Continue');
    await see(page, 'UPI ID verified');
    await press(page, 'Continue');
    await choose(page, /asha.rao@qv/);
    await press(page, 'Proceed');

    // The delay keeps the first request open while the second click of the double click arrives,
    // which is when a second loan could be created.
    planAnswer({ key: 'createPlccIntent', delayMs: 400 });
    await page.getByRole('button', { name: 'Confirm' }).dblclick();
    await onGateway(page, 'Cancel');
    await press(page, 'Confirm');
    await onGateway(page, 'Confirm');
    await see(page, 'Transfer Initiated Successfully');
    // The newest loan comes first, so the application that was cancelled on the gateway is the
    // second entry. The double click and the later press on Confirm add up to two loans, not
    // three.
    assert.deepEqual(book('asha'), [
      [30000, 'Travel', 18, 'ba-4', 'paid'],
      [30000, 'Travel', 18, 'ba-4', 'refused'],
    ]);

    // The back button skips the pages of the completed loan application.
    await page.keyboard.press('Escape');
    await waitForRoute(page, 'MyLoanDashboard');
    await see(page, 'EMI Created');
    await page.getByRole('button', { name: /^Travel/ }).click();
    await press(page, 'Foreclose loan');
    await press(page, 'Foreclose');
    await pressInSheet(page, 'Confirm');
    await see(page, 'Foreclosed Successfully');
    await press(page, 'Got it');
    await see(page, 'FORECLOSED');
    await see(page, 'EMI Foreclosed');
    const [loan] = personNamed('asha').emis.filter(isLoan);
    // The stored fee must match the ₹ 600 that the customer saw before confirming.
    assert.equal(loan.fee, 600);
    await open(page, 'HomeScreen');
    await see(page, 'VynCash');
  },
);

journey(
  'if the connection breaks on the payment gateway’s page during a loan application, only one loan is created',
  'tara',
  async (page) => {
    await signIn(page);
    await open(page, 'StartLoanApplication');
    await chooseLoan(page, '1,00,000', '9 months');
    await choose(page, /State Bank/);
    await press(page, 'Proceed');
    await press(page, 'Confirm');
    // Makes sure that the gateway's page is open with this loan before the connection breaks.
    await page.frameLocator('iframe').getByText('Education').waitFor();
    await send(page, 'network', 'offline');
    await see(page, 'No Internet Connection');
    await send(page, 'network', 'online');
    await page.getByText('No Internet Connection').waitFor({ state: 'detached' });
    await onGateway(page, 'Confirm, but the account refuses it');
    await see(page, 'Uh oh!');
    await press(page, 'VynCash Dashboard');
    await see(page, 'Refund initiated');
    // A single entry shows that going offline and online again didn't start another loan. The
    // account's refusal ends as returned, not as refused, which is the mark of a cancelled loan.
    assert.deepEqual(book('tara'), [[100000, 'Education', 9, 'ba-3', 'returned']]);
  },
);

journey(
  'to transfer a refund to a bank account, the customer can add a new account first',
  'sudha',
  async (page) => {
    await signIn(page);
    await open(page, 'TransactionsDetails', { transactionId: '412300024006' });
    await press(page, 'Transfer to bank');
    await press(page, 'Add a new account');
    for (const field of ['Account Number', 'Re-enter Account Number']) {
      // The exact match is needed because “Account Number” is also part of “Re-enter Account
      // Number”. The digits are typed as key presses into the focused field, not set in one go as
      // fill would do.
      await page.getByLabel(field, { exact: true }).click();
      await page.keyboard.type('222233334444');
    }
    await type(page, 'IFSC', 'FDRL0001234');
    await press(page, 'Continue');
    await see(page, 'Bank account verified');
    await press(page, 'Continue');
    // The new account must be offered for the refund right after it was added.
    await choose(page, /Federal Bank/);
    await press(page, 'Confirm');
    await see(page, 'Transfer Request Received');
  },
);
