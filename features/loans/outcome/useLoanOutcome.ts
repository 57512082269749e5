import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sleep } from '../../../core/helpers/sleep';
import { duringSession } from '../../../core/session/duringSession';
import { loanIntents } from '../myLoans/loanIntents';
import { getLoanStatusData, hasTransferFailed } from '../myLoans/loanStatus';

const TRIES = 3;
const DELAY = 3000;

/** What the company says of a loan right after it was confirmed; undefined where it says nothing of it. */
async function outcomeOf(emiId: string): Promise<string | undefined> {
  let status: string | undefined;
  for (let left = TRIES; left > 0; left--) {
    if (left < TRIES) await duringSession(sleep(DELAY));
    try {
      const intents = await loanIntents.readAgain();
      status = intents?.find((intent) => intent.emiId === emiId)?.issuerEmiRequestStatus;
      if (getLoanStatusData(status) || hasTransferFailed(status)) return status;
    } catch (error) {
      if (isSessionExpired(error)) throw error;
    }
  }
  return status;
}

interface LoanOutcome {
  status: string | undefined;
}

/** Null while the company is asked. That the gateway's page has led back proves nothing. */
export function useLoanOutcome(emiId: string): LoanOutcome | null {
  const [outcome, setOutcome] = useState<LoanOutcome | null>(null);
  useEffect(() => {
    let isOpen = true;
    outcomeOf(emiId).then(
      (status) => isOpen && setOutcome({ status }),
      () => {},
    );
    return () => {
      isOpen = false;
    };
  }, [emiId]);
  return outcome;
}
