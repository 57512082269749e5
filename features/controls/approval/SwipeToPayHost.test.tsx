/*
 * Drives the real approval host through its event channel, with a signed-in customer and prepared
 * backend answers, and checks which purchase the store ends up holding. The tests also follow the
 * pending request itself: when it is dropped, handed back or kept.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { toast } from '../../../platform/toast';
import { purchase } from '../../../sandbox/records/purchase';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import {
  approvalChannel,
  isApprovalDue,
  returnApprovalRequest,
  takeApprovalRequest,
} from '../../../shared/controls/approval/service/approvalRequests';
import { openTapped } from '../../../shared/controls/approval/service/purchaseNotices';
import { useSwipeToPay } from '../../../shared/controls/approval/store/useSwipeToPay';
import { SwipeToPayHost } from './SwipeToPayHost';

let say: jest.SpyInstance;
beforeEach(async () => {
  // Replaces the toast with a silent stub that records its calls.
  say = jest.spyOn(toast, 'show').mockReturnValue();
  await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
  // The host adds its listeners only once the session has a card token, so signing in and loading
  // the cards come before rendering.
  render(<SwipeToPayHost />);
});

test('if no purchase waits after a tap on a notification, the next tap isn’t treated as if the approval sheet was open', async () => {
  approvalChannel.emitEvent('open');
  expect(isApprovalDue()).toBe(true);
  await waitFor(() => expect(say).toHaveBeenCalledWith('You have no purchase to approve.', 'long'));
  // The host drops the request only after the flow has ended without a visible sheet, hence the
  // wait.
  await waitFor(() => expect(isApprovalDue()).toBe(false));
});

test('if the customer has to log in again, the sheet fetches the newest purchase instead of reopening the old one', async () => {
  mockNextResponse({ key: 's2pPendingTransaction', status: 200, body: purchase({ amount: 1200 }) });
  approvalChannel.emitEvent('open');
  await waitFor(() => expect(useSwipeToPay.getState().transactionData.amount).toBe(1200));
  // The amount can reach the store before startFlow resolves. This pause lets the host finish and
  // note the shown purchase on the request before it is returned.
  await act(() => sleep(20));
  returnApprovalRequest();
  // An undefined transaction gives the flow no old purchase to start from.
  expect(takeApprovalRequest()).toMatchObject({ transaction: undefined });
});

test('if the sheet has loaded a store’s new request, a tap on the store’s old notification doesn’t replace it', async () => {
  const shown = () => useSwipeToPay.getState().transactionData.acsTransactionId;
  const newRequest = purchase({ acsTransactionId: 'acs-2', amount: 1500 });
  mockNextResponse({ key: 's2pPendingTransaction', status: 200, body: newRequest });
  approvalChannel.emitEvent('open');
  await waitFor(() => expect(shown()).toBe('acs-2'));
  await openTapped({ purchase: purchase({ amount: 1200 }) });
  // Leaves time for a wrong replacement to happen; without it the check below could pass too
  // early.
  await act(() => sleep(50));
  expect(shown()).toBe('acs-2');
});
