/*
 * Checks what happens to a bill payment when the customer leaves the page. The first test leaves
 * after the status request has gone out, so the payment runs on and ends in a toast and refetched
 * queries. The second leaves earlier, while an older pending payment is being checked, and expects
 * the new one to be dropped. Both render a bare page around the hook and start `pay` without
 * awaiting it, so that they can navigate meanwhile.
 */
import { act, waitFor } from '@testing-library/react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { billSummary } from '../../cardBill/billSummary';
import { lastBill, lastBillWithOutstanding } from '../../cardBill/lastBill';
import { balanceEmiPlan } from '../../emi/balanceEmiPlan';
import { QuorvelUPISDK } from '../../paymentSdk/QuorvelUPISDK';
import { pendingRepayments } from './pendingRepayments';
import { usePaying } from './usePaying';

// Puts the real `toast.show` back, so that the spy of one case doesn't reach the next.
afterEach(() => jest.restoreAllMocks());

/**
 * Reassigned on each render, so read it afresh: a copy taken earlier would keep an old `question`
 * and `stage`.
 */
let paying: ReturnType<typeof usePaying>;
function PayingPage() {
  paying = usePaying(useNavigation());
  return null;
}

test.each([
  ['pending', 'We will notify you about your payment soon'],
  ['success', 'Your bill payment of ₹ 625.00: The payment is successfully credited to your Quorvel'],
])(
  'if a bill payment is "%s" after the customer has left the page, a toast appears and the bill is refetched',
  async (state, text) => {
    await signInAs('asha');
    new QuorvelUPISDK().terminate();
    const told = jest.spyOn(toast, 'show').mockImplementation(() => {});
    phone.sdkChoices = ['Pay'];
    // Queries of the home page, the card tab and the statement.
    const shown = [lastBill, lastBillWithOutstanding, billSummary, balanceEmiPlan];
    await Promise.all(shown.map((query) => query.fetch()));
    const { navigation } = renderScreen(PayingPage);
    const answer = { key: 'jusPayConfirmPayment', status: 200, body: { response: { state } } };
    // The delay lets the customer leave the page before the response arrives, even on a slow machine.
    mockNextResponse({ ...answer, delayMs: 1000 });
    mockNextResponse({ ...answer, times: 100 });

    const payment = paying.pay({ amount: 625 });
    // The payment must get this far first. Leaving while the stage is still "preparing" would
    // cancel it.
    await waitFor(() => expect(requests('jusPayConfirmPayment')).toHaveLength(1));
    act(() => navigation.goBack());
    await act(() => payment);
    expect(told.mock.calls).toEqual([[text, 'long']]);
    await waitFor(() => expect(requests('customerBillLastStatus')).toHaveLength(5));
    await waitFor(() => expect(requests('customerBillSummary')).toHaveLength(3));
    // The offer to convert the bill into EMIs is refetched too.
    await waitFor(() => expect(requests('getPlanDetailsBalance')).toHaveLength(2));
  },
);

test.each([
  ['while it asks for confirmation', 0],
  ['before the backend has responded', 300],
])(
  'if the customer leaves the bill payment page %s, the payment is cancelled and no confirmation dialog stays open',
  async (_, delayMs) => {
    await signInAs('asha');
    new QuorvelUPISDK().terminate();
    await pendingRepayments.add({ id: 't-0', since: Date.now(), amount: 625 });
    const pending = { status: 200, body: { response: { state: 'pending' } } };
    mockNextResponse({ key: 'jusPayConfirmPayment', ...pending, delayMs });
    mockNextResponse({ key: 'jusPayConfirmPayment', ...pending, times: 100 });
    const { navigation } = renderScreen(PayingPage);
    const payment = paying.pay({ amount: 12500.5 });
    // The question names the older payment of 625, not the new 12500.5. With a delay of 300 ms
    // there is nothing to wait for, because the customer leaves before the answer.
    if (delayMs === 0)
      await waitFor(() => expect(paying.question?.name).toBe('Your bill payment of ₹ 625.00'));
    // Losing focus runs the cleanup in `usePaying`, which answers an open question with "no" and
    // resets the stage. A question that comes later gets the same answer.
    act(() => navigation.push('FirstScreen'));
    expect(await act(() => payment)).toBeUndefined();
    expect([paying.question, paying.stage]).toEqual([null, null]);
    expect(requests('jusPayProcessPayment')).toEqual([]);
  },
);
