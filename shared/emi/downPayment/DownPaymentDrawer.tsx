/*
 * Asks for consent to the down payment before the customer pays it. `ConsentDrawer` supplies the
 * frame, and this component adds the texts and the amount.
 */
import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { ConsentDrawer } from '../conversion/ConsentDrawer';

interface DownPaymentDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
  amount: number;
  onPay: () => void;
}

/**
 * The rest object `sheet` holds `isVisible` and `closeModal`, which go on unchanged. `onPay` is
 * passed on as `onAgree`, so the payment starts from the consent drawer.
 */
export const DownPaymentDrawer = ({ amount, onPay, ...sheet }: DownPaymentDrawerProps) => (
  <ConsentDrawer
    {...sheet}
    title="Down Payment Amount"
    consent="I understand that EMI conversion will take place after I pay the above down payment amount. Further, I agree to the"
    buttonText="Pay Down Payment Now"
    onAgree={onPay}
  >
    <View style={styles.amount}>
      <MoneyComp amount={amount} size="xxl" />
    </View>
  </ConsentDrawer>
);

const styles = StyleSheet.create({
  amount: {
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_light_blue,
  },
});
