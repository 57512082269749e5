/*
 * Tests the subscription dashboard and the subscription details page against the sandbox backend.
 * Each test signs in as a sandbox person, renders a page, presses its buttons and then compares
 * three things: the text on the screen, the toasts, and the requests or records of the sandbox.
 * `mockNextResponse` prepares a lost, late or refused answer and has to be called before the press
 * that sends the request. Many tests depend on time, so the order of presses, sleeps and checks is
 * part of what they verify.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { SETTING_UNKNOWN } from '../../../core/requests/sendOnce';
import { timeScale } from '../../../core/requests/timing';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import { controlsOf } from '../../../sandbox/records/cardControl';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { cardControls } from '../../../shared/controls/cardQueries';
import { changeLock } from '../../../shared/controls/changeCard';
import { isActive } from '../../../shared/subscriptions/mandates/CardMandate';
import { findMandate, subscriptions } from '../../../shared/subscriptions/mandates/subscriptions';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { tap } from '../../../ui/testing/tap';
import SubscriptionDashboard from './dashboard/SubscriptionDashboard';
import SubscriptionDetails from './details/SubscriptionDetails';

// Replaces the web view with a component that renders nothing, because the native view doesn't
// exist in Jest.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

/**
 * The spy records the calls but has no implementation of its own, so the real toast code still
 * runs.
 */
const show = jest.spyOn(toast, 'show');
beforeEach(async () => {
  // Forgets the toasts of the previous test. Without this, checks of the last toast or of the
  // complete list of toasts would also see older calls.
  show.mockClear();
  await keyValueStore.set('firstTimeSub', 'true');
  await signInAs('asha');
});

/**
 * Throws unless exactly one button has this name, so each press also checks that the button is
 * there. A string has to match the whole name, a regular expression only a part of it.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const approve = 'Approve the payment to Harbour Life Insurance';
const reject = 'Reject the payment to Monsoon Gym';
/**
 * Reads the answers from the sandbox's records, not from the screen. Mandates without a debit are
 * left out, and a debit without an answer gives undefined: `['SUCCESS', undefined]` means that the
 * first debit is approved and the second one is still open.
 */
const answers = () => personNamed('asha').mandates.flatMap(({ debit }) => (debit ? [debit.answer] : []));

test('the notification settings for subscriptions aren’t saved if no channel is selected', async () => {
  renderScreen(SubscriptionDashboard);
  await screen.findByText('Approve Subscriptions');
  press(/Updates/);
  for (const tile of await screen.findAllByRole('checkbox', { checked: true })) fireEvent.press(tile);
  // Makes sure that no channel is left selected before the sheet is closed. Otherwise the test
  // would pass or fail for the wrong reason.
  expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  // Waits until the sheet has closed, so that the check for requests below covers the closing too.
  await waitFor(() => expect(screen.queryAllByRole('checkbox')).toEqual([]));
  expect(requests('updateSubscriptionsNotifications')).toEqual([]);
});

