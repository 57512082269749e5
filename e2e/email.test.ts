import type { Page } from 'playwright-core';
import { journey, press, see } from './phone';

async function bindSim(page: Page, mobile: string) {
  await press(page, 'Get Started');
  await page.getByLabel('Mobile number').fill(mobile);
  for (const name of ['Continue', 'Proceed', 'Allow', 'Allow']) await press(page, name);
}

journey('a wrong account is refused, and the mailed link signs in', 'rohan', async (page) => {
  await bindSim(page, '9876500004');
  await see(page, 'ro***@example.com');
  await press(page, 'Continue with Google');
  await press(page, 'somebody.else@example.com');
  await see(page, 'Mismatch in Email ID');
  await press(page, 'Switch');

  await press(page, 'Get a link by email');
  await page.getByLabel('Email ID').fill('rohan.deshpande@example.com');
  await press(page, 'Continue');
  await press(page, 'Open the link');
  await see(page, 'Set your app PIN');
});

journey('an invited family member signs in with a Yahoo account', 'arjun', async (page) => {
  await bindSim(page, '9876500007');
  await press(page, 'Continue with Yahoo');
  await press(page, 'arjun.rao@example.com');
  await see(page, 'Set your app PIN');
});
