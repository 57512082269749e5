/*
 * Lists the costs of one tenure: the instalment in large type, then the cost rows. The component
 * renders the first two rows, amount and interest, itself. The fee, the tax and the total come
 * from `getBalanceDrawerData`, so the order on screen depends on both places.
 */
import { StyleSheet, View } from 'react-native';
import { BalanceModalDetailRow } from '../../../ui/money/BalanceModalDetailRow';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type InstalmentDetail, processingFeeOf } from '../conversion/calculateInstalments';
import { tenureInWords } from '../tenures';
import { getBalanceDrawerData } from './getBalanceDrawerData';

interface InstalmentSummaryProps {
  /** Amount that is converted to EMIs. */
  amount: number;
  detail: InstalmentDetail;
  /**
   * Only "M" selects the monthly wording. Other units get "Each EMI", which names no period.
   */
  tenureUnit: string;
}

export function InstalmentSummary({ amount, detail, tenureUnit }: InstalmentSummaryProps) {
  const { tenure, instalmentAmount, totalInterestAmt: interest, totalTaxesAmt: tax } = detail;
  // The returned rows don't include the amount and the interest, but their total does. Their
  // titles serve as React keys below, so they must stay unique.
  const rows = getBalanceDrawerData({ amount, interest, tax, processingFee: processingFeeOf(detail) });
  return (
    <View style={styles.column}>
      <View style={styles.instalment}>
        <VynText size="xs" color={THEME.text_body_main}>
          {tenureUnit === 'M' ? 'You pay each month' : 'Each EMI'}
        </VynText>
        <MoneyComp amount={instalmentAmount} size="xxxl" adjustsFontSizeToFit numberOfLines={1} />
        <VynText size="xs" color={THEME.text_body_main}>
          {`for ${tenureInWords(tenure, tenureUnit)}`}
        </VynText>
      </View>
      <View>
        <BalanceModalDetailRow title="Amount" amount={amount} />
        <BalanceModalDetailRow icon="add" title="Interest" amount={interest} />
        {rows.map((row) => (
          <BalanceModalDetailRow key={row.title} {...row} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.r },
  instalment: { alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