describe('approving a subscription debit', () => {
  beforeEach(async () => {
    renderScreen(SubscriptionDashboard);
    await screen.findByText('Approve Subscriptions');
  });

  test('a subscription debit is approved only once, even if the customer presses the button twice', async () => {
    press(approve);
    // Follows the first press without any wait, so the first request can't have been answered yet.
    press(approve);
    await screen.findByText('You approved this payment');
    press(reject);
    // The count is still 1 after three presses: the second approval was ignored, and a rejection
    // isn't sent before the customer confirms it with "Yes, reject".
    expect(requests('optInSubscription')).toHaveLength(1);
    press('Yes, reject');
    await screen.findByText('You rejected this payment');
    await waitFor(() => expect(screen.queryByText('Approve Subscriptions')).toBeNull());
    expect(answers()).toEqual(['SUCCESS', 'REJECT']);
    expect(requests('optInSubscription').map(({ body }) => body)).toEqual([
      { mandateId: 'm-1-4', optinStatus: 'SUCCESS', notificationId: 'nt-m-1-4' },
      { mandateId: 'm-1-5', optinStatus: 'REJECT', notificationId: 'nt-m-1-5' },
    ]);
  });

  test('if approving a subscription debit fails, the customer can try again', async () => {
    // Only the next response is a refusal. The second attempt below gets the sandbox's normal
    // answer.
    mockNextResponse({ key: 'optInSubscription', status: 400 });
    press(approve);
    await waitFor(() =>
      expect(show).toHaveBeenCalledWith('Something went wrong. Please try again later!', 'long'),
    );
    // The button has to be enabled again before the second press, because a press on a disabled
    // button does nothing.
    await waitFor(() => expect(screen.getByRole('button', { name: approve })).toBeEnabled());
    press(approve);
    await screen.findByText('You approved this payment');
  });

  // The first value of each row completes the test's title, and the second one is merged into the
  // mocked response.
  test.each([
    ['the response to the approval was lost', { isLost: true }],
    ['the phone has sent the approval twice and the backend refuses the second one', { isRepeated: true }],
    ['the backend processes the approval late', { bookedAfterMs: 30 }],
  ])('an approved subscription debit is shown as approved, even if %s', async (_, answer) => {
    mockNextResponse({ key: 'optInSubscription', ...answer });
    press(approve);
    await waitFor(() =>
      expect(show).toHaveBeenLastCalledWith('You approved the payment to Harbour Life Insurance', 'long'),
    );
    expect(screen.queryByRole('button', { name: approve })).toBeNull();
    expect(answers()).toEqual(['SUCCESS', undefined]);
    // The app has to find out the result without sending the approval again, so there is one
    // request in all three cases.
    expect(requests('optInSubscription')).toHaveLength(1);
  });

  test('approved and rejected debits disappear together, 4 s after the customer’s last answer', async () => {
    press(approve);
    await screen.findByText('You approved this payment');
    await act(() => sleep(3000));
    press(reject);
    press('Yes, reject');
    await screen.findByText('You rejected this payment');
    await act(() => sleep(3000));
    // The approval is about 6 s old here but still visible, because the rejection came only 3 s
    // ago. After another 1.5 s, the last answer is 4.5 s old, which is past the limit of 4 s, and
    // both debits are gone.
    screen.getByText('You approved this payment');
    await act(() => sleep(1500));
    expect(screen.queryByText('Approve Subscriptions')).toBeNull();
  });

  test('an approved debit disappears, even if the response arrives long after the next debit was rejected', async () => {
    mockNextResponse({ key: 'optInSubscription', delayMs: 6000 });
    press(approve);
    press(reject);
    press('Yes, reject');
    // The rejection is now 5 s old, so its 4 s have passed, while the approval's response needs 6
    // s. The approval therefore arrives when no later answer can make the debits disappear with
    // it.
    await act(() => sleep(5000));
    await screen.findByText('You approved this payment');
    await waitFor(() => expect(screen.queryByText('Approve Subscriptions')).toBeNull());
  });

  test('an approved debit never shows its buttons again, even if an outdated list still contains the debit', async () => {
    press(approve);
    await waitFor(() => expect(screen.queryByRole('button', { name: approve })).toBeNull());
    // Longer than the 4 s for which an answered debit stays visible. The debit of Monsoon Gym is
    // still open, so the section itself remains.
    await act(() => sleep(5000));
    expect(screen.queryByText('You approved this payment')).toBeNull();
    const { debit } = personNamed('asha').mandates.find(({ mandate_id }) => mandate_id === 'm-1-4') ?? {};
    // Removes the answer from the sandbox's record, so the next list contains the debit as if
    // nobody had answered it. The fallback `{}` only satisfies the type checker.
    Object.assign(debit ?? {}, { answer: undefined });
    await act(async () => void (await subscriptions.refetch()));
    // `getByText` throws if the text is missing, so this line is the check: the debit comes back
    // as approved, without its buttons.
    screen.getByText('You approved this payment');
  });

  test('while the result of an approval is unknown, the customer can’t press the buttons of the debit', async () => {
    timeScale.speed = 10;
    mockNextResponse({ key: 'optInSubscription', bookedAfterMs: 2000 });
    press(approve);
    // The approval is booked after 2000 ms, so at 1800 ms its result is still open. A longer sleep
    // would miss the state that the next check needs.
    await act(() => sleep(1800));
    expect(
      screen.getByRole('button', { name: 'Reject the payment to Harbour Life Insurance' }),
    ).toBeDisabled();
    await waitFor(() => expect(screen.queryByRole('button', { name: approve })).toBeNull());
    // The toast differs from the one after a short delay: with 30 ms, the test above expects "You
    // approved the payment to …".
    expect(show).toHaveBeenLastCalledWith(
      'We’ve saved your choice for the payment to Harbour Life Insurance',
      'long',
    );
  });

  test('the customer can’t approve a subscription debit that they have already rejected on another phone', async () => {
    const { debit } = personNamed('asha').mandates.find(({ mandate_id }) => mandate_id === 'm-1-4') ?? {};
    // The page has already loaded its list in `beforeEach`, so it still offers the buttons
    // although the sandbox now has a rejection.
    Object.assign(debit ?? {}, { answer: 'REJECT' });
    press(approve);
    await waitFor(() =>
      expect(show).toHaveBeenLastCalledWith('You rejected the payment to Harbour Life Insurance', 'long'),
    );
  });
});

