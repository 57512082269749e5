import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { answerNext, requests, signInAs, startAnew } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import RePaymentDetails from './RePaymentDetails';

beforeEach(startAnew);

test.each([
  ['JUSPAY', 'jusPayStatusCheck', { status: 200, body: { rePaymentStatus: 'success' } }, 'Payment received'],
  ['BANK', 'paymentStatus', { status: 200, body: { rePaymentStatus: 'failed' } }, 'Payment failed'],
  // Nobody is told that a payment failed because nobody could be asked.
  ['BANK', 'paymentStatus', { status: 500 }, 'Payment pending'],
])('a payment by %s is looked up at %s and reads "%s"', async (provider, key, answer, text) => {
  await signInAs('asha');
  const item = { transactionToken: 't-1', state: 'pending', provider, amount: 500 };
  openPage(RePaymentDetails, { element: { item } });
  answerNext({ key, ...answer });
  fireEvent.press(screen.getByRole('button', { name: 'Check again' }));
  await screen.findByRole('button', { name: 'Check again' });
  await screen.findByText(text);
  expect(requests(key)).toMatchObject([{ query: { txnId: 't-1' } }]);
});

test.each([
  ['failed', 'Please try after sometime'],
  ['pending', 'The payment is still pending'],
])('a look at a payment that is %s, which the company can’t answer, says "%s"', async (state, text) => {
  const show = jest.spyOn(toast, 'show');
  await signInAs('asha');
  openPage(RePaymentDetails, { element: { item: { transactionToken: 't-1', state, provider: 'BANK' } } });
  answerNext({ key: 'paymentStatus', status: 500 });
  fireEvent.press(screen.getByRole('button', { name: 'Check again' }));
  await waitFor(() => expect(show).toHaveBeenLastCalledWith(text, 'long'));
});
