import { fireEvent, screen } from '@testing-library/react-native';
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
