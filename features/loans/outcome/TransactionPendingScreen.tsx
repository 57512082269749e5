/*
 * Waits until the pendingLoans poller settles the awaited loan, then passes its id to
 * LoanTransferScreen, which looks up the status and picks the result.
 */
import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { logLoanAction, logLoanPage } from '../logLoan';
import { pendingLoans } from '../myLoans/pendingLoans';
import { OutcomePage } from './OutcomePage';

const pageName = 'TransactionPendingScreen';

/** Shown while the transfer of a loan is pending. Opens the result page when the transfer has ended. */
export default function TransactionPendingScreen() {
  const navigation = useNavigation();
  const awaited = useParams(pageName);
  useEffect(() => logLoanPage(pageName), []);
  // Without the comparison of ids, another pending loan that settles first would replace this page
  // with its own result.
  pendingLoans.useResult(
    ({ id }) => id === awaited?.emiId,
    (_, { id }) => navigation.replace('LoanTransferScreen', { emiId: id }),
  );
  return (
    <OutcomePage
      isGood={null}
      title="Transfer Pending"
      paragraphs={['You will receive confirmation shortly. \n Please check again']}
      onLeave={() => logLoanAction(pageName, 'GoToDashboard')}
    />
  );
}
