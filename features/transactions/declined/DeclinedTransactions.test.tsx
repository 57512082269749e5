/*
 * Runs the declined-transactions page and its request against the sandbox backend. Each test signs
 * in a sandbox customer first, then renders the page or calls `readDeclined` directly, and checks
 * the visible text, the chat state, the query or the toast. The toast is replaced by a shared mock
 * that is cleared before each test, so calls from one test can't satisfy another.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { ChatBotState } from '../../../shared/support/ChatBotState';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DeclinedTransactions from './DeclinedTransactions';
import { readDeclined } from './readDeclined';

const show = jest.fn();
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

test('the page "Declined transactions" shows the declined transactions of yesterday and today', async () => {
  await signInAs('sudha');
  renderScreen(DeclinedTransactions, undefined, ['VynBot']);
  await screen.findByText('Matinee Tickets');
  screen.getByText('Kyoto Gardens');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Chat' })));
  expect(ChatBotState).toMatchObject({ calledFrom: 'help', botLaunchMessage: 'Transaction declined' });
});

test('on the first day of a month, the app also requests the declined transactions of the last day of the previous month', async () => {
  await signInAs('asha');
  // Months count from zero in `Date`, so this is 1 March 2025, and the day before is 28 February.
  // `readDeclined` computes both dates before it returns its promise, so the real clock can come
  // back before the request is awaited.
  jest.useFakeTimers({ now: new Date(2025, 2, 1, 10) });
  const reading = readDeclined();
  jest.useRealTimers();
  await reading;
  expect(requests('declined_transactions')[0].query).toEqual({
    startDate: '2025-02-28',
    endDate: '2025-03-01',
  });
});

test.each([
  ['there are none', 200, null, 'No transactions', undefined],
  ['the backend returns an error', 404, 'Please try after some time', 'home', undefined],
  ['the backend doesn’t respond', 0, 'Error in service', 'home', undefined],
  // A response without a list is an error, not an empty list.
  ['the response contains no list', 200, 'Error in service', 'home', { message: 'Please try later' }],
])('the page "Declined transactions" shows a message if %s', async (_, status, told, text, body) => {
  await signInAs('asha');
  // The first row has status 200 and no body, so nothing is mocked and the sandbox's own answer
  // for this customer is used.
  if (body || status !== 200) mockNextResponse({ key: 'declined_transactions', status, body });
  renderScreen(DeclinedTransactions);
  await screen.findByText(new RegExp(text));
  if (told) await waitFor(() => expect(show).toHaveBeenCalledWith(told, 'long'));
  else expect(show).not.toHaveBeenCalled();
});
