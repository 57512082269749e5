import { WEEK_MS } from '../../../core/helpers/dates';
import { serverTime } from '../../../core/helpers/serverTime';
import { readAtPress } from '../../../core/requests/readAtPress';
import { orderStates } from '../../../shared/orders/orderStates';
import type { EarlierPayment } from '../../../shared/payOnce/mayPay';
import { nameOfRent, type RentPayment, stateOf } from '../history/RentPayment';
import { getRentPayments } from '../history/rentPayments';
import type { Landlord } from '../landlords/landlords';

/**
 * Returns true if the rent was paid in the last week. Orders without a time of payment don't count, because the
 * customer may never have seen the payment page.
 */
const isPaidLately = ({ paidAt, ...payment }: RentPayment): boolean =>
  paidAt !== undefined &&
  serverTime() - paidAt < WEEK_MS &&
  orderStates[stateOf(payment)].means !== 'not bought';

/**
 * Fetches the payments of this rent in the last week, including payments from other phones. `amount` is the rent in
 * rupees, without the fee.
 */
export async function fetchSameRents(
  { recipientName, paidFor }: Landlord,
  amount: number,
): Promise<EarlierPayment[]> {
  const listed = (await readAtPress(getRentPayments())) ?? [];
  return (
    listed
      .filter(isPaidLately)
      .filter((rent) => rent.recipientName === recipientName && (rent.rentAmount ?? amount) === amount)
      // Compares the property too, because the customer may rent two properties from one landlord.
      .filter((rent) => !rent.paidFor || !paidFor || rent.paidFor === paidFor)
      .map((rent) => ({
        id: rent.orderNo,
        name: nameOfRent(recipientName, rent.totalAmount ?? amount),
        since: rent.paidAt,
        isMade: orderStates[stateOf(rent)].means !== 'open',
      }))
  );
}
