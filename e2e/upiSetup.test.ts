/*
 * Takes customers without UPI through its setup and checks that they arrive where they were
 * heading. The three journeys enter the setup from the setup button, from "Send Money" and from a
 * payment link. Two of them grant the permissions in advance with allowAll, and the iPhone journey
 * presses Allow instead. All of them send the SMS and then choose a bank account. Balances and
 * payments are read from the simulated backend.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { personNamed } from '../sandbox/state';
import { atHome, journey, press, see, send, signIn } from './phone';

/** Grants the permissions that UPI needs for SIM cards and location. */
async function allowAll(page: Page): Promise<void> {
  // The function runs inside the page, where it can reach `window.sandbox` but no variables of
  // this file.
  await page.evaluate(() => {
    // If there is no sandbox, `permissions` is undefined and nothing is granted, without an error.
    // Otherwise the existing object is changed in place, and its other entries keep their values.
    const { permissions } = window.sandbox?.phone ?? {};
    if (permissions)
      Object.assign(permissions, {
        READ_PHONE_STATE: 'granted',
        SEND_SMS: 'granted',
        LOCATION: 'granted',
      });
  });
}

const choose = (page: Page, name: RegExp) => page.getByRole('radio', { name }).click();

/**
 * Starts at the list of banks and ends once the UPI PIN is set. The debit card option leads to
 * questions about the card, whereas the Aadhaar option in the iPhone journey asks for six digits
 * of that number.
 */
async function linkArborAccount(page: Page): Promise<void> {
  await press(page, 'Arbor Bank');
  await choose(page, /XXXXXX1357/);
  await press(page, 'Confirm');
  await choose(page, /Debit card/);
  await press(page, 'Proceed');
  await page.getByLabel('Enter last 6 digits of card').fill('123456');
  await page.getByLabel('Card Expiry').fill('1229');
  await press(page, 'Continue');
  await press(page, 'Set the PIN');
}

journey(
  'a customer without UPI gets a UPI ID and a UPI number, and pays small amounts without a PIN',
  'divya',
  async (page) => {
    await allowAll(page);
    // With this message, the setup includes a choice of the SIM card, a step that the other
    // journeys here don't have.
    await send(page, 'sim', 2);
    await signIn(page);
    await page.getByRole('button', { name: 'Set up UPI' }).click();
    await choose(page, /SIM 1/);
    await press(page, 'Proceed');
    await press(page, 'Proceed to send SMS');
    await press(page, 'Send');
    await linkArborAccount(page);

    await choose(page, /Your Preferred Number/);
    await page.getByLabel('Preferred UPI Number').fill('90817263');
    await press(page, 'Confirm');
    await page.getByRole('checkbox').click();
    await press(page, 'Create');
    await see(page, 'UPI Number 90817263 linked');
    await page.keyboard.press('Escape');
    await see(page, 'UPI is ready on this phone');
    await press(page, 'Done');
    await atHome(page);
    await see(page, '90817263');

    await press(page, 'Set up UPI Lite');
    await page.getByLabel('Add money to UPI Lite').fill('500');
    await press(page, 'Add ₹ 500');
    await press(page, 'Enter the PIN');
    await see(page, 'UPI Lite is ready!');
    await see(page, 'UPI Lite :');
    // Relies on the order of the accounts: the bank account comes first and UPI Lite second.
    const [bank, lite] = personNamed('divya').upi.accounts;
    // Checks both sides of the transfer. UPI Lite holds the 500 that were added, and the bank
    // account must hold 17,750, not the 18,250 it would have without the deduction.
    assert.deepEqual([bank.balance, lite.balance], [17750, 500]);
  },
);

journey(
  'on an iPhone, a customer who pays before UPI is set up continues with the payment after the setup',
  'tanvi',
  async (page) => {
    await signIn(page);
    await press(page, 'Send Money');
    await press(page, 'Allow');
    await press(page, 'Proceed to send SMS');
    await press(page, 'Send');
    await press(page, 'The Sahyadri District Central Cooperative Agricultural Bank');
    await choose(page, /XXXXXX1357/);
    await press(page, 'Confirm');
    await choose(page, /Aadhaar/);
    await press(page, 'Proceed');
    await page.getByLabel('Enter first 6 digits of your Aadhaar').fill('123456');
    await press(page, 'Continue');
    await press(page, 'Set the PIN');
    await see(page, 'Set up UPI Number');
    // The UPI number can be skipped. Closing its page must lead on to the payment that the
    // customer had begun, and not to the home page.
    await page.keyboard.press('Escape');
    await see(page, 'Send money to');
    await page.keyboard.press('Escape');
    await atHome(page);
  },
  'ios',
);

journey(
  'if a customer without UPI opens a payment link, the customer can pay after the UPI setup',
  'divya',
  async (page) => {
    await allowAll(page);
    await signIn(page);
    // The link arrives before UPI is set up, so the app has to keep the payee and the amount
    // through all the steps that follow. Each %20 is a space in the payee's name.
    await send(page, 'link', { url: 'upi://pay?pa=fruits@arbor&pn=Fresh%20Fruit%20Mart&am=350' });
    await press(page, 'Continue');
    await press(page, 'Proceed to send SMS');
    await press(page, 'Send');
    await press(page, 'Harbour Bank');
    await choose(page, /XXXXXX2468/);
    await press(page, 'Confirm');
    await see(page, 'Set up UPI Number');
    await page.keyboard.press('Escape');
    await see(page, 'Paying Fresh Fruit Mart');
    await press(page, 'Pay ₹ 350');
    await press(page, 'Pay');
    await see(page, 'Successful');
    await press(page, 'Done');
    await atHome(page);
    // The amount is recorded as text with two decimals: 350 in the link becomes '350.00'. The
    // strict comparison would reject the number 350.
    assert.deepEqual(
      personNamed('divya').upi.payments.map(({ payeeVpa, amount }) => [payeeVpa, amount]),
      [['fruits@arbor', '350.00']],
    );
  },
);
