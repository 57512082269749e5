/*
 * Divides the total cost of a trip by the travellers and days, and shows the result in rupees and,
 * for a foreign destination, in the local currency too. Below the amounts, a strip shows or hides
 * the chart. The card doesn't draw the chart itself: it only reports taps to its parent, which
 * passes the new state back.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { isForeign } from '../currencies/countries';
import type { Budget } from '../trip/Budget';
import { ForeignAmount } from './ForeignAmount';

export interface Party {
  travellers: number;
  days: number;
}

interface DailyExpenseCardProps {
  place: string;
  budget: Budget;
  /** Numbers of travellers and days, by which the total cost is divided. */
  party: Party;
  /**
   * Sets the direction of the arrow and the expanded state for screen readers. The card keeps no
   * copy of it.
   */
  isChartShown: boolean;
  toggleChart: () => void;
}

/** Shows the cost of a trip per person and day. A tap shows or hides the chart with the cost categories. */
export function DailyExpenseCard({ place, budget, party, isChartShown, toggleChart }: DailyExpenseCardProps) {
  // Two travellers and five days give 10, so a total of 60,000 is shown as 6,000. Both numbers
  // must be above zero, or the division has no usable result.
  const share = party.travellers * party.days;
  // `ForeignAmount` would render nothing by itself if the amount is missing or the currency is the
  // rupee. The same conditions are checked here so that the arrow before it disappears as well.
  const { masterLimitAmount, masterLimitAmountInForeignCurrency: foreign, destinationCurrencyCode } = budget;
  // Looks for "flight" anywhere in a category's name, in upper or lower case. It only changes the
  // label, not the amount.
  const hasFlights = budget.limits.some(({ categoryName }) => /flight/i.test(categoryName));
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <RoundIcon name="calendar-today" />
        <View style={styles.texts}>
          <VynText size="xxs" color="inactive" textAlign="left">
            Daily spends in {place} will be
          </VynText>
          <View style={styles.amounts}>
            <MoneyComp amount={masterLimitAmount / share} size="s" />
            {foreign !== undefined && isForeign(destinationCurrencyCode) && (
              <>
                <Icon name="arrow-forward" size={14} color={THEME.text_gray} />
                <ForeignAmount
                  amount={foreign / share}
                  currencyCode={destinationCurrencyCode}
                  size="s"
                  fontStyle="bold"
                  color="black"
                  hidesDecimals
                />
              </>
            )}
            <VynText size="xxs" color="inactive">
              {hasFlights ? '/Person, flights included' : '/Person'}
            </VynText>
          </View>
        </View>
      </View>
      <Touchable state={{ expanded: isChartShown }} onPress={toggleChart} style={styles.strip}>
        <VynText size="xxs" fontStyle="medium" textAlign="left" style={styles.texts}>
          Click here to view more details.
        </VynText>
        <Icon name={isChartShown ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} color={THEME.color_spends} />
      </Touchable>
    </View>
  );
}

/**
 * The text column may shrink and the amounts may wrap, so long amounts move to a new line instead
 * of leaving the card.
 */
const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, minWidth: 0, gap: DIMENSIONS.SPACING.xs },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.bg_blue_tint,
  },
});
