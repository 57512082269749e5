import { createPending, type Pending, UNPAID_ENDS_AFTER } from '../../../core/requests/createPending';
import { renew } from '../../../core/requests/renew';
import { orderStates } from '../../../shared/orders/orderStates';
import { billReadings } from '../../../shared/repayment/billReadings';
import { type RentPayment, stateOf } from '../history/RentPayment';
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
    const { means } = orderStates[state];
    if (means === 'paid' || means === 'bought') return 'made';
    if (means === 'not bought') return 'not made';
    return state === 'PAYMENT_PENDING' && age > UNPAID_ENDS_AFTER ? 'not made' : undefined;
  },
  end(payment) {
    renew([...billReadings, landlords, rentPayments]);
    const state = stateOf(payment);
    // Nobody has paid it.
    if (orderStates[state].means === 'open') return undefined;
    const { title } = orderStates[state === 'ORDER_SUCCESS' ? 'ORDER_PENDING' : state].rent;
    return `Your rent to ${payment.recipientName || 'your landlord'}: ${title.toLowerCase()}`;
  },
  keptAs: 'pendingRents',
});