test('a tap right after an approved debit has disappeared doesn’t approve the debit that has moved up', async () => {
  timeScale.speed = 1;
  renderScreen(SubscriptionDashboard);
  await screen.findByText('Approve Subscriptions');
  press(approve);
  await screen.findByText('You approved this payment');
  await waitFor(() => expect(screen.queryByText('You approved this payment')).toBeNull());
  // The number is the expected total of requests. One approval was sent above, so the total stays
  // 1 after the first tap, which comes right after the debits have moved. The second tap comes a
  // second later and raises it to 2.
  for (const approved of [1, 2]) {
    tap('Approve the payment to Monsoon Gym');
    await act(() => sleep(1000));
    expect(requests('optInSubscription')).toHaveLength(approved);
  }
});

/**
 * Returns one element for each debit with a warning, and an empty array if there are none. The
 * middle of the sentence is left open, so the pattern fits different advice on how to unlock the
 * card.
 */
const lockWarnings = () =>
  screen.queryAllByText(
    /^Your card is locked\. .* before the debit date, or this payment will be declined\.$/,
  );

test('while all cards are locked, the page warns that a debit will be declined', async () => {
  await new CardDetailsList().refreshCardDetailList();
  await changeLock('VISA', 'LOCK');
  renderScreen(SubscriptionDashboard);
  await screen.findByText('Approve Subscriptions');
  // Only one of the two cards is locked, so the debits can still be paid with the other one.
  expect(lockWarnings()).toEqual([]);
  // The page is on the screen now, so the change has to run inside `act` for React to process the
  // updates before the next check.
  await act(async () => void (await changeLock('RUPAY', 'LOCK')));
  expect(lockWarnings()).toHaveLength(2);

  press(reject);
  press('Yes, reject');
  // There is no wait before this check: the warning of the rejected debit has to go at once, and
  // the warning of the open debit stays.
  expect(lockWarnings()).toHaveLength(1);
  await act(async () => void (await changeLock('VISA', 'UNLOCK')));
  expect(lockWarnings()).toEqual([]);
});

// The number is the expected count of warnings. Asha has two open debits, so it is 2 if a warning
// is due and 0 if not. One suspended card is enough for the warnings, while a lost and an inactive
// card give none.
test.each([
  ['SUSPENDED', 'INACTIVE', 2],
  ['SUSPENDED', 'LOST', 2],
  ['LOST', 'INACTIVE', 0],
] as const)(
  'customers with two cards (%s and %s) only see a warning if unlocking a card lets them pay the debit',
  async (first, second, count) => {
    const [visa, rupay] = personNamed('asha').cards;
    visa.cardStatus = first;
    rupay.cardStatus = second;
    // Loads the cards after their statuses were changed in the sandbox, so the page sees the new
    // ones.
    await new CardDetailsList().refreshCardDetailList();
    renderScreen(SubscriptionDashboard);
    await screen.findByText('Approve Subscriptions');
    expect(lockWarnings()).toHaveLength(count);
  },
);

