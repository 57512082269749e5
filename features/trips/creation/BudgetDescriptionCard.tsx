/*
 * Draws one travel style as a radio button, with its title and total cost in a row and a
 * description below. The card keeps no state: the parent says whether it is chosen and learns of a
 * press through `onChoose`. The wording comes from a local table that is looked up by the budget's
 * style, while the amount comes from the budget itself.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Budget } from '../trip/Budget';

/**
 * The keys must match the `tripStyles` that `suggestionsFor` requests. The titles are display text
 * and differ from the keys, such as "Backpacking" for `BUDGETED`.
 */
const styles: Readonly<Record<string, readonly [title: string, description: string]>> = {
  REGULAR: [
    'Economic',
    'Economy class air-tickets, comfortable 3-star accommodations, convenient transport & diverse dining experiences',
  ],
  LUXURY: [
    'Luxury',
    'Business class air-tickets, indulgent 5-star accommodations, private transfers, & exquisite fine dining experiences',
  ],
  BUDGETED: [
    'Backpacking',
    'Economy class air-tickets, budget/ hostel accommodations, local public transportation and food with immersive experience',
  ],
};

interface BudgetDescriptionCardProps {
  budget: Budget;
  isChosen: boolean;
  /**
   * Also called if the card is already chosen, so a second press doesn't undo the choice.
   */
  onChoose: () => void;
}

/** Shows a travel style, such as luxury, and what the trip costs in this style. */
export function BudgetDescriptionCard({ budget, isChosen, onChoose }: BudgetDescriptionCardProps) {
  const { style, masterLimitAmount } = budget;
  // `Object.hasOwn` ignores inherited names such as "constructor", which a plain lookup would
  // find. For a missing or unknown style, the empty array leaves both texts undefined, and the
  // card shows the amount without a description.
  const [title, description] = (style && Object.hasOwn(styles, style) && styles[style]) || [];
  return (
    <Touchable
      role="radio"
      state={{ checked: isChosen }}
      onPress={onChoose}
      style={[look.card, isChosen && look.chosen]}
    >
      <View style={look.row}>
        <RadioMark isChosen={isChosen} />
        <VynText size="s" fontStyle="bold" textAlign="left" style={look.title}>
          {title}
        </VynText>
        <MoneyComp amount={masterLimitAmount} size="s" hideSuperScript />
      </View>
      {description && (
        <VynText size="xxs" color="inactive" textAlign="left" style={look.description}>
          {description}
        </VynText>
      )}
    </Touchable>
  );
}

/**
 * The unchosen card has a transparent border of the same width, so its content doesn't move when
 * the border gets its colour.
 */
const look = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.5,
    borderColor: 'transparent',
    ...PANEL_STYLE,
  },
  chosen: { borderColor: THEME.waitlist_blue },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  title: { flex: 1 },
  description: { lineHeight: 18 },
});
