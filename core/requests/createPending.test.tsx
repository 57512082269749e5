/*
 * Plays payments through `createPending` with scripted answers in place of a backend. `words`
 * feeds `ask`, `verdicts` gives each word its meaning, and `ended` and the mocked toast record who
 * learns of the end. Every test starts with a new session of customer "c-1", and the later ones
 * end that session to check what is kept on the phone.
 */
import { act } from '@testing-library/react-native';
import { toast } from '../../platform/toast';
import { openPage } from '../../ui/testing/openPage';
import { sleep } from '../helpers/sleep';
import { endSession } from '../session/endSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { createPending } from './createPending';

type Word = 'paid' | 'refused' | 'nobody paid' | 'wait';
/**
 * Only "made" and "not made" end a payment. After "idle" or undefined it stays in the list and is
 * asked for again.
 */
const verdicts = { paid: 'made', refused: 'not made', 'nobody paid': 'idle', wait: undefined } as const;

/** What the company says, question by question; the last word stays. Null: no answer. */
let words: (Word | null)[] = [];
const ended: string[] = [];
/**
 * `name` is left out because the text from `end` already says what was paid.
 */
const rents = createPending<{ id: string; since: number; to: string }, Word>({
  async ask() {
    // Before the last word each question uses one up, so the length of `words` also shows how
    // often was asked.
    const word = words.length > 1 ? words.shift() : words[0];
    if (!word) throw new Error('No answer');
    return word;
  },
  judge: (word) => verdicts[word],
  end(word, { id, to }) {
    ended.push(id);
    return `Your rent to ${to}: ${word}`;
  },
  keptAs: 'pendingRents',
});
const all = () => true;
const pay = (id = 'r-1') => rents.add({ id, since: Date.now(), to: 'Ravi' });

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
const toasts = () => show.mock.calls.map(([text]) => text);

function signIn(customerNo: string): void {
  // Ending the session also forgets that the kept payments were read, so the next session reads
  // them from the phone again.
  endSession();
  GLOBAL_DATA.customerNo[0] = customerNo;
}

beforeEach(() => {
  signIn('c-1');
  words = ['wait'];
  // Emptied in place, because `end` holds on to this array.
  ended.length = 0;
  show.mockClear();
});

test.each([
  ['who waits for it shows it', true, []],
  ['who has gone elsewhere reads it there', false, ['Your rent to Ravi: paid']],
])('a payment is asked for until it is clear: %s', async (_, isInFront, told) => {
  await pay();
  words = ['wait', null, 'paid'];
  // The second `follow` begins the questions anew and takes over the first page. The first series
  // then stops, so the three words are used by one series and both pages get "paid".
  expect(
    await Promise.all([rents.follow('r-1', () => isInFront), rents.follow('r-1', () => isInFront)]),
  ).toEqual(['paid', 'paid']);
  expect(ended).toEqual(['r-1']);
  expect(toasts()).toEqual(told);
  // A page that has just been left asks, and shows nothing.
  await rents.follow('r-1');
  // Who has missed the toast hears of it before paying again, once.
  expect(await rents.check(all)).toEqual(isInFront ? undefined : expect.objectContaining({ is: 'made' }));
  expect(await rents.check(all)).toBeUndefined();
});

test('who waits hears what the company says on the way', async () => {
  await pay();
  words = ['wait', null, 'wait', 'paid'];
  const heard: Word[] = [];
  await rents.follow(
    'r-1',
    () => true,
    (word) => heard.push(word),
  );
  // The failed question is skipped. "paid" isn't heard here either: it removes the item and
  // empties the list of waiting pages before `tell` would be called, and arrives as the result of
  // `follow`.
  expect(heard).toEqual(['wait', 'wait']);
});

test('nobody waits for ever, and still the end is told', async () => {
  await pay();
  // After the eighth question `follow` resolves with the last word, even though it settles
  // nothing.
  expect(await rents.follow('r-1', () => true)).toBe('wait');
  expect(await rents.check(all)).toMatchObject({ is: 'open', item: { to: 'Ravi' } });
  words = ['paid'];
  await sleep(150);
  // No page is waiting any more, so the end is told as a toast although `isInFront` returned true.
  expect(toasts()).toEqual(['Your rent to Ravi: paid']);
});

test.each<[Word | null, object | undefined]>([
  ['paid', { is: 'made', state: 'paid' }],
  ['wait', { is: 'open' }],
  [null, { is: 'open' }],
  ['refused', undefined],
  ['nobody paid', undefined],
])('before the same is paid again the company says "%s"', async (word, expected) => {
  await pay();
  words = [word];
  const earlier = await rents.check(({ to }) => to === 'Ravi');
  if (expected) expect(earlier).toMatchObject(expected);
  else expect(earlier).toBeUndefined();
  expect(toasts()).toEqual([]);
  expect(await rents.check(({ to }) => to === 'Meera')).toBeUndefined();
});

test('what was paid when the app ended is asked for after its next start, by its owner alone', async () => {
  // `add` resolves after the record is written, so the payment is on the phone before the session
  // ends.
  await pay();
  endSession();
  // A page that goes with the session.
  await rents.follow('r-1');
  signIn('c-1');
  expect(await rents.check(all)).toMatchObject({ is: 'open', item: { id: 'r-1' }, state: 'wait' });
  signIn('c-2');
  expect(await rents.check(all)).toBeUndefined();
  // Once another customer has signed in, the payment is gone for its owner too.
  signIn('c-1');
  expect(await rents.check(all)).toBeUndefined();
});

test('a page that looks at it learns the end, and says it itself', async () => {
  await pay();
  signIn('c-1');
  const taken: string[] = [];
  // Assigned on every render, so it holds the list that the page showed last.
  let open: readonly object[] = [];
  openPage(() => {
    open = rents.use(all);
    rents.useEnd(all, (word, { id }) => taken.push(`${id} ${word}`));
    return null;
  });
  await act(() => sleep(20));
  expect(open).toHaveLength(1);
  words = ['paid'];
  await act(() => sleep(100));
  // The page's own `useEnd` callback receives the end, exactly once, and no toast repeats it.
  expect([open, taken, toasts()]).toEqual([[], ['r-1 paid'], []]);
});
