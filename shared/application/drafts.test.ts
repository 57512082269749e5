/*
 * Simulates logins with fake timers to check which form values come back from the phone's storage
 * and which are deleted. Both drafts live in one store and one stored record, so the tests depend
 * on when the debounced write runs. Values count as stored only after the clock has moved past the
 * debounce.
 */
import { endSession } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../core/storage/SecuredStore';
import { secureStore } from '../../platform/secureStore';
import { createDraft, DRAFTS_KEY, readDrafts } from './drafts';

const form = createDraft('form', { line: '', pinCode: '' });
const other = createDraft('other', { name: '' });

async function signInAgain(customerNo: string, days = 0): Promise<void> {
  // One second exceeds the debounce of 300 ms, so pending drafts are written before the session
  // ends.
  await jest.advanceTimersByTimeAsync(1000);
  endSession();
  jest.setSystemTime(Date.now() + days * 24 * 60 * 60 * 1000);
  GLOBAL_DATA.customerNo[0] = customerNo;
  await readDrafts();
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Logging in as another customer deletes what an earlier test stored for `c-1`.
  await signInAgain('nobody');
  await signInAgain('c-1');
  form.keep({ line: 'Flat 5B' });
  other.keep({ name: 'Meera' });
});
afterEach(() => jest.useRealTimers());

test('after the next login, the card application still contains the details that the applicant has entered but not sent', async () => {
  other.markSent();
  expect(other.get()).toEqual({ name: 'Meera' });
  await signInAgain('c-1');
  expect([form.get(), other.get()]).toEqual([{ line: 'Flat 5B', pinCode: '' }, { name: '' }]);
  // Values that change after sending are stored again.
  other.keep({ name: 'Mira' });
  await signInAgain('c-1');
  expect(other.get()).toEqual({ name: 'Mira' });
});

test.each([
  ['another customer has logged in', 'c-2', 0],
  ['eight days have passed', 'c-1', 8],
])('drafts of the application forms are deleted if %s', async (_, customerNo, days) => {
  await signInAgain(customerNo, days);
  expect(form.get().line).toBe('');
  await signInAgain('c-1');
  expect(form.get().line).toBe('');
});

test('a saved draft of the card application is deleted if the app can’t read its format', async () => {
  // Lets the pending write from `beforeEach` finish first, because it would otherwise overwrite
  // the record set below.
  await jest.advanceTimersByTimeAsync(1000);
  await SecuredStore.set(DRAFTS_KEY, { customerNo: 'c-1', time: Date.now(), pages: {} });
  await signInAgain('c-1');
  expect(form.get().line).toBe('');
  expect(await SecuredStore.exists(DRAFTS_KEY)).toBe(false);
});

test('drafts of the application forms aren’t lost if the phone’s secure storage can’t be read for a while', async () => {
  await jest.advanceTimersByTimeAsync(1000);
  const read = jest.spyOn(secureStore, 'exists').mockRejectedValue(new Error('locked'));
  await signInAgain('c-1');
  // Kept only in memory, because nothing is stored until a read has succeeded. The second
  // `readDrafts` then merges it over the stored "Meera".
  other.keep({ name: 'Mira' });
  await jest.advanceTimersByTimeAsync(1000);
  read.mockRestore();
  await readDrafts();
  expect([form.get().line, other.get().name]).toEqual(['Flat 5B', 'Mira']);
});
