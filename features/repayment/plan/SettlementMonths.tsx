/*
 * Turns one list of instalments into two views. modifyScheduleDate supplies the cards as pairs of
 * a year and its months, and Month asks getCircleColor how to draw each of them. The table below
 * reads the list directly, so its rows keep the order in which the instalments were passed. Due
 * dates serve as React keys for months and rows, so they must be unique within the list.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import type { Instalment } from '../../../shared/repayment/settlement';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ProgressCircle } from './ProgressCircle';
import { getCircleColor, modifyScheduleDate } from './settlementSchedule';

/**
 * Shows the progress of a settlement: first the months, grouped by year, then a table with the due date and the amounts
 * of each month.
 */
export const SettlementMonths = ({ instalments }: { instalments: readonly Instalment[] }) => (
  <>
    {modifyScheduleDate(instalments).map(([year, months]) => (
      <View key={year} style={styles.card}>
        <VynText fontStyle="bold" textAlign="left" accessibilityRole="header">
          {year}
        </VynText>
        <View style={styles.months}>
          {months.map((month) => (
            <Month key={month.dueDate} {...month} />
          ))}
        </View>
      </View>
    ))}
    <View style={styles.card}>
      <View style={styles.row}>
        <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.column}>
          Due date
        </VynText>
        <VynText size="xxs" color={THEME.text_gray} textAlign="right" style={styles.column}>
          To pay
        </VynText>
        <VynText size="xxs" color={THEME.text_gray} textAlign="right" style={styles.column}>
          Paid
        </VynText>
      </View>
      {instalments.map(({ dueDate, scheduleAmount, paidAmount }) => (
        <View key={dueDate} style={styles.row}>
          <VynText size="xs" textAlign="left" style={styles.column}>
            {getFormattedDate({ date: dueDate })}
          </VynText>
          <View style={[styles.column, styles.amount]}>
            <MoneyComp amount={scheduleAmount} size="xs" />
          </View>
          <View style={[styles.column, styles.amount]}>
            <MoneyComp amount={paidAmount} size="xs" />
          </View>
        </View>
      ))}
    </View>
  </>
);

function Month(instalment: Instalment) {
  // The text can be missing, for example for a month that isn't due yet. Such a month shows only
  // its name and ring.
  const { color, text } = getCircleColor(instalment);
  // ProgressCircle expects a fraction, so 40 percent becomes 0.4, and 100 becomes exactly 1, which
  // adds the tick. Its size is a radius: 14 plus a margin of 2.5 gives half the width, so the ring
  // is 33 wide and fits the month's width of 44.
  return (
    <View style={styles.month}>
      <VynText size="xxs" color="inactive">
        {instalment.month}
      </VynText>
      <ProgressCircle size={14} percentage={instalment.percentageMonthlyPaid / 100} color={color} />
      {text && (
        <VynText size="xxs" fontStyle="bold" color={color}>
          {text}
        </VynText>
      )}
    </View>
  );
}

/**
 * The header and the rows share the column style, so equal flex keeps the three columns aligned.
 * The amounts sit in views, where textAlign has no effect, so they are moved to the right with
 * alignItems.
 */
const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r },
  months: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.r },
  month: { width: 44, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1 },
  amount: { alignItems: 'flex-end' },
});
