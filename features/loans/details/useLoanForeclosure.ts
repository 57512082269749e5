/*
 * Runs both halves of a foreclosure: a dry run on opening gives the quote, and `close` makes the
 * real request. Both report failures through `showError`, but only a failed dry run leaves the
 * page.
 */
import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { toast } from '../../../platform/toast';
import { billQueries } from '../../../shared/cardBill/billQueries';
import { checkQuote, closedText, closeEarly } from '../../../shared/emi/details/closeEarly';
import { type Foreclosure, forecloseEmi } from '../../../shared/emi/details/foreclosure';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { loanIntents } from '../myLoans/loanIntents';
import { type LoanInstalment, loans } from '../myLoans/loans';

function showError(error: unknown, dryRun: boolean): void {
  // An expired session is neither logged nor shown as an error here.
  if (isSessionExpired(error)) return;
  sendErrorToFirebase(`Error in Pl Forclosure Details dryRun:${dryRun} API ${error}`);
  showErrorToast(error, { 0: 'Error in Service' }, 'Error in Service. Try later!', 'long');
}

/** Fetches the cost of foreclosing a loan. `close` forecloses the loan. */
export function useLoanForeclosure(loan: LoanInstalment) {
  const navigation = useNavigation();
  const [quote, setQuote] = useState<Foreclosure>();
  const { isBusy, run } = useTask();

  // Keeps the loan from the first render. If the effect depended on `loan` itself, a new object
  // for the same loan would fetch the quote again.
  const [opened] = useState(loan);
  useEffect(() => {
    forecloseEmi(opened, true).then(setQuote, (error) => {
      showError(error, true);
      if (!isSessionExpired(error)) navigation.leave();
    });
  }, [navigation, opened]);

  const close = () =>
    run(async () => {
      // Checks the quote before anything is closed. If this gives a function for showing a new
      // quote, the task ends with it and the loan stays open.
      const showNewQuote = await checkQuote(loan, quote, setQuote);
      if (showNewQuote) return showNewQuote;
      const noteClosing = () => refetchQueries([loans, loanIntents, loanOffer, ...billQueries]);
      const closing = await closeEarly(loan, loans.refetch, noteClosing);
      if (closing.is === 'refused') return showError(closing.error, false);
      if (closing.is === 'unknown') return;
      // The two checks above leave only the case in which the closing went through, so `made`
      // exists here.
      const { foreclosure } = closing.made;
      return () => {
        // Without foreclosure details the success page would redirect at once, so a toast on the
        // dashboard confirms the closing instead.
        if (foreclosure)
          return navigation.navigate('ForeclosureSuccess', { singleEmiData: loan, foreclosure });
        toast.show(closedText(loan), 'long');
        navigation.navigate('MyLoanDashboard');
      };
    });

  return { quote, isClosing: isBusy, close };
}
