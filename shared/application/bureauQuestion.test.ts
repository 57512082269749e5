/*
 * Tests how a question of the credit bureau survives restarts, expires and counts retries. Before
 * each test, the clock is faked, a restart is simulated and a fresh question is stored. The tests
 * then mix restarts with answers and wrong OTPs, and check `openQuestion` and the retry count.
 */
import { endSession } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { getRetryCount } from '../decision/bureauCounts';
import { countWhenAnswered, countWrongOtp, endQuestion, openQuestion, storeQuestion } from './bureauQuestion';
import { readDrafts } from './drafts';

/** Simulates a restart of the app after the given number of minutes. */
async function startAgain(minutes = 0): Promise<void> {
  await jest.advanceTimersByTimeAsync(1000 + minutes * 60_000);
  endSession();
  GLOBAL_DATA.customerNo[0] = 'c-1';
  await readDrafts();
}

const data = { questionKey: 'Q1', mobile: '9876543210' };

beforeEach(async () => {
  // The fake clock must come first, because `startAgain` advances it.
  jest.useFakeTimers();
  await startAgain();
  storeQuestion(data, 'ALT_MOBILE');
});
afterEach(() => jest.useRealTimers());

test('the credit bureau’s question is shown again after each restart of the app, until the applicant answers it', async () => {
  for (const leave of [() => {}, startAgain, startAgain]) {
    await leave();
    const question = openQuestion();
    // `openQuestion` must return `calledFrom` as well, since the page is opened and stored again
    // with it.
    expect(question).toEqual({ data, calledFrom: 'ALT_MOBILE' });
    // Simulates opening the page of the question.
    storeQuestion(question?.data ?? {}, question?.calledFrom);
  }
  await endQuestion();
  expect(openQuestion()).toBeUndefined();
  await startAgain();
  expect(openQuestion()).toBeUndefined();
});

test('the applicant has only 10 minutes to answer the credit bureau’s question, even if they restart the app', async () => {
  await startAgain(6);
  // Storing the same object again must not renew the time. About 12 minutes have passed after the
  // second restart, which is over the limit of 10. With a renewed time, it would be only 6 and the
  // question would still be open.
  storeQuestion(openQuestion()?.data ?? {});
  await startAgain(6);
  expect(openQuestion()).toBeUndefined();
});

test('the app counts an attempt to get the applicant’s credit report only after they have answered the credit bureau’s question', async () => {
  const count = async () => (await getRetryCount()).cibilRetryCount;
  // The question from `beforeEach` isn't marked as a retry, so answering it leaves the count at 0.
  await endQuestion();
  expect(await count()).toBe(0);
  storeQuestion({ ...data });
  countWhenAnswered();
  await startAgain();
  expect(await count()).toBe(0);
  // A wrong OTP is an answer too, so it counts the retry but keeps the question. `endQuestion`
  // then finds the mark cleared, and the count ends at 1, not 2.
  await countWrongOtp();
  expect(openQuestion()).toBeDefined();
  await endQuestion();
  expect(await count()).toBe(1);
});

test('after a restart of the app, an applicant who has entered three wrong OTPs can request a new one', async () => {
  // The number of wrong OTPs is kept across restarts: after 1 and 2 the question is still open,
  // and the third removes it.
  for (const isOpen of [true, true, false]) {
    await countWrongOtp();
    await startAgain();
    expect(openQuestion() !== undefined).toBe(isOpen);
  }
  // The wrong OTPs of an earlier question don't count.
  storeQuestion({ ...data });
  await countWrongOtp();
  expect(openQuestion()).toBeDefined();
});
