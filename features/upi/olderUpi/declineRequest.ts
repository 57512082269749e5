import { toast } from '../../../platform/toast';
import { confirmCollect, outcomeOf, type PspPayment } from './paymentOutcome';
import { isAskedFor } from './UPI_LANDING_DATA';

/** Declines a collect request and shows the result in a toast. Returns true if the request is no longer pending. */
export async function declineRequest(request: PspPayment): Promise<boolean> {
  const { txnId } = request;
  const { state_text } = outcomeOf(await confirmCollect(request, 'DECLINE'), txnId);
  const isDeclined = state_text === 'Success' || (await isAskedFor(txnId)) === false;
  if (isDeclined) toast.show('You declined the payment request');
  else if (state_text === 'Failed')
    toast.show('We couldn’t decline the payment request. Please try again', 'long');
  else
    toast.show(
      'We couldn’t confirm if the payment request was declined. Please check it again later',
      'long',
    );
  return isDeclined;
}
