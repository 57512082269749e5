import { toast } from '../../../platform/toast';
import { confirmCollect, outcomeOf, type PspPayment } from './paymentOutcome';
import { refreshLanding, UPI_LANDING_DATA } from './UPI_LANDING_DATA';

/** Says no to somebody who asks for money, and tells the customer what came of it. True once nobody asks any more. */
export async function declineRequest(request: PspPayment): Promise<boolean> {
  const { txnId } = request;
  const { state_text } = outcomeOf(await confirmCollect(request, 'DECLINE'), txnId);
  if (state_text === 'Failed') {
    toast.show('The request couldn’t be declined. Please try again', 'long');
    return false;
  }
  if (state_text === 'Pending') await refreshLanding();
  const isDeclined =
    state_text === 'Success' || !UPI_LANDING_DATA.pendingRequests.some(({ PenTxnId }) => PenTxnId === txnId);
  if (isDeclined) toast.show('Request declined');
  else toast.show('We don’t know yet whether the request is declined. Please look again later', 'long');
  return isDeclined;
}
