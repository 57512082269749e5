/*
 * Lays out the charges of an EMI plan as rows with a label on the left and a value on the right.
 * `PlanCharges` turns each charge into a `ChargesDataSingle`, which formats numbers through
 * `chargeText`; other callers can pass a finished string instead.
 */
import { StyleSheet, View } from 'react-native';
import { chargeText } from '../../../shared/emi/costs/rates';
import type { Charge } from '../../../shared/emi/EmiPlan';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ChargesDataSingleProps {
  displayText?: string;
  displaySubText?: string;
  /** Numbers are formatted according to `valueType`. Strings are shown unchanged. */
  value: number | string;
  /**
   * Passed to `chargeText` together with `percentageType`; both are ignored if `value` is a
   * string.
   */
  valueType?: string;
  percentageType?: string;
  /** True for a smaller text without a bullet. */
  isSmall?: boolean;
}

/**
 * A missing or empty text leaves out its line. The column for the texts still takes the free
 * width, so the value stays at the right edge.
 */
export const ChargesDataSingle = ({
  displayText,
  displaySubText,
  value,
  valueType,
  percentageType,
  isSmall = false,
}: ChargesDataSingleProps) => (
  <View style={styles.row}>
    {!isSmall && <View style={styles.bullet} />}
    <View style={styles.texts}>
      {displayText ? (
        <VynText size={isSmall ? 'xxs' : 'xs'} fontStyle="medium" textAlign="left">
          {displayText}
        </VynText>
      ) : null}
      {displaySubText ? (
        <VynText size={isSmall ? 'xxxs' : 'xxs'} color={THEME.text_gray} textAlign="left">
          {displaySubText}
        </VynText>
      ) : null}
    </View>
    <VynText size={isSmall ? 'xxs' : 'xs'} fontStyle="semiBold" textAlign="right">
      {typeof value === 'string' ? value : chargeText(value, valueType, percentageType)}
    </VynText>
  </View>
);

/**
 * Returns bare rows without a wrapper, so the parent decides how they are stacked; no charges give
 * no rows. The index can serve as key because the rows hold no state that could move to another
 * charge.
 */
export const PlanCharges = ({ charges, isSmall }: { charges: readonly Charge[]; isSmall?: boolean }) =>
  charges.map(({ displayText, displaySubText, amount, amountType, percentageRate }, index) => (
    <ChargesDataSingle
      key={index}
      isSmall={isSmall}
      displayText={displayText}
      displaySubText={displaySubText}
      value={amount}
      valueType={amountType}
      percentageType={percentageRate}
    />
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, gap: DIMENSIONS.SPACING.s },
  bullet: { width: 6, height: 6, borderRadius: 3, backgroundColor: THEME.waitlist_blue },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
