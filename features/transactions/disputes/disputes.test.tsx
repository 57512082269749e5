/*
 * Tests the dispute pages and the page of declined transactions against the sandbox's answers.
 * Each test signs in a sandbox customer, queues a special answer if it needs one, opens a page and
 * checks the texts on it. Toasts go to a shared mock, so that tests can check what the customer
 * was told.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import { ChatBotState } from '../../support/ChatBotState';
import DeclinedTransactions from '../declined/DeclinedTransactions';
import { readDeclined } from '../declined/declinedTransactions';
import DisputeDetails from './DisputeDetails';
import DisputeList from './DisputeList';

const show = jest.fn();
beforeEach(() => {
  // The mock is shared by all tests, so calls from an earlier test would otherwise break the check
  // that no toast was shown.
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});
/**
 * Waits until the button exists, then presses it within an async `act`, so that updates started by
 * the press are applied before the test goes on.
 */
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};

test('disputes stand by how they are, and each opens', async () => {
  const record = { disputeCreateDate: '2024-03-05', disputeAmount: '499', status: 'Resolved' };
  await signInAs('sudha');
  // Must be queued before the page opens, because the page requests the disputes on focus. The
  // records mix numbers and text as dispute numbers, and two statuses that differ only in case.
  answerNext({
    key: 'disputes',
    status: 200,
    body: {
      disputes: [
        { ...record, disputeNumber: 7, merchantName: 'Fifteen letters' },
        { ...record, disputeNumber: '8', merchantName: 'Sixteen letters.', status: 'resolved' },
        { ...record, disputeNumber: '9', status: 'active' },
      ],
    },
  });
  openPage(DisputeList, undefined, ['DisputeDetails']);
  await screen.findByText('Merchant: Fifteen letters');
  screen.getByText('Merchant: Sixteen letters...');
  expect(screen.getAllByText('05 Mar 2024')).toHaveLength(3);
  // Of the two closed disputes only one counts as resolved, because the status is compared
  // exactly. The active dispute shows no outcome, so there are two matches and not three.
  expect(screen.getAllByText(/^(Resolved|Rejected)$/).map(({ children }) => children[0])).toEqual([
    'Rejected',
    'Resolved',
  ]);
  await press(/Dispute #9/);
  await screen.findByText('DisputeDetails');
});

test('a dispute that was opened past the list is read, too', async () => {
  await signInAs('sudha');
  // Opens the page directly, so no list page has loaded the disputes before. The number is passed
  // as a number here and as text below.
  openPage(DisputeDetails, { disputeNumber: 64 });
  await screen.findByText('Resolved: the amount is back on your card');
  openPage(DisputeDetails, { disputeNumber: '1' });
  await screen.findByText('We couldn’t find this dispute.');
});

test('what was declined yesterday and today, in one list', async () => {
  await signInAs('sudha');
  openPage(DeclinedTransactions, undefined, ['VynBot']);
  await screen.findByText('Matinee Tickets');
  screen.getByText('Kyoto Gardens');
  await press('Chat');
  expect(ChatBotState).toMatchObject({ calledFrom: 'help', botLaunchMessage: 'Transaction declined' });
});

test('on the first of a month yesterday is in the month before', async () => {
  await signInAs('asha');
  // Months count from 0, so this is 1 March 2025. That year has no 29 February, so yesterday must
  // be 28 February.
  jest.useFakeTimers({ now: new Date(2025, 2, 1, 10) });
  const reading = readDeclined();
  // The real clock returns before the answer is awaited, so that the request doesn't hang on fake
  // timers. The dates must therefore be worked out before `readDeclined` first waits.
  jest.useRealTimers();
  await reading;
  expect(requests('declined_transactions')[0].query).toEqual({
    startDate: '2025-02-28',
    endDate: '2025-03-01',
  });
});

// Each row has the status of the answer, the expected toast (null for none) and a text that the
// customer sees in the end.
test.each([
  [200, null, 'No transactions'],
  [404, 'Please try after sometime', 'home'],
  [0, 'Error in service', 'home'],
])('no declined purchases, or none that can be read: %s', async (status, told, text) => {
  await signInAs('asha');
  // For 200 nothing is queued, so the sandbox gives its usual answer for this customer, which has
  // no declined purchases.
  if (status !== 200) answerNext({ key: 'declined_transactions', status });
  openPage(DeclinedTransactions);
  await screen.findByText(new RegExp(text));
  if (told) await waitFor(() => expect(show).toHaveBeenCalledWith(told, 'long'));
  else expect(show).not.toHaveBeenCalled();
});
