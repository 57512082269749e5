/*
 * Draws a ring whose coloured arc grows to the ratio of credited to pending points, with a
 * `DonutLabel` for each number. The ratio drives one animated value, which is turned into the dash
 * offset of the upper circle. A faint circle with the same geometry lies below it as the track.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { displayInfo } from '../../../platform/displayInfo';
import { DonutLabel } from './DonutLabel';

interface DonutProps {
  /**
   * Number of credited points. The name is misleading: this isn't a percentage. The ring is full if the number equals
   * `max`.
   */
  percentage?: number;
  max?: number;
  radius?: number;
  strokeWidth?: number;
  duration?: number;
  color?: string;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Shows credited and pending points as an animated ring. */
export function Donut({
  percentage = 75,
  max = 100,
  radius = 90,
  strokeWidth = 15,
  duration = 500,
  color = 'tomato',
}: DonutProps) {
  // 2,616 credited and 10,464 pending points give 0.25. The ratio stops at 1 if more is credited
  // than pending, and a `max` of 0 gives an empty ring instead of a division by zero.
  const share = max > 0 ? Math.min(percentage / max, 1) : 0;
  const [arc] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Customers who prefer reduced motion see the final arc at once, so there is nothing to stop
    // later.
    if (displayInfo.reducesMotion()) return arc.setValue(share);
    const growing = Animated.timing(arc, {
      toValue: share,
      delay: 1000,
      duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: false,
    });
    growing.start();
    // Stops the old animation on unmount or before a new ratio starts one, which then continues
    // from the arc's current length.
    return () => growing.stop();
  }, [arc, share, duration]);

  // Leaves room for the stroke, half of which lies outside the radius. With the defaults, the side
  // is 210 and the stroke ends 97.5 from the centre.
  const side = 2 * (radius + strokeWidth);
  // Circumference, about 565 for a radius of 90. One dash has this length, so an offset of 565
  // hides the arc, 424 shows a quarter and 0 shows it all. The rotation by -90 degrees makes the
  // arc start at the top.
  const length = 2 * Math.PI * radius;
  const ring = { cx: side / 2, cy: side / 2, r: radius, stroke: color, strokeWidth, fill: 'none' };
  return (
    <View style={styles.column}>
      <DonutLabel points={max} type="pending" />
      <Svg width={side} height={side}>
        <Circle {...ring} strokeOpacity={0.1} />
        <AnimatedCircle
          {...ring}
          strokeLinecap="round"
          strokeDasharray={length}
          strokeDashoffset={arc.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
          transform={`rotate(-90 ${side / 2} ${side / 2})`}
        />
      </Svg>
      <View style={[styles.credited, { top: strokeWidth + radius * 0.85 }]}>
        <DonutLabel points={percentage} type="credited" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'center' },
  credited: { position: 'absolute', right: 0, left: 0 },
});
