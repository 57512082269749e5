/** Only whole rupees, and none that a budget can't have. */
export const typedAmount = (typed: string): string => typed.replace(/\D/g, '').slice(0, 7);

export const TOO_LITTLE = 'Please enter amount greater than 0';
