import { useEffect } from 'react';
import { renew } from '../../../core/requests/renew';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { billReadings } from '../../../shared/repayment/billReadings';
import { GatewayPage, type PageEnd } from '../../../shared/store/payment/GatewayPage';
import { loanIntents } from '../myLoans/loanIntents';
import { loans } from '../myLoans/loans';
import type { CreatedLoan } from './createLoan';

interface PaymentModalProps {
  loan: CreatedLoan;
  onEnd: (end: PageEnd) => void;
}

/** The gateway's page on which a loan is confirmed: it charges the card. */
export function PaymentModal({ loan, onEnd }: PaymentModalProps) {
  // However it ends or is left, money may have moved, and the customer may look at it already.
  useEffect(() => () => renew([...billReadings, loans, loanIntents, loanOffer]), []);
  return <GatewayPage page={{ html: loan.html }} gateway="payu" onEnd={onEnd} />;
}
