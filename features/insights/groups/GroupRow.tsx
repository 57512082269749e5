/*
 * Draws one row for a group of spends and words the transaction count, which `GroupSheet` reuses
 * in its header. The caller picks the icon and the badge, so the category and merchant lists share
 * this layout. The row does no calculation of its own: amount and points come ready from
 * `groupSpends`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '../../../core/helpers/money';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PAGE_MARGIN, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { SpendGroup } from './groupSpends';

interface GroupRowProps {
  /**
   * Transactions without points count as 0 in the group's sum, and the row hides the coin if that
   * sum isn't above 0.
   */
  group: SpendGroup;
  icon: ReactNode;
  /**
   * Starts the second line. The category list passes the share of the month's spends, the merchant
   * list a small category glyph.
   */
  badge: ReactNode;
  /**
   * Spend category of the group. For a merchant, the category of the first transaction. If the category is "Transfers",
   * the row shows no reward points.
   */
  category?: string;
  /**
   * The lists pass the `open` callback of `GroupedSpends` here, which logs the event and then
   * opens the sheet.
   */
  onPress: () => void;
}

/**
 * Only a count of exactly 1 takes the singular: "1 Transaction", but "2 Transactions".
 */
export const countOf = ({ transactions }: SpendGroup): string =>
  `${transactions.length} ${transactions.length === 1 ? 'Transaction' : 'Transactions'}`;

/** Shows how much was spent in a category or at a merchant. Pressing the row opens the transactions. */
export const GroupRow = ({ group, icon, badge, category, onPress }: GroupRowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.lines}>
      <View style={styles.line}>
        <VynText fontStyle="bold" textAlign="left" numberOfLines={1} style={styles.name}>
          {group.name}
        </VynText>
        <MoneyComp amount={group.amount} size="s" />
        <Icon name="chevron-right" size={16} color={THEME.text_gray} />
      </View>
      <View style={styles.line}>
        {badge}
        <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.name}>
          {countOf(group)}
        </VynText>
        {category !== 'Transfers' && group.totalPointsEarned > 0 && (
          <View
            style={styles.points}
            accessible
            accessibilityLabel={`${numberWithCommas(group.totalPointsEarned)} points earned`}
          >
            <Coin size={12} />
            <VynText size="xxs" fontStyle="bold" color="success">
              {numberWithCommas(group.totalPointsEarned)}
            </VynText>
          </View>
        )}
      </View>
    </View>
  </Touchable>
);

/**
 * `name` styles both the group's name and the count. Its `flex: 1` takes the free width of the
 * line, which pushes the amount and the points to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 84,
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: THEME.bg_white,
  },
  icon: { width: 60, alignItems: 'center' },
  lines: { flex: 1, gap: DIMENSIONS.SPACING.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  name: { flex: 1 },
  points: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
