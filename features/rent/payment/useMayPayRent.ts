import { useEffect, useRef, useState } from 'react';
import { serverTime } from '../../../core/helpers/serverTime';
import type { IsSame } from '../../../core/requests/createStatusPoller';
import { readAtPress } from '../../../core/requests/readAtPress';
import { orderStates } from '../../../shared/orders/orderStates';
import { askToPayAgain, mayPay, type PayAgainQuestion } from '../../../shared/payOnce/mayPay';
import { nameOfRent, type RentPayment, stateOf } from '../history/RentPayment';
import { getRentPayments } from '../history/rentPayments';
import type { Landlord } from '../landlords/landlords';
import { type PendingRent, pendingRents } from './pendingRents';

const A_WEEK = 7 * 24 * 60 * 60 * 1000;

/** An order without a time may be one whose page nobody has ever seen. Last month's rent is another one. */
const isPaidLately = (payment: RentPayment): payment is RentPayment & { paidAt: number } =>
  payment.paidAt !== undefined &&
  serverTime() - payment.paidAt < A_WEEK &&
  orderStates[stateOf(payment)].means !== 'not bought';

/** Asks customers who are about to pay a rent that is paid already, or may be: on this phone or on another one. */
export function useMayPayRent({ id, recipientName, paidFor }: Landlord) {
  const [question, show] = useState<PayAgainQuestion | null>(null);
  /** Numbers of orders about which the customer isn't asked any more. */
  const known = useRef(new Set<string>());
  // What was paid before the app's last start is asked for here, too.
  const open = pendingRents.use(({ landlordId }) => landlordId === id);
  useEffect(() => {
    for (const rent of open) if (rent.paidAgain) known.current.add(rent.id);
  }, [open]);

  /** `amount`: what the landlord gets. */
  async function mayPayRent(amount: number): Promise<boolean> {
    const isSame: IsSame<PendingRent> = (rent, is) =>
      rent.landlordId === id && (is === 'open' || (rent.amount ?? amount) === amount);
    let isTold = false;
    const ask = (asked: PayAgainQuestion | null) => {
      isTold ||= asked?.isMade === true;
      show(asked);
    };
    const [goesOn, listed = []] = await Promise.all([
      mayPay(pendingRents, isSame, ask),
      readAtPress(getRentPayments()),
    ]);

    const paid = listed
      .filter(isPaidLately)
      .filter((rent) => rent.recipientName === recipientName && (rent.rentAmount ?? amount) === amount)
      // A landlord may have two flats.
      .filter((rent) => !rent.paidFor || !paidFor || rent.paidFor === paidFor);
    const remember = () => {
      for (const { orderNo } of paid) known.current.add(orderNo);
    };
    if (isTold) remember();
    const earlier = paid.find(({ orderNo }) => !known.current.has(orderNo));
    if (!goesOn || !earlier) return goesOn;
    const { totalAmount = amount, paidAt: since } = earlier;
    const isMade = orderStates[stateOf(earlier)].means !== 'open';
    const payAgain = await askToPayAgain(
      { name: nameOfRent(recipientName, totalAmount), since, isMade },
      show,
    );
    if (payAgain) remember();
    return payAgain;
  }

  return { question, mayPayRent };
}
