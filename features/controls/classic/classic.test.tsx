/*
 * Tests the card control pages against the sandbox backend, whose records can be changed directly
 * to imitate what happens elsewhere. Each test starts with a signed-in customer and freshly loaded
 * cards, then works through roles and texts as a customer would. Prepared responses stand in for
 * failures and slow answers. Results are checked on the screen, in the toasts, in the sandbox
 * records or in the list of requests.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { controlsOf, limitsOf } from '../../../sandbox/records/cardControl';
import type { Person } from '../../../sandbox/records/person';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { cardControls, limits } from '../../../shared/controls/cardQueries';
import { changeLimits } from '../../../shared/controls/changeCard';
import { channels } from '../../../shared/controls/channels';
import { QuickControls } from '../../../shared/controls/quick/QuickControls';
import { familyList } from '../../../shared/family/familyList';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import { CardLockRow } from '../myControls/CardLockRow';
import AdvancedControls from './AdvancedControls';
import LockCard from './LockCard';
import { OverLimitModal } from './OverLimitModal';
import QuorvelControls from './QuorvelControls';
import { QuorvelStatusControl } from './QuorvelStatusControl';
import { limitOf } from './shownLimits';

let asha: Person;
let said: jest.SpyInstance;
beforeEach(async () => {
  // Calling `spyOn` again on a method that is already mocked returns the same spy, so the calls of
  // the previous test have to be cleared. Otherwise a toast from there could satisfy an
  // expectation here.
  said = jest.spyOn(toast, 'show').mockImplementation(() => {});
  said.mockClear();
  // The customer has to be signed in before the cards are refreshed, because the pages read the
  // primary card as soon as they render.
  asha = await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
});

/**
 * Waits until the button appears. The name has to match in full, so 'Lock' finds the button in the
 * sheet and not 'Lock card' on the page behind it.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('the switch "Quorvel Status" on the page for card controls opens the page for locking the card', async () => {
  const { navigation } = renderScreen(QuorvelControls, undefined, ['LockCard']);
  const lock = await screen.findByRole('switch', { name: 'Quorvel Status' });
  expect(lock).toBeChecked();
  fireEvent.press(lock);
  await screen.findByText('LockCard');
  // The card is locked from another phone.
  asha.cards[0].cardStatus = 'SUSPENDED';
  // Only the sandbox record has changed so far, so the switch can turn off only if the page loads
  // the status again on return.
  act(() => navigation.goBack());
  await waitFor(() => expect(screen.getByRole('switch', { name: 'Quorvel Status' })).not.toBeChecked());
});

test('after a look at the international controls, the card tab still shows the domestic controls', async () => {
  const { navigation } = renderScreen(QuorvelControls, { calledFrom: 'VynTripsHome' });
  expect(await screen.findByRole('radio', { name: 'International' })).toBeChecked();
  // Leaving the page puts the shared index back to 0. Without that, the controls rendered next
  // would start with 'International'.
  act(() => navigation.goBack());
  const card = await new CardDetailsList().getCard('VISA');
  renderScreen(() => <QuickControls card={card} />);
  expect(await screen.findByRole('radio', { name: 'Domestic' })).toBeChecked();
});

test('the page for locking a card says which of the customer’s cards will be locked', async () => {
  renderScreen(LockCard);
  await screen.findByText(
    'Payments with your Visa card will be declined until you unlock it. You can unlock it at any time.',
  );
  // Opens only the sheet, whose title has to name the same card as the text on the page.
  await press('Lock card');
  await screen.findByText('Lock your Visa card?');
});

test.each([
  ['LOST', 'Blocked'],
  ['INACTIVE', 'Not activated'],
] as const)(
  'for a card with the status %s, the controls page shows the status instead of a switch to lock the card',
  async (cardStatus, text) => {
    asha.cards[0].cardStatus = cardStatus;
    // Brings the status changed in the sandbox into the app before the page renders.
    await new CardDetailsList().refreshCardDetailList();
    renderScreen(QuorvelControls);
    await screen.findByText(text);
    expect(screen.queryByRole('switch', { name: 'Quorvel Status' })).toBeNull();
    // Opens the page for locking directly, as a deep link would. The text 'QuorvelControls' shows
    // that the customer was redirected.
    renderScreen(LockCard, undefined, ['QuorvelControls']);
    await screen.findByText('QuorvelControls');
  },
);

test('a card with an unknown status can still be locked', async () => {
  // `Object.assign` gets a status past the type of the record that the type wouldn't allow in a
  // normal assignment.
  Object.assign(asha.cards[0], { cardStatus: 'frozen' });
  await new CardDetailsList().refreshCardDetailList();
  const card = await new CardDetailsList().getCard('VISA');
  render(<CardLockRow card={card} />);
  screen.getByText('Card status not available');
  renderScreen(QuorvelControls);
  await screen.findByText('Card status not available');
  renderScreen(LockCard, undefined, ['QuorvelControls']);
  await press('Lock card');
  await press('Lock');
  // The text 'home' comes from the screen below, so finding it proves that the page has closed.
  await screen.findByText('home');
  expect(asha.cards[0].cardStatus).toBe('SUSPENDED');
});

test('the page to lock a card stays open if the card couldn’t be locked', async () => {
  renderScreen(LockCard);
  // Applies to the next lock request only. The second attempt below gets the normal answer of the
  // sandbox and succeeds on the same page.
  mockNextResponse({ key: 'lockUnlockCard', status: 409 });
  await press('Lock card');
  await press('Lock');
  await waitFor(() => expect(said).toHaveBeenCalledWith('Service Unavailable', 'long'));
  expect(asha.cards[0].cardStatus).toBe('ACTIVE');

  await press('Lock card');
  await press('Lock');
  await screen.findByText('home');
  expect(asha.cards[0].cardStatus).toBe('SUSPENDED');
  // Checks the app's own copy of the card too, because a correct record in the sandbox doesn't
  // prove that the app knows about the lock.
  expect((await new CardDetailsList().getCard('VISA')).cardStatus).toBe('SUSPENDED');
});

/**
 * Sets the body of the next answer with the card limits. It has to be called before the limits are
 * fetched.
 */
