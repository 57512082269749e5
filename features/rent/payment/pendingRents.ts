import { createPending, type Pending, UNPAID_ENDS_AFTER } from '../../../core/requests/createPending';
import { renew } from '../../../core/requests/renew';
import { billReadings } from '../../../shared/repayment/billReadings';
import { type RentPayment, rentStates, stateOf } from '../history/RentPayment';
import { getPaymentStatus, rentPayments } from '../history/rentPayments';
import { landlords } from '../landlords/landlords';

interface PendingRent extends Pending {
  landlordId: string;
}

/** Rents that somebody may have paid on the gateway's page, until the company has said what became of them. */
export const pendingRents = createPending<PendingRent, RentPayment>({
  ask: ({ id }) => getPaymentStatus(id),
  judge(payment, _, age) {
    const state = stateOf(payment);
    if (state === 'paid' || state === 'arrived') return 'made';
    if (state !== 'unclear') return 'not made';
    return payment.stage === 'INITIATE' && age > UNPAID_ENDS_AFTER ? 'not made' : undefined;
  },
  end(payment) {
    renew([...billReadings, landlords, rentPayments]);
    const state = stateOf(payment);
    // Nobody has paid it.
    if (state === 'unclear') return undefined;
    const outcome = state === 'arrived' ? rentStates.paid : rentStates[state];
    return `Your rent to ${payment.recipientName || 'your landlord'}: ${outcome.text.toLowerCase()}`;
  },
  keptAs: 'pendingRents',
});
