import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { findLoanIntent, type PlccIntent } from '../myLoans/loanIntents';
import { pendingLoans } from '../myLoans/pendingLoans';

/** Returns the status of a loan. Undefined while the status is loading, null if it can't be loaded. */
export function useLoanOutcome(emiId: string): PlccIntent | null | undefined {
  const navigation = useNavigation();
  const [outcome, setOutcome] = useState<PlccIntent | null>();
  useEffect(() => {
    pendingLoans
      .follow(emiId, navigation.isFocused)
      .then((followed) => followed ?? findLoanIntent(emiId))
      .then(setOutcome, (error) => !isSessionExpired(error) && setOutcome(null));
  }, [navigation, emiId]);
  return outcome;
}
