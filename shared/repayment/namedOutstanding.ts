/**
 * Returns the label and the amount of what is outstanding on the card. Below zero, the customer has paid more than they
 * owe, and must not read it as a debt.
 */
export const namedOutstanding = (title: string, amount: number) =>
  amount < 0 ? { title: 'You have in credit', amount: -amount } : { title, amount };
