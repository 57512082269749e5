import type { createStatusPoller, IsSame } from '../../core/requests/createStatusPoller';
import type { Pending } from '../../core/requests/pendingItems';

/** Earlier payment that may be identical to the one that the customer is about to make. */
export interface EarlierPayment {
  /** Order number or another unique id of the payment. */
  id: string;
  /** Description of the payment, for example "₹ 400 to Raga Music". */
  name: string;
  /** Time of the payment in milliseconds. Undefined if the backend doesn't send it. */
  since?: number;
  /** False if no bank has confirmed the payment yet. */
  isMade: boolean;
}

/** Question that `PayAgainDialog` shows. */
export interface PayAgainQuestion extends EarlierPayment {
  /**
   * Call this function with the customer's answer. If the answer is `false`, the question appears again when the
   * customer presses Pay the next time.
   */
  answer: (payAgain: boolean) => void;
}

type Show = (question: PayAgainQuestion | null) => void;

/**
 * Asks the customer whether to pay again, and returns true if they agree. `isOver` resolves when the result of the
 * earlier payment is known. The question then closes, and the function returns false.
 */
async function askToPayAgain(earlier: EarlierPayment, show: Show, isOver?: Promise<void>): Promise<boolean> {
  const payAgain = await new Promise<boolean>((answer) => {
    show({ ...earlier, answer });
    isOver?.then(() => answer(false));
  });
  show(null);
  return payAgain;
}

type Payments<Item extends Pending, State> = Pick<
  ReturnType<typeof createStatusPoller<Item, State>>,
  'mayPay' | 'has'
>;

/**
 * Returns true if the customer may pay. If the customer has already made the same payment, or if it is still pending, a
 * dialog asks whether they want to pay again:
 *
 *     const [question, show] = useState<PayAgainQuestion | null>(null);
 *     if (!(await mayPay(pendingRents, isSame, show, fetchElsewhere))) return;
 *     <PayAgainDialog question={question} />
 *
 * `fetchElsewhere` fetches the payments that only the backend knows, for example from another phone. The dialog appears
 * for each pending payment, because the amounts can differ, but only once for all completed payments.
 *
 * The dialog appears again each time the customer taps Pay. If your code calls `mayPay` twice after one tap, pass the
 * same `agreed` map to both calls, so that the customer isn't asked twice. The map contains the ids of the payments
 * that the customer has agreed to repeat, and whether these payments were completed.
 */
export async function mayPay<Item extends Pending, State>(
  payments: Payments<Item, State>,
  isSame: IsSame<Item>,
  show: Show,
  fetchElsewhere: () => Promise<readonly EarlierPayment[]> = async () => [],
  agreed = new Map<string, boolean>(),
): Promise<boolean> {
  const elsewhere = fetchElsewhere();
  // Prevents an unhandled rejection, because `elsewhere` is never awaited if the customer decides not to pay again.
  elsewhere.catch(() => {});

  async function ask(earlier: EarlierPayment, isOver?: Promise<void>): Promise<boolean> {
    const { id, isMade } = earlier;
    const known = agreed.get(id);
    if (known || known === isMade) return true;
    const payAgain = await askToPayAgain(earlier, show, isOver);
    if (payAgain) agreed.set(id, isMade);
    return payAgain;
  }

  const goesOn = await payments.mayPay(isSame, ({ name, isMade, item: { id, since } }, isOver) =>
    ask({ id, name, since, isMade }, isOver),
  );
  if (!goesOn) return false;
  for (const earlier of await elsewhere) {
    const isKnown = payments.has(earlier.id) || (earlier.isMade && [...agreed.values()].includes(true));
    if (!isKnown && !(await ask(earlier))) return false;
  }
  return true;
}