const answerLimits = (body: object) => mockNextResponse({ key: 'velocityListV2', status: 200, body });

test('if in-store payments have no limit of their own, the card’s limit per transaction is shown', async () => {
  // The empty `posLimit` counts as no limit, so payments in stores get 9000, the limit for a
  // single payment. Online payments keep their own 700. International limits are missing
  // altogether, so they get 9000 as well.
  const domesticTransactionLimits = { ecomLimit: 700, posLimit: '' };
  answerLimits({
    velocityProfile: [{ token: 't', amountLimit: 9000, transactionLimits: { domesticTransactionLimits } }],
  });
  const known = await limits.fetch();
  // Relies on the order of the channels: online payments come first and payments in stores second.
  const [online, inStores] = channels;
  expect(limitOf(known, 'domestic', online)).toBe(700);
  expect(limitOf(known, 'domestic', inStores)).toBe(9000);
  expect(limitOf(known, 'international', online)).toBe(9000);
});

test('if a card’s per transaction limit is missing, the controls page shows the credit limit instead', async () => {
  GLOBAL_DATA.cardLimit[0] = 150_000;
  // Without a profile there is no limit to show, so the credit limit of 150,000 takes its place.
  answerLimits({ velocityProfile: [] });
  renderScreen(QuorvelControls);
  await screen.findByText('₹ 1,50,000.00');
  await press('Change the per transaction limit');
  await press('Save');
  // The suggested amount passes the check of the input, as this toast comes from the failed save.
  // The empty list of requests shows that the change failed before anything was sent.
  await waitFor(() => expect(said).toHaveBeenCalledWith('Error in Service', 'short'));
  expect(requests('velocityPutListV2')).toEqual([]);
});

test('if the customer changes a card limit twice in a row, the page shows the newest value', async () => {
  GLOBAL_DATA.cardLimit[0] = 150_000;
  renderScreen(QuorvelControls);
  const set = async (amount: string) => {
    await press('Change the per transaction limit');
    typeKeys('Set Per Transaction Limit', amount);
    await press('Save');
  };
  // Delays only the answer to the first change by 400 ms, so that it arrives after the second
  // change has been made.
  mockNextResponse({ key: 'velocityPutListV2', status: 200, body: {}, delayMs: 400 });
  await set('30000');
  // Closes the sheet while the first change is still running. The next step waits until the sheet
  // is gone, because the row's button is needed again.
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  await waitFor(() => expect(screen.queryByTestId('backdrop')).toBeNull());
  await set('40000');
  await screen.findByText('₹ 40,000.00');
  // Gives the late answer to the 30,000 time to arrive. The page has to keep showing 40,000
  // afterwards.
  await act(() => sleep(400));
  screen.getByText('₹ 40,000.00');
});

test('if the card limits can’t be loaded, the card controls page hides the row "Per Txn Limit"', async () => {
  GLOBAL_DATA.cardLimit[0] = 150_000;
  // A list in place of an object with profiles counts as a failure to load the limits.
  answerLimits([]);
  renderScreen(QuorvelControls);
  await screen.findByRole('switch', { name: 'Online' });
  // The request and its outcome are awaited first. Otherwise the row could be missing merely
  // because the limits hadn't been asked for yet.
  await waitFor(() => expect(requests('velocityListV2')).toHaveLength(1));
  await waitFor(() => expect(limits.getData()).toBeUndefined());
  expect(screen.queryByText('Per Txn Limit')).toBeNull();
});

