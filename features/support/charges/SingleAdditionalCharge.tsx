import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AdditionalCharge {
  token: string;
  name: string;
  detail?: string;
  /** "PERCENTAGE" if `amount` is a percentage. For all other values, `amount` is in rupees. */
  feeApplicableType: string;
  amount: number | string;
}

interface SingleAdditionalChargeProps {
  item: AdditionalCharge;
  index: number;
  /**
   * Index of the last charge in the list. The name is misleading: this isn't the number of charges. The last charge has
   * no margin below it.
   */
  length: number;
}

function priceOf({ name, feeApplicableType, amount }: AdditionalCharge): string {
  if (feeApplicableType !== 'PERCENTAGE') return `₹ ${amount}`;
  return name === 'Interest Rate - Unpaid dues' ? `${amount}% p.m` : `${amount}%`;
}

export const SingleAdditionalCharge = ({ item, index, length }: SingleAdditionalChargeProps) => (
  <View style={[styles.row, index !== length && styles.gap]}>
    <View style={styles.texts}>
      <VynText fontStyle="medium" textAlign="left">
        {item.name}
      </VynText>
      {item.detail ? (
        <VynText size="xxs" color={THEME.text_gray} textAlign="left">
          {item.detail}
        </VynText>
      ) : null}
    </View>
    <VynText fontStyle="semiBold">{priceOf(item)}</VynText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  gap: { marginBottom: DIMENSIONS.SPACING.r },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
