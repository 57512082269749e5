import { useState } from 'react';
import { amountAt } from '../../../core/helpers/money';

interface OtherAmount {
  /** Rupees. */
  price: number;
  answer: (isAgreed: boolean) => void;
}

/** What an order costs, in rupees. The gateway counts paise; an order that names the page's own sum means rupees. */
export function priceOf(order: Record<string, unknown>, sum: number): number {
  const named = amountAt('amount', order);
  return named === undefined || named === sum ? sum : named / 100;
}

/** Asks a customer whose order is for another sum than the page shows. They pay that one, or none. */
export function useOtherAmount() {
  const [otherAmount, setOtherAmount] = useState<OtherAmount | null>(null);
  async function agreesTo(price: number): Promise<boolean> {
    const isAgreed = await new Promise<boolean>((answer) => setOtherAmount({ price, answer }));
    setOtherAmount(null);
    return isAgreed;
  }
  return { otherAmount, agreesTo };
}
