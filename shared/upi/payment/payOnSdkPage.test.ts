/*
 * Checks where the late result of a payment on the SDK's page appears: on a status page, or in a
 * toast while the customer reads another payment's result.
 */
import { waitFor } from '@testing-library/react-native';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { toast } from '../../../platform/toast';
import { phone, signInAs } from '../../../sandbox/testing';
import { scanAndPay } from './payOnSdkPage';
import { useUnreadResult } from './useUnreadResult';

// Waiting times pass at once, so the late result arrives within the test.
jest.mock('../../../core/helpers/sleep', () => ({ sleep: async () => {} }));

test.each([
  ['on its page', 'QVasha1', ['PENDING', 'SUCCESS'], []],
  [
    'in a word to whoever reads how another one ended',
    'QVasha2',
    ['PENDING'],
    [/^Your payment to Ravi Kumar/],
  ],
])('the late end of a payment is told %s', async (_, transactionId, onPage, inWords) => {
  await signInAs('asha');
  const told = jest.spyOn(toast, 'show').mockClear();
  const opened: unknown[] = [];
  jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation((...[, params]: unknown[]) => {
    opened.push(params);
    // Stands in for the status page, which would set the id of the payment it shows.
    useUnreadResult.setState({ transactionId });
  });
  phone.sdkChoices = ['Ravi Kumar', 'Lose the connection'];
  await scanAndPay();
  // Both rows add up to two: two pages, or one page and one toast.
  await waitFor(() => expect(opened.length + told.mock.calls.length).toBe(2));
  expect(opened).toMatchObject(onPage.map((status) => ({ transactionData: { status } })));
  expect(told.mock.calls.map(([text]) => text)).toEqual(inWords.map((text) => expect.stringMatching(text)));
});
