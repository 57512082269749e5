import { waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { lastBill } from '../lastBill';
import { followOpenPayment } from './followOpenPayment';

// Nobody waits for the minutes between the questions.
jest.mock('../../../core/helpers/sleep', () => ({ sleep: () => Promise.resolve() }));

afterEach(() => jest.restoreAllMocks());

const key = 'jusPayStatusCheck';
const says = (rePaymentStatus: string) => answerNext({ key, status: 200, body: { rePaymentStatus } });

test('once it is known what came of a payment the customer hears it, and the home shows the bill as it is', async () => {
  await signInAs('asha');
  await lastBill.read();
  const told = jest.spyOn(toast, 'show').mockImplementation(() => {});
  answerNext({ key, status: 500 });
  says('pending');
  says('success');
  await followOpenPayment('t-1');
  expect(told.mock.calls).toEqual([['The payment is successfully credited to your Quorvel', 'long']]);
  await waitFor(() => expect(requests('customerBillLastStatus')).toHaveLength(2));
});

test('nobody asks for ever', async () => {
  await signInAs('asha');
  const told = jest.spyOn(toast, 'show').mockImplementation(() => {});
  answerNext({ key, status: 500, times: 9 });
  await followOpenPayment('t-1');
  expect(requests(key).length).toBeLessThan(9);
  expect(told).not.toHaveBeenCalled();
});
