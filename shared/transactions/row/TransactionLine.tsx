import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { daysLeftFromCurrentDate } from '../../../core/helpers/dates';
import { dayAndMonth } from '../../../core/helpers/dayRecords';
import { isUnsettled } from '../../../core/helpers/isUnsettled';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, PAGE_MARGIN, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useIsRepaid } from '../../rewards/points/repaidPurchases';
import type { CardTransaction } from '../CardTransaction';
import { ForexIdentifier, isDcc } from '../foreign/ForexIdentifier';
import { isReversed } from '../isReversed';
import { BonusPoints } from '../points/BonusPoints';
import { bonusPointsTypes } from '../points/bonusPointsTypes';

export interface TransactionLineProps {
  entry: CardTransaction;
  /** Logo of the network of the card that was used. Undefined if the customer has only one card. */
  networkLogo?: ReactNode;
  /** Space on the left and right of the row. */
  margin?: number;
  onPress: () => void;
}

/** Height of each row. Long lists use this height to calculate the positions of the rows. */
export const LINE_HEIGHT = 76;

/**
 * Formats the date of a transaction: "Today", "Yesterday", "5 Mar" or "5 Mar 2024". Returns "" if the date is invalid.
 */
function dayOfTransaction(time = ''): string {
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) return '';
  const days = -daysLeftFromCurrentDate(time);
  if (days === 0) return 'Today';
  if (days === 1) return 'Yesterday';
  const isThisYear = date.getFullYear() === new Date().getFullYear();
  return isThisYear ? dayAndMonth(date) : `${dayAndMonth(date)} ${date.getFullYear()}`;
}

export const TransactionLine = memo(
  function TransactionLine({ entry, networkLogo, margin = PAGE_MARGIN, onPress }: TransactionLineProps) {
    const { category, merchant, merchantLogo, amount, type, transactionDateTime, state } = entry;
    const isCredit = type === 'credit';
    const notes = [
      dayOfTransaction(transactionDateTime),
      isUnsettled(state) && 'Pending',
      isReversed(entry) && 'Reversed',
      useIsRepaid(entry) && 'Redeemed',
    ];
    const hasButton = isDcc(entry);
    const line = (
      <Touchable
        onPress={onPress}
        disabled={!entry.transactionId}
        style={[styles.line, { paddingHorizontal: margin }]}
      >
        <View style={styles.icon}>
          <CategoryIcon category={category} merchantLogo={merchantLogo} />
        </View>
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1}>
            {merchant ?? 'Card transaction'}
          </VynText>
          <View style={styles.notes}>
            {hasButton ? <View style={styles.mark} /> : <ForexIdentifier transaction={entry} inDetailView />}
            <VynText
              size="xxs"
              color={THEME.text_gray}
              textAlign="left"
              numberOfLines={1}
              style={styles.note}
            >
              {notes.filter(Boolean).join(' · ')}
            </VynText>
            {networkLogo}
          </View>
        </View>
        <View style={styles.figures}>
          <VynText fontStyle="bold" color={isReversed(entry) ? 'inactive' : isCredit ? 'success' : 'black'}>
            {`${isCredit ? '+ ' : ''}${getMoney(amount)}`}
          </VynText>
          <BonusPoints transaction={entry} from={bonusPointsTypes.TransactionView} />
        </View>
      </Touchable>
    );
    if (!hasButton) return line;
    // The label "DCC" opens an explanation. It is rendered beside the row's button, because keyboards and screen
    // readers can't reach a button inside another button.
    return (
      <View>
        {line}
        <View style={[styles.mark, styles.above, { left: margin + ICON + DIMENSIONS.SPACING.sm }]}>
          <ForexIdentifier transaction={entry} inDetailView />
        </View>
      </View>
    );
  },
  // Only re-renders if `entry` changes. The other props can be ignored, because `onPress` and the logo depend only on
  // `entry`.
  (before, now) => before.entry === now.entry,
);

const ICON = 44;
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    height: LINE_HEIGHT,
  },
  // The icon is scaled down, because it was designed for larger rows.
  icon: {
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ scale: ICON / 55 }],
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  notes: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  note: { flexShrink: 1 },
  mark: { width: 54 },
  above: {
    position: 'absolute',
    top: LINE_HEIGHT / 2,
  },
  figures: { alignItems: 'flex-end', gap: DIMENSIONS.SPACING.xxs },
});
