/*
 * Draws a round shortcut button for a UPI action, and the placeholder that stands in for it during
 * loading. Both use the same column width and circle size, so the columns stay in place when
 * buttons replace placeholders.
 */
import { StyleSheet, View } from 'react-native';
import type { UpiAction } from '../../../shared/upi/management/UpiManagement';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Leaves out `id`, because the button doesn't need it: the parent binds the action to `onPress`.
 */
interface UPIActionButtonProps extends Omit<UpiAction, 'id'> {
  onPress: () => void;
}

/**
 * The suffix `33` is the alpha channel in hex, 51 of 255 or 20% opacity. This needs a theme colour
 * in the form of six hex digits.
 */
const accent = {
  backgroundColor: `${THEME.waitlist_blue}33`,
  borderColor: `${THEME.waitlist_blue}33`,
  iconColor: THEME.waitlist_blue,
};

export function UPIActionButton({
  text,
  icon,
  enabled,
  colors = accent,
  showDot = false,
  onPress,
}: UPIActionButtonProps) {
  if (!enabled) return null;
  const { backgroundColor, borderColor, iconColor } = colors;
  // The dot is purely visual, so ", new" tells screen readers about it.
  return (
    <Touchable label={showDot ? `${text}, new` : text} onPress={onPress} style={styles.column}>
      <View style={[styles.round, styles.circle, { backgroundColor, borderColor }]}>
        <Icon name={icon} size={SIZE * 0.4} color={iconColor} />
        {showDot && <View style={styles.dot} />}
      </View>
      <VynText size="xxxs" fontStyle="semiBold" numberOfLines={2} style={styles.text}>
        {text}
      </VynText>
    </Touchable>
  );
}

export const UPIActionLoader = () => (
  <View style={styles.column}>
    <Skeleton style={styles.round} />
    <Skeleton style={styles.line} />
    <Skeleton style={styles.shortLine} />
  </View>
);

/**
 * Four and a half columns fit into the container, so a fifth button is cut off and shows that the
 * row scrolls. A container of 360 gives columns of 80, circles of 56 and icons of 22.4.
 */
const WIDTH = DIMENSIONS.CONTAINER_WIDTH / 4.5;
const SIZE = WIDTH * 0.7;
const styles = StyleSheet.create({
  column: { width: WIDTH, alignItems: 'center' },
  round: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 0.75 },
  dot: {
    position: 'absolute',
    top: 2.5,
    right: 2.5,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: THEME.bg_white,
    backgroundColor: THEME.state_failed,
  },
  text: { width: '85%', marginTop: 7, lineHeight: 13 },
  line: { width: '80%', height: 10, marginTop: 7 },
  shortLine: { width: '50%', height: 10, marginTop: 5 },
});
