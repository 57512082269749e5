/*
 * Makes a repeatable list of sample UPI payments for one customer. The other person, the amount
 * and the result all follow from a payment's position in the list, mostly through remainders, so
 * two calls with the same arguments differ only in their timestamps. `upiHistory` takes a row from
 * `others`, puts the customer on the payer or payee side and merges in a result from `endAt`.
 */
import { LONG_PAYEE } from './payee';

/** UPI payment in the format of the payment provider's history. */
export interface ListedPayment {
  type: 'PAY' | 'COLLECT';
  /** "true" if the customer has started the payment, "false" if the other person has. */
  selfInitiated: 'true' | 'false';
  gatewayResponseCode: string;
  gatewayResponseMessage: string;
  gatewayReferenceId: string;
  gatewayTransactionId: string;
  /**
   * Rupees as text with two decimals. Position 30 gives 30 * 137.25 = 4117.5, which wraps at 4000
   * to "117.50". Position 0 would give 0, so it falls back to "75.00".
   */
  amount: string;
  transactionTimestamp: string;
  payerVpa: string;
  payerName: string;
  payeeVpa: string;
  payeeName: string;
  remarks: string;
  maskedAccountNumber: string;
  bankCode: string;
  payerAccType: string;
  transactionType: 'P2P_PAY' | 'INTENT_PAY' | 'LITE_PAY';
}

const others = [
  { name: 'Ravi Kumar', vpa: 'ravi@arbor', transactionType: 'P2P_PAY' },
  { name: 'Fresh Fruit Mart', vpa: 'fruits@arbor', transactionType: 'INTENT_PAY' },
  { name: 'Raga Music', vpa: 'raga@arbor', transactionType: 'INTENT_PAY' },
  { name: 'Blue Lantern Cafe', vpa: 'lantern@harbour', transactionType: 'LITE_PAY' },
  {
    name: LONG_PAYEE,
    vpa: 'produce.marketing.cooperative.sahyadri@harbour',
    transactionType: 'INTENT_PAY',
  },
] as const;

const ends = {
  done: { gatewayResponseCode: '00', gatewayResponseMessage: 'Transaction successful' },
  pending: { gatewayResponseCode: '01', gatewayResponseMessage: 'Transaction pending' },
  failed: { gatewayResponseCode: 'Z9', gatewayResponseMessage: 'INSUFFICIENT FUNDS' },
  declined: { gatewayResponseCode: 'ZA', gatewayResponseMessage: 'Declined by the customer' },
  expired: { gatewayResponseCode: 'U69', gatewayResponseMessage: 'The request has expired' },
};
/**
 * The first match wins: position 258 fits both of the first two rules and counts as failed.
 */
const endAt = (index: number) => {
  if (index % 17 === 3) return ends.failed;
  if (index % 23 === 5) return ends.declined;
  if (index % 31 === 9) return ends.expired;
  return index === 1 ? ends.pending : ends.done;
};

const HOUR = 3_600_000;

/** Returns `length` sample payments, newest first. There are nine hours between them. */
export function upiHistory(vpa: string, name: string, length: number): ListedPayment[] {
  const now = Date.now();
  return Array.from({ length }, (_, index) => {
    // Without `transactionType`, `other` has the same two fields as `own`, so the two can swap
    // sides.
    const { transactionType, ...other } = others[index % others.length];
    // Positions 2, 8 and 14 are received payments. They never coincide with the collect requests
    // at 4, 13 and 22, because dividing by 3 leaves 2 for the former and 1 for the latter. The
    // customer is therefore the payer of every collect request.
    const isReceived = index % 6 === 2;
    const own = { name, vpa };
    const [payer, payee] = isReceived ? [other, own] : [own, other];
    return {
      type: index % 9 === 4 ? 'COLLECT' : 'PAY',
      // Collect requests are started by the payee, all other payments by the payer.
      selfInitiated: (index % 9 === 4) === isReceived ? 'true' : 'false',
      ...endAt(index),
      gatewayReferenceId: String(411900000000 - index),
      gatewayTransactionId: `QVH${vpa}${index}`,
      amount: index === 4 ? '100000.00' : ((index * 137.25) % 4000 || 75).toFixed(2),
      transactionTimestamp: new Date(now - (index + 1) * 9 * HOUR).toISOString(),
      payerVpa: payer.vpa,
      payerName: payer.name,
      payeeVpa: payee.vpa,
      payeeName: payee.name,
      remarks: index % 4 === 0 ? 'Lunch' : '',
      maskedAccountNumber: 'XXXXXX4321',
      bankCode: '607001',
      payerAccType: index % 8 === 6 ? 'CREDIT' : 'SAVINGS',
      transactionType: isReceived ? 'P2P_PAY' : transactionType,
    };
  });
}
