/*
 * Fades a bullet point in while it moves up to its place, with one animated value driving both
 * effects.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { BulletPoint } from '../BulletPoint';

interface AnimatedBulletPointProps {
  text: string;
  /** Delay before the animation, in milliseconds. */
  delay: number;
}

export function AnimatedBulletPoint({ text, delay }: AnimatedBulletPointProps) {
  // The initializer creates the value once, so later renders keep the progress. With reduced
  // motion it starts at 1, which is already the end position.
  const [progress] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 1 : 0));
  useEffect(() => {
    const rise = Animated.timing(progress, {
      toValue: 1,
      duration: 500,
      delay,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: displayInfo.nativeDriver,
    });
    rise.start();
    return () => rise.stop();
  }, [delay, progress]);

  // Halfway, at 0.5, the text is half transparent and 25 units below its final place.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [50, 0] });
  return (
    <Animated.View style={{ opacity: progress, transform: [{ translateY }] }}>
      <BulletPoint text={text} />
    </Animated.View>
  );
}
