/*
 * Tests the quick controls at two levels. The first group drives the `useQuickControls` store with
 * `controlPress` and `handleControls`, then checks the recorded requests and the controls held by
 * the query. The later tests render `QuickControls` or `ControlsModal` and check what the customer
 * sees and can press.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { SETTING_UNKNOWN } from '../../../core/requests/sendOnce';
import { timeScale } from '../../../core/requests/timing';
import { toast } from '../../../platform/toast';
import { controlsOf } from '../../../sandbox/records/cardControl';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { tap } from '../../../ui/testing/tap';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { cardControls } from '../cardQueries';
import { ControlsModal } from './ControlsModal';
import { QuickControls } from './QuickControls';
import { useQuickControls } from './useQuickControls';

const store = useQuickControls.getState;
/**
 * A function rather than a value, so that a check after an `await` reads the current controls.
 */
const controls = () => cardControls.VISA.getData();
// Puts back the real `toast.show` after the tests that replace it.
afterEach(() => jest.restoreAllMocks());

describe('switching a card’s payment channel on or off', () => {
  // The controls are loaded last, because they need the card from the refreshed list. Without
  // them, `handleControls` would send nothing.
  beforeEach(async () => {
    await signInAs('asha');
    await new CardDetailsList().refreshCardDetailList();
    await store().getNewAllControls(await new CardDetailsList().getCard('VISA'));
  });

  test('switching off ATM withdrawals abroad leaves ATM withdrawals in India on', async () => {
    store().setIndex(1);
    // The second argument is the current value, so true asks to switch the channel off and the
    // request carries false.
    store().controlPress('allowATM', true);
    await store().handleControls();
    expect(requests('updateAuthControlsV2')[0]).toMatchObject({
      path: expect.stringMatching(/\/ctl-ct-v$/),
      body: { controls: { international: { allowATM: false } } },
    });
    expect(store().setModal).toBe(false);
    // The domestic flag has the same name, so checking both shows that only the chosen region
    // changed.
    expect(controls()).toMatchObject({
      international: { allowATM: false },
      domestic: { allowATM: true },
    });
  });

  test.each([
    [400, 'Something went wrong'],
    [409, 'Service Unavailable'],
    [0, SETTING_UNKNOWN],
  ])(
    'if the request to switch a payment channel fails with status %i, the sheet closes, a toast appears and the channel stays unchanged',
    async (status, text) => {
      // The replaced `show` displays nothing and records its arguments, so the text can be checked
      // for each status.
      const toasts = jest.spyOn(toast, 'show').mockReturnValue();
      mockNextResponse({ key: 'updateAuthControlsV2', status });
      store().controlPress('allowEcom', true);
      await store().handleControls();
      expect(toasts).toHaveBeenCalledWith(text, 'short');
      expect(store()).toMatchObject({ setModal: false, setLoader: false });
      expect(controls()?.domestic.allowEcom).toBe(true);
    },
  );

  test('if the customer switches off online payments while the card controls are loading, online payments stay off', async () => {
    // The copy keeps `allowEcom` as it was before the change. Without it, the update of the
    // sandbox record could also alter the delayed answer, which would then no longer be outdated.
    const body = { authControl: [structuredClone(controlsOf(personNamed('asha'), 'ct-v'))] };
    mockNextResponse({ key: 'cardAuthControlsList', status: 200, body, delayMs: 60 });
    // Not awaited here, so that the customer's change happens while the old answer is still on its
    // way. `reading` is awaited before the check, so the outdated value has arrived by then and
    // must not win.
    const reading = store().getNewAllControls(await new CardDetailsList().getCard('VISA'));
    store().controlPress('allowEcom', true);
    await store().handleControls();
    await reading;
    expect(controls()?.domestic.allowEcom).toBe(false);
  });

  test('the payment channels of a card can’t be switched on or off until the controls of this card are loaded', async () => {
    mockNextResponse({ key: 'cardAuthControlsList', delayMs: 60 });
    // The Visa controls are already loaded from `beforeEach`, but the store now turns to the RuPay
    // card, whose answer takes 60 ms. The first `handleControls` runs within that time and must
    // not send a request for either card.
    const reading = store().getNewAllControls(await new CardDetailsList().getCard('RUPAY'));
    store().controlPress('allowEcom', true);
    await store().handleControls();
    expect(requests('updateAuthControlsV2')).toHaveLength(0);
    await reading;
    // The change that was held back is still pending, so confirming again sends it without another
    // `controlPress`. The path shows that it goes to the RuPay card.
    await store().handleControls();
    expect(requests('updateAuthControlsV2')[0].path).toMatch(/\/ctl-ct-r$/);
  });
});

