import type { createStatusPoller, IsSame } from '../../core/requests/createStatusPoller';
import type { Pending } from '../../core/requests/pendingItems';

/** "Pay again" or not, for `PayAgainDialog`. */
export interface PayAgainQuestion {
  /** "₹ 400 to Raga Music" */
  name: string;
  /** When that was paid, in milliseconds, where somebody knows. */
  since?: number;
  /** Otherwise no bank has confirmed it. */
  isMade: boolean;
  /** After a no, which is also that of a page that is left, the next press asks again. */
  answer: (payAgain: boolean) => void;
}

type Show = (question: PayAgainQuestion | null) => void;

/** Puts the question where `show` has it. It goes once `isOver`, and nothing is paid by that press. */
export async function askToPayAgain(
  earlier: Omit<PayAgainQuestion, 'answer'>,
  show: Show,
  isOver?: Promise<void>,
): Promise<boolean> {
  const payAgain = await new Promise<boolean>((answer) => {
    show({ ...earlier, answer });
    isOver?.then(() => answer(false));
  });
  show(null);
  return payAgain;
}

type Payments<Item extends Pending, State> = Pick<
  ReturnType<typeof createStatusPoller<Item, State>>,
  'mayPay'
>;

/**
 * Whether a customer who is about to pay goes on. They are asked where the same may be paid already:
 *
 *     const [question, show] = useState<PayAgainQuestion | null>(null);
 *     if (!(await mayPay(pendingRents, isSame, show))) return;
 *     <PayAgainDialog question={question} />
 */
export const mayPay = <Item extends Pending, State>(
  payments: Payments<Item, State>,
  isSame: IsSame<Item>,
  show: Show,
): Promise<boolean> =>
  payments.mayPay(isSame, ({ name, isMade, item: { since } }, isOver) =>
    askToPayAgain({ name, since, isMade }, show, isOver),
  );
