/**
 * Returns the outstanding amount with its label. If `amount` is negative, the customer has paid too much. The amount is
 * then returned without the minus sign, with the label "You have paid extra".
 */
export const namedOutstanding = (title: string, amount: number) =>
  amount < 0 ? { title: 'You have paid extra', amount: -amount } : { title, amount };