test('the payment channels of a locked card, such as "Online", are shown as off', async () => {
  const asha = await signInAs('asha');
  // Only the card's status changes here, not its flags. The switch must be off because of the lock
  // alone. The status is set before the list is refreshed, so that `getCard` returns a locked
  // card.
  asha.cards[0].cardStatus = 'SUSPENDED';
  await new CardDetailsList().refreshCardDetailList();
  const card = await new CardDetailsList().getCard('VISA');
  renderScreen(() => <QuickControls card={card} />);
  expect(await screen.findByRole('switch', { name: 'Online' })).not.toBeChecked();
  // A failed reload must not clear the controls that were loaded before. They stay on the page
  // together with a note that they may be old.
  mockNextResponse({ key: 'cardAuthControlsList', status: 500 });
  await act(() => store().getNewAllControls(card));
  expect(screen.getByText(/You may be seeing old details/)).toBeOnTheScreen();
  expect(screen.getByRole('switch', { name: 'Online' })).toBeOnTheScreen();
});

// Each row holds the props, the label of the confirm button, whether the line "This is temporary"
// appears, and the title or text to find. `valueForControl` is the value before the change, so
// true goes with "Deactivate" or "Lock".
test.each([
  [
    { current: 'allowEcom', valueForControl: true, index: 1 },
    'Deactivate',
    true,
    /deactivate international online/,
  ],
  [
    { current: 'allowPOS', valueForControl: false, index: 0 },
    'Reactivate',
    false,
    /^Reactivate domestic card payments/,
  ],
  // The text names the card, because the customer's other card still works.
  [
    { current: 'allowEcom', valueForControl: true, index: 0, network: 'VISA' },
    'Deactivate',
    true,
    'We will decline domestic online payments with your Visa card.',
  ],
  [{ current: 'lock', valueForControl: false }, 'Unlock', false, /^Unlock your/],
  [{ current: 'lock', valueForControl: true }, 'Lock', false, /^Lock your/],
  [
    { current: 'swipeToPay', valueForControl: false, swipeToPayValue: 'DISABLED' },
    'Reactivate',
    false,
    /^Activate Swipe to Pay/,
  ],
  [
    { current: 'swipeToPay', valueForControl: true, swipeToPayValue: 'ENABLED' },
    'Deactivate',
    true,
    /deactivate Swipe to Pay/,
  ],
] as const)(
  'the sheet that confirms a change of the card controls (%j) has the button "%s"',
  (change, button, isTemporary, title) => {
    const handleControls = jest.fn();
    const props = { ...change, setModal: true, hideModal: jest.fn(), handleControls };
    const { rerender } = render(<ControlsModal {...props} setLoader={false} />);
    expect(screen.getByText(title)).toBeTruthy();
    expect(screen.queryByText(/^This is temporary/) !== null).toBe(isTemporary);
    fireEvent.press(screen.getByRole('button', { name: button }));
    expect(handleControls).toHaveBeenCalled();
    // While the change is being sent, the spinner replaces both buttons, so the customer can't
    // confirm twice.
    rerender(<ControlsModal {...props} setLoader />);
    expect(screen.queryByRole('button')).toBeNull();
  },
);

// The last value of each row is the expected number of calls. Locking and deactivating work at
// once, while an early tap on "Unlock" or "Reactivate" is ignored.
test.each([
  ['Lock', 'lock', true, 1],
  ['Unlock', 'lock', false, 0],
  ['Deactivate', 'allowEcom', true, 1],
  ['Reactivate', 'allowEcom', false, 0],
] as const)(
  'a tap on "%s" right after the sheet has opened only counts if it makes the card safer',
  async (button, current, valueForControl, changes) => {
    timeScale.speed = 1;
    const handleControls = jest.fn();
    const props = { current, valueForControl, handleControls, hideModal: jest.fn(), setLoader: false };
    render(<ControlsModal {...props} setModal />);
    // Waits 300 ms after the sheet has opened, which is still soon enough for a tap to count as
    // early.
    await act(() => sleep(300));
    tap(button);
    expect(handleControls).toHaveBeenCalledTimes(changes);
  },
);
