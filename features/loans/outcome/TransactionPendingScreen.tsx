import { useEffect } from 'react';
import { logLoanAction, logLoanPage } from '../logLoan';
import { OutcomePage } from './OutcomePage';

const pageName = 'TransactionPendingScreen';

/** Nobody knows yet whether the money is on its way. */
export default function TransactionPendingScreen() {
  useEffect(() => logLoanPage(pageName), []);
  return (
    <OutcomePage
      isGood={null}
      title="Transfer Pending"
      paragraphs={['You will recieve confirmation shortly. \n Please check again']}
      onLeave={() => logLoanAction(pageName, 'GoToDashboard')}
    />
  );
}
