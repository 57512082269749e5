/*
 * Chooses between two versions of the same account check, one for loans and one for refunds. They
 * differ in the feature they name, the list that is searched for duplicates and the page that
 * follows. Both log through one function.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { CheckEvent } from '../../../shared/bank-verification/checks/AccountCheck';
import { BankAccountCheck } from '../../../shared/bank-verification/checks/BankAccountCheck';
import { readAccounts } from '../../../shared/support/closure/refundAccounts';
import { logLoanAction, logLoanPage } from '../logLoan';
import { isLoanAccount, loanAccounts } from './loanAccounts';

const pageName = 'VynCashBankPennyDrop';

/**
 * Events without a line here, such as `leave`, are not logged. The status only goes along with
 * `continue` and `retry`, which follow a check.
 */
function log(event: CheckEvent, pennyDropStatus?: number): void {
  if (event === 'open') logLoanPage(pageName);
  if (event === 'search') logLoanAction(pageName, 'SearchIfsc');
  if (event === 'verify') logLoanAction(pageName, 'Verify');
  if (event === 'continue') logLoanAction(pageName, 'Continue', { pennyDropStatus });
  if (event === 'retry') logLoanAction(pageName, 'Retry', { pennyDropStatus });
}

/** Adds and verifies a bank account that receives a loan, or the refund of a card transaction. */
export default function BankAccountVerification() {
  // Without params the page falls back to the loan version.
  const isForRefund = useParams('BankAccountVerification')?.calledFrom === 'RefundTransaction';
  return isForRefund ? <RefundAccountCheck /> : <LoanAccountCheck />;
}

/**
 * The loan accounts are fetched again once the account is verified, so that the list of accounts
 * can show the new one.
 */
function LoanAccountCheck() {
  const navigation = useNavigation();
  return (
    <BankAccountCheck
      title="Add your bank account"
      feature="PLCC"
      log={log}
      isListed={isLoanAccount}
      onVerified={() => refetchQueries([loanAccounts])}
      onContinue={() => navigation.navigate('StartLoanApplication')}
      onLeave={() => navigation.navigate('StartLoanApplication')}
    />
  );
}

/**
 * `continue` is left out of the log here. Duplicates are found by account number among the refund
 * accounts, not the loan accounts.
 */
function RefundAccountCheck() {
  const navigation = useNavigation();
  const goBack = () => {
    // The transaction page opens its list of bank accounts again if this value is true.
    GLOBAL_DATA.openBankSelectModal = true;
    // Comes after the flag is set, so that the transaction page finds it when it appears.
    navigation.goBack();
  };
  return (
    <BankAccountCheck
      title="Add your bank account"
      feature="EXCESS_REFUND"
      log={(event, status) => event !== 'continue' && log(event, status)}
      isListed={async (number) =>
        (await readAccounts()).some(({ accountNumber }) => accountNumber === number)
      }
      onContinue={goBack}
      onLeave={goBack}
    />
  );
}
