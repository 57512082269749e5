import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { displayInfo } from '../platform/displayInfo';

/** Returns a style that shakes an element each time `times` changes, for example after a wrong PIN. */
export function useShake(times: number) {
  const [shake] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (times === 0 || displayInfo.reducesMotion()) return;
    const steps = [1, -1, 0.6, -0.6, 0];
    Animated.sequence(
      steps.map((toValue) =>
        Animated.timing(shake, { toValue, duration: 60, useNativeDriver: displayInfo.nativeDriver }),
      ),
    ).start();
  }, [times, shake]);

  return { transform: [{ translateX: shake.interpolate({ inputRange: [-1, 1], outputRange: [-12, 12] }) }] };
}
