/*
 * Lays out a row with an optional logo, a bold title with optional content below it, and optional
 * content at the end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface TransactionCardProps {
  title?: string;
  logo?: ReactNode;
  bottomComp?: ReactNode;
  rightComp?: ReactNode;
}

/** Shows the payer, the payee or an account of a transaction. */
export const TransactionCard = ({ title = '', logo, bottomComp, rightComp }: TransactionCardProps) => (
  <View style={styles.row}>
    {logo}
    <View style={styles.texts}>
      <VynText fontStyle="bold" textAlign="left">
        {title}
      </VynText>
      {bottomComp}
    </View>
    {rightComp}
  </View>
);

/**
 * `flex: 1` gives the texts the remaining width, which pushes `rightComp` to the right edge and
 * makes long titles wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
