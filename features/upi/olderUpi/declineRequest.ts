import { toast } from '../../../platform/toast';
import { confirmCollect, outcomeOf, type PspPayment } from './paymentOutcome';
import { isAskedFor } from './UPI_LANDING_DATA';

/** Declines a collect request and shows the result in a toast. Returns true if the request is no longer pending. */
export async function declineRequest(request: PspPayment): Promise<boolean> {
  const { txnId } = request;
  const { state_text } = outcomeOf(await confirmCollect(request, 'DECLINE'), txnId);
  const isDeclined = state_text === 'Success' || (await isAskedFor(txnId)) === false;
  if (isDeclined) toast.show('Request declined');
  else if (state_text === 'Failed') toast.show('The request couldn’t be declined. Please try again', 'long');
  else toast.show('We don’t know yet if the request was declined. Please check again later', 'long');
  return isDeclined;
}
