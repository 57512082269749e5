import { journey, press, see } from './phone';

journey('somebody new gets to know the card and proves the number', 'kavya', async (page) => {
  await see(page, "It's Metal");
  await press(page, 'Get Started');
  await page.getByLabel('Mobile number').fill('+91 98765-00003');
  await press(page, 'Continue');
  await press(page, 'Proceed');
  await press(page, 'Allow');
  await see(page, 'make and manage phone calls');
  await press(page, 'Allow');
  await see(page, 'Verifying your SIM');
  await see(page, 'SIM Verification successful');
});
