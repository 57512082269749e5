/*
 * Lists the amounts of a `MigrationBalance` in a card, with the refund or the remaining dues in
 * bold below a dashed line. `repaymentRequired` decides which of the two is shown, and the
 * customer's refund accounts follow if a refund is possible.
 */
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../../ui/DashedLine';
import { getMoney } from '../../../../ui/money/getMoney';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { duesOf } from './duesOf';
import type { MigrationBalance } from './MigrationApi';
import { RefundBankList } from './RefundBankList';

/**
 * Compares what the customer owes on their old credit card with the card's FD. Shows the amount that is refunded or
 * still has to be paid.
 */
export function MigrationPaymentDetails({ data }: { data: MigrationBalance }) {
  const { outstanding, emiOutstanding, fdAmount, refundAmount, repaymentRequired, isBlocked } = data;
  const [title, result] = repaymentRequired
    ? ['Amount you need to pay', duesOf(data)]
    : ['Your refund', refundAmount];
  // An undefined amount loses its row, but 0 is still shown. With `outstanding` 3000,
  // `emiOutstanding` undefined, `fdAmount` 10000 and `refundAmount` 7000, the card shows 3000,
  // 10000 and, in bold, 7000.
  const rows = [
    ['Card dues', outstanding],
    ['Remaining EMIs', emiOutstanding],
    ['Your fixed deposit', fdAmount],
  ] as const;
  // The bank list must appear whenever `ClosureButton` demands an account, so an undefined
  // `refundAmount` counts as a refund here too. Only exactly 0 means that no account is needed.
  return (
    <>
      <View style={styles.card}>
        {rows.map(
          ([label, amount]) => amount !== undefined && <Row key={label} label={label} amount={amount} />,
        )}
        {result !== undefined && (
          <>
            <DashedLine />
            <Row label={title} amount={result} isBold />
          </>
        )}
      </View>
      {!repaymentRequired && !isBlocked && refundAmount !== 0 && <RefundBankList />}
    </>
  );
}

const Row = ({ label, amount, isBold = false }: { label: string; amount: number; isBold?: boolean }) => (
  <View style={styles.row}>
    <VynText
      fontStyle={isBold ? 'bold' : 'normal'}
      color={isBold ? undefined : THEME.text_body_main}
      textAlign="left"
      style={styles.label}
    >
      {label}
    </VynText>
    <VynText fontStyle={isBold ? 'bold' : 'semiBold'}>{getMoney(amount)}</VynText>
  </View>
);

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  label: { flex: 1 },
});
