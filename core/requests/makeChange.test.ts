/*
 * Checks how `makeChange` sorts the end of a request into made, refused or unknown. Each case
 * queues one mocked response, sends a real `APIService` request and supplies `ask` for what holds
 * afterwards. Only the unknown outcome shows a toast and carries that answer.
 */
import { toast } from '../../platform/toast';
import { answerNext, signInAs } from '../../sandbox/testing';
import { createQuorvelError } from '../errors/errorFactory';
import { API_URLS } from './API_URLS';
import { APIService } from './APIService';
import { makeChange } from './makeChange';
import { OUTCOME_UNKNOWN } from './sendOnce';

const KEY = 'updateCreditLimit';
const send = () => new APIService(API_URLS[KEY], { method: 'POST', successResp: [202] }).sendRequest();
const ask = async () => 'the limit is 2,00,000';

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
beforeEach(async () => {
  show.mockClear();
  await signInAs('asha');
});

test.each([
  ['an answer', 202, 'made'],
  ['a refusal', 409, 'refused'],
  ['an expired session', 401, 'refused'],
  ['a fault of the backend', 502, 'unknown'],
  ['no answer', 0, 'unknown'],
])('%s: %i makes it %s', async (_, status, is) => {
  answerNext({ key: KEY, status, body: {} });
  const outcome = await makeChange(send, ask);
  expect(outcome.is).toBe(is);
  expect(show.mock.calls).toEqual(is === 'unknown' ? [[OUTCOME_UNKNOWN, 'short']] : []);
  if (outcome.is === 'unknown') expect(outcome.holds).toBe('the limit is 2,00,000');
});

test('nonsense behind a success leaves it open, what was never sent doesn’t', async () => {
  // Status 202 counts as success, but the body isn't JSON, so `send` rejects without a refusal and
  // the change may have been made.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('<html>', { status: 202 }));
  const cannotAsk = () => Promise.reject(new Error('No answer'));
  expect(await makeChange(send, cannotAsk)).toMatchObject({ is: 'unknown', holds: undefined });
  const lacksItsCard = async () => {
    throw createQuorvelError('Which card?', 'Default', 'MissingArguments');
  };
  // `MissingArguments` is one of the errors that `isRefusal` treats as never sent, so no status is
  // needed.
  expect(await makeChange(lacksItsCard, ask)).toMatchObject({ is: 'refused' });
});
