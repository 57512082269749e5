/*
 * Draws one statement entry as a row with its category icon, merchant, day and amount. The day and
 * the sign of the amount are derived from the entry during rendering. The row is memoized on the
 * entry, so a list can render again without redrawing rows whose entries are the same objects.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { daysLeftFromCurrentDate, shortMonthOf } from '../../../../core/helpers/dates';
import { textAt } from '../../../../core/helpers/lookups';
import type { StatementEntry } from '../../../../core/records/MINI_STATEMENT_DATA';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { CategoryIcon } from '../../../../ui/categories/CategoryIcon';
import { getMoney } from '../../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface TransactionLineProps {
  entry: StatementEntry;
  onPress: () => void;
}

/** "Today", "Yesterday" or "5 Mar"; empty for what is no time. */
function dayOfTransaction(time = ''): string {
  // An empty or unreadable time gives an invalid date, whose time is NaN.
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) return '';
  // The helper counts days ahead, so the sign is turned: -1 becomes 1, which is yesterday. A
  // future date gives a negative number and falls through to the day and month.
  const days = -daysLeftFromCurrentDate(date);
  if (days === 0) return 'Today';
  if (days === 1) return 'Yesterday';
  return `${date.getDate()} ${shortMonthOf(date)}`;
}

/**
 * The comparison ignores `onPress`: a new handler with the same entry isn't picked up. An entry
 * must be replaced, not changed in place, or the row stays as it was.
 */
export const TransactionLine = memo(
  function TransactionLine({ entry, onPress }: TransactionLineProps) {
    const { category, merchantLogo, amount, type, transactionDateTime } = entry;
    // Another or missing type counts as a debit: black and without a plus sign.
    const isCredit = type === 'credit';
    // Without a transaction ID the row still shows but can't be pressed. Long merchant names are
    // cut to one line at full text size.
    return (
      <Touchable onPress={onPress} disabled={!entry.transactionId} style={styles.line}>
        <View style={styles.icon}>
          <CategoryIcon category={category} merchantLogo={merchantLogo} />
        </View>
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1} adjustsFontSizeToFit={false}>
            {textAt('merchant', entry) || 'Card transaction'}
          </VynText>
          <VynText size="xxs" color={THEME.text_gray} textAlign="left" numberOfLines={1}>
            {dayOfTransaction(transactionDateTime)}
          </VynText>
        </View>
        <VynText fontStyle="bold" color={isCredit ? 'success' : 'black'}>
          {`${isCredit ? '+ ' : ''}${getMoney(amount)}`}
        </VynText>
      </Touchable>
    );
  },
  // The press closes over the entry alone.
  (before, now) => before.entry === now.entry,
);

/**
 * The scale is 44 / 55 = 0.8, so a badge 55 wide is drawn 44 wide. A transform doesn't affect
 * layout, so the width and height must reserve the space themselves.
 */
const ICON = 44;
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  // The badge is drawn for larger rows.
  icon: {
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ scale: ICON / 55 }],
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