test('the app never suggests an online payment limit above the card’s limit for a single payment', async () => {
  // Lowers the limit for a single payment below the limit for online payments, so the suggestion
  // has to be cut to 25,000.
  limitsOf(asha).amountLimit = 25_000;
  renderScreen(AdvancedControls);
  await press('Change the domestic limit of online payments');
  const label = 'Set online payment limit for domestic usage';
  expect(screen.getByLabelText(label)).toHaveProp('value', '25000');
  // Limits are saved in whole rupees: 1240.50 is stored as 1240.
  typeKeys(label, '1240.50');
  await press('Save');
  await waitFor(() =>
    expect(limitsOf(asha).transactionLimits.domesticTransactionLimits.ecomLimit).toBe(1240),
  );
});

test('the controls page shows no card limit before the limits are loaded', async () => {
  // Loads the card controls beforehand, so the limits, delayed by 2 seconds, are what the page is
  // still waiting for.
  await cardControls.VISA.fetch();
  mockNextResponse({ key: 'velocityListV2', delayMs: 2000 });
  renderScreen(AdvancedControls);
  // Shows that the page has rendered, which gives the missing row in the next check its meaning.
  await screen.findByText('Overlimit Spends');
  expect(screen.queryByText('Online payments')).toBeNull();
});

test('if a card limit changes while the controls page is open, the page shows the new limit', async () => {
  renderScreen(AdvancedControls);
  await screen.findByText('₹ 40,000');
  // Changes the limit without touching the page, as another part of the app could. The page has to
  // follow the shared data from 40,000 to 46,000.
  await act(async () => {
    await changeLimits({ transactionLimits: { domesticTransactionLimits: { ecomLimit: 46_000 } } });
  });
  expect(screen.getByText('₹ 46,000')).toBeOnTheScreen();
});

test('one lock covers both ATM withdrawals and payments in shops on a family member’s card', async () => {
  // Sets only the lock for ATM withdrawals, yet the page has to report that payments in stores are
  // locked.
  controlsOf(asha, asha.cards[0].cardToken).controls.domestic.atmLockedByParent = true;
  renderScreen(AdvancedControls);
  await screen.findByText('Your family member has locked card payments in stores on your Visa card');
});

test('if the card limits and controls can’t be loaded, the page shows an error instead of an endless spinner', async () => {
  mockNextResponse({ key: 'cardAuthControlsList', status: 500 });
  mockNextResponse({ key: 'overLimit', status: 500 });
  renderScreen(AdvancedControls);
  await screen.findByText('We couldn’t load your setting for spending above the limit.');
  // Both failed parts offer a button 'Retry', and the second belongs to the overlimit setting.
  // Once that has loaded, a single such button is left, so `press` can find it by name.
  fireEvent.press(screen.getAllByRole('button', { name: 'Retry' })[1]);
  await screen.findByRole('switch', { name: 'Overlimit Spends' });
  await screen.findByText('We couldn’t load your payment limits.');
  await press('Retry');
  await screen.findByText('₹ 40,000');
});

test('a family member can’t unlock a card that the main card holder has locked', async () => {
  familyList.setData({ primaryCardholderName: 'Asha Rao' });
  // Makes the customer an add-on holder, so the note about credits and refunds, meant for the main
  // card holder, has to be missing.
  GLOBAL_DATA.relationshipLevel = 1;
  const onChange = jest.fn();
  render(
    <QuorvelStatusControl lock={false} lockedByParent status="Locked" color="red" onChange={onChange} />,
  );
  // Only the first word of the full name is used in the texts.
  expect(screen.getByText('Ask Asha to activate your card ')).toBeTruthy();
  expect(screen.queryByText(/^\*Quorvel can receive/)).toBeNull();
  fireEvent.press(screen.getByRole('switch'));
  await waitFor(() => expect(screen.getByText('Ask Asha to unlock your Quorvel.')).toBeTruthy());
  // The press leads to the explanation alone. The caller must not hear of it, or it would start a
  // change that the customer isn't allowed to make.
  expect(onChange).not.toHaveBeenCalled();
});

test('if the customer closes `OverLimitModal` without changing the over-limit setting, `hideOLModal` receives the setting’s current value', () => {
  const hideOLModal = jest.fn();
  render(
    <OverLimitModal
      showOverLimitModal
      allowOverLimit={false}
      hideOLModal={hideOLModal}
      updateOverLimitControl={jest.fn()}
    />,
  );
  // The sheet asks about switching the setting off, so the current value passed on closing is
  // true.
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  expect(hideOLModal).toHaveBeenCalledWith('allowOverLimit', true);
});
