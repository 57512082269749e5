/*
 * Draws one transaction in two lines: description, optional direction icon and amount above, date
 * and mode below. Icon and amount colour come ready-made with the transaction, so no decision
 * about incoming or outgoing money is made here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { BankTransaction } from './trackedAccounts';

/** Height of a transaction in the list in points, including the gap below it. */
export const ROW_HEIGHT = 66;

/**
 * `memo` skips rows whose `transaction` object is unchanged when the page renders again, for
 * example after its height was measured.
 */
export const TransactionDetails = memo(function TransactionDetails({
  transaction: { narration, amount, mode, date, icon, amountColor },
}: {
  transaction: BankTransaction;
}) {
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1} style={styles.fill}>
          {narration}
        </VynText>
        {icon && <Icon {...icon} size={16} />}
        <MoneyComp amount={amount ?? '₹ –'} size="xs" textColor={amountColor} />
      </View>
      <View style={styles.line}>
        <VynText size="xxs" textAlign="left" numberOfLines={1} style={styles.fill}>
          {date}
        </VynText>
        <VynText size="xxs">{mode}</VynText>
      </View>
    </View>
  );
});

/**
 * The height is fixed because the page passes `ROW_HEIGHT` to the list and multiplies it by the
 * number of transactions. Rows of another height would make that sum wrong.
 */
const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: ROW_HEIGHT,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.xs,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  fill: { flex: 1 },
});
