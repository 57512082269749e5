import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { logLoanAction, logLoanPage } from '../logLoan';
import { pendingLoans } from '../myLoans/pendingLoans';
import { OutcomePage } from './OutcomePage';

const pageName = 'TransactionPendingScreen';

/** Nobody knows yet whether the money is on its way. */
export default function TransactionPendingScreen() {
  const navigation = useNavigation();
  useEffect(() => logLoanPage(pageName), []);
  pendingLoans.useEnd(
    () => true,
    (_, { id }) => navigation.replace('LoanTransferScreen', { emiId: id }),
  );
  return (
    <OutcomePage
      isGood={null}
      title="Transfer Pending"
      paragraphs={['You will recieve confirmation shortly. \n Please check again']}
      onLeave={() => logLoanAction(pageName, 'GoToDashboard')}
    />
  );
}
