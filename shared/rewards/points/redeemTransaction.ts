import { required } from '../../../core/errors/basicValidators';
import { booleanAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { markRepaid } from './repaidPurchases';
import { type Spent, spendPoints } from './spendPoints';

/**
 * Repays a purchase with the customer's reward points. Don't retry this request automatically, because each request can
 * spend points.
 */
export function redeemTransaction(transactionId: string, amount: number, operation: string): Promise<Spent> {
  const address = encodeURIComponent(transactionId);
  return spendPoints({
    id: transactionId,
    request: new APIService(API_URLS.redeemTransaction + address),
    operation,
    amount,
    isSpent: () =>
      new APIService(API_URLS.getTransactionDetails, {
        pathParams: `/${address}`,
        validator: (answer) =>
          required(booleanAt('transaction.transactionDetails.redeemed', answer), 'redeemed'),
      }).sendRequest(),
    onSpent: () => markRepaid(transactionId),
  });
}

/** Messages for the customer if the backend refuses to accept reward points, by HTTP status. */
export const redemptionRefusals: Readonly<Record<number, string>> = {
  412: 'No outstanding balance available for redemption',
  417: 'Not Enough Points',
  500: 'Service Unavailable',
};
