import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { THEME } from '../../../ui/theme/THEME';

interface PayBarProps {
  /** What a press pays; 0 while nothing is chosen. */
  amount: number;
  onPay: () => void;
  /** Another payment may have paid it already. */
  isPerhapsPaid?: boolean;
}

const waiting = {
  preparing: 'Opening the payment page …',
  withSdk: 'Finish your payment on the payment page',
  confirming: 'We’re confirming your payment. Please don’t pay again.',
};

/** At the foot of a page: the one button that pays, with the amount that goes out. A running payment locks it. */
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
