/*
 * Lets its children slide up from below the screen when they are mounted. A spring drives one
 * animated value from 0 to 1, and this value is translated into a vertical offset.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { SCREEN_HEIGHT } from '../../../ui/theme/THEME';

export function SlideUp({ children }: { children: ReactNode }) {
  // If the customer prefers reduced motion, the value starts at its target of 1, so the children
  // are in place at once. The state keeps the same value object across renders.
  const [way] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 1 : 0));
  useEffect(() => {
    const spring = {
      toValue: 1,
      velocity: 3,
      tension: 2,
      friction: 8,
      useNativeDriver: displayInfo.nativeDriver,
    };
    const coming = Animated.spring(way, spring);
    coming.start();
    // Ends the spring if the children are removed before it has come to rest.
    return () => coming.stop();
  }, [way]);
  // With a screen height of 800, a value of 0 gives an offset of 800, 0.5 gives 400 and 1 gives 0.
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [SCREEN_HEIGHT, 0] });
  return <Animated.View style={{ transform: [{ translateY }] }}>{children}</Animated.View>;
}
