/*
 * Draws a ring that grows and fades, driven by `progress` from 0 to 1. After the last run it sets
 * `isShown` to false and renders nothing. With reduced motion it is never shown.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { displayInfo } from '../../../../platform/displayInfo';

const RUNS = 3;

/** Shows three ripples on the card, so that customers notice that they can tap it. */
export function TapHint() {
  const progress = useRef(new Animated.Value(0)).current;
  const [isShown, setIsShown] = useState(() => !displayInfo.reducesMotion());

  useEffect(() => {
    if (!isShown) return;
    const ripple = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: 1400, useNativeDriver: displayInfo.nativeDriver }),
      { iterations: RUNS },
    );
    // Three runs of 1400 ms end after 4.2 seconds. If the loop is stopped by unmounting,
    // `finished` is false and no state is set.
    ripple.start(({ finished }) => finished && setIsShown(false));
    return () => ripple.stop();
  }, [isShown, progress]);

  if (!isShown) return null;
  // The opacity is 0 at both ends of a run, so the jump back to the small ring isn't visible.
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        styles.ring,
        {
          opacity: progress.interpolate({ inputRange: [0, 0.2, 1], outputRange: [0, 0.55, 0] }),
          transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.3, 1.4] }) }],
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    alignSelf: 'center',
    top: '64%',
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 3,
    borderColor: '#FFFFFF',
  },
});
