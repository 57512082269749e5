import { useEffect } from 'react';
import { renew } from '../../../core/requests/renew';
import { billReadings } from '../../../shared/repayment/billReadings';
import { GatewayPage, type PageEnd } from '../../../shared/store/payment/GatewayPage';
import { rentPayments } from '../history/rentPayments';
import { landlords } from '../landlords/landlords';

interface PaymentModalProps {
  html: string;
  onEnd: (end: PageEnd) => void;
}

/** The gateway's page on which a rent is paid. */
export function PaymentModal({ html, onEnd }: PaymentModalProps) {
  // However it ends or is left, money may have moved, and the customer may look at it already.
  useEffect(() => () => renew([...billReadings, landlords, rentPayments]), []);
  return <GatewayPage page={{ html }} gateway="payu" onEnd={onEnd} />;
}
