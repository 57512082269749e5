import { useState } from 'react';
import type { createPending, Earlier, Pending } from '../../core/requests/createPending';

/** "Pay again" or not, for `PayAgainDialog`. */
export interface PayAgainQuestion {
  answer: (payAgain: boolean) => void;
}

type Payments<Item extends Pending, State> = Pick<ReturnType<typeof createPending<Item, State>>, 'check'>;

/**
 * The same as `askBefore` for a store, whose question outlives the button that was pressed: `show` puts it there, and
 * takes it away with null.
 */
export async function checkOrAsk<Item extends Pending, State>(
  { check }: Payments<Item, State>,
  isSame: (item: Item) => boolean,
  show: (question: PayAgainQuestion | null) => void,
): Promise<Earlier<Item, State> | undefined> {
  const earlier = await check(isSame);
  if (earlier?.is !== 'open') return earlier;
  const payAgain = await new Promise<boolean>((answer) => show({ answer }));
  show(null);
  if (!payAgain) return earlier;
  // The bank may have confirmed it while the question stood there.
  const now = await check(isSame);
  return now?.is === 'made' ? now : undefined;
}

/**
 * Asks before a page pays for something that may be paid already:
 *
 *     const { askBefore, question } = usePayOnce(rents);
 *     const earlier = await askBefore(({ landlord }) => landlord === id);
 *     if (!earlier) return pay();
 *     if (earlier.is === 'made') … // says what was made
 *     <PayAgainDialog question={question} />
 */
export function usePayOnce<Item extends Pending, State>(payments: Payments<Item, State>) {
  const [question, setQuestion] = useState<PayAgainQuestion | null>(null);

  /** Undefined: it may be paid. "open": the customer waits for the earlier payment. */
  const askBefore = (isSame: (item: Item) => boolean) => checkOrAsk(payments, isSame, setQuestion);

  return { askBefore, question };
}
