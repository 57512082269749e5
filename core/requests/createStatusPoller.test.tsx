/*
 * Tests the status poller with rent payments whose statuses come from a script instead of a
 * backend. A test adds a payment with `pay`, sets `words` to the statuses that the next requests
 * return, and then follows the payment or asks with `payAgain` whether another payment may start.
 * The results show up in three places: `ended` for settled payments, `questions` for warnings
 * before a payment, and the mocked `toast.show` for messages. These variables are shared by all
 * tests and `beforeEach` resets them, except `polls`, which the test that counts requests sets to
 * 0 itself.
 */
import { act } from '@testing-library/react-native';
import { secureStore } from '../../platform/secureStore';
import { toast } from '../../platform/toast';
import { renderScreen } from '../../ui/testing/renderScreen';
import { sleep } from '../helpers/sleep';
import { endSession } from '../session/endSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { SecuredStore } from '../storage/SecuredStore';
import { createStatusPoller } from './createStatusPoller';
import { timeScale } from './timing';

type Word = 'paid' | 'refused' | 'nobody paid' | 'wait';
/**
 * Undefined means that the status isn't final, so polling continues after 'wait'. The other three
 * statuses end it.
 */
const verdicts = { paid: 'made', refused: 'not made', 'nobody paid': 'idle', wait: undefined } as const;

/**
 * Statuses that the backend returns, one for each request. The last status is repeated. Null means that the request
 * fails.
 */
let words: (Word | null)[] = [];
let polls = 0;
const ended: string[] = [];
const rents = createStatusPoller<{ id: string; since: number; to: string }, Word>({
  async fetchStatus() {
    polls++;
    // The last status is never removed. With `['wait', null, 'paid']`, the requests give 'wait',
    // an error, 'paid', and then 'paid' again each time.
    const word = words.length > 1 ? words.shift() : words[0];
    if (!word) throw new Error('No answer');
    return word;
  },
  outcomeOf: (word) => verdicts[word],
  name: ({ to }) => `Your rent to ${to}`,
  onSettled(word, { id }) {
    // Records every call, so a payment that is settled twice would appear twice in `ended`.
    ended.push(id);
    return word;
  },
  keptAs: 'pendingRents',
});
const all = () => true;

/** Questions that the customer was asked before paying again. */
let questions: string[] = [];
/**
 * By default the customer declines and every payment counts as the same one. The result is then
 * false if a question was asked, and true if there was nothing to ask.
 */
const payAgain = (answer = false, isSame: Parameters<typeof rents.mayPay>[0] = all) =>
  rents.mayPay(isSame, async ({ name, isMade }) => {
    questions.push(`${name}: ${isMade ? 'made' : 'open'}`);
    return answer;
  });
const pay = (id = 'r-1') => rents.add({ id, since: Date.now(), to: 'Ravi' });

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
const toasts = () => show.mock.calls.map(([text]) => text);

function signIn(customerNo: string): void {
  // Ends the old session first, so signing in again with the same number also works as a new
  // login: payments must then come from the storage.
  endSession();
  GLOBAL_DATA.customerNo[0] = customerNo;
}

beforeEach(() => {
  signIn('c-1');
  // Keeps a new payment pending until the test sets another status.
  words = ['wait'];
  ended.length = 0;
  questions = [];
  show.mockClear();
});

test.each([
  ['the visible page shows the result', true, []],
  ['a toast shows the result on another page', false, ['Your rent to Ravi: paid']],
])('the status of a pending payment is fetched until the result is final: %s', async (_, isInFront, told) => {
  await pay();
  // The failed request in the middle must not end the polling. Both calls of `follow` get 'paid',
  // but the payment is settled once.
  words = ['wait', null, 'paid'];
  expect(
    await Promise.all([rents.follow('r-1', () => isInFront), rents.follow('r-1', () => isInFront)]),
  ).toEqual(['paid', 'paid']);
  expect(ended).toEqual(['r-1']);
  expect(toasts()).toEqual(told);
  // A page that the customer has just left can call `follow` after the result is final. Nothing happens then.
  await rents.follow('r-1');
  // The customer may have missed the toast, so they are asked once before paying again.
  expect(await payAgain(true)).toBe(true);
  // The customer pays again: the first attempt fails, the next one succeeds.
  for (const isMade of [false, true]) {
    await pay('r-2');
    rents.drop('r-2', isMade);
    expect(await payAgain(true)).toBe(true);
  }
  // On another page there are two questions: one before the first new attempt, and one after that
  // attempt has failed. After the successful attempt there is no third one. A customer who saw the
  // result on the page isn't asked at all.
  expect(questions).toEqual(isInFront ? [] : Array(2).fill('Your rent to Ravi: made'));
});

