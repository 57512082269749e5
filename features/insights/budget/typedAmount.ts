import { typedRupees } from '../../../core/helpers/money';

/** Only whole rupees, and none that a budget can't have. */
export const typedAmount = (typed: string): string => typedRupees(typed).slice(0, 7);

export const TOO_LITTLE = 'Please enter amount greater than 0';
