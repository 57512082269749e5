import { StyleSheet, View } from 'react-native';
import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';
import { VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';

interface PayBarProps {
  /** What a press pays; 0 while nothing is chosen. */
  amount: number;
  onPay: () => void;
}

const waiting = {
  preparing: 'Opening the payment page …',
  withSdk: 'Finish your payment on the payment page',
  confirming: 'We’re confirming your payment. Please don’t pay again.',
};

/** At the foot of a page: the one button that pays, with the amount that goes out. A running payment locks it. */
export function PayBar({ amount, onPay }: PayBarProps) {
  const stage = usePaymentSdk((state) => state.stage);
  const isChosen = amount > 0;
  return (
    <View style={[styles.bar, { paddingBottom: DIMENSIONS.SPACING.r + useInsets().bottom }]}>
      {stage && (
        <VynText size="xxs" color={THEME.text_body_main} accessibilityLiveRegion="polite">
          {waiting[stage]}
        </VynText>
      )}
      <VynButton
        text={isChosen ? `Pay ${getMoney(amount)}` : 'Pay'}
        color={isChosen ? THEME.bg_button : THEME.bg_button_gray}
        width={VynButtonWidthSize.LARGE}
        loading={stage !== null}
        disabled={stage !== null}
        onPress={onPay}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingTop: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_2,
  },
});
