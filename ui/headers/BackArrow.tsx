import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../buttons/Touchable';
import { isRepeated } from '../buttons/taps';
import { Icon } from '../icons/Icon';
import { SCREEN_WIDTH } from '../theme/THEME';

/** Below the status bar: where the arrow stands on every page, so that it doesn't hop from one to the next. */
export const ARROW_TOP = SCREEN_WIDTH * 0.1 - 8;

interface BackArrowProps {
  onPress: () => void;
  icon: string;
  color: string;
  style?: StyleProp<ViewStyle>;
  /** Stands beside the arrow and is pressed with it. */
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
  // The touch area reaches further out than the arrow, which stays in line with the page.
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
