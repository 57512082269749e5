/*
 * Changes card locks, payment types, limits and the card PIN through the app's pages, and compares
 * the switches with the sandbox's records. `control` finds a visible switch to press, and
 * `waitForSwitch` waits until the page shows the new state, after which a record can be read. The
 * same setting appears on several pages, so some journeys change it on one page and look for it on
 * another. The journal shows how many requests were sent, or that none were.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { controlsOf, limitsOf } from '../sandbox/records/cardControl';
import { personNamed } from '../sandbox/state';
import { atHome, enterPin, journey, open, press, see, signIn } from './phone';

/**
 * Switches that exist in the document but aren't visible are left out. If several visible ones
 * match, a click fails, so callers add `first()` where more than one card can have the switch.
 */
const control = (page: Page, name: string) =>
  page.getByRole('switch', { name, exact: true }).filter({ visible: true });
/** Waits until the switch `name` is on or off. */
const waitForSwitch = (page: Page, name: string, isOn: boolean) =>
  page.getByRole('switch', { name, exact: true, checked: isOn }).filter({ visible: true }).first().waitFor();

journey(
  'if a customer with two cards locks one of them, the other card stays active',
  'asha',
  async (page) => {
    await signIn(page);
    // Both variables refer to the sandbox's live records. That is why the later checks see each
    // lock and unlock without reading the cards again.
    const [visa, rupay] = personNamed('asha').cards;
    await open(page, 'CardControlsNavigator');
    await control(page, 'RuPay card').click();
    await press(page, 'Cancel');
    // Pressing the switch only opens a dialog. Until the customer confirms, the card must stay
    // active.
    assert.equal(rupay.cardStatus, 'ACTIVE');

    await control(page, 'RuPay card').click();
    await press(page, 'Lock');
    await waitForSwitch(page, 'RuPay card', false);
    await waitForSwitch(page, 'Visa card', true);
    assert.deepEqual([visa.cardStatus, rupay.cardStatus], ['ACTIVE', 'SUSPENDED']);

    await press(page, 'All Controls of your RuPay card');
    await control(page, 'Quorvel Status').click();
    await press(page, 'Unlock');
    await waitForSwitch(page, 'Quorvel Status', true);
    assert.equal(rupay.cardStatus, 'ACTIVE');

    // A customer who has lost a card can also lock it from the page with the quick actions.
    await open(page, 'QuickActionsScreen');
    await press(page, 'Block Card');
    await press(page, 'Open controls for your RuPay card');
    await control(page, 'Quorvel Status').click();
    await press(page, 'Lock');
    await waitForSwitch(page, 'Quorvel Status', false);
    assert.deepEqual([visa.cardStatus, rupay.cardStatus], ['ACTIVE', 'SUSPENDED']);
  },
);

journey(
  'a second request to lock a card works immediately, even if the first request is still pending',
  'asha',
  async (page) => {
    await signIn(page);
    const lock = async () => {
      await control(page, 'Visa card').click();
      await press(page, 'Lock');
    };
    await open(page, 'MyControls');
    // The first request gets a 409 after three seconds, while the second gets the usual answer.
    // The card is therefore suspended before the refusal arrives.
    planAnswer({ key: 'update_card_details', status: 409, delayMs: 3000 });
    await lock();
    // A click near the top of the backdrop closes the dialog while the first request is still
    // pending, so that the switch can be pressed again.
    await page.getByTestId('backdrop').click({ position: { x: 180, y: 40 } });
    await lock();
    await waitForSwitch(page, 'Visa card', false);
    assert.equal(personNamed('asha').cards[0].cardStatus, 'SUSPENDED');
    assert.equal(journal('update_card_details').length, 2);
    // The late response to the first request must not change the switch.
    await page.waitForTimeout(3000);
    await waitForSwitch(page, 'Visa card', false);
  },
);

journey('a dialog about the card controls closes when another page opens', 'asha', async (page) => {
  await signIn(page);
  await open(page, 'MyControls');
  await control(page, 'RuPay card').click();
  await see(page, 'Lock your RuPay card?');
  await open(page, 'PrimaryControls');
  await control(page, 'Online').click();
  await see(page, 'Deactivate');
  for (const route of ['QuorvelControls', 'MyControls'] as const) {
    await open(page, route);
    // The page must have loaded before the check that no "Cancel" button is visible. Otherwise,
    // the check could pass on a page that hasn't been drawn yet.
    await control(page, 'Swipe To Pay').waitFor();
    await page
      .getByRole('button', { name: 'Cancel' })
      .filter({ visible: true })
      .waitFor({ state: 'detached' });
  }
});

