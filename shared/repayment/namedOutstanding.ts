/**
 * Returns the outstanding amount with its label. A negative amount is labelled as a credit, because the customer has
 * paid more than they owe.
 */
export const namedOutstanding = (title: string, amount: number) =>
  amount < 0 ? { title: 'You have paid extra', amount: -amount } : { title, amount };
