/*
 * Takes new customers through sign-up in a browser page, one journey for each outcome. Each
 * journey enters a mobile number for the SIM check and then confirms where the person ends up: at
 * the application status, back at the number form, or at a pointer to another app. The iPhone
 * journey writes out the number and SMS steps itself, while the others leave them to `bindSim`.
 */
import { journey, press, see, waitForRoute } from './phone';
import { bindSim, setPin, verifyWithGoogle } from './signUp';

journey('a new customer sees what the card offers and starts the application', 'kavya', async (page) => {
  await see(page, "It's Metal");
  // Apart from the country code, the space and the dash, this is the number that the iPhone
  // journey types as 9876500003, so the formatted spelling is covered too.
  await bindSim(page, '+91 98765-00003');
  await see(page, 'Verifying your SIM');
  await see(page, 'SIM Verification successful');
  await press(page, 'Start Application');
  await verifyWithGoogle(page, 'kavya.iyer@example.com');
  await setPin(page);
  await waitForRoute(page, 'ApplicationStatus');
});

journey(
  'on an iPhone, a new customer sends the SMS that verifies the number, and signs up with the Apple account’s email ID',
  'kavya',
  async (page) => {
    await press(page, 'Get Started');
    await page.getByLabel('Mobile number').fill('9876500003');
    for (const name of ['Continue', 'Proceed to send SMS', 'Send', 'Start Application']) {
      await press(page, name);
    }
    await press(page, 'Continue with Apple');
    for (const name of ['Continue', 'kavya.iyer@example.com', 'Share My Email']) await press(page, name);
    await setPin(page);
    await waitForRoute(page, 'ApplicationStatus');
  },
  'ios',
);

journey(
  'a customer who has no attempts left to verify the SIM card can enter another number',
  'gauri',
  async (page) => {
    await bindSim(page, '9876500013');
    await see(page, 'You have exceeded the maximum number of attempts');
    await press(page, 'Back');
    await see(page, 'What’s your mobile number?');
  },
);

journey(
  'if a new customer can’t apply for the card in this app, the app recommends the VynScore app',
  'sanjay',
  async (page) => {
    await bindSim(page, '9876500009');
    await see(page, 'To apply for Quorvel, just download the VynScore app');
  },
);
