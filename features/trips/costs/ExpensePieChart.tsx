/*
 * Turns a budget into slices once and uses them twice, for the donut and for the rows below it, so
 * each row's percentage has the colour of its slice. The total stands in the hole of the donut, in
 * rupees and in the foreign currency. Foreign amounts come from the budget and are not converted
 * here.
 */
import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Budget } from '../trip/Budget';
import { createPieChartData } from './createPieChartData';
import { Donut } from './Donut';
import { ForeignAmount } from './ForeignAmount';

/**
 * `foreignCurrencyCode` only decides which symbol is shown and whether foreign amounts appear at
 * all. It has to fit the currency of the amounts in `budget`.
 */
interface ExpensePieChartProps {
  budget: Budget;
  /** Currency code of the destination. The default is the currency code in `budget`. */
  foreignCurrencyCode?: string;
}

/** Shows the total cost of a trip, and the cost of each category in a chart. */
export function ExpensePieChart({
  budget,
  foreignCurrencyCode = budget.destinationCurrencyCode,
}: ExpensePieChartProps) {
  const slices = createPieChartData(budget);
  return (
    <View style={styles.column}>
      <View style={styles.chart}>
        <Donut slices={slices} size={SIZE} />
        <View style={styles.hole}>
          <MoneyComp amount={budget.masterLimitAmount} size="m" hideSuperScript />
          <ForeignAmount
            amount={budget.masterLimitAmountInForeignCurrency}
            currencyCode={foreignCurrencyCode}
            hidesDecimals
          />
        </View>
      </View>
      {slices.map(({ categoryName, amount, amountInForeignCurrency, fill, percentage }, index) => (
        // The index makes the key unique, because two categories can have the same name.
        <View key={`${index} ${categoryName}`} style={styles.row}>
          {percentage && (
            <View style={[styles.pill, { backgroundColor: fill }]}>
              <VynText size="xxs" fontStyle="bold" color="white">
                {percentage}%
              </VynText>
            </View>
          )}
          <VynText textAlign="left" style={styles.label}>
            {categoryName}
          </VynText>
          <View style={styles.amounts}>
            <MoneyComp amount={amount} size="s" />
            <ForeignAmount amount={amountInForeignCurrency} currencyCode={foreignCurrencyCode} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Used for both the donut and the box around it, so that the texts laid over the box are centred
 * in the hole. With a hole ratio of 0.65, 200 leaves a hole 130 wide, which the total has to fit
 * into.
 */
const SIZE = 200;
const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.r },
  chart: { alignSelf: 'center', width: SIZE, height: SIZE },
  hole: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  pill: {
    width: 58,
    alignItems: 'center',
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  label: { flex: 1, minWidth: 0 },
  amounts: { alignItems: 'flex-end', gap: DIMENSIONS.SPACING.xxs },
});
