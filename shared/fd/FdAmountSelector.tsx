import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { TOUCH_SIZE, Touchable } from '../../ui/buttons/Touchable';
import { getMoney } from '../../ui/money/getMoney';
import { MoneyComp } from '../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { getMetalStatus } from './depositFigures';
import { MetalBadge } from './MetalBadge';

interface FdAmountSelectorProps {
  isSelected: boolean;
  amount: number;
  setSelected: (amount: number) => void;
  /** Told whenever it is laid out. */
  setHeight?: (height: number) => void;
  /** Marks an amount that brings the metal card. */
  showMetal?: boolean;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
}

const marked = { backgroundColor: THEME.bg_light_blue, borderColor: THEME.waitlist_blue };

/** One of the amounts that are offered for choice. */
export function FdAmountSelector({
  isSelected,
  amount,
  setSelected,
  setHeight,
  showMetal = false,
  backgroundColor = THEME.bg_white,
  borderColor = THEME.divider_grey,
  borderWidth = 1,
}: FdAmountSelectorProps) {
  const isMetal = showMetal && getMetalStatus({ amount, forAmt: true });
  return (
    <Touchable
      role="radio"
      label={`${getMoney(amount, true)}${isMetal ? ', Free Metal Card' : ''}`}
      state={{ checked: isSelected }}
      disabled={isSelected}
      onPress={() => setSelected(amount)}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setHeight?.(nativeEvent.layout.height)}
      style={[styles.chip, { borderWidth }, isSelected ? marked : { backgroundColor, borderColor }]}
    >
      <MoneyComp
        amount={amount}
        hideSuperScript
        size="xs"
        textColor={isSelected ? THEME.waitlist_blue : THEME.text_black}
      />
      {isMetal && <MetalBadge />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexGrow: 1,
    flexBasis: '40%',
    // One that is left over is no wider than the others.
    maxWidth: '48%',
    minHeight: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
});
