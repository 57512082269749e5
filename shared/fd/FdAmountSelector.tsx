import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../ui/buttons/Touchable';
import { getMoney } from '../../ui/money/getMoney';
import { MoneyComp } from '../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import { getMetalStatus } from './depositFigures';
import { MetalBadge } from './MetalBadge';

interface FdAmountSelectorProps {
  isSelected: boolean;
  amount: number;
  setSelected: (amount: number) => void;
  /** Called with the height of the button after each layout. */
  setHeight?: (height: number) => void;
  /** True to add a badge to amounts that are large enough for the free metal card. */
  showMetal?: boolean;
  /** Short text on the button for this amount, for example why the amount is recommended. */
  note?: string;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
}

const marked = { backgroundColor: THEME.bg_light_blue, borderColor: THEME.waitlist_blue };

export function FdAmountSelector({
  isSelected,
  amount,
  setSelected,
  setHeight,
  showMetal = false,
  note,
  backgroundColor = THEME.bg_white,
  borderColor = THEME.divider_grey,
  borderWidth = 1,
}: FdAmountSelectorProps) {
  const isMetal = showMetal && getMetalStatus({ amount, forAmt: true });
  const special = isMetal ? 'Free Metal Card' : note;
  return (
    <Touchable
      role="radio"
      label={special ? `${getMoney(amount, true)}, ${special}` : getMoney(amount, true)}
      state={{ checked: isSelected }}
      onPress={isSelected ? undefined : () => setSelected(amount)}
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
      {note && (
        <View pointerEvents="none" style={styles.note}>
          <VynText size="xxxs" fontStyle="bold" color="white" numberOfLines={1}>
            {note}
          </VynText>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexGrow: 1,
    flexBasis: '40%',
    // Without this maximum width, a single button in the last row would fill the whole row.
    maxWidth: '48%',
    minHeight: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  note: {
    position: 'absolute',
    top: -10,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 10,
    backgroundColor: THEME.state_success,
  },
});
