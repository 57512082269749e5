/*
 * Draws the amount input of the deposit page and holds no state of its own. The amount, the
 * selection and the handlers come from `choice`, so a press on a suggestion or on the field goes
 * to its owner, and the new amount comes back through the props. A suggestion is marked only if
 * `choice.isChosen` is set and the amounts are equal, so a merely preset amount leaves all of them
 * unmarked.
 */
import { StyleSheet, View } from 'react-native';
import { FdAmountSelector } from '../../../shared/fd/FdAmountSelector';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { AmountChoice } from './useAmountChoice';

interface AmountFieldProps {
  choice: AmountChoice;
  /**
   * Suggestions outside the limits are left out, while the limits themselves are allowed. With
   * limits of 20,000 and 100,000, a list of 10,000, 20,000 and 150,000 shows only 20,000.
   */
  presets: Readonly<{ FD_MINIMUM: number; FD_MAXIMUM: number; FD_SELECTION: readonly number[] }>;
}

/**
 * Shows the chosen deposit, and suggested amounts below. A press on the deposit opens a sheet to type another amount.
 */
export const AmountField = ({ choice, presets }: AmountFieldProps) => (
  <View style={styles.block}>
    <VynText fontStyle="semiBold" textAlign="left">
      Enter FD Amount
    </VynText>
    <Touchable
      label={`Enter FD Amount, ${getMoney(choice.amount, true)}`}
      onPress={choice.type}
      style={styles.field}
    >
      <MoneyComp amount={choice.amount} hideSuperScript size="r" />
      <Icon name="edit" size={18} color={THEME.waitlist_blue} />
    </Touchable>
    <View accessibilityRole="radiogroup" style={styles.chips}>
      {presets.FD_SELECTION.filter(
        (amount) => amount >= presets.FD_MINIMUM && amount <= presets.FD_MAXIMUM,
      ).map((amount) => (
        <FdAmountSelector
          key={amount}
          amount={amount}
          isSelected={choice.isChosen && amount === choice.amount}
          setSelected={choice.choose}
          showMetal
          borderWidth={2}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: DIMENSIONS.SPACING.sm },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_card_gray,
  },
  // Leaves space for the badges that stick out below the last row of amounts.
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.r, paddingBottom: 10 },
});
