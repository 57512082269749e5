/**
 * Returns the outstanding amount with its label. If `amount` is negative, the bank owes the customer money, for example
 * after a refund. The amount is then returned without the minus sign, with the label "Your credit balance".
 */
export const namedOutstanding = (title: string, amount: number) =>
  amount < 0 ? { title: 'Your credit balance', amount: -amount } : { title, amount };
