import { useEffect } from 'react';
import { markBillPaid } from '../../../shared/repayment/payment/markBillPaid';
import { GatewayPage, type PageEnd } from '../../../shared/store/payment/GatewayPage';
import { rentPayments } from '../history/rentPayments';
import { landlords } from '../landlords/landlords';

interface PaymentModalProps {
  html: string;
  onEnd: (end: PageEnd) => void;
}

/** The gateway's page on which a rent is paid. */
export function PaymentModal({ html, onEnd }: PaymentModalProps) {
  // However it ends or is left, money may have moved.
  useEffect(
    () => () => {
      markBillPaid();
      landlords.markOld();
      rentPayments.markOld();
    },
    [],
  );
  return <GatewayPage page={{ html }} gateway="payu" onEnd={onEnd} />;
}
