import { objectAt, stringAt } from '../../core/helpers/lookups';
import type { Checkout } from '../../platform/gatewayCheckout';
import { askProvider } from './askProvider';

/** Simulates the payment gateway's native checkout, in which customers pay for fixed deposits. */
export const simulatedCheckout: Checkout = {
  async open(order) {
    const payload = { action: 'payDeposit', txnId: order.order_id, ...objectAt('notes', order) };
    const answer = await askProvider({ service: 'checkout', payload });
    const description = stringAt('errorMessage', answer);
    // The real checkout rejects with such an object too, not with an `Error`.
    if (description) throw { description };
  },
};
