/*
 * Draws one past debit as a row with icon, merchant, date, category and amount. It fills no gaps
 * itself: the list that renders it passes a debit whose missing merchant, logo and category have
 * already been taken from the mandate.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../../core/helpers/dates';
import { CategoryIcon } from '../../../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { Category } from '../Category';
import type { PastDebit } from './mandateHistory';

/**
 * A debit without a capture date shows only its category on the second line. The amount is
 * compared with undefined instead of being tested for truth, so a debit of 0 still shows its
 * amount.
 */
export const HistoryItem = ({ item }: { item: PastDebit }) => (
  <View accessible style={styles.row}>
    <CategoryIcon category={item.category} merchantLogo={item.merchantLogo} />
    <View style={styles.texts}>
      <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1}>
        {item.merchant}
      </VynText>
      <View style={styles.line}>
        {item.payment_captured_at && (
          <VynText size="xxs" style={styles.day}>
            {getFormattedDate({ date: item.payment_captured_at, format: 'DD MMM' })}
          </VynText>
        )}
        <Category name={item.category} size="small" />
      </View>
    </View>
    {item.payment_amount !== undefined && <MoneyComp amount={item.payment_amount} size="xs" />}
  </View>
);

/**
 * The history list calculates its row height from this height of 64, so both numbers must change
 * together.
 */
const styles = StyleSheet.create({
  row: { height: 64, flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  day: { flexShrink: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
