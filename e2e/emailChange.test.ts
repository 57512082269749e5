/*
 * Replaces the registered email ID after checking a code and the PAN, each entered wrongly once,
 * and then logs in with the new address.
 */
import { journey, press, see } from './phone';
import { bindSim, verifyWithGoogle } from './signUp';

journey('a new email ID replaces the registered one and can be used to log in', 'meera', async (page) => {
  const NEW = 'somebody.else@example.com';
  await bindSim(page, '9876500005');
  await press(page, 'Change');
  for (const field of ['New email ID', 'Enter email ID again']) await page.getByLabel(field).fill(NEW);
  await press(page, 'Confirm');

  const code = page.getByLabel('OTP sent to your email ID');
  await code.fill('1111');
  await see(page, 'Please enter the correct OTP');
  await code.fill('1234');

  const pan = page.getByLabel('Enter your PAN');
  // Differs from the accepted PAN only in the last letter. Both are typed in lower case, so the
  // app has to accept small letters.
  await pan.fill('abcpn5678k');
  await press(page, 'Confirm');
  await see(page, 'Please enter correct PAN number');
  await pan.fill('abcpn5678j');
  await press(page, 'Confirm');
  await press(page, 'Okay');

  await see(page, 'so***@example.com');
  await verifyWithGoogle(page, NEW);
});
