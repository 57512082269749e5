import { objectAt, stringAt } from '../../core/helpers/lookups';
import type { Checkout } from '../../platform/gatewayCheckout';
import { askProvider } from './askProvider';

/** Simulates the payment gateway's checkout. */
export const simulatedCheckout: Checkout = {
  async open(order) {
    const payload = { action: 'payDeposit', txnId: order.order_id, ...objectAt('notes', order) };
    const answer = await askProvider({ service: 'checkout', payload });
    const description = stringAt('errorMessage', answer);
    // The real checkout rejects with an object of this form, not with an `Error`.
    if (description) throw { description };
  },
};
