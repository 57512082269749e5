import { stringAt } from '../../../core/helpers/lookups';
import { readAtPress } from '../../../core/requests/readAtPress';
import { askAccount } from '../../../shared/card/details/askAccount';
import { asRecord } from '../../../shared/launch/router/answers';
import type { PaidElsewhere } from '../payment/pendingDeposits';

/**
 * Finds a pending payment for the applicant's FD, for example from another phone. Its name contains no amount, because
 * the account's status doesn't say how much was paid.
 */
export async function findFirstDeposit(): Promise<PaidElsewhere | undefined> {
  const account = await readAtPress(askAccount(asRecord));
  const isPending = stringAt('status', account)?.toUpperCase() === 'DEPOSIT_PENDING';
  return isPending ? { name: 'Your FD payment', isMade: false } : undefined;
}