test.each([
  ['9 minutes', 9, 'Your rent to Ravi: paid'],
  ['an hour', 60, 'Your rent to Ravi at 1:05 PM: paid'],
  ['a day', 24 * 60, 'Your rent to Ravi on 4 March: paid'],
])(
  'if a payment is older than ten minutes, the toast with its result contains the payment’s time or date (here: %s)',
  async (_, minutes, text) => {
    // Months count from 0, so this is 5 March 2026, 14:05. An hour earlier gives 1:05 PM, and a
    // day earlier gives 4 March.
    const now = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 2, 5, 14, 5).getTime());
    await rents.add({ id: 'r-1', since: Date.now() - minutes * 60_000, to: 'Ravi' });
    words = ['paid'];
    await rents.follow('r-1');
    now.mockRestore();
    expect(toasts()).toEqual([text]);
  },
);

test('while a payment is pending, the status poller passes each fetched status to the page that waits for the result', async () => {
  await pay();
  words = ['wait', null, 'wait', 'paid'];
  const heard: Word[] = [];
  await rents.follow(
    'r-1',
    () => true,
    (word) => heard.push(word),
  );
  // The failed request isn't passed on, and 'paid' arrives as the result of `follow`, not through
  // this callback.
  expect(heard).toEqual(['wait', 'wait']);
});

test('if a payment is still pending after some seconds, the page stops waiting, and a toast shows the result later', async () => {
  await pay();
  expect(await rents.follow('r-1', () => true)).toBe('wait');
  expect(await payAgain()).toBe(false);
  words = ['paid'];
  await sleep(150);
  expect(toasts()).toEqual(['Your rent to Ravi: paid']);
});

test('if a payment has been pending for hours, its status is fetched every few minutes', async () => {
  jest.useFakeTimers();
  const anHour = (60 * 60 * 1000) / timeScale.speed;
  await pay();
  // Not awaited, because with fake timers the poller only proceeds when the test advances the
  // time.
  rents.follow('r-1');
  await jest.advanceTimersByTimeAsync(3 * anHour);
  polls = 0;
  await jest.advanceTimersByTimeAsync(anHour);
  // 12 requests in an hour are one every 5 minutes. The first three hours aren't counted, because
  // the delays are still growing then.
  expect(polls).toBe(12);
  jest.useRealTimers();
});

test('`follow` fetches the status of a pending payment immediately instead of waiting for the next poll', async () => {
  await pay();
  await rents.follow('r-1');
  // The delays between the requests are minutes by now.
  await sleep(100);
  words = [null, 'paid'];
  expect(await Promise.all([rents.follow('r-1'), rents.follow('r-1')])).toEqual(['paid', 'paid']);
});

test.each<[Word | null, string[]]>([
  ['paid', ['Your rent to Ravi: made']],
  ['wait', ['Your rent to Ravi: open']],
  [null, ['Your rent to Ravi: open']],
  ['refused', []],
  ['nobody paid', []],
])(
  'a customer who pays again is warned if the earlier payment has succeeded or is still pending: status "%s"',
  async (word, asked) => {
    await pay();
    words = [word];
    // A question is answered with no, so the payment may start only if none was asked. A failed
    // status request (null) counts as open, because the earlier payment may have succeeded.
    expect(await payAgain(false, ({ to }) => to === 'Ravi')).toBe(asked.length === 0);
    expect(questions).toEqual(asked);
    expect(toasts()).toEqual([]);
    expect(await payAgain(false, ({ to }) => to === 'Meera')).toBe(true);
  },
);

test('while a rent payment is pending, the app warns the customer before they pay the rent again, even with another amount', async () => {
  await pay();
  // Matches a payment only while it is open. Once it is paid, there is no question that could tell
  // the customer, so a toast does.
  const isSame = (_: unknown, is: 'open' | 'made') => is === 'open';
  expect(await payAgain(false, isSame)).toBe(false);
  words = ['paid'];
  expect(await payAgain(false, isSame)).toBe(true);
  expect([questions, toasts()]).toEqual([['Your rent to Ravi: open'], ['Your rent to Ravi: paid']]);
});

test.each<[Word, string]>([
  ['paid', 'Your rent to Ravi: the earlier one was successful.'],
  ['refused', 'Your rent to Ravi (your earlier payment): refused'],
])(
  'after the customer has agreed to pay again, a toast shows whether the earlier payment was successful: %s',
  async (word, text) => {
    await pay();
    expect(await payAgain(true)).toBe(true);
    await pay('r-2');
    rents.drop('r-2', true);
    // The customer agreed to the warning about r-1 and then completed r-2, so r-1 no longer causes
    // a question although it is still pending.
    expect(await payAgain()).toBe(true);
    words = [word];
    await rents.follow('r-1');
    expect(toasts()).toEqual([text]);
    expect(await payAgain()).toBe(true);
    expect(questions).toEqual(['Your rent to Ravi: open']);
  },
);

