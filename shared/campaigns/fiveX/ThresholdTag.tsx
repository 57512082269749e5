/*
 * Draws a small pill with a coin, a fixed text and an info icon, and passes presses on to the
 * parent.
 */
import { StyleSheet } from 'react-native';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Tag for spending categories in which the reward points are capped. A press opens a list of these categories. */
export const ThresholdTag = ({ onPress }: { onPress: () => void }) => (
  <Touchable hitSlop={hitSlopFor(HEIGHT)} onPress={onPress} style={styles.pill}>
    <Coin size={12} />
    <VynText size="xxxs" fontStyle="semiBold" color={THEME.fiveXtextYellow}>
      Up to 25k
    </VynText>
    <Icon name="info" size={10} color={THEME.fiveXtextYellow} />
  </Touchable>
);

/**
 * Sets the pill's height, its corner radius (half of it, 10, for round ends) and the `hitSlop`, so
 * these stay in step. The component above may use it because it reads it only when it renders.
 */
const HEIGHT = 20;
const styles = StyleSheet.create({
  pill: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: HEIGHT / 2,
    borderColor: THEME.fiveXtextYellow,
    backgroundColor: THEME.fiveXBgYellow,
  },
});
