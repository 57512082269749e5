/*
 * Rotates a single down arrow by half a turn, driven by an animated value that follows `isOpen`.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { THEME } from '../theme/THEME';
import { Icon } from './Icon';

/** Shows the arrow of an expandable row: up while the row is open, otherwise down. */
export function TurningArrow({ isOpen, color = THEME.text_gray }: { isOpen: boolean; color?: string }) {
  // Starts at 0 even if `isOpen` is already true, so a row that mounts open turns its arrow from
  // down to up, at once if motion is reduced.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turn, {
      toValue: isOpen ? 1 : 0,
      duration: displayInfo.reducesMotion() ? 0 : 300,
      useNativeDriver: displayInfo.nativeDriver,
    }).start();
  }, [isOpen, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="keyboard-arrow-down" color={color} />
    </Animated.View>
  );
}
