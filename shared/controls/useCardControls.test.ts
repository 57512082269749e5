/*
 * Runs the card controls store against a sandbox backend and checks that the sheets, the cached
 * queries and the backend's records agree after each change. A test usually opens a sheet with
 * `press`, `ask` or `openLimit`, then confirms or saves. Faults are set up with `mockNextResponse`
 * before the step that sends the request, and several calls for one key are answered in their
 * order. Promises that aren't awaited at once are deliberate: they keep one request pending while
 * the customer does something else.
 */
import { sleep } from '../../core/helpers/sleep';
import { SETTING_UNKNOWN } from '../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../core/session/sessionExpiry';
import { setCardLock } from '../../features/controls/classic/setCardLock';
import { toast } from '../../platform/toast';
import { controlsOf, limitsOf } from '../../sandbox/records/cardControl';
import type { Person } from '../../sandbox/records/person';
import { mockNextResponse, requests, signInAs } from '../../sandbox/testing';
import { CardDetailsList, listedCards } from '../card/details/CardDetailsList';
import { SwipeToPay } from './approval/service/SwipeToPay';
import { controlsOfCard } from './CardControls';
import { cardControls, limits, overLimit, readAllAgain } from './cardQueries';
import { changeLimits } from './changeCard';
import { channels } from './channels';
import { useCardControls } from './useCardControls';

let asha: Person;
/**
 * Reads the state anew on each call. A result kept in a variable would still show the state from
 * before a change.
 */
const store = () => useCardControls.getState();
const visa = () => new CardDetailsList().getCard('VISA');
const [online] = channels;
/**
 * Because the state is ACTIVE, confirming this press sends `allowEcom: false`. The card comes from
 * the selection in the store, so a network must be selected first.
 */
const press = () => store().onControlPress({ id: 'Ecom', type: 'domestic', state: 'ACTIVE' });
/**
 * Calls can pile up over several tests, so tests that compare the complete list of toasts clear it
 * first.
 */
const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
/**
 * Undefined until the controls of this network have been fetched, so tests that expect true or
 * false fetch them first.
 */
const domestic = (network: 'VISA' | 'RUPAY') => cardControls[network].getData()?.domestic;

beforeEach(async () => {
  asha = await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
  // Upper bound for the limit tests: 1,50,000 in Indian digit grouping.
  GLOBAL_DATA.cardLimit[0] = 150_000;
  // Fills `locks` from the cached list, so the list has to be refreshed before this call.
  store().getAllCardStatus();
  store().setSelectedCardNetwork('VISA');
});

test('if the customer selects another card while a card control is being changed, the change still applies to the first card', async () => {
  // Rupay is fetched too. Otherwise its control would be undefined at the end, and the test
  // couldn't show that it stayed on.
  await Promise.all([cardControls.VISA.fetch(), cardControls.RUPAY.fetch()]);
  press();
  expect(requests('updateAuthControlsV4')).toEqual([]);
  // Not awaited: `confirm` sets the sheet to LOADING before its first wait, so the next lines run
  // during the change. The network was stored in the question at the press, so selecting Rupay
  // can't redirect it.
  const changing = store().confirm();
  store().setSelectedCardNetwork('RUPAY');
  store().confirm();
  expect(store().questionSheet?.state).toBe('LOADING');
  await changing;

  expect(store().questionSheet?.state).toBe('SUCCESS');
  expect(requests('updateAuthControlsV4')).toHaveLength(1);
  expect([domestic('VISA')?.allowEcom, domestic('RUPAY')?.allowEcom]).toEqual([false, true]);
  expect(controlsOf(asha, 'ct-v').controls.domestic.allowEcom).toBe(false);
  // A successful change can't be sent again.
  await store().confirm();
  expect(requests('updateAuthControlsV4')).toHaveLength(1);
});

