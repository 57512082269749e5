/*
 * Static page for a failed loan transfer, which logs its opening and leaves the navigation to
 * OutcomePage.
 */
import { useEffect } from 'react';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { logLoanAction, logLoanPage } from '../logLoan';
import { OutcomePage } from './OutcomePage';

const pageName = 'TransferErrorScreen';

export default function TransferErrorScreen() {
  // The empty dependency list keeps later renders from logging the failure again.
  useEffect(() => {
    logLoanPage(pageName);
    logAppsFlyerEvent('VYNCASH_APPLICATION_FAILED');
  }, []);
  return (
    <OutcomePage
      isGood={false}
      title="Uh oh!"
      paragraphs={[
        'This didn’t work as intended',
        'Any amount deducted from your Quorvel will be refunded within 2-4 days. \nPlease try again after some time',
      ]}
      onLeave={() => logLoanAction(pageName, 'GoToDashboard')}
    />
  );
}
