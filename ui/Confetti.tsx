/*
 * Drops a fixed set of pieces through an area of the given height, all driven by one animated
 * value. After mounting, the value runs once from 0 to 1.5, and each piece maps its own part of
 * that range to a fall and a drift.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { displayInfo } from '../platform/displayInfo';
import { palette } from './theme/palette';
import { SCREEN_WIDTH } from './theme/THEME';

const COLOURS = [palette.gold, palette.blue, '#5FD3A0'];
/** Start position, sideways drift and delay of each piece. The pieces look random, but fall the same way each time. */
const PIECES = Array.from({ length: 28 }, (_, piece) => ({
  colour: COLOURS[piece % COLOURS.length],
  left: (piece * 0.618) % 1,
  drift: ((piece * 37) % 80) - 40,
  delay: ((piece * 13) % 10) / 20,
}));

interface ConfettiProps {
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** Shows confetti that falls once, across the full width of the screen. */
export function Confetti({ height, style }: ConfettiProps) {
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The value then stays at 0, which leaves each piece at -20, above the clipped area and out of
    // sight.
    if (displayInfo.reducesMotion()) return;
    // The end value leaves room for the largest delay, 9 / 20 = 0.45: that piece lands at 1.45.
    // One unit lasts 2400 ms, so it falls from 1080 ms to 3480 ms.
    const timing = {
      toValue: 1.5,
      duration: 3600,
      easing: Easing.linear,
      useNativeDriver: displayInfo.nativeDriver,
    };
    const falling = Animated.timing(fall, timing);
    falling.start();
    return () => falling.stop();
  }, [fall]);
  return (
    <View pointerEvents="none" style={[styles.sky, { height }, style]}>
      {PIECES.map(({ colour, left, drift, delay }) => {
        // Clamping holds a piece at its start until its delay has passed, and at its end after
        // landing.
        const along = (from: number, to: number) =>
          fall.interpolate({ inputRange: [delay, delay + 1], outputRange: [from, to], extrapolate: 'clamp' });
        const turn = fall.interpolate({ inputRange: [0, 1.5], outputRange: ['0deg', '540deg'] });
        // The rotation comes last, because the moves before it would otherwise follow the turned
        // axes of the piece.
        const transform = [
          { translateY: along(-20, height + 20) },
          { translateX: along(0, drift) },
          { rotate: turn },
        ];
        return (
          <Animated.View
            key={left}
            style={[styles.piece, { left: left * SCREEN_WIDTH, backgroundColor: colour, transform }]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', width: SCREEN_WIDTH, overflow: 'hidden' },
  piece: { position: 'absolute', top: 0, width: 7, height: 12, borderRadius: 2 },
});
