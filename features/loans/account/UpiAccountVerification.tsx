/*
 * Wraps the shared UPI ID check for loans: it supplies the search for duplicates, the logging and
 * the way back. A verified ID makes the loan accounts load again, and both ways out lead to the
 * start of the loan application.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { type CheckEvent, pennyDropStatus } from '../../../shared/bank-verification/checks/AccountCheck';
import { UpiIdCheck } from '../../../shared/bank-verification/checks/UpiIdCheck';
import { logLoanAction, logLoanPage } from '../logLoan';
import { isLoanAccount, loanAccounts } from './loanAccounts';

const pageName = 'VynCashUpiVerification';

/**
 * A retry is logged under two names: `AddAccount` if the status says that the account has another
 * name, otherwise `Retry`.
 */
function log(event: CheckEvent, status?: number): void {
  if (event === 'open') logLoanPage(pageName);
  if (event === 'continue') logLoanAction(pageName, 'Continue', { pennyDropStatus: status });
  if (event === 'leave') logLoanAction(pageName, 'TooManyAttempts');
  // From here on the event can only be a retry.
  if (event !== 'retry') return;
  if (status === pennyDropStatus.otherName)
    logLoanAction(pageName, 'AddAccount', { pennyDropStatus: status });
  else logLoanAction(pageName, 'Retry', { status });
}

/** Adds and verifies a UPI ID that can receive a loan. */
export default function UpiAccountVerification() {
  const navigation = useNavigation();
  const goBack = () => navigation.navigate('StartLoanApplication');
  return (
    <UpiIdCheck
      title="Enter your UPI ID"
      feature="PLCC"
      log={log}
      isListed={isLoanAccount}
      onVerified={() => refetchQueries([loanAccounts])}
      onContinue={goBack}
      onLeave={goBack}
    />
  );
}
