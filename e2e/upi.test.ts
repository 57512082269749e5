/*
 * Tests UPI in three situations: a payment disturbed by a collect request and a lost connection, a
 * failed loading of the UPI data, and a customer whose home page is the UPI page. The journeys
 * work through the screen, while `send` brings in a push message from outside and planAnswer makes
 * a request fail. Payments are counted in the simulated backend, because a payment made twice
 * might not show on the page.
 */
import assert from 'node:assert/strict';
import { journal, planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { atHome, enterPin, journey, press, see, send, signIn, waitForRoute } from './phone';

/**
 * Each value in `data` is a string, so the nested notification is passed as JSON text.
 */
const push = {
  messageId: 'm1',
  data: {
    redirectionType: 'UPI',
    redirectionValue: 'COLLECT_TRANSACTION',
    notifee: JSON.stringify({ id: 'n1', title: 'Ravi asks for ₹ 250', body: 'Lunch' }),
  },
};

journey(
  'a customer checks the bank balance and makes a UPI payment, despite a collect request and a lost connection',
  'asha',
  async (page) => {
    await signIn(page);
    await see(page, 'asha@qv');
    await press(page, 'Check Balance');
    await page.getByRole('button', { name: /Harbour Bank/ }).click();
    await see(page, 'Enter UPI PIN');
    // The app handles the message only after the payment SDK has finished the balance check.
    const isRead = send(page, 'push', { ...push, where: 'front' });
    await press(page, 'Enter the PIN');
    await isRead;
    await see(page, '845');
    await press(page, 'Done');
    await press(page, 'Clear');

    await page.getByRole('button', { name: 'Scan QR', exact: true }).last().click();
    await press(page, 'Fresh Fruit Mart');
    await press(page, 'Lose the connection');
    await see(page, 'Pending');
    // Nothing is pressed between the two texts, so the app has to learn the result by itself.
    await see(page, 'Successful');
    await press(page, 'Done');
    await atHome(page);
    assert.equal(personNamed('asha').upi.payments.length, 1);
  },
);

journey(
  'if the customer’s UPI data couldn’t be loaded, the app loads the data again when the customer returns to the home tab',
  'asha',
  async (page) => {
    // Planned before the login, because the app requests the UPI data after it.
    planAnswer({ key: 'upiSessionToken', status: 500 });
    await signIn(page);
    await see(page, 'Hello, Asha');
    // Gives the app time for a second request of its own. The checks below don't wait, so without
    // this pause they could pass too early.
    await page.waitForTimeout(1500);
    assert.equal(await page.getByText('asha@qv').count(), 0);
    assert.equal(journal('upiSessionToken').length, 1);
    await page.getByRole('tab', { name: 'Service' }).click();
    // Waits until the page has changed, because the app ignores a tab if another tab is pressed immediately afterwards.
    await waitForRoute(page, 'PrimaryControls');
    await page.getByRole('tab', { name: 'Home' }).click();
    await see(page, 'asha@qv');
  },
);

journey(
  'a customer who uses only UPI pays from the UPI home page and returns there',
  'priya',
  async (page) => {
    await enterPin(page);
    await see(page, 'priya@qv');
    await press(page, 'Send Money');
    await press(page, 'Ravi Kumar');
    await press(page, 'Pay');
    await see(page, 'Successful');
    await press(page, 'Done');
    await waitForRoute(page, 'OpenDashboard');

    await press(page, 'Send Money');
    await see(page, 'Send money to');
    await page.keyboard.press('Escape');
    await waitForRoute(page, 'OpenDashboard');
    // Leaving the second "Send Money" must not add a payment.
    assert.equal(personNamed('priya').upi.payments.length, 1);
  },
);
