import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import type { LoanPlan } from '../../../shared/loans/loanOffer';
import type { PageEnd } from '../../../shared/store/payment/GatewayPage';
import { type CreatedLoan, createLoan } from './createLoan';
import type { LoanTerms } from './LoanTerms';

const tellPageEnd = (statusValue: string) =>
  EventLogger.statusEvent({ statusKey: 'PaymentModal', statusValue });

/** Has one loan made and confirmed at a time. The application ends with it. */
export function useLoanPayment(plan: LoanPlan) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  /** What is being confirmed on the gateway's page. */
  const [created, setCreated] = useState<{ loan: CreatedLoan; terms: LoanTerms }>();

  const confirm = (terms: LoanTerms) =>
    run(async () => {
      try {
        setCreated({ loan: await createLoan(plan, terms), terms });
      } catch (error) {
        // Nothing is charged for a loan whose page nobody has seen.
        if (!isSessionExpired(error)) toast.show('Something went wrong!', 'long');
      }
    });

  const end = (how: PageEnd) => {
    if (!created) return;
    const { loan, terms } = created;
    setCreated(undefined);
    if (how === 'cancel' || how === 'left') return tellPageEnd('cancel');
    if (typeof how === 'object') {
      toast.show('Something went wrong', 'long');
      sendErrorToFirebase(`Error in the payment page of a loan: ${how.code ?? ''} ${how.description}`);
      // The card may have been charged all the same. Here another loan could be confirmed.
      return navigation.whenInFront(() => navigation.replace('MyLoanDashboard'));
    }
    const status = how === 'success' ? 'success' : 'failure';
    tellPageEnd(status);
    navigation.whenInFront(() =>
      navigation.replace('LoanTransferScreen', { status, emiId: loan.emiId, terms }),
    );
  };

  return { isBusy, created, confirm, end };
}
