import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FdCalculatorRowProps {
  text: string;
  amount: number;
  rateData?: { value: string; colors: { backgroundColor: string; color: string } };
  /** Amount that is added in each step of the count-up animation. */
  countBy: number;
}

/**
 * Row of the calculator that estimates what a customer earns with a fixed deposit in a year. Shows an amount, such as
 * the interest, and the rate by which it was calculated.
 */
export const FdCalculatorRow = ({ text, amount, rateData, countBy }: FdCalculatorRowProps) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <VynText size="xxs" color="inactive">
        {text}
      </VynText>
      {rateData && (
        <View style={[styles.pill, { backgroundColor: rateData.colors.backgroundColor }]}>
          <VynText size="xxxs" fontStyle="semiBold" color={rateData.colors.color}>
            {rateData.value}
          </VynText>
        </View>
      )}
    </View>
    <MoneyComp amount={amount} size="xs" hideSuperScript animated animationCountBy={countBy} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: '5%',
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  pill: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 10,
  },
});
