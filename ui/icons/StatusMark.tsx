import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { THEME } from '../theme/THEME';
import { Icon } from './Icon';

const marks = {
  good: { name: 'check', color: THEME.state_success, backgroundColor: THEME.pl_bg_status_success },
  bad: { name: 'close', color: THEME.state_failed, backgroundColor: THEME.pl_bg_status_failed },
  unknown: { name: 'schedule', color: THEME.state_pending, backgroundColor: THEME.pl_bg_status_pending },
} as const;

interface StatusMarkProps {
  /** True for success, false for failure, null if the result isn't known yet. */
  isGood: boolean | null;
  size?: number;
}

/** Shows the result of an action: a check mark, a cross, or a clock if the result isn't known yet. */
export function StatusMark({ isGood, size = 88 }: StatusMarkProps) {
  const [scale] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 1 : 0.4));
  useEffect(() => {
    const popping = Animated.spring(scale, { toValue: 1, useNativeDriver: displayInfo.nativeDriver });
    popping.start();
    return () => popping.stop();
  }, [scale]);

  const { backgroundColor, ...icon } = marks[isGood === null ? 'unknown' : isGood ? 'good' : 'bad'];
  return (
    <Animated.View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, backgroundColor, transform: [{ scale }] },
      ]}
    >
      <Icon {...icon} size={size * 0.45} strokeWidth={2.5} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