// A refusal can be an error status, or a 200 whose body has `status` or `success` set to false.
test.each([
  { status: 409 },
  { status: 200, body: { status: false, message: 'Not now' } },
  { status: 200, body: { success: false } },
])(
  'if the backend refuses a change of a card control with %j, the customer can try again',
  async (refusal) => {
    await store().getTransactionLevelControls();
    press();
    // Applies to one request only, so the second `confirm` gets the sandbox's normal answer.
    mockNextResponse({ key: 'updateAuthControlsV4', ...refusal });
    await store().confirm();
    expect(store().questionSheet?.state).toBe('ERROR');
    expect(domestic('VISA')?.allowEcom).toBe(true);
    // ERROR is a state from which `confirm` may start again; it returns early only for LOADING and
    // SUCCESS.
    await store().confirm();
    expect(domestic('VISA')?.allowEcom).toBe(false);
  },
);

// The columns after the answer are the state of the sheet, the final value of `allowEcom`, and the
// closing toast. An undefined state means that the sheet has closed, because the outcome wasn't
// known when `confirm` ended.
test.each([
  ['whose response is lost', { isLost: true }, 'SUCCESS', false, []],
  [
    'that takes effect late',
    { bookedAfterMs: 30 },
    undefined,
    false,
    ['Card controls updated for your Visa card'],
  ],
  [
    'that never reached the backend',
    { status: 0 },
    undefined,
    true,
    ['We couldn’t update the card controls for your Visa card. Please try again.'],
  ],
])(
  'the app checks the card’s current controls after a change %s',
  async (_, answer, state, isAllowed, ends) => {
    say.mockClear();
    await store().getTransactionLevelControls();
    press();
    mockNextResponse({ key: 'updateAuthControlsV4', ...answer });
    await store().confirm();
    expect(store().questionSheet?.state).toBe(state);
    // Leaves time for the later checks, which decide the final value and the second toast.
    await sleep(900);
    expect(domestic('VISA')?.allowEcom).toBe(isAllowed);
    // Puts the toast about the unknown outcome before each closing one: no closing toast gives an
    // empty list, one gives two texts.
    const told = ends.flatMap((end) => [SETTING_UNKNOWN, end]);
    expect(say.mock.calls.map(([text]) => text)).toEqual(told);
  },
);

/**
 * `isLocked` is the current state, not the wanted one: `ask(true)` leads to an unlock and
 * `ask(false)` to a lock.
 */
const ask = (isLocked: boolean) => store().ask({ about: 'CARD_STATUS', network: 'VISA', isLocked });

test('if the customer locks a card while the request to unlock it is still pending, the card ends up locked', async () => {
  await setCardLock(await visa(), 'LOCK');
  mockNextResponse({ key: 'update_card_details', delayMs: 20 });
  ask(true);
  const unlocking = store().confirm();
  // Closing the sheet doesn't cancel the unlock. It only lets the customer confirm another change
  // meanwhile.
  store().closeQuestion();
  mockNextResponse({ key: 'update_card_details', delayMs: 40 });
  ask(false);
  // The first `confirm` finds a different sheet object when it finishes and leaves it alone, so
  // SUCCESS here belongs to the lock.
  await Promise.all([unlocking, store().confirm()]);
  expect(store().questionSheet?.state).toBe('SUCCESS');
  expect([asha.cards[0].cardStatus, store().locks.VISA?.status]).toEqual(['SUSPENDED', 'SUSPENDED']);
});

test('if the customer locks a card and immediately unlocks it, the app shows the card as unlocked', async () => {
  // Delays the answer to the lock by 60 ms, so that it can still be pending when the unlock is
  // confirmed.
  mockNextResponse({ key: 'update_card_details', status: 202, body: {}, delayMs: 60 });
  ask(false);
  const locking = store().confirm();
  store().closeQuestion();
  ask(true);
  await store().confirm();
  expect(store().locks.VISA?.status).toBe('ACTIVE');
  // The status is checked again once the lock has finished too, because its answer mustn't replace
  // the newer ACTIVE.
  await locking;
  expect(store().locks.VISA?.status).toBe('ACTIVE');
  // The cards are fetched again, because the backend may have received the two requests in the opposite order.
  expect(listedCards.needsFetch()).toBe(true);
});

const lockRequests = () => requests('update_card_details').length;

