import { WEEK_MS } from '../../../core/helpers/dates';
import { serverTime } from '../../../core/helpers/serverTime';
import { readAtPress } from '../../../core/requests/readAtPress';
import type { EarlierPayment } from '../../../shared/payOnce/mayPay';
import { wasRequestedHere } from '../../../shared/store/payment/requestTimes';
import { loanIntents } from '../myLoans/loanIntents';
import { fateOf } from '../myLoans/loanStatus';
import { nameOfLoan } from '../myLoans/pendingLoans';

/**
 * Fetches the loans of the last week that the customer may be taking a second time, including loans from other phones:
 * unconfirmed loans of any amount, and paid out loans of the same `amount` in rupees.
 */
export async function fetchSameLoans(amount: number): Promise<EarlierPayment[]> {
  const listed = (await readAtPress(loanIntents.fetch())) ?? [];
  return listed
    .map((loan) => ({
      ...loan,
      since: Date.parse(loan.txnTime ?? ''),
      // A loan with an unknown status may still be paid out, so it counts as unconfirmed.
      fate: fateOf(loan.issuerEmiRequestStatus) ?? 'unpaid',
    }))
    .filter(({ since }) => serverTime() - since < WEEK_MS)
    .filter(({ fate, since, loanAmt }) =>
      // Skips unconfirmed loans that this phone has requested. If the response got lost, the page to confirm the loan has
      // never opened, so the customer can't have taken this loan.
      fate === 'unpaid' ? !wasRequestedHere(since) : fate === 'paidOut' && loanAmt === amount,
    )
    .map(({ emiId, loanAmt, since, fate }) => ({
      id: emiId,
      name: nameOfLoan(loanAmt),
      since,
      isMade: fate === 'paidOut',
    }));
}
