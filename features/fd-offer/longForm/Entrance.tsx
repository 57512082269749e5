/*
 * Runs one animated value from 0 to 1 and derives both opacity and vertical offset from it, so the
 * two effects stay in step.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';

interface EntranceProps {
  /** Distance that the content moves up during the animation. */
  from: number;
  /**
   * In milliseconds.
   */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades in its children once, while they move up to their position. */
export function Entrance({ from, duration, style, children }: EntranceProps) {
  // With reduced motion the value starts at its target, so the content is visible in its final
  // position at once.
  const [progress] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 1 : 0));
  useEffect(() => {
    const { nativeDriver: useNativeDriver } = displayInfo;
    const rising = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver,
    });
    rising.start();
    return () => rising.stop();
  }, [progress, duration]);
  // With `from` = 20, the content is 10 below its position at half time, with an opacity of 0.5.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  return (
    <Animated.View style={[style, { opacity: progress, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}
