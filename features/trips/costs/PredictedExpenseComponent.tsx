/*
 * Combines the cost chart of a trip with an optional card for the daily cost. The component owns
 * the state that shows or hides the chart: the card gets it as a prop and asks for a change
 * through a callback. Without `party`, only the second title and the chart are left.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shareReferral } from '../../../shared/sharing/shareReferral';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import type { Budget } from '../trip/Budget';
import { DailyExpenseCard, type Party } from './DailyExpenseCard';
import { ExpensePieChart } from './ExpensePieChart';

interface PredictedExpenseProps {
  place: string;
  budget: Budget;
  /**
   * Passed on to the chart only. The daily cost card uses the currency code in `budget`.
   */
  foreignCurrencyCode?: string;
  /**
   * Number of travellers and days. If set, the component also shows the cost per person and day, and buttons to share
   * the cost and to hide the chart.
   */
  party?: Party;
}

export function PredictedExpenseComponent({
  place,
  budget,
  foreignCurrencyCode,
  party,
}: PredictedExpenseProps) {
  // Starts as true because the button that changes it belongs to the daily cost card. Without
  // `party`, nothing could open a hidden chart.
  const [isChartShown, setIsChartShown] = useState(true);
  // The shared message names the place, but contains no amounts.
  const share = () =>
    shareReferral(
      'share',
      `Hey, I am planning a trip to ${place} with spends insights, Forex converter, & more tools using VynTrips! You can try it too`,
      null,
      false,
    );
  return (
    <View style={styles.section}>
      {party && (
        <>
          <SectionTitle title="Predicted Expense">
            <Touchable label="Share" onPress={share} style={styles.share}>
              <Icon name="share" size={20} color={THEME.text_blue} />
            </Touchable>
          </SectionTitle>
          <DailyExpenseCard
            place={place}
            budget={budget}
            party={party}
            isChartShown={isChartShown}
            toggleChart={() => setIsChartShown(!isChartShown)}
          />
        </>
      )}
      <SectionTitle title="Predicted Trip Expenses" />
      {isChartShown && (
        <View style={styles.card}>
          <ExpensePieChart budget={budget} foreignCurrencyCode={foreignCurrencyCode} />
        </View>
      )}
    </View>
  );
}

/**
 * `PANEL_STYLE` is spread after the padding in `card`, so a padding in it would win.
 */
const styles = StyleSheet.create({
  section: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
  share: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'flex-end', justifyContent: 'center' },
  card: { padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
});
