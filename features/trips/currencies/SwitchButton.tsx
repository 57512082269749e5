/*
 * Draws a round icon button that reports a press to its parent, which does the actual swap of the
 * currencies.
 */
import { StyleSheet } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { SHADOW, THEME } from '../../../ui/theme/THEME';

export const SwitchButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable label="Swap currencies" onPress={onPress} style={styles.button}>
    <Icon name="swap-vert" size={22} color={THEME.text_white} />
  </Touchable>
);

/**
 * The negative margin pulls the neighbours above and below over a third of the button's height
 * each, and zIndex keeps the button on top of them.
 */
const styles = StyleSheet.create({
  button: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: -MIN_TOUCH_SIZE / 3,
    borderRadius: MIN_TOUCH_SIZE / 2,
    backgroundColor: THEME.bg_button,
    zIndex: 1,
    ...SHADOW.level_1,
  },
});
