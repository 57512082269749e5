/*
 * Tests the card details section together with the hook that picks the card, against customers and
 * answers from the sandbox. The setup signs a customer in, loads the card list and replaces the
 * toasts and the background removal with mocks. The tests press buttons by name and read the
 * outcome from accessibility labels, the clipboard, toasts, requests and reports. `ask` plays the
 * part of the links that reach the section through its `request` prop.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { useSessionExpiry } from '../../../../core/session/sessionExpiry';
import { backgroundProcess } from '../../../../platform/backgroundProcess';
import { keyValueStore } from '../../../../platform/keyValueStore';
import { os } from '../../../../platform/os';
import { secureStore } from '../../../../platform/secureStore';
import { toast } from '../../../../platform/toast';
import { controlsOf } from '../../../../sandbox/records/cardControl';
import type { Person } from '../../../../sandbox/records/person';
import { mockNextResponse, phone, requests, signInAs } from '../../../../sandbox/testing';
import { CardDetailsList } from '../../../../shared/card/details/CardDetailsList';
import { cardControls } from '../../../../shared/controls/cardQueries';
import { familyList } from '../../../../shared/family/familyList';
import { useCallStateStore } from '../../../../shared/launch/guards/useCallStateStore';
import { renderScreen } from '../../../../ui/testing/renderScreen';
import { CardDetailsSection } from './CardDetailsSection';
import { useShownCard } from './useShownCard';

/**
 * The masked form keeps the last four digits, so this number appears as XXXXXXXXXXXX4321 until the
 * details are shown.
 */
const VISA = '4111111111114321';
let asha: Person;
/**
 * Assigned whenever `Page` renders, so a test can use it only after `renderScreen`.
 */
let ask: (request: { copies?: boolean; shows?: boolean }) => void;

