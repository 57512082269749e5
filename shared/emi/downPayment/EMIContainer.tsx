import { StyleSheet, View } from 'react-native';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { InfoCard } from './InfoCard';

export interface DownPaymentPlan {
  tenureAmount: number;
  tenureUnit?: string;
  emiAmount: number;
  /** Part of the down payment that the customer still has to pay, in rupees. */
  madAmount: number;
  /** Type of the down payment. "MAD": minimum amount due. "TPD": total overdue amount. */
  downPaymentType?: string;
}

/**
 * Shows an EMI plan and the remaining down payment. The plan only starts when the customer has made the down payment.
 */
export const EMIContainer = ({
  tenureAmount,
  tenureUnit,
  emiAmount,
  madAmount,
  downPaymentType = 'MAD',
}: DownPaymentPlan) => (
  <View style={styles.column}>
    <View style={styles.row}>
      <InfoCard heading="Principal" amount={emiAmount} />
      <InfoCard heading="Tenure" amount={tenureAmount} isTenure tenureUnit={tenureUnit} />
    </View>
    <View style={styles.box}>
      <VynText size="xxs" color={THEME.text_body_main}>
        {downPaymentType === 'TPD' ? 'Remaining Down Payment' : 'Remaining Minimum Amount Due'}
      </VynText>
      <VynText size="r" fontStyle="bold">
        {getMoney(madAmount)}
      </VynText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { width: SCREEN_WIDTH * 0.8, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  box: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_light_blue,
  },
});
