/*
 * Tests that a transaction that was just converted isn't suggested again while the list is
 * refetched, after the refetch has failed, or after a later fetch has succeeded.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { convertToInstalments } from '../../../shared/emi/conversion/convertToInstalments';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { renderScreen } from '../../../ui/testing/renderScreen';
import EmiConvertSuccess from './EmiConvertSuccess';

test('after a transaction was converted to EMIs, the success page suggests only other transactions for conversion', async () => {
  await signInAs('asha');
  const { list } = await eligibleTransactions.fetch();
  const [{ transactionId: txnId, planId, txnAmount: amount, merchantName }, other] = list;
  // Set up before the conversion, so that it meets the refetch that follows it. The delay leaves
  // time to look at the page while the list is loading, before the failure arrives.
  mockNextResponse({ key: 'getEmiEligibleTransactions', status: 500, delayMs: 50 });
  await convertToInstalments({ txnId, planId, amount, src: EMI_SOURCE.purchase, tenure: 3, tenureUnit: 'M' });
  renderScreen(EmiConvertSuccess);
  // Searches for the first eight characters anywhere in a text, so a name that is cut short or
  // part of a longer text is found too.
  const isOffered = (name: string) => screen.queryByText(name.slice(0, 8), { exact: false }) !== null;
  await screen.findByText('Woohoo!');
  expect(isOffered(merchantName)).toBe(false);
  await waitFor(() => expect(eligibleTransactions.hasFailed()).toBe(true));
  // The list from before the conversion must not return as a fallback after the failure.
  expect(isOffered(merchantName)).toBe(false);

  // The mocked failure is used up, so this fetch brings the new list, in which the other
  // transaction is offered.
  await act(() => eligibleTransactions.fetchIfNeeded());
  expect([merchantName, other.merchantName].map(isOffered)).toEqual([false, true]);
});
