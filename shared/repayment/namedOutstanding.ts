/**
 * Returns the outstanding amount and its label. If the customer has paid more than they owe, the amount is negative and
 * gets the label "You have paid extra".
 */
export const namedOutstanding = (title: string, amount: number) =>
  amount < 0 ? { title: 'You have paid extra', amount: -amount } : { title, amount };