// The number of sent requests is the lost ones plus the one that succeeds: 1 + 1 = 2 and 3 + 1 =
// 4. Only in the longer case does the customer see toasts, first for the unknown outcome and then
// for the lock.
test.each<[string, number, number, string[]]>([
  ['once', 1, 2, []],
  ['three times', 3, 4, [SETTING_UNKNOWN, 'Your Visa card is locked']],
])(
  'if a request to lock a card gets lost %s, the request is sent again until the card is locked',
  async (_, times, sent, told) => {
    say.mockClear();
    mockNextResponse({ key: 'update_card_details', status: 0, times });
    ask(false);
    await store().confirm();
    await sleep(900);
    expect(asha.cards[0].cardStatus).toBe('SUSPENDED');
    expect(store().locks.VISA?.status).toBe('SUSPENDED');
    expect(lockRequests()).toBe(sent);
    expect(say.mock.calls.map(([text]) => text)).toEqual(told);
  },
);

test('if the backend can’t be reached, the customer sees after a minute that their card couldn’t be locked', async () => {
  say.mockClear();
  mockNextResponse({ key: 'update_card_details', status: 0, times: 99 });
  ask(false);
  await store().confirm();
  await sleep(600);
  const told = [SETTING_UNKNOWN, 'We couldn’t lock your Visa card. Please try again.'];
  expect(say.mock.calls.map(([text]) => text)).toEqual(told);
  // Counted after the failure toast. An unchanged count two seconds later shows that the retries
  // have ended.
  const sent = lockRequests();
  await sleep(2000);
  expect(lockRequests()).toBe(sent);
});

test('if the backend refuses to lock a card, the app shows a toast and doesn’t retry the request', async () => {
  say.mockClear();
  // Two connection failures are followed by a refusal, so three requests are expected. A fourth
  // would mean that the refusal was retried.
  mockNextResponse({ key: 'update_card_details', status: 0, times: 2 });
  mockNextResponse({ key: 'update_card_details', status: 202, body: { status: false } });
  ask(false);
  await store().confirm();
  await sleep(100);
  expect(lockRequests()).toBe(3);
  expect(say).toHaveBeenLastCalledWith('We couldn’t lock your Visa card. Please try again.', 'long');
});

test('after the customer has unlocked a card, the app doesn’t retry an earlier request to lock the card', async () => {
  mockNextResponse({ key: 'update_card_details', status: 0, times: 3 });
  ask(false);
  await store().confirm();
  ask(true);
  await store().confirm();
  await sleep(900);
  // A further retry of the lock would raise this count, and could leave the card SUSPENDED.
  expect(lockRequests()).toBe(3);
  expect(asha.cards[0].cardStatus).toBe('ACTIVE');
});

test('the request to unlock a card isn’t repeated automatically after a connection error', async () => {
  await setCardLock(await visa(), 'LOCK');
  // Only one request is lost, so an automatic retry would reach the sandbox and make the card
  // ACTIVE.
  mockNextResponse({ key: 'update_card_details', status: 0 });
  ask(true);
  await store().confirm();
  await sleep(900);
  expect(lockRequests()).toBe(1);
  expect(asha.cards[0].cardStatus).toBe('SUSPENDED');
});

test('if locking a card fails after the customer has closed the confirmation sheet, a toast shows the error', async () => {
  mockNextResponse({ key: 'update_card_details', status: 409 });
  ask(false);
  const locking = store().confirm();
  // With the sheet gone, `confirm` can't show ERROR in it and passes the refusal text to a toast
  // instead.
  store().closeQuestion();
  await locking;
  expect(say).toHaveBeenCalledWith('We couldn’t lock your Visa card. Please try again.', 'long');
});

test('the confirmation sheet for locking a card closes if the app can’t find out whether the card is locked', async () => {
  store().ask({ about: 'CARD_STATUS', network: 'VISA', isLocked: false });
  mockNextResponse({ key: 'update_card_details', isLost: true });
  // The lock's own answer is lost and reading the card list fails as well, so `isInForce` stays
  // undefined and the sheet closes without SUCCESS or ERROR.
  mockNextResponse({ key: 'cardStatus', status: 0 });
  await store().confirm();
  expect(store().questionSheet).toBeNull();
});

