/*
 * Renders one category limit as a row with an icon, a label, a percentage, the amounts, a bar and
 * an edit button. The label comes from the limit's category code and then decides the icon, the
 * colours and the accessible name of the button. The percentage in the pill is taken from
 * `customerStatus`, whereas the bar's width is computed here from the two amounts, so they can
 * differ, for example after overspending.
 */
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { categoryLook } from '../../../ui/categories/categoryLook';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { BudgetLimit } from '../budget/BudgetRecord';
import { categoryCodeEnum } from '../budget/categoryCodeEnum';

function labelOf({ typeParticulars }: BudgetLimit): string {
  // Only the first code decides the label. The default keeps `code` a string if the list is empty.
  const [code = ''] = typeParticulars.categoryCodes;
  // `Object.hasOwn` ignores inherited keys, so a code such as `toString` gives 'Others' and not a
  // function of the prototype.
  return Object.hasOwn(categoryCodeEnum, code) ? categoryCodeEnum[code] : 'Others';
}

export function CategoryBudgetTile({ limit, onEdit }: { limit: BudgetLimit; onEdit: () => void }) {
  const label = labelOf(limit);
  const { amount, customerStatus } = limit;
  const { amountSpent, percentageSpent } = customerStatus;
  // A budget of 0 gives an empty bar instead of a division by zero, and overspending is capped at
  // the full width. For example, 1,000 of 4,000 gives 25, and 6,000 of 4,000 gives 150, which
  // becomes 100.
  const filled = amount > 0 ? Math.min((amountSpent / amount) * 100, 100) : 0;
  const { colour, tint } = categoryLook(label);
  return (
    <View style={styles.tile}>
      <CategoryIcon category={label} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <VynText fontStyle="bold" textAlign="left" numberOfLines={2} style={styles.fill}>
            {label}
          </VynText>
          <View style={[styles.pill, { backgroundColor: tint }]}>
            <VynText size="xxs" fontStyle="bold" color={colour}>
              {`${percentageSpent} %`}
            </VynText>
          </View>
        </View>
        <VynText size="xxs" textAlign="left" color="inactive">
          {`${getMoney(amountSpent, true)} of budget of ${getMoney(amount, true)}`}
        </VynText>
        <View style={styles.bar}>
          <View style={[styles.filled, { width: `${filled}%`, backgroundColor: colour }]} />
        </View>
      </View>
      <Touchable label={`Change the budget for ${label}`} onPress={onEdit} style={styles.edit}>
        <Icon name="edit" size={18} color={THEME.waitlist_blue} />
      </Touchable>
    </View>
  );
}

/**
 * The negative margin of `edit` lets the touch area reach into the row's gap and edge, so the
 * texts keep more width although the button has the minimum touch size.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  fill: { flex: 1 },
  pill: { paddingHorizontal: DIMENSIONS.SPACING.s, paddingVertical: 2, borderRadius: 10 },
  bar: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: THEME.light_grey },
  filled: { height: 6, borderRadius: 3 },
  edit: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    marginHorizontal: -DIMENSIONS.SPACING.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
