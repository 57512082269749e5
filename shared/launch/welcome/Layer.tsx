import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import Svg from 'react-native-svg';
import { displayInfo } from '../../../platform/displayInfo';

export interface SceneProps {
  /** True while the slide that contains this layer is visible. */
  isPlaying: boolean;
}

interface LayerProps extends SceneProps {
  /**
   * Start position of the layer. `x` and `y` are in units of the 320 × 320 illustration, `rotate` is in degrees, and
   * `scale` is a factor.
   */
  from?: { x?: number; y?: number; rotate?: number; scale?: number };
  delay?: number;
  children: ReactNode;
}

/**
 * Delay before the layer returns to its start position after the customer has left the slide, in milliseconds. The
 * slide is no longer visible by then.
 */
const RESET_DELAY_MS = 500;

/**
 * Layer of a 320 × 320 illustration. An animation moves the layer to its final position each time the slide becomes
 * visible.
 */
export function Layer({ isPlaying, from = {}, delay = 0, children }: LayerProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const isStill = displayInfo.reducesMotion();
    if (isPlaying) progress.setValue(0);
    const motion = Animated.timing(progress, {
      toValue: isPlaying ? 1 : 0,
      duration: isPlaying && !isStill ? 700 : 0,
      delay: isPlaying ? (isStill ? 0 : delay) : RESET_DELAY_MS,
      easing: Easing.out(Easing.back(1.2)),
      useNativeDriver: displayInfo.nativeDriver,
    });
    motion.start();
    return () => motion.stop();
  }, [isPlaying, delay, progress]);

  const { x = 0, y = 0, rotate = 0, scale = 1 } = from;
  const towards = (start: number, end: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const transform = [
    { translateX: towards(x, 0) },
    { translateY: towards(y, 0) },
    { rotate: progress.interpolate({ inputRange: [0, 1], outputRange: [`${rotate}deg`, '0deg'] }) },
    { scale: towards(scale, 1) },
  ];
  const opacity = progress.interpolate({ inputRange: [0, 0.4], outputRange: [0, 1], extrapolate: 'clamp' });

  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity, transform }]}>
      <Svg width="100%" height="100%" viewBox="0 0 320 320" fill="none">
        {children}
      </Svg>
    </Animated.View>
  );
}