test('locking one of the customer’s cards doesn’t lock the other card', async () => {
  store().ask({ about: 'CARD_STATUS', network: 'RUPAY', isLocked: false });
  await store().confirm();
  expect(store().locks).toEqual({ VISA: { status: 'ACTIVE' }, RUPAY: { status: 'SUSPENDED' } });
  expect(asha.cards.map(({ cardStatus }) => cardStatus)).toEqual(['ACTIVE', 'SUSPENDED']);

  // Bypasses the store's `confirm`. `locks` still follows, because the store listens to
  // `cardChanges`.
  await setCardLock(await visa(), 'LOCK');
  expect(store().locks.VISA?.status).toBe('SUSPENDED');
  expect((await new CardDetailsList().getCard('VISA')).cardStatus).toBe('SUSPENDED');
});

test('the setting for purchases above the credit limit can be turned off and on again', async () => {
  await overLimit.fetch();
  // `isOn` is the value before the change, so the first round sends false and the second sends
  // true.
  for (const isOn of [true, false]) {
    expect(overLimit.getData()?.allowOverLimit).toBe(isOn);
    store().ask({ about: 'OVER_LIMIT', isOn });
    await store().confirm();
  }
  // Keeps only the changes, since reading the setting may be recorded under the same key.
  const sent = requests('overLimit').filter(({ method }) => method === 'PUT');
  expect(sent.map(({ body }) => body)).toEqual([{ allowOverLimit: false }, { allowOverLimit: true }]);
});

// The last amount is 150,001, one rupee above the maximum set in `beforeEach`.
test.each([
  ['', 'Please enter valid amount'],
  ['abc', 'Please enter valid amount'],
  ['0', 'Please enter valid amount'],
  ['1,50,001', 'Limit amount cannot be more than ₹ 1,50,000'],
])('a card limit of "%s" shows an error and isn’t sent', async (typed, error) => {
  await limits.fetch();
  store().openLimit({});
  store().changeSetLimitAmount(typed);
  await store().onLimitModalSavePress();
  expect(store().limitSheet?.error).toBe(error);
  expect(requests('velocityPutListV2')).toEqual([]);
  // Typing clears the error without checking the new amount; the check runs on saving.
  store().changeSetLimitAmount('1');
  expect(store().limitSheet?.error).toBe('');
});

test('if a card limit couldn’t be saved, the customer can save it again', async () => {
  await limits.fetch();
  store().openLimit({ channel: online, domain: 'international' });
  store().changeSetLimitAmount('1,500.75');
  mockNextResponse({ key: 'velocityPutListV2', status: 409 });
  await store().onLimitModalSavePress();
  // The amount stays exactly as typed, comma included, so that the customer can save again without
  // retyping it.
  expect(store().limitSheet).toMatchObject({ isLoading: false, amount: '1,500.75' });
  expect(store().limitSheet?.error).not.toBe('');

  await store().onLimitModalSavePress();
  expect(store().limitSheet).toBeNull();
  // Index 1 is the second attempt, after the refused one. It sends the number 1500.75 and only the
  // limit that was edited.
  expect(requests('velocityPutListV2')[1].body).toEqual({
    transactionLimits: { internationalTransactionLimits: { ecomLimit: 1500.75 } },
  });
  // The new limit is merged into the cached ones, so the limits that weren't sent keep their
  // values.
  expect(limits.getData()).toMatchObject({
    amountLimit: 50_000,
    domesticTransactionLimits: { ecomLimit: 40_000 },
    internationalTransactionLimits: { ecomLimit: 1500.75, posLimit: 30_000 },
  });
});

test('if the customer increases a limit to approve a purchase, the card controls show the new limit', async () => {
  await limits.fetch();
  const { token } = limitsOf(asha);
  const changes = { amountLimit: 60_000 };
  // The callback sends the change through `SwipeToPay`, and `changeLimits` still has to update the
  // cached limits.
  await changeLimits(changes, 'each', () => SwipeToPay.updateVelocityControls(token, changes));
  expect(limits.getData()?.amountLimit).toBe(60_000);
});