test('add-on card holders see that the main card holder has locked their card, until the card is unlocked', async () => {
  const neel = await signInAs('neel');
  // Gives the add-on card holder the two open debits that the expected counts below rely on.
  neel.mandates = personNamed('asha').mandates;
  const { domestic, international } = controlsOf(neel, neel.cards[0].cardToken).controls;
  // Changes the sandbox's records in place for domestic and international use. The app notices
  // nothing until it loads the controls again.
  const setLock = (debitLockedByParent: boolean) => {
    for (const domain of [domestic, international]) Object.assign(domain, { debitLockedByParent });
  };
  await new CardDetailsList().refreshCardDetailList();
  // The app has loaded the controls before the main card holder locks the card.
  await cardControls.VISA.fetch();
  setLock(true);
  renderScreen(SubscriptionDashboard);
  await waitFor(() => expect(lockWarnings()).toHaveLength(2));
  expect(screen.getAllByText(/Ask Savita Rao to unlock it/)).toHaveLength(2);

  await act(() => phone.send('appState', 'background'));
  // The card is unlocked while the app is in the background, so the warnings can only disappear if
  // the app reloads the controls when it becomes active.
  setLock(false);
  timeScale.speed = 1;
  await act(() => phone.send('appState', 'active'));
  await waitFor(() => expect(lockWarnings()).toEqual([]));
  // The buttons have just moved up, so the first tap may have been meant for another debit.
  for (const approved of [0, 1]) {
    tap(approve);
    await act(() => sleep(1000));
    expect(requests('optInSubscription')).toHaveLength(approved);
  }
});

test('while the list of subscriptions is open, tapping a notification about a subscription reloads the list', async () => {
  const { navigation } = renderScreen(SubscriptionDashboard, { calledFrom: 'PN' });
  await screen.findByText('Approve Subscriptions');
  const asked = requests('getSubscriptions').length;
  // The cast allows a route name and params that the typed `navigation` of the test doesn't know.
  const anywhere = navigation as unknown as { navigate: (name: string, params: object) => void };
  // The params equal those with which the page was opened, so the reload must not depend on a
  // changed value.
  await act(async () => anywhere.navigate('StatusScreen', { calledFrom: 'PN' }));
  await waitFor(() => expect(requests('getSubscriptions').length).toBeGreaterThan(asked));
});

test('if the response with the subscriptions is invalid, the page shows an error, not an empty list', async () => {
  // The entry built from this debit has no `MANDATE`, which makes the response invalid.
  const debit = { AFA_REQUIRED: true, AFA_STATUS: 'CREATED', notification_id: 'n', amount: 16000 };
  mockNextResponse({ key: 'getSubscriptions', status: 200, body: { MANDATE_STATUS: [{ OPT_IN: debit }] } });
  const { navigation } = renderScreen(SubscriptionDashboard, undefined, ['Offers']);
  await screen.findByText('We are unable to fetch your subscriptions.');
  await act(async () => navigation.push('Offers'));
  // The invalid response was mocked for one request only, so coming back to the page loads a valid
  // list and the error disappears.
  await act(async () => navigation.goBack());
  await screen.findByText('Approve Subscriptions');
});

test('the dates of a subscription are right even if the backend sends their numbers as text', async () => {
  const mandate = {
    mandate_id: 'm-7',
    merchant: 'Gym',
    status: 'activated',
    frequency: 'MONTHLY',
    interval: '3',
  };
  // Day "7" and month "3" have to be shown as "7 March".
  const debit = { AFA_REQUIRED: true, AFA_STATUS: 'CREATED', debit_day: '7', debit_month: '3' };
  const body = { MANDATE_STATUS: [{ MANDATE: mandate, OPT_IN: debit }] };
  mockNextResponse({ key: 'getSubscriptions', status: 200, body });
  renderScreen(SubscriptionDashboard);
  await screen.findByText('Debit date: 7 March');
  renderScreen(SubscriptionDetails, { item: findMandate('m-7') });
  await screen.findByText('Gym');
  // The interval is 3, and `billingCycle` returns null for intervals above 1, so "Monthly" would
  // be wrong. The wait for "Gym" makes sure that the page is there before the text is found
  // missing.
  expect(screen.queryByText('Monthly')).toBeNull();
});