function Page() {
  const card = useShownCard();
  // `onDone` sets both wishes back to false, as the tab does with its params, so the same wish can
  // be made again.
  const [request, setRequest] = useState({ copies: false, shows: false });
  // A wish that isn't named becomes false, so `ask({ copies: true })` also withdraws an earlier
  // `shows`.
  ask = (wish) => setRequest({ copies: false, shows: false, ...wish });
  return (
    <CardDetailsSection
      card={card}
      request={{ ...request, onDone: () => setRequest({ copies: false, shows: false }) }}
    />
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The label has spaces between the digits, which lets a screen reader say them one by one: '4321'
 * becomes "Card number 4 3 2 1".
 */
const shownNumber = (number: string) => `Card number ${number.split('').join(' ')}`;
const events = () => phone.reports.map(({ name }) => name);
let toasts: jest.SpyInstance;
let removed: jest.SpyInstance;

beforeEach(async () => {
  toasts = jest.spyOn(toast, 'show').mockReturnValue();
  // Keeps the timed removal from starting; the copying test reads the arguments from this mock.
  removed = jest.spyOn(backgroundProcess, 'removeCardData').mockReturnValue();
  // The store outlives a single test, so the call that one test simulates would otherwise still
  // block the details in the next.
  useCallStateStore.setState({ isVisible: false });
  asha = await signInAs('asha');
  // Comes after the sign-in because the list belongs to the customer who is signed in.
  await new CardDetailsList().refreshCardDetailList();
});
// Also gives back the real `Date.now`, which the background test replaces.
afterEach(() => jest.restoreAllMocks());

test('the full card number is never stored or logged, and the CVV is hidden again when the customer leaves the card tab', async () => {
  // These spies have no mock implementation, so the stores still work while their arguments are
  // recorded.
  const stored = [jest.spyOn(secureStore, 'setString'), jest.spyOn(keyValueStore, 'set')];
  const { navigation } = renderScreen(Page, undefined, ['Other']);
  expect(screen.queryByLabelText(/^Card number/)).toBeNull();

  press('Show the back of the card');
  // Turning the card is not enough to see the number or the CVV; that takes "Show details".
  expect(await screen.findByLabelText(shownNumber('XXXXXXXXXXXX4321'))).toBeTruthy();
  expect(screen.getByLabelText('CVV XXX')).toBeTruthy();

  press('Show details');
  expect(await screen.findByLabelText(shownNumber(VISA))).toBeTruthy();
  expect(await screen.findByLabelText('CVV 123')).toBeTruthy();
  expect(screen.getByLabelText('Valid till 07/29')).toBeTruthy();
  // Turning the card and then showing its details leads to a single request for the CVV.
  expect(requests('retrieveCardCvv')).toHaveLength(1);
  // Joining all reports and all stored arguments into one string finds the number at any depth.
  expect(JSON.stringify([phone.reports, stored.map(({ mock }) => mock.calls)])).not.toContain(VISA);

  // The cast is for the navigation types, which don't know the route 'Other' that this test adds.
  act(() => navigation.navigate('Other' as 'HomeScreen'));
  // The page stays mounted behind the other one, so its label is found only if hidden elements are
  // included.
  expect(screen.getByLabelText(/^CVV/, { includeHiddenElements: true })).toHaveProp(
    'accessibilityLabel',
    'CVV XXX',
  );
});

test.each([
  ['for a minute', 60],
  ['while the phone’s clock was set back', -3600],
])('the card details are hidden after the app was in the background %s', async (_, awaySeconds) => {
  renderScreen(Page);
  press('Show details');
  await screen.findByLabelText('CVV 123');
  const clock = jest.spyOn(Date, 'now');
  // The first round is a short absence of 50 seconds, after which the details must still be there.
  // The second must hide them, and a negative absence has to count as too long, or setting the
  // clock back would keep them visible.
  for (const [seconds, cvv] of [
    [50, 'CVV 123'],
    [awaySeconds, 'CVV XXX'],
  ] as const) {
    // Sent before the clock moves, so that the whole jump falls into the time in the background.
    await act(() => phone.send('appState', 'background'));
    // `Date.now()` is evaluated before the new value is set, so each round adds to the clock of
    // the one before.
    clock.mockReturnValue(Date.now() + seconds * 1000);
    await act(() => phone.send('appState', 'active'));
    expect(screen.getByLabelText(/^CVV/, { includeHiddenElements: true })).toHaveProp(
      'accessibilityLabel',
      cvv,
    );
  }
});

test('if the customer selects another card while the card details are loading, only the selected card’s details appear', async () => {
  // The delays keep the answers for the first card open while the other one is selected.
  mockNextResponse({ key: 'cardStatus', delayMs: 80 });
  mockNextResponse({ key: 'retrieveCardCvv', delayMs: 80 });
  renderScreen(Page);
  press('Show details');
  fireEvent.press(screen.getByRole('radio', { name: 'RuPay card' }));
  await screen.findByRole('button', { name: 'Show the back of the card' });
  // Waits longer than one delay of 80 ms, so a late answer has time to arrive and would show up
  // below if it weren't dropped.
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  press('Show details');
  expect(await screen.findByLabelText(shownNumber('6521111111119876'))).toBeTruthy();
  expect(await screen.findByLabelText('CVV 456')).toBeTruthy();
});

test('if a card was replaced, the visible details of the old card disappear after a refresh', async () => {
  const refresh = () => act(() => new CardDetailsList().refreshCardDetailList());
  renderScreen(Page);
  press('Show details');
  await screen.findByLabelText(shownNumber(VISA));
  await refresh();
  // A refresh that brings the same card must not close the details.
  expect(screen.getByLabelText(shownNumber(VISA))).toBeTruthy();

  // Changes the sandbox's own record, so the next refresh delivers a new token and number for the
  // same place in the list.
  Object.assign(asha.cards[0], { cardToken: 'ct-new', number: '4111111111115555' });
  await refresh();
  expect(screen.queryByLabelText(shownNumber(VISA))).toBeNull();
  press('Show details');
  expect(await screen.findByLabelText(shownNumber('4111111111115555'))).toBeTruthy();
  press('Copy card number');
  // The copy has to follow the replacement as well, not only the label.
  await waitFor(() => expect(phone.clipboard).toBe('4111111111115555'));
});

describe('copying the card number', () => {
  // Android hands over two removals, the number after 300,000 ms, which is five minutes, and the
  // expiry date after 3 seconds. iOS hands over none.
  test.each([
    [
      'android',
      [
        [[VISA], 300_000],
        [['07/29'], 3000],
      ],
    ],
    ['ios', []],
  ] as const)(
    'on %s, "Copy card number" copies only the digits, and schedules these removals from the clipboard (texts, milliseconds): %j',
    async (name, handedOver) => {
      os.name = name;
      renderScreen(Page);
      press('Copy card number');
      // While the details are hidden, the button copies nothing.
      expect(phone.clipboard).toBe('');
      press('Show details');
      await screen.findByLabelText(shownNumber(VISA));
      press('Copy card number');
      await waitFor(() => expect(toasts).toHaveBeenCalledWith('Card Number Copied', 'long'));
      expect(phone.clipboard).toBe(VISA);
      expect(removed.mock.calls).toEqual(handedOver);
    },
  );

  test('each time the customer uses the app shortcut for the card number, the number is copied', async () => {
    renderScreen(Page);
    // The first attempt fails on purpose: the wish has to be cleared after an error too, or the
    // attempts below wouldn't count as new ones.
    mockNextResponse({ key: 'cardStatus', status: 500 });
    act(() => ask({ copies: true }));
    await waitFor(() => expect(toasts).toHaveBeenCalledWith('Service Unavailable', 'long'));
    expect(phone.clipboard).toBe('');
    for (const times of [1, 2]) {
      // Emptied in each round, so the second can't pass on the number left by the first.
      phone.clipboard = '';
      act(() => ask({ copies: true }));
      await waitFor(() => expect(phone.clipboard).toBe(VISA));
      // The count grows by one per round, which shows that a single wish doesn't copy twice.
      expect(toasts.mock.calls.filter(([text]) => text === 'Card Number Copied')).toHaveLength(times);
    }
  });
});

test('the card details can’t be shown or copied during a phone call', async () => {
  renderScreen(Page);
  press('Show details');
  await screen.findByLabelText(shownNumber(VISA));
  act(() => useCallStateStore.setState({ isVisible: true }));
  // The call masks details that were already visible, without any press.
  expect(screen.getByLabelText(shownNumber('XXXXXXXXXXXX4321'))).toBeTruthy();

  press('Show details');
  press('Copy card number');
  act(() => ask({ copies: true }));
  const refused = 'End your call to copy card number. This is a security precaution.';
  // One refusal for each of the three attempts, in their order; the shortcut gives the same text
  // as the copy button.
  expect(toasts.mock.calls.map(([text]) => text)).toEqual([
    'End your call to view card. This is a security precaution.',
    refused,
    refused,
  ]);
  expect(phone.clipboard).toBe('');
  // The attempt to copy is reported although it was refused.
  expect(events()).toContain('Action_CopyCardNumber');
});

// The last case is a successful answer with a CVV of only two digits, which must be treated as an
// error and not displayed.
test.each([
  [{ status: 400 }, 'Service Error'],
  [{ status: 503 }, 'Service Unavailable'],
  [{ status: 0 }, 'Service Unavailable'],
  [{ status: 200, body: { cvv: '12' } }, 'Unable to get CVV details'],
])('if the request for the CVV returns %j, the card tab shows the error "%s"', async (answer, text) => {
  mockNextResponse({ key: 'retrieveCardCvv', ...answer });
  renderScreen(Page);
  press('Show details');
  await waitFor(() => expect(toasts).toHaveBeenCalledWith(text, 'long'));
  // The card turns back to its front, because customers could mistake the placeholder "XXX" for the CVV.
  await screen.findByRole('button', { name: 'Show the back of the card' });
  // The button is back under its first name, so the customer can try again.
  expect(screen.getByRole('button', { name: 'Show details' })).toBeTruthy();
});

test('if the session has expired, pressing "Show details" on the card tab asks the customer to log in again', async () => {
  mockNextResponse({ key: 'retrieveCardCvv', status: 401 });
  renderScreen(Page);
  press('Show details');
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
  // The login request takes the place of an error toast.
  expect(toasts).not.toHaveBeenCalled();
});

test('a customer with a single, locked card sees the label "Locked" and no card selection on the card tab', async () => {
  await signInAs('divya');
  await new CardDetailsList().refreshCardDetailList();
  renderScreen(Page);
  // The cards are chosen with radio buttons, so none may be there for a single card.
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.getByText('Locked')).toBeTruthy();
});

test('if the main card holder locks a family member’s card, the family member’s app shows who can unlock it', async () => {
  const neel = await signInAs('neel');
  await new CardDetailsList().refreshCardDetailList();
  familyList.setData({ primaryCardholderName: 'Savita Rao' });
  const { domestic, international } = controlsOf(neel, neel.cards[0].cardToken).controls;
  // Set in both regions, so the whole card counts as locked by the main holder.
  for (const flags of [domestic, international]) flags.debitLockedByParent = true;
  renderScreen(Page);
  // Before the controls are read, the plain label must not appear, as it would hide that someone
  // else holds the lock. The fetch below brings the flags and with them the text that names the
  // person.
  expect(screen.queryByText('Locked')).toBeNull();
  await act(() => cardControls.VISA.fetch());
  expect(screen.getByText('Ask Savita Rao to unlock your card')).toBeTruthy();
});
