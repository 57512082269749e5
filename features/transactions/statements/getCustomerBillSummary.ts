/*
 * Requests the card bill again and turns a failed request into a toast. An expired session ends
 * silently here.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { toast } from '../../../platform/toast';
import { billSummary } from '../../../shared/cardBill/billSummary';
import { fetchBillToPay } from '../../../shared/cardBill/refetchBill';

/**
 * A status without an entry, such as 404, gives an undefined text and therefore no toast.
 */
const failures: Readonly<Record<number, string>> = { 400: 'Error Occurred', 500: 'Service Unavailable' };

/** Refetches the bill summary. Shows a toast if the request fails. */
export async function getCustomerBillSummary(): Promise<void> {
  try {
    await fetchBillToPay(billSummary);
  } catch (error) {
    if (isSessionExpired(error)) return;
    const status = httpStatusOf(error);
    // Only errors without an HTTP status are reported and get the general text.
    if (status === undefined)
      sendErrorToFirebase(`Error in getCustomerBillSummary in QuorvelStatement ${error}`);
    const text = status === undefined ? 'Error in Service' : failures[status];
    if (text) toast.show(text, 'long');
  }
}
