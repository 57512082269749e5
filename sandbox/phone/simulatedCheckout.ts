import { objectAt, stringAt } from '../../core/helpers/lookups';
import type { Checkout } from '../../platform/gatewayCheckout';
import { askProvider } from './askProvider';

/** Simulates the payment gateway's native checkout, in which customers pay for fixed deposits. */
export const simulatedCheckout: Checkout = {
  async open(order) {
    const payload = { action: 'payDeposit', txnId: order.order_id, ...objectAt('notes', order) };
    const answer = await askProvider({ service: 'checkout', payload });
    const description = stringAt('errorMessage', answer);
    // Throws a plain object instead of an `Error`, because the real checkout does so too.
    if (description) throw { description };
  },
};
