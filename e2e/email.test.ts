/*
 * Three customers sign up or log in, each with another way to prove their email ID: a link by
 * email, a Yahoo account and a Google account. Each test binds the SIM first, proves the email ID,
 * sets the PIN and then checks which page the app opens for this customer.
 */
import { journey, press, see, waitForRoute } from './phone';
import { bindSim, setPin, verifyWithGoogle } from './signUp';

journey(
  'a customer whose Google account is refused can log in with a link by email, and sees the card offer',
  'rohan',
  async (page) => {
    await bindSim(page, '9876500004');
    await see(page, 'ro***@example.com');
    await press(page, 'Continue with Google');
    // This account doesn't belong to the masked email ID shown before, so the app has to refuse it
    // and offer another way.
    await press(page, 'somebody.else@example.com');
    await see(page, 'Mismatch in Email ID');
    await press(page, 'Switch');

    await press(page, 'Get a login link by email');
    await page.getByLabel('Email ID').fill('rohan.deshpande@example.com');
    await press(page, 'Continue');
    await press(page, 'Open the link');
    await setPin(page);
    await waitForRoute(page, 'DirectOfferScreen');
  },
);

journey('an invited family member logs in with a Yahoo account', 'arjun', async (page) => {
  await bindSim(page, '9876500007');
  await press(page, 'Continue with Yahoo');
  await press(page, 'arjun.rao@example.com');
  await setPin(page);
  await waitForRoute(page, 'FamilyOfferScreen');
});

journey(
  'a customer of the partner app for credit scores signs up and sees the status of the card application',
  'deepak',
  async (page) => {
    await bindSim(page, '9876500006');
    await press(page, 'Start Application');
    await verifyWithGoogle(page, 'deepak.yadav@example.com');
    await setPin(page);
    await waitForRoute(page, 'ApplicationStatus');
  },
);
