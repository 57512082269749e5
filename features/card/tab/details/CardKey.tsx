/*
 * Draws one touch target: an icon in a translucent circle with a caption under it. It keeps no
 * state, so the caller decides with `disabled` when a press counts, and the same flag dims icon
 * and caption together.
 */
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface CardKeyProps {
  icon: string;
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Round button below the card, for example to copy the card number. */
export const CardKey = ({ icon, text, disabled = false, onPress }: CardKeyProps) => (
  <Touchable disabled={disabled} onPress={onPress} style={[styles.key, disabled && styles.waiting]}>
    <View style={styles.icon}>
      <Icon name={icon} size={20} color={THEME.text_white} />
    </View>
    <VynText size="xxs" fontStyle="semiBold" color="white">
      {text}
    </VynText>
  </Touchable>
);

/**
 * `flex: 1` gives keys side by side in a row equal widths. The radius is half the side, so the
 * icon's background stays a circle if `MIN_TOUCH_SIZE` changes.
 */
const styles = StyleSheet.create({
  key: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  icon: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    borderRadius: MIN_TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF24',
  },
  waiting: { opacity: 0.45 },
});
