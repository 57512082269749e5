/*
 * Runs an endless animation on a single animated value, which shifts the wrapping view vertically.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';

/** Moves its children slowly up and down, unless the customer has turned on reduced motion. */
export function Floating({ by = 10, children }: { by?: number; children: ReactNode }) {
  // The initializer function creates the value only once, so a new render doesn't restart the
  // movement.
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (displayInfo.reducesMotion()) return;
    const move = (toValue: number) =>
      Animated.timing(height, {
        toValue,
        duration: 1500,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: displayInfo.nativeDriver,
      });
    // A negative offset moves up. By default, a round goes to -10 and back to 0 in 3 seconds.
    const floating = Animated.loop(Animated.sequence([move(-by), move(0)]));
    floating.start();
    return () => floating.stop();
  }, [height, by]);

  return (
    <Animated.View style={[styles.box, { transform: [{ translateY: height }] }]}>{children}</Animated.View>
  );
}

const styles = StyleSheet.create({ box: { alignSelf: 'center' } });
