import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { makeChange } from '../../../core/requests/makeChange';
import type { Emi } from '../Emi';
import { isOngoing } from '../emiStatus';
import { type Foreclosure, forecloseEmi } from './foreclosure';

type Closing =
  /** What it has cost; undefined where the answer was lost: it is closed, or may be. */
  | { is: 'closed'; foreclosure: Foreclosure | undefined }
  | { is: 'refused'; error: unknown }
  /** Nothing has happened: it can be closed again. */
  | { is: 'open' };

/** Closes an EMI or a loan before its last instalment. `readAgain`: of the list on which it stands. */
export async function closeEarly(emi: Emi, readAgain: () => Promise<readonly Emi[]>): Promise<Closing> {
  const isClosed = async () => {
    const now = (await readAgain()).find(
      ({ loanReferenceNumStr }) => loanReferenceNumStr === emi.loanReferenceNumStr,
    );
    return now !== undefined && !isOngoing(now.status);
  };
  const outcome = await makeChange(() => forecloseEmi(emi, false), isClosed);
  if (outcome.is === 'made') return { is: 'closed', foreclosure: outcome.answer };
  if (outcome.is === 'unknown')
    return outcome.holds === false ? { is: 'open' } : { is: 'closed', foreclosure: undefined };
  const { error } = outcome;
  // What was closed before is refused too.
  const isGone = !isSessionExpired(error) && (await isClosed().catch(() => false));
  return isGone ? { is: 'closed', foreclosure: undefined } : { is: 'refused', error };
}
