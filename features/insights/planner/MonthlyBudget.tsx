/*
 * Shows the monthly budget as a card, with the use of the budget above a dashed line and its
 * amount with an edit button below. The spent amount and the percentage come from
 * `limit.customerStatus` and aren't computed here. The gauge and the coloured text get the same
 * percentage, so they can't contradict each other about how much is used.
 */
import { StyleSheet, View } from 'react-native';
import { dayInIndia, formatDate } from '../../../core/helpers/dates';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BudgetGauge, budgetUseColour } from '../budget/BudgetGauge';
import type { BudgetLimit } from '../budget/BudgetRecord';

/**
 * Defined outside the component, so that the gauge gets the same object on each render.
 */
const steps = { above80: 85, above100: 88 };

/**
 * The month in the heading comes from `dayInIndia()` at the time of rendering and not from
 * `limit`. The heading is therefore only true if `limit` holds the spends of the current month.
 */
export function MonthlyBudget({ limit, onEdit }: { limit: BudgetLimit; onEdit: () => void }) {
  // The percentage isn't capped in the text, so overspending appears as, for example, 120%. The
  // space after the percent sign belongs to the string, because JSX drops the line break before
  // the words that follow.
  const { amountSpent, percentageSpent } = limit.customerStatus;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <BudgetGauge percent={percentageSpent} steps={steps} width={44} height={88} />
        <View style={styles.texts}>
          <VynText textAlign="left" color={THEME.text_body_main}>
            {`Total spends in ${formatDate(dayInIndia(), 'MMM')}`}
          </VynText>
          <MoneyComp amount={amountSpent} size="l" />
          <VynText size="xxs" textAlign="left">
            <VynText size="xxs" fontStyle="bold" color={budgetUseColour(percentageSpent, 'light')}>
              {`${percentageSpent}% `}
            </VynText>
            of your budget is used
          </VynText>
        </View>
      </View>
      <DashedLine />
      <View style={styles.row}>
        <View style={styles.texts}>
          <VynText textAlign="left" color={THEME.text_body_main}>
            Your Monthly Budget
          </VynText>
          <MoneyComp amount={limit.amount} size="s" />
        </View>
        <Touchable label="Change your monthly budget" onPress={onEdit} style={styles.edit}>
          <Icon name="edit" size={20} color={THEME.waitlist_blue} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  edit: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
