import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../buttons/Touchable';
import { isRepeated } from '../buttons/taps';
import { Icon } from '../icons/Icon';
import { SCREEN_WIDTH } from '../theme/THEME';

/**
 * Distance between the status bar and the back arrow. All pages use this distance, so that the arrow doesn't jump when
 * another page opens.
 */
export const ARROW_TOP = SCREEN_WIDTH * 0.1 - 8;

interface BackArrowProps {
  onPress: () => void;
  icon: string;
  color: string;
  style?: StyleProp<ViewStyle>;
  /** Content beside the arrow, such as the title. A tap on this content also goes back. */
  children?: ReactNode;
}

export function BackArrow({ onPress, icon, color, style, children }: BackArrowProps) {
  return (
    <Touchable label="Back" onPress={() => isRepeated() || onPress()} style={[styles.area, style]}>
      <Icon name={icon} size={28} color={color} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // The touch area is larger than the arrow. The negative margin keeps the arrow aligned with the page.
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minWidth: MIN_TOUCH_SIZE,
    minHeight: MIN_TOUCH_SIZE,
    marginLeft: -8,
    paddingLeft: 8,
  },
});
