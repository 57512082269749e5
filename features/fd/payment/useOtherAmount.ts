import { useState } from 'react';
import { amountAt } from '../../../core/helpers/money';

interface OtherAmount {
  /** Amount that the customer has to pay for the FD, in rupees. */
  price: number;
  answer: (isAgreed: boolean) => void;
}

/**
 * Returns the amount of an order in rupees. The backend usually sends the amount in paise. An amount that equals `sum`,
 * the amount on the page, is already in rupees.
 */
export function priceOf(order: Record<string, unknown>, sum: number): number {
  const named = amountAt('amount', order);
  return named === undefined || named === sum ? sum : named / 100;
}

/**
 * Asks the customer to accept the amount that the backend requires for the FD, if it differs from the amount on the
 * page.
 */
export function useOtherAmount() {
  const [otherAmount, setOtherAmount] = useState<OtherAmount | null>(null);
  async function agreesTo(price: number): Promise<boolean> {
    const isAgreed = await new Promise<boolean>((answer) => setOtherAmount({ price, answer }));
    setOtherAmount(null);
    return isAgreed;
  }
  return { otherAmount, agreesTo };
}
