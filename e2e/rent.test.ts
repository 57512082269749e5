/*
 * Pays rent through the app and checks the payments that the simulated backend has recorded. One
 * test walks a new customer through adding a landlord, with a restart after each step, and the
 * others cover the choice of the landlord and a payment whose result stays unknown for a while.
 * The tests act in the browser, but read and settle rents directly in the backend's state. `payAt`
 * decides on the payment page how a payment ends.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { landlordsOf } from '../sandbox/answers/landlords';
import { rentsOf, settleRent } from '../sandbox/answers/rentPayments';
import { forgetPlans, planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { atHome, journey, open, press, pressInSheet, see, signIn, type, waitForRoute } from './phone';

/**
 * The payment page is embedded in an iframe, so locators of the main page don't find its links.
 * The link's name selects the outcome, such as paid, cancelled or refused by the landlord's bank.
 */
const payAt = (page: Page, button: string) =>
  page.frameLocator('iframe').getByRole('link', { name: button, exact: true }).click();

/**
 * Also runs after each reload, because the customer then has to get past the login again.
 */
async function openRent(page: Page): Promise<void> {
  await press(page, 'Recognised');
  await atHome(page);
  await open(page, 'RentDashboard');
}

/** Restarts the app and opens the rent page. */
async function restartApp(page: Page): Promise<void> {
  await page.reload();
  await openRent(page);
}

journey(
  'a customer adds the first landlord and gets a rent receipt, even if the app restarts after each step',
  'vikram',
  async (page) => {
    await openRent(page);
    await see(page, 'Pay your rent with your card');
    await press(page, 'Add Landlord');
    await type(page, 'Monthly rent', '18,000.50');
    await page.getByRole('radio', { name: 'Home' }).click();
    await press(page, 'Next');
    await see(page, 'Add Address');

    await restartApp(page);
    await press(page, 'Resume');
    for (const [field, text] of [
      ['Flat No./House/Building', '12 Lake View'],
      ['Society/Street/Locality', 'MG Road'],
      ['Road/Area', 'Camp'],
      ['City', 'Pune'],
      ['State', 'Maharashtra'],
      ['Pincode', '411001'],
    ])
      await type(page, field, text);
    await press(page, 'Confirm');
    await see(page, 'Landlord’s PAN');

    await restartApp(page);
    await press(page, 'Resume');
    await type(page, 'Landlord’s Name', 'Ravi Kumar');
    await type(page, 'Landlord’s PAN', 'abcpk1234f');
    await type(page, 'Landlord’s Mobile Number', '9876511111');
    await press(page, 'Confirm');
    await see(page, 'Send Money to Landlord');

    await restartApp(page);
    await press(page, 'Resume');
    await press(page, 'To UPI ID');
    await type(page, 'Enter UPI ID', 'ravi@qv');
    await press(page, 'Continue');
    await see(page, 'It belongs to RAVI KUMAR.');
    await press(page, 'Continue');
    await waitForRoute(page, 'RentDashboard');

    await restartApp(page);
    await press(page, 'Resume');
    planAnswer({ key: 'createOrder', delayMs: 500 });
    // The answer to `createOrder` is delayed by half a second, so the second click comes while the
    // first order is still being created. The total is the rent plus 1.18%: 18,000.50 + 212.41 =
    // 18,212.91.
    await page.getByRole('button', { name: 'Pay ₹ 18,212.91' }).dblclick();
    await payAt(page, 'Pay');
    await see(page, 'We’re sending the money to your landlord.');
    // Compares the whole list, so a second rent created by the double click would fail the test.
    assert.deepEqual(
      rentsOf(personNamed('vikram')).map(({ recipientName, rentAmount, totalAmount, way }) => [
        recipientName,
        rentAmount,
        totalAmount,
        way,
      ]),
      [['Ravi Kumar', 18000.5, 18212.91, 'paid']],
    );

    await open(page, 'RentHistory');
    await page.getByRole('button', { name: /Ravi Kumar/ }).click();
    await see(page, 'Your rent has been paid to your landlord.');
    // Starts waiting for the new window before the press. If the wait started afterwards, the
    // window could open unnoticed.
    const [receipt] = await Promise.all([
      page.context().waitForEvent('page'),
      press(page, 'Download Receipt'),
    ]);
    await receipt.getByText(/^Receipt for R-/).waitFor();
  },
);

journey(
  'rent is paid to the landlord on the screen, even if the customer has opened another landlord before',
  'asha',
  async (page) => {
    const asha = personNamed('asha');
    await signIn(page);
    await open(page, 'RentDashboard');
    await press(page, 'Resume');
    await see(page, 'Landlord’s PAN');
    // Leaves the unfinished landlord, so that the app has to forget this one when the customer
    // pays another.
    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
    await press(page, 'Pay Now');
    await see(page, 'xxxx4321');
    await pressInSheet(page, 'Continue');
    await page.getByLabel('Rent', { exact: true }).fill('2500');
    await press(page, 'Pay ₹ 2,529.50');
    await payAt(page, 'Cancel');
    await page.getByLabel('Rent', { exact: true }).fill('3000');
    await press(page, 'Pay ₹ 3,035.40');
    await payAt(page, 'Pay, but the landlord’s bank refuses it');
    await see(page, 'Refund Initiated');
    // The newest rent comes first, so the refused transfer of 3,000 precedes the cancelled payment
    // of 2,500.
    const [paid, cancelled] = rentsOf(asha);
    assert.deepEqual(
      [paid, cancelled].map(({ landlordId, totalAmount, way }) => [landlordId, totalAmount, way]),
      [
        ['l-1', 3035.4, 'returned'],
        ['l-1', 2529.5, 'refused'],
      ],
    );
    // The payments went to `l-1`, and the unfinished landlord is still at the address step.
    assert.equal(landlordsOf(asha)[1].rentState, 'ADDRESS');
  },
);

journey(
  'rent is paid only once, even if the payment page closes before the result is known',
  'asha',
  async (page) => {
    const asha = personNamed('asha');
    const before = rentsOf(asha).length;
    const pay = async () => {
      await open(page, 'RentDashboard');
      await press(page, 'Pay Now');
      await pressInSheet(page, 'Continue');
      await press(page, 'Pay ₹ 18,212.40');
    };
    await signIn(page);
    await pay();
    // Once the payment page is visible, the order exists. Only then is the first entry of
    // `rentsOf` the rent that has to be settled below.
    await page.frameLocator('iframe').getByText('Cancel').waitFor();
    // The backend knows that the rent is paid, but the app can't find out, because its status
    // requests fail until `forgetPlans` is called.
    planAnswer({ key: 'rentPaymentStatus', status: 500, times: 1000 });
    settleRent(rentsOf(asha)[0].orderNo, 'paid');
    await open(page, 'HomeScreen');
    await atHome(page);

    await pay();
    await press(page, 'Wait');
    await open(page, 'HomeScreen');
    forgetPlans();
    await see(page, 'Your rent to Ravi Kumar, ₹ 18,212.40: paid');

    await pay();
    await see(page, 'You have already made this payment');
    await press(page, 'Done');
    // The customer tried to pay three times, but only one rent was added to the earlier ones.
    assert.equal(rentsOf(asha).length, before + 1);
  },
);