test.each<[string, () => Promise<unknown>]>([
  ['was never made', async () => {}],
  ['is removed', async () => rents.drop('r-2')],
  ['isn’t paid', () => rents.follow('r-2')],
])(
  'if the customer agrees to pay again but the second payment %s, the warning about the first payment appears again',
  async (_, happens) => {
    await pay();
    await payAgain(true);
    if (_ !== 'was never made') await pay('r-2');
    words = ['nobody paid'];
    await happens();
    words = ['wait'];
    // Selects r-1 by its id, so the second question can't be about r-2.
    expect(await payAgain(false, ({ id }) => id === 'r-1')).toBe(false);
    expect(questions).toHaveLength(2);
  },
);

test('if a pending payment succeeds while the customer decides whether to pay again, the app tells them before they pay', async () => {
  await pay();
  expect(
    await rents.mayPay(all, async ({ isMade }) => {
      questions.push(isMade ? 'made' : 'open');
      words = ['paid'];
      // Agrees to the first question, where `isMade` is false, and declines the second. `mayPay`
      // must fetch the status again after a yes, or it would return true here.
      return !isMade;
    }),
  ).toBe(false);
  expect(questions).toEqual(['open', 'made']);
});

test('the warning that a payment is still pending closes when this payment succeeds', async () => {
  await pay();
  // Answers only when `isOver` resolves. If the poller didn't resolve it, `mayPay` would never
  // return and the test would time out.
  const answer = rents.mayPay(all, (_, isOver) => isOver.then(() => false));
  await sleep(20);
  words = ['paid'];
  expect(await answer).toBe(false);
  expect(toasts()).toEqual(['Your rent to Ravi: paid']);
});

test('pending payments are restored after a new login, but only for the customer who made them', async () => {
  await pay();
  endSession();
  // A request that ends after the logout can still cause these calls. The calls must not remove the pending payment.
  await rents.follow('r-1');
  rents.drop('r-1');
  await sleep(5);
  signIn('c-1');
  expect(await payAgain()).toBe(false);
  signIn('c-2');
  expect(await payAgain()).toBe(true);
  signIn('c-1');
  // After c-2 has used the app, the payment isn't restored for c-1 either, so no second question
  // appears.
  expect(await payAgain()).toBe(true);
  expect(questions).toEqual(['Your rent to Ravi: open']);
});

test.each<[string, (rent: object) => unknown, string[]]>([
  ['a list with invalid items', (rent) => [{ number: 7 }, null, rent], ['Your rent to Ravi: open']],
  ['an object instead of a list', (rent) => ({ 'r-1': rent }), []],
])(
  'if the stored list of pending payments is invalid, the customer can still make new payments (%s)',
  async (_, itemsWith, asked) => {
    const rent = { id: 'r-1', since: Date.now(), to: 'Ravi' };
    // Written directly to the storage under the `keptAs` key, before the poller first needs the
    // list in this session. Invalid items are skipped and the valid rent among them still causes a
    // warning.
    await SecuredStore.set('pendingRents', { customerNo: 'c-1', items: itemsWith(rent) });
    expect(await payAgain(true)).toBe(true);
    expect(questions).toEqual(asked);
  },
);

test.each<[string, () => Promise<never>]>([
  ['can’t be read', () => Promise.reject(new Error('locked'))],
  ['doesn’t respond', () => new Promise<never>(() => {})],
])(
  'if the phone’s storage %s, the customer can’t start a payment, and the stored pending payments are kept',
  async (_, answer) => {
    await pay();
    signIn('c-1');
    jest.useFakeTimers();
    const read = jest.spyOn(secureStore, 'exists').mockImplementation(answer);
    const tries = [payAgain(true), pay('r-2')];
    // Gives both calls time to give up on a storage that never responds. `mayPay` then returns
    // false, `add` resolves without an error, and the two failures cause a single toast.
    await jest.advanceTimersByTimeAsync(15_000);
    expect(await Promise.all(tries)).toEqual([false, undefined]);
    expect(toasts()).toEqual(['We couldn’t start this payment, so no money was debited. Please try again.']);
    read.mockRestore();
    jest.useRealTimers();
    signIn('c-1');
    expect(await payAgain()).toBe(false);
    expect(questions).toEqual(['Your rent to Ravi: open']);
  },
);

test('if a pending payment succeeds while the customer is on the payment’s page, no toast appears', async () => {
  await pay();
  // The new login makes the page get the payment from the storage, not from the memory of the
  // session that created it.
  signIn('c-1');
  const taken: string[] = [];
  let open: readonly object[] = [];
  renderScreen(() => {
    open = rents.useData(all);
    rents.useResult(all, (word, { id }) => taken.push(`${id} ${word}`));
    return null;
  });
  await act(() => sleep(20));
  expect(open).toHaveLength(1);
  words = ['paid'];
  // `useResult` takes the result for the page, which replaces the toast, and the settled payment
  // disappears from `useData`.
  await act(() => sleep(100));
  expect([open, taken, toasts()]).toEqual([[], ['r-1 paid'], []]);
});