test('if the customer changes a card control while the controls are being refetched, the change isn’t undone', async () => {
  await store().getTransactionLevelControls();
  // A copy keeps the old values even if the sandbox changes its record in place.
  const stale = structuredClone(controlsOf(asha, 'ct-v'));
  mockNextResponse({ key: 'cardAuthControlsList', status: 200, body: { authControl: [stale] }, delayMs: 80 });
  const refreshing = readAllAgain();
  press();
  await store().confirm();
  // Without this wait, the test could end before the delayed, outdated answer has arrived.
  await refreshing;
  expect(domestic('VISA')?.allowEcom).toBe(false);
});

test('if an outdated list of cards arrives after the customer has locked a card, the app still shows the card as locked', async () => {
  const cardDetailsList = structuredClone(asha.cards);
  mockNextResponse({ key: 'cardStatus', status: 200, body: { cardDetailsList }, delayMs: 80 });
  // Makes a further read of the list fail, so SUSPENDED can't come from a fresh list and must come
  // from the lock itself.
  mockNextResponse({ key: 'cardStatus', status: 500 });
  const reading = listedCards.fetch();
  await setCardLock(await visa(), 'LOCK');
  await expect(reading).rejects.toThrow();
  expect(store().locks.VISA?.status).toBe('SUSPENDED');
  expect((await new CardDetailsList().getCard('VISA')).cardStatus).toBe('SUSPENDED');
});

test('if the response to a changed card limit is lost, the app still shows the new limit', async () => {
  await limits.fetch();
  store().openLimit({});
  store().changeSetLimitAmount('45000');
  mockNextResponse({ key: 'velocityPutListV2', isLost: true });
  await store().onLimitModalSavePress();
  // The sheet also closes when the outcome is unknown, so the cached 45,000 is what proves the new
  // limit.
  expect([store().limitSheet, limits.getData()?.amountLimit]).toEqual([null, 45_000]);
});

test('card controls are cached until the customer changes a control or the status of the card', async () => {
  await store().getTransactionLevelControls();
  await store().getTransactionLevelControls();
  expect(requests('cardAuthControlsList')).toHaveLength(1);
  const card = await visa();
  // Functions, so that each change starts only in its own round of the loop.
  const changes = [
    () => controlsOfCard(card).setIssuerControls({}),
    () => card.updateCardStatus({ cardHolderToken: 'ch-1', cardActions: 'ACTIVATE' }),
  ];
  for (const [index, change] of changes.entries()) {
    await change();
    await store().getTransactionLevelControls();
    // Each change causes exactly one new fetch: 2 requests in total after the first, 3 after the
    // second.
    expect(requests('cardAuthControlsList')).toHaveLength(index + 2);
  }
});

test('if the customer only has an add-on card from a family member, the app doesn’t request the card limits', async () => {
  await signInAs('neel');
  await readAllAgain();
  expect(requests('velocityListV2')).toEqual([]);
});

test('if the session has expired when the customer changes a card control, the app asks them to log in', async () => {
  await store().getTransactionLevelControls();
  press();
  mockNextResponse({ key: 'updateAuthControlsV4', status: 401 });
  await store().confirm();
  expect(useSessionExpiry.getState().isExpired).toBe(true);
  // An expired session isn't shown as ERROR: the sheet closes, and the login takes over.
  expect(store().questionSheet).toBeNull();
});

// These states get a toast instead of a sheet. The text for LOCKED is built from the domain and
// the channel's use, here "international" and "online payments".
test.each([
  ['LOCKED', 'Currently we are not allowing international online payments'],
  ['CARD_LOCKED', 'Unlock your Quorvel to use this control'],
  ['CARD_UNUSABLE', 'You can’t change these controls, because this card can’t be used right now'],
  ['LOCKED_DUE_TO_VIRTUAL', 'This feature will be unlocked post activation of your physical card.'],
] as const)('a toast explains why a payment channel with the state %s can’t be changed', (state, text) => {
  store().onControlPress({ id: 'Ecom', type: 'international', state });
  expect(say).toHaveBeenLastCalledWith(text, 'long');
  expect(store().questionSheet).toBeNull();
});
