/*
 * Lays out a line of a calculation as a column for the sign, a title that takes the remaining
 * width, and the amount.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../icons/Icon';
import { RoundIcon } from '../icons/RoundIcon';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { MoneyComp } from './MoneyComp';

export interface SummaryRow {
  /** Icon before the amount: "add", "remove" or "equals". */
  icon?: IconName;
  title: string;
  amount: number;
  /** True to leave no space for an icon before the amount. */
  hideIconSpace?: boolean;
  /**
   * Also makes the amount bold, which is otherwise semi-bold.
   */
  isTitleBold?: boolean;
  hideIfAmountZero?: boolean;
}

/** Shows one line of a calculation, such as "+ ₹ 500 Late fee". */
export function BalanceModalDetailRow({
  icon,
  title,
  amount,
  hideIconSpace = false,
  isTitleBold = false,
  hideIfAmountZero = false,
}: SummaryRow) {
  // Only an amount of exactly 0 hides the row, and only if the caller asks for it. By default, a
  // row with 0 stays visible.
  if (hideIfAmountZero && amount === 0) return null;
  return (
    <View style={styles.row}>
      {!hideIconSpace && (
        <View style={styles.sign}>
          {icon && (
            <RoundIcon
              name={icon}
              size={SIGN}
              color={THEME.text_black}
              backgroundColor={THEME.button_inactive}
            />
          )}
        </View>
      )}
      <VynText fontStyle={isTitleBold ? 'bold' : 'normal'} textAlign="left" style={styles.title}>
        {title}
      </VynText>
      <MoneyComp amount={amount} size="s" fontStyle={isTitleBold ? 'bold' : 'semiBold'} />
    </View>
  );
}

/**
 * Used for the icon and for its column, so that titles line up in rows with and without an icon.
 * `hideIconSpace` removes the column, and the title then starts at the left edge.
 */
const SIGN = 20;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 28, gap: DIMENSIONS.SPACING.s },
  sign: { width: SIGN },
  title: { flex: 1 },
});
