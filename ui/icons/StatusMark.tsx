import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { graphics } from '../../platform/graphics';
import { THEME } from '../theme/THEME';
import { Icon } from './Icon';

/** A tick or a cross that pops up. */
export function StatusMark({ isGood, size = 88 }: { isGood: boolean; size?: number }) {
  const [scale] = useState(() => new Animated.Value(graphics.reducesMotion() ? 1 : 0.4));
  useEffect(() => {
    const popping = Animated.spring(scale, { toValue: 1, useNativeDriver: graphics.nativeDriver });
    popping.start();
    return () => popping.stop();
  }, [scale]);

  const [color, backgroundColor] = isGood
    ? [THEME.state_success, THEME.pl_bg_status_success]
    : [THEME.state_failed, THEME.pl_bg_status_failed];
  return (
    <Animated.View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, backgroundColor, transform: [{ scale }] },
      ]}
    >
      <Icon name={isGood ? 'check' : 'close'} size={size * 0.45} color={color} strokeWidth={2.5} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
