import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { THEME } from '../../../ui/theme/THEME';

interface PayBarProps {
  /** Amount to pay. 0 if no amount is selected. */
  amount: number;
  onPay: () => void;
  /** True if an earlier payment may already have paid this amount. */
  isPerhapsPaid?: boolean;
}

const waiting = {
  preparing: 'Opening the payment page …',
  withSdk: 'Finish your payment on the payment page',
  confirming: 'We’re confirming your payment. Please don’t pay again.',
};

/** Shows the Pay button with the amount. The button is disabled while a payment runs. */
export function PayBar({ amount, onPay, isPerhapsPaid }: PayBarProps) {
  const stage = usePaymentSdk((state) => state.stage);
  const isChosen = amount > 0;
  return (
    <>
      {stage && (
        <AnnouncedText size="xxs" color={THEME.text_body_main}>
          {waiting[stage]}
        </AnnouncedText>
      )}
      <VynButton
        text={isChosen ? `Pay ${getMoney(amount)}` : 'Pay'}
        type={isChosen ? VynButtonTypes.ACTIVE : VynButtonTypes.SECONDARY_ACTIVE}
        {...(isChosen && isPerhapsPaid && tinted)}
        loading={stage !== null}
        disabled={stage !== null}
        onPress={onPay}
      />
    </>
  );
}
