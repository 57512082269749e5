import { useState } from 'react';
import type { createPending, Earlier, Pending } from '../../core/requests/createPending';

/** "Pay again" or not, for `PayAgainDialog`. */
export interface PayAgainQuestion {
  answer: (payAgain: boolean) => void;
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
export function usePayOnce<Item extends Pending, State>({
  check,
}: Pick<ReturnType<typeof createPending<Item, State>>, 'check'>) {
  const [question, setQuestion] = useState<PayAgainQuestion | null>(null);

  /** Undefined: it may be paid. "open": the customer waits for the earlier payment. */
  async function askBefore(isSame: (item: Item) => boolean): Promise<Earlier<Item, State> | undefined> {
    const earlier = await check(isSame);
    if (earlier?.is !== 'open') return earlier;
    const payAgain = await new Promise<boolean>((answer) => setQuestion({ answer }));
    setQuestion(null);
    return payAgain ? undefined : earlier;
  }

  return { askBefore, question };
}
