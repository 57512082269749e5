import { sleep } from '../../../core/helpers/sleep';
import { duringSession } from '../../../core/session/duringSession';
import { JusPayHelper, type Repayment } from './JusPayHelper';

const EVERY_MS = 2000;
const MOST_TIMES = 5;

/** After these a payment that is still pending may come in within seconds. */
const AWAITED = ['charged', 'authorization_failed', 'authentication_failed', 'juspay_declined', 'success'];

interface Confirmation {
  /** What the company says of it; absent when it couldn't be asked. */
  payment?: Repayment;
  /** It had to be asked again. */
  isLate: boolean;
}

/** Asks the company what became of an attempt, and again for ten seconds while it can't say. */
export async function confirmPayment(
  txnId: string,
  sdkStatus: string | null,
  awaited: readonly string[] = AWAITED,
): Promise<Confirmation> {
  const ask = () => JusPayHelper.confirm(txnId, sdkStatus).catch(() => undefined);
  const first = await ask();
  if (first?.state !== 'pending' || !awaited.includes(sdkStatus ?? ''))
    return { payment: first, isLate: false };

  let isOver = false;
  // Each goes out in its time, however slow the answers before it are; the first that isn't "pending" counts.
  const turns = Array.from({ length: MOST_TIMES }, async (_, turn) => {
    await duringSession(sleep((turn + 1) * EVERY_MS));
    const payment = isOver ? first : await ask();
    if (payment?.state === 'pending') throw new Error('The payment is still pending');
    return payment;
  });
  const payment = await Promise.any(turns).catch(() => first);
  isOver = true;
  return { payment, isLate: true };
}
