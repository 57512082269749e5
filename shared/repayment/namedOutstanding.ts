/**
 * Returns the outstanding amount with its label. A negative amount is a credit balance, for example after a refund. It is
 * returned without the minus sign, with the label "Your credit balance".
 */
export const namedOutstanding = (title: string, amount: number) =>
  amount < 0 ? { title: 'Your credit balance', amount: -amount } : { title, amount };
