import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Budget } from '../trip/Budget';
import { tripStyleEnum } from '../trip/tripLabels';

/** Travel styles, cheapest first. */
const order = ['BUDGETED', 'REGULAR', 'LUXURY'];
/**
 * Returns the font size for the amounts in all tiles. The font is smaller if an amount has seven or more digits,
 * because the tiles are narrow on small phones.
 */
const sizeFor = (budgets: readonly Budget[]) =>
  budgets.some(({ masterLimitAmount }) => masterLimitAmount >= 1_000_000) ? 'xxs' : 'xs';

interface StyleTilesProps {
  budgets: readonly Budget[];
  chosen: Budget | undefined;
  onChoose: (style: string | undefined) => void;
}

/** Shows the travel styles and the cost of the trip in each style. The customer can choose one of them. */
export const StyleTiles = ({ budgets, chosen, onChoose }: StyleTilesProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel="Travel style" style={styles.row}>
    {[...budgets]
      .sort((a, b) => order.indexOf(a.style ?? '') - order.indexOf(b.style ?? ''))
      .map((budget, index) => (
        <Touchable
          key={budget.style ?? index}
          role="radio"
          state={{ checked: budget === chosen }}
          onPress={() => onChoose(budget.style)}
          style={[styles.tile, budget === chosen && styles.chosen]}
        >
          <VynText size="xxs" fontStyle="medium" numberOfLines={1}>
            {tripStyleEnum(budget.style)}
          </VynText>
          <MoneyComp amount={budget.masterLimitAmount} size={sizeFor(budgets)} hideSuperScript />
        </Touchable>
      ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.s,
  },
  tile: {
    flex: 1,
    minWidth: 0,
    minHeight: 60,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs,
    borderWidth: 1.5,
    borderColor: 'transparent',
    ...PANEL_STYLE,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  chosen: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_selected },
});
