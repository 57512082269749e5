/*
 * Lays out a single line of a cost breakdown, with the sign at the left, the description in the
 * middle and the amount at the right. It keeps no state, and the props alone decide the font
 * weights and whether the sign column exists.
 */
import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { type FontStyle, VynText } from '../../../ui/VynText';

interface InstalmentAmountDetailsSingleItemProps {
  amountValue: number;
  amountDescription: string;
  /** Sign in front of the row: "+", "−" or "=". */
  calculationSymbol?: string;
  /** True to leave out the column for `calculationSymbol`. */
  collapseStatus?: boolean;
  amountColor?: string;
  /**
   * Also makes the amount bold. Otherwise the amount is semi-bold, even if `isTitleMediumBold` is
   * set.
   */
  isTitleBold?: boolean;
  isTitleMediumBold?: boolean;
}

/**
 * Bold takes precedence if both flags are true.
 */
const face = (isBold: boolean, isMedium: boolean): FontStyle => {
  if (isBold) return 'bold';
  return isMedium ? 'medium' : 'normal';
};

/** Shows one row of a cost calculation: a sign such as "+", a description and an amount. */
export const InstalmentAmountDetailsSingleItem = ({
  amountValue,
  amountDescription,
  calculationSymbol = '',
  collapseStatus = false,
  amountColor,
  isTitleBold = false,
  isTitleMediumBold = false,
}: InstalmentAmountDetailsSingleItemProps) => (
  <View style={styles.row}>
    {!collapseStatus && (
      <VynText color={THEME.text_gray} style={styles.symbol}>
        {calculationSymbol}
      </VynText>
    )}
    <VynText fontStyle={face(isTitleBold, isTitleMediumBold)} textAlign="left" style={styles.title}>
      {amountDescription}
    </VynText>
    <MoneyComp
      amount={amountValue}
      size="s"
      fontStyle={isTitleBold ? 'bold' : 'semiBold'}
      textColor={amountColor}
    />
  </View>
);

/**
 * The sign column has a fixed width, so descriptions stay aligned between rows with and without a
 * sign. The title takes the remaining width, which pushes the amount to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 28, gap: DIMENSIONS.SPACING.s },
  symbol: { width: 16 },
  title: { flex: 1 },
});
