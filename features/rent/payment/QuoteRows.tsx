/*
 * Lists what a rent payment costs: the rent, the fee, the GST and the total. The rent is known at
 * once from the caller, while the other three amounts show placeholders until the quote arrives.
 */
import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { RentQuote } from './rentQuote';

interface QuoteRowsProps {
  rent: number;
  /** Fee, GST and total amount. Null while they are loading. */
  quote: RentQuote | null;
}

export const QuoteRows = ({ rent, quote }: QuoteRowsProps) => (
  <View style={styles.card}>
    <Row label="Rent" amount={rent} />
    <Row label="Fee" amount={quote?.fee} />
    <Row label="GST" amount={quote?.gst} />
    <Row label="You pay" amount={quote?.totalAmount} isTotal />
  </View>
);

/**
 * Treats just undefined as loading, so a fee of 0 is shown as an amount and not as a placeholder.
 * A null quote gives undefined here through the optional chaining in QuoteRows.
 */
const Row = ({ label, amount, isTotal }: { label: string; amount?: number; isTotal?: boolean }) => (
  <View style={styles.row}>
    <VynText fontStyle={isTotal ? 'bold' : 'normal'}>{label}</VynText>
    {amount === undefined ? (
      <Skeleton style={styles.loading} />
    ) : (
      <MoneyComp amount={amount} size={isTotal ? 'm' : 'xs'} fontStyle={isTotal ? 'bold' : 'medium'} />
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 22,
  },
  loading: { width: 80, height: 16, borderRadius: 8 },
});
