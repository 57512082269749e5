/*
 * Follows rent payments whose result is still open. The poller fetches a payment's status by its
 * `id`, and `outcomeOf` tells whether the result is known yet. When a payment settles, the bills,
 * landlords and rent payments are fetched again.
 */
import { createStatusPoller } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { billQueries } from '../../../shared/cardBill/billQueries';
import { orderStates } from '../../../shared/orders/orderStates';
import { nameOfRent, type RentPayment, stateOf } from '../history/RentPayment';
import { getPaymentStatus, rentPayments } from '../history/rentPayments';
import { findLandlord, landlords } from '../landlords/landlords';

interface PendingRent extends Pending {
  landlordId: string;
  /** Rent without the fee, in rupees. Undefined for payments that an older version of the app has stored. */
  amount?: number;
}

/**
 * Undefined until the landlords are loaded, and for an unknown `landlordId`.
 */
function landlordOf({ landlordId }: PendingRent): string | undefined {
  const known = landlords.getData();
  return known && findLandlord(known, landlordId)?.recipientName;
}

export const pendingRents = createStatusPoller<PendingRent, RentPayment>({
  fetchStatus: ({ id }) => getPaymentStatus(id),
  outcomeOf(payment) {
    // Undefined keeps the result open. Every other meaning except 'not bought' counts as made.
    const { means } = orderStates[stateOf(payment)];
    if (means === 'open') return undefined;
    return means === 'not bought' ? 'not made' : 'made';
  },
  // An empty recipient name falls back to the landlord list, but a total of 0 is kept.
  name: (rent, payment) =>
    nameOfRent(payment?.recipientName || landlordOf(rent), payment?.totalAmount ?? rent.amount),
  onSettled(payment) {
    refetchQueries([...billQueries, landlords, rentPayments]);
    const state = stateOf(payment);
    return orderStates[state === 'ORDER_SUCCESS' ? 'ORDER_PENDING' : state].rent.title.toLowerCase();
  },
  keptAs: 'pendingRents',
});