journey('a changed card control is updated on all pages', 'asha', async (page) => {
  await signIn(page);
  const asha = personNamed('asha');
  // `domestic` is read once and checked after each change, so it has to stay the object that the
  // sandbox updates.
  const { domestic } = controlsOf(asha, asha.cards[0].cardToken).controls;

  await open(page, 'MyControls');
  await press(page, 'All Controls of your Visa card');
  await control(page, 'Online, Active').first().click();
  await press(page, 'Deactivate');
  await waitForSwitch(page, 'Online, Locked', false);
  assert.equal(domestic.allowEcom, false);
  await press(page, 'Back');
  await press(page, 'See more payment limits');
  // Online payments are off for one card only. The RuPay card can still pay online, so the limit can still be changed.
  await press(page, 'Change the domestic limit of online payments');
  // The limit is typed with a separator, as text. The record must hold the plain number, 12500.
  await page.getByRole('textbox', { name: 'Set online payment limit for domestic usage' }).fill('12,500');
  await press(page, 'Save');
  await see(page, '₹ 12,500');
  assert.equal(limitsOf(asha).transactionLimits.domesticTransactionLimits.ecomLimit, 12_500);

  await open(page, 'PrimaryControls');
  await waitForSwitch(page, 'Online', false);
  await control(page, 'Online').click();
  await press(page, 'Reactivate');
  await waitForSwitch(page, 'Online', true);
  assert.equal(domestic.allowEcom, true);
  await open(page, 'TransactionControls');
  // `nth` counts from zero, so this waits for a second visible switch: online payments must be
  // active for both cards.
  await page.getByRole('switch', { name: 'Online, Active' }).filter({ visible: true }).nth(1).waitFor();
  assert.equal(await control(page, 'Online, Locked').count(), 0);
});

journey(
  'an add-on card holder sees which payment types the main card holder has locked',
  'neel',
  async (page) => {
    await signIn(page);
    await open(page, 'MyControls');
    await see(page, 'All Controls');
    // `count` gives its answer at once, so it is asked only after "All Controls" is visible and
    // the page has been drawn.
    assert.equal(await page.getByText('Limit Control').count(), 0);
    await press(page, 'All Controls of your Visa card');
    await control(page, 'ATM, Locked By Savita Rao').first().click();
    await see(page, 'Ask Savita Rao to unlock ATM withdrawals for your card to use this feature');
    await press(page, 'Got It');
    await waitForSwitch(page, 'In stores, Active', true);
    // The older pages also hide the limits from add-on card holders, because only the main card holder can change them.
    await open(page, 'QuorvelControls');
    await press(page, 'Open advanced card controls');
    await control(page, 'Overlimit Spends').waitFor();
    // Hiding the limits isn't enough here. The empty journal shows that the app didn't even
    // request them for this customer.
    assert.deepEqual(journal('velocityListV2'), []);
  },
);

journey(
  'a customer with a new card is asked only once to set up the card controls',
  'leela',
  async (page) => {
    // The setup page comes before the home tab, so this journey enters the PIN alone and checks
    // for the home tab only after the setup.
    await enterPin(page);
    await page.getByRole('checkbox', { name: 'Enable Online Transactions' }).click();
    await page.getByRole('checkbox', { name: 'Quorvel Credit Card on UPI' }).click();
    await press(page, 'Proceed');
    await press(page, 'Agree');
    await see(page, 'Your card is ready to use');
    await atHome(page);
    assert.equal(personNamed('leela').cards[1].cardStatus, 'ACTIVE');
    await page.reload();
    // After the reload, the sign-in has to work without the setup steps. This is the check that
    // the customer isn't asked a second time.
    await signIn(page);
  },
);

journey(
  'after the customer has set the first card PIN with an OTP, the home tab no longer asks for the card PIN',
  'aditya',
  async (page) => {
    await enterPin(page);
    await press(page, 'Set PIN');
    await page.getByLabel('New PIN').fill('7391');
    await page.getByLabel('Enter the PIN again').fill('7391');
    await see(page, 'PIN matched');
    await press(page, 'Continue');
    await see(page, 'Enter the 6-digit OTP');
    await page.getByLabel('OTP from the SMS').fill('123456');
    await see(page, 'Your card PIN is set');
    assert.equal(personNamed('aditya').cards[0].cardState, 'PINSET');
    await press(page, 'Go to home');
    await atHome(page);
    // The home tab must be open before this count, because the text would also be absent from a
    // page that is still loading.
    assert.equal(await page.getByText('Set Quorvel PIN').count(), 0);
  },
);
