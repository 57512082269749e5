import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { type FontSize, VynText } from '../../../ui/VynText';

interface PrizePillProps {
  /** Content of the prize: a number of reward points, or a text such as the name of a coupon. */
  content: number | string;
  isLocked?: boolean;
  /** True if the text names an action, such as "Claim". */
  isAction?: boolean;
  size?: FontSize;
}

/** Label that shows what a stamp or a prize chest contains. */
export const PrizePill = ({ content, isLocked = false, isAction = false, size = 'xs' }: PrizePillProps) => (
  <View style={[styles.pill, isLocked && styles.locked, isAction && styles.action]}>
    {typeof content === 'number' && <Coin size={18} />}
    {isLocked && <Icon name="lock" size={16} />}
    <VynText
      size={size}
      fontStyle="bold"
      color={isAction ? 'white' : 'black'}
      numberOfLines={2}
      style={styles.text}
    >
      {typeof content === 'number' ? getMoney(content, true, true) : content}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs + 2,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: 6,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_good,
  },
  locked: { backgroundColor: THEME.bg_blue_tint },
  action: { backgroundColor: THEME.bg_button },
  text: { flexShrink: 1 },
});
