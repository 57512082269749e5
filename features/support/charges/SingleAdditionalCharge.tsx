import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AdditionalCharge {
  token: string;
  name: string;
  detail?: string;
  /** "PERCENTAGE" if `amount` is a percentage. Every other value means rupees. */
  feeApplicableType: string;
  /** Amount as the backend writes it. */
  amount: number | string;
}

interface SingleAdditionalChargeProps {
  item: AdditionalCharge;
  index: number;
  /** Index of the last charge, which has no margin below it. */
  length: number;
}

function priceOf({ name, feeApplicableType, amount }: AdditionalCharge): string {
  if (feeApplicableType !== 'PERCENTAGE') return `₹ ${amount}`;
  return name === 'Interest Rate - Unpaid dues' ? `${amount}% p.m` : `${amount}%`;
}

/** Row with the name and the price of one charge. */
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
