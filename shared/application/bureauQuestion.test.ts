import { endSession } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { keepQuestion, takeQuestion } from './bureauQuestion';
import { readDrafts } from './drafts';

/** The phone has ended the app. */
async function startAgain(minutes = 0): Promise<void> {
  await jest.advanceTimersByTimeAsync(1000 + minutes * 60_000);
  endSession();
  GLOBAL_DATA.customerNo[0] = 'c-1';
  await readDrafts();
}

const data = { questionKey: 'Q1', mobile: '9876543210' };

beforeEach(async () => {
  jest.useFakeTimers();
  await startAgain();
  keepQuestion(data, 'ALT_MOBILE');
});
afterEach(() => jest.useRealTimers());

test('who left the app for the code finds the question again, once', async () => {
  await startAgain();
  const question = takeQuestion();
  expect(question).toEqual({ data, calledFrom: 'ALT_MOBILE' });
  expect(takeQuestion()).toBeUndefined();
  // Its page opens.
  keepQuestion(question?.data ?? {}, question?.calledFrom);
  await startAgain();
  expect(takeQuestion()).toBeUndefined();
});

test('a question that was answered, or whose code no longer holds, is not asked again', async () => {
  await startAgain(11);
  expect(takeQuestion()).toBeUndefined();
  keepQuestion(data);
  expect(takeQuestion()).toBeUndefined();
  await startAgain();
  expect(takeQuestion()).toBeUndefined();
});
