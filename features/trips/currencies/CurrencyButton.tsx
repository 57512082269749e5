/*
 * Shows a currency as its flag and code, either as a button that opens a choice or as a plain
 * label. The presence of `onPress` alone decides between the two.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Currency } from './countries';
import { Flag } from './Flag';

interface CurrencyButtonProps {
  currency: Currency;
  /** Undefined if the customer can't change the currency. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without `onPress`, the label is undefined, the role is "none", the press is disabled and the
 * arrow is missing, so neither the eye nor a screen reader finds a button. Keep these four
 * conditions in step.
 */
export const CurrencyButton = ({ currency, onPress, style }: CurrencyButtonProps) => (
  <Touchable
    label={onPress && `${currency.code}, choose another currency`}
    role={onPress ? 'button' : 'none'}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.box, style]}
  >
    <Flag code={currency.flagCode} />
    <VynText fontStyle="bold">{currency.code}</VynText>
    {onPress && <Icon name="keyboard-arrow-down" size={18} color={THEME.text_gray} />}
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
});
