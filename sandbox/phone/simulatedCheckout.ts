import { objectAt, stringAt } from '../../core/helpers/lookups';
import type { Checkout } from '../../platform/gatewayCheckout';
import { askProvider } from './askProvider';

/** The gateway's checkout; the sandbox keeps its books. */
export const simulatedCheckout: Checkout = {
  async open(order) {
    const payload = { action: 'payDeposit', txnId: order.order_id, ...objectAt('notes', order) };
    const answer = await askProvider({ service: 'checkout', payload });
    const description = stringAt('errorMessage', answer);
    // The gateway's failures are no errors, only records of this form.
    if (description) throw { description };
  },
};