describe('subscription details page', () => {
  const open = async () => {
    // `findMandate` gets no list here, so the subscriptions have to be loaded before the mandate
    // is looked up.
    await subscriptions.fetch();
    renderScreen(SubscriptionDetails, { item: findMandate('m-1-1') });
  };

  test('the list of subscriptions shows changes that the customer made on the subscription details page', async () => {
    await open();
    press('Set Limit');
    fireEvent.changeText(screen.getByLabelText(/^Set the maximum amount/), '15000');
    press('Confirm');
    await screen.findByText('₹ 15,000');
    expect(findMandate('m-1-1')).toMatchObject({ max_amount: 15000 });

    // The limit sheet also has a "Confirm" button, so the test waits until the sheet is closed.
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull());
    press('Deactivate Subscription');
    press('Confirm');
    await screen.findByText('Inactive');
    expect(screen.queryByText('Set Limit')).toBeNull();
    expect(show).toHaveBeenLastCalledWith('Subscription deactivated successfully', 'long');
    // Group 2 holds the inactive mandates. The deactivated m-1-1 has to move there, next to m-1-3.
    const inactive = subscriptions.getData()?.mandateRequests[2].data.map(({ mandate_id }) => mandate_id);
    expect(inactive).toEqual(['m-1-1', 'm-1-3']);
  });

  test('if the customer submits the nickname of a subscription and then leaves the text field, the nickname is saved only once', async () => {
    await open();
    const field = await screen.findByLabelText('Nickname');
    fireEvent.changeText(field, 'Gym');
    fireEvent(field, 'submitEditing');
    // Submitting and leaving the field can each save the nickname. Both events come before any
    // response, so the count of 1 below shows that the second one is ignored.
    fireEvent(field, 'blur');
    press('Set Limit');
    await waitFor(() => expect(show).toHaveBeenCalledWith('Nickname updated successfully', 'long'));
    // The limit sheet was opened while the nickname was being saved, and it has to stay open when
    // the result arrives.
    screen.getByLabelText(/^Set the maximum amount/);
    expect(requests('updateSubscriptionsName')).toHaveLength(1);
    press('Change the nickname Gym');
    // Leaves the field without changing the text, so no second request may follow.
    fireEvent(await screen.findByLabelText('Nickname'), 'blur');
    expect(requests('updateSubscriptionsName')).toHaveLength(1);
  });

  const deactivated = 'Subscription deactivated successfully';
  const failed = 'Error while deactivating subscription';
  // Each row has the end of the title, the mocked response, the state shown on the page and all
  // toasts in their order. In the late case, the first toast says that the result is unknown, and
  // the second one starts with the merchant's name because `request` passes such texts to
  // `changeSetting`.
  test.each([
    ['succeeds but whose response is lost', { isLost: true }, 'Inactive', [deactivated]],
    ['is refused because the phone has sent it twice', { isRepeated: true }, 'Inactive', [deactivated]],
    ['is confirmed late', { bookedAfterMs: 30 }, 'Inactive', [SETTING_UNKNOWN, `Raga Music: ${deactivated}`]],
    ['is refused', { status: 400 }, 'Active', [failed]],
    ['is refused with status 200', { status: 200, body: { status: false } }, 'Active', [failed]],
  ])(
    'the subscription details page shows the result of a deactivation that %s',
    async (_, answer, state, told) => {
      await open();
      mockNextResponse({ key: 'cancelSubscription', ...answer });
      press('Deactivate Subscription');
      press('Confirm');
      // Compares the complete list of toasts, so a missing, repeated or additional toast fails the
      // test.
      await waitFor(() => expect(show.mock.calls.map(([text]) => text)).toEqual(told));
      await screen.findByText(state);
      expect(isActive(findMandate('m-1-1') ?? {})).toBe(state === 'Active');
    },
  );

  test('if the merchant’s name is unknown, the subscription details page shows "Merchant" instead', () => {
    // The item has no merchant, and its start date can't be read as a date, so the page has to
    // replace the name and leave out the row "Started on".
    renderScreen(SubscriptionDetails, {
      item: { mandate_id: 'm-7', status: 'activated', startdate: 'soon' },
    });
    screen.getByText('Merchant');
    expect(screen.queryByText('Started on')).toBeNull();
  });
});
