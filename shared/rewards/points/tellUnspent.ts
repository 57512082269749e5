import { tellFailure } from '../../../core/errors/tellFailure';
import { toast } from '../../../platform/toast';
import type { Spent } from './spendPoints';

/** Says why points pay nothing this time, or that nobody knows yet whether they did. */
export function tellUnspent(
  spent: Exclude<Spent, { is: 'spent' }>,
  refusals: Readonly<Record<number, string>>,
  otherwise: string,
): void {
  if (spent.is === 'refused') tellFailure(spent.error, refusals, otherwise, 'long');
  else if (spent.is === 'unspent') toast.show('Your points have not been spent', 'long');
  else toast.show('We can’t tell yet whether your points were spent. Your history will show it.', 'long');
}
