/*
 * Draws a yellow note that names the payment due before a conversion and its amount. A type other
 * than "MAD", or none, is worded as a down payment.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface MadpayContainerProps {
  /**
   * Shown as it is given, even if it is 0, so the caller decides whether the note appears at all.
   */
  amount: number;
  /** "MAD" for the minimum amount due. */
  downPaymentType?: string;
}

/** Says that a conversion begins with a payment. */
export const MadpayContainer = ({ amount, downPaymentType }: MadpayContainerProps) => (
  <View style={styles.note}>
    <View style={styles.title}>
      <Icon name="info" size={18} color={THEME.text_warn} />
      <VynText fontStyle="semiBold">Kindly Note</VynText>
    </View>
    <VynText size="xs" textAlign="left" style={styles.text}>
      {`You have to pay the ${
        downPaymentType === 'MAD' ? 'Minimum Amount Due' : 'Down Payment Amount'
      } before converting to EMI.`}
    </VynText>
    <View style={styles.amount}>
      <VynText fontStyle="bold">Payable Amount</VynText>
      <MoneyComp amount={amount} size="xs" />
    </View>
  </View>
);

/**
 * The note stretches to the width of its parent even if the parent centres its children, and the
 * label and the amount stand at opposite edges of the last row.
 */
const styles = StyleSheet.create({
  note: {
    alignSelf: 'stretch',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_tint_yellow,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  text: { lineHeight: 20 },
  amount: { flexDirection: 'row', justifyContent: 'space-between' },
});
