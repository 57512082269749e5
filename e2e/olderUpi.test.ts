/*
 * Takes one customer through the older UPI service: registration from a link, a scanned payment, a
 * payment to a typed UPI ID and an approved collect request. Each payment must end up in the
 * sandbox's ledger, which is compared as a whole at the end.
 */
import assert from 'node:assert/strict';
import { olderLedger } from '../sandbox/answers/olderUpi';
import { personNamed } from '../sandbox/state';
import { journey, press, see, send, showCode, signIn } from './phone';

const host = 'https://link.quorvel.example';
const toUpi = `${host}/?redirectType=SCREEN&redirectValue=UpiLandingPage`;

journey(
  'in the older UPI service, a customer creates a UPI ID, pays two payees and answers a collect request',
  'gulab',
  async (page) => {
    const tap = (name: RegExp) => page.getByRole('button', { name }).first().click();
    await signIn(page);
    // The inner address has a query string of its own. Unless it is encoded, its & would end the
    // link parameter, and redirectValue would belong to the outer address.
    await send(page, 'link', { url: `${host}/?link=${encodeURIComponent(toUpi)}` });
    await tap(/Create your UPI ID/);
    for (let permission = 0; permission < 2; permission++) await press(page, 'Allow');
    await page.getByRole('radio').first().click();
    await press(page, 'Next');
    await see(page, 'UPI ID : gulab@qvold');
    await press(page, 'Next');

    await press(page, 'Scan a QR code');
    await press(page, 'Allow');
    await see(page, 'Scan any QR');
    // The code carries am=350, so the customer goes straight to Pay ₹ 350.00 without typing an
    // amount.
    await showCode(page, 'upi://pay?pa=raga@arbor&am=350');
    await press(page, 'Pay ₹ 350.00');
    await see(page, 'Success');
    await press(page, 'Done');

    await press(page, 'Scan a QR code');
    await press(page, 'Enter UPI ID');
    await page.getByRole('textbox', { name: 'UPI ID' }).fill('ravi@arbor');
    await press(page, 'Next');
    await page.getByLabel('Amount').fill('20');
    await press(page, 'Pay ₹ 20');
    await see(page, 'Success');
    await press(page, 'Done');

    await tap(/Ravi Kumar/);
    await press(page, 'Approve');
    await see(page, 'Success');
    // The entries are in the order of payment. The 250.00 is the collect request that was
    // approved, and the typed 20 is stored as 20.00.
    assert.deepEqual(olderLedger(personNamed('gulab')), [
      { payeeVpa: 'raga@arbor', amount: '350.00' },
      { payeeVpa: 'ravi@arbor', amount: '20.00' },
      { payeeVpa: 'ravi@arbor', amount: '250.00' },
    ]);
  },
);
