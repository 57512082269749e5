import assert from 'node:assert/strict';
import { olderLedger } from '../sandbox/answers/olderUpi';
import { personNamed } from '../sandbox/state';
import { journey, open, press, see, send, signIn } from './phone';

journey('the older UPI: an ID is made, a code is paid and a request answered', 'gulab', async (page) => {
  await signIn(page);
  await page.evaluate(() => {
    const { permissions } = window.sandbox?.phone ?? {};
    if (permissions) Object.assign(permissions, { READ_PHONE_STATE: 'granted', CAMERA: 'granted' });
  });
  await open(page, 'UpiLandingPage');
  await page.getByRole('button', { name: /Create your UPI ID/ }).click();
  await page.getByRole('radio').first().click();
  await press(page, 'Next');
  await see(page, 'UPI ID : gulab@qvold');
  await press(page, 'Next');

  await press(page, 'Scan a QR code');
  await see(page, 'Scan any QR');
  await send(page, 'code', 'upi://pay?pa=fruits@arbor&am=350');
  await press(page, 'Pay ₹ 350.00');
  await see(page, 'Success');
  await press(page, 'Done');

  await page
    .getByRole('button', { name: /Ravi Kumar/ })
    .first()
    .click();
  await press(page, 'Approve');
  await see(page, 'Success');
  assert.deepEqual(olderLedger(personNamed('gulab')), [
    { payeeVpa: 'fruits@arbor', amount: '350.00' },
    { payeeVpa: 'ravi@arbor', amount: '250.00' },
  ]);
});
