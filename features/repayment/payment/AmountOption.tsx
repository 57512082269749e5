/*
 * Draws one amount that a customer can pick, as a radio button with a coloured strip, a title and
 * the amount. The parent owns the selection: it passes `isChosen` in and changes it in `onPress`,
 * so nothing is stored here. Without an amount, a chevron takes its place. An amount of 0 gives
 * the chevron too, because the check is for a truthy value.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AmountOptionProps {
  title: string;
  /** Amount in rupees. Undefined if the customer still has to type the amount. */
  amount?: number | null;
  color?: string;
  isChosen: boolean;
  onPress: () => void;
}

export const AmountOption = ({
  title,
  amount,
  color = THEME.bg_button,
  isChosen,
  onPress,
}: AmountOptionProps) => (
  <Touchable
    role="radio"
    state={{ checked: isChosen }}
    onPress={onPress}
    style={[styles.option, isChosen && styles.chosen]}
  >
    <View style={[styles.strip, { backgroundColor: color }]} />
    <VynText size="xs" fontStyle="semiBold" textAlign="left" style={styles.title}>
      {title}
    </VynText>
    {amount ? (
      <MoneyComp amount={amount} size="l" adjustsFontSizeToFit numberOfLines={1} />
    ) : (
      <Icon name="chevron-right" size={20} color={THEME.text_gray} />
    )}
  </Touchable>
);

/**
 * The border is 2 wide in both states and white until the option is chosen, so choosing changes
 * colours without shifting the layout. `overflow: 'hidden'` cuts the square ends of the strip to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 75,
    paddingRight: DIMENSIONS.SPACING.r,
    borderWidth: 2,
    borderColor: THEME.bg_white,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    overflow: 'hidden',
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  chosen: { borderColor: THEME.bg_button, backgroundColor: THEME.bg_selected },
  strip: { width: 6, alignSelf: 'stretch' },
  title: { flex: 1, lineHeight: 20 },
});
