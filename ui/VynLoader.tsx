/*
 * Shows a loading animation, either centred in the available space or on its own. One animated
 * value runs from 0 to 1 in a loop and becomes the rotation of the whole drawing, so the dot and
 * its trail turn as one piece.
 */
import { useEffect, useState } from 'react';
import { Animated, type DimensionValue, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { displayInfo } from '../platform/displayInfo';
import { os } from '../platform/os';
import { THEME } from './theme/THEME';

interface VynLoaderProps {
  height?: DimensionValue;
  width?: DimensionValue;
}

export function VynLoader(props: VynLoaderProps) {
  return (
    <View style={styles.middle}>
      <LoaderAnimation {...props} />
    </View>
  );
}

/** Animates a gold dot that draws a blue trail around a ring. */
export function LoaderAnimation({ height, width }: VynLoaderProps) {
  const side = os.name === 'android' ? '45%' : 100;
  // One given dimension is enough to make the drawing fill the box; the other one falls back to
  // `side`. With neither, the ring is 64 points wide and shrinks only if the box is smaller.
  const isSized = height !== undefined || width !== undefined;
  // Created once per mounted loader, so a new render doesn't send the ring back to its start.
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Linear easing keeps the speed constant from one turn to the next. The default easing would
    // slow the ring down at the end of each turn.
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1100,
        easing: Easing.linear,
        useNativeDriver: displayInfo.nativeDriver,
      }),
    );
    turning.start();
    // The loop has no end of its own, so it must be stopped on unmount.
    return () => turning.stop();
  }, [turn]);

  // 0 and 360 degrees look the same, which hides the jump when the loop restarts.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={[styles.box, { height: height ?? side, width: width ?? side }]}
    >
      <Animated.View style={[isSized ? styles.whole : styles.ring, { transform: [{ rotate }] }]}>
        <Svg width="100%" height="100%" viewBox="0 0 64 64" fill="none">
          <Circle cx="32" cy="32" r="26" stroke={THEME.bg_blue_tint} strokeWidth="6" />
          <Path
            d="M32 58A26 26 0 0 1 32 6"
            stroke={THEME.waitlist_blue}
            strokeWidth="6"
            strokeLinecap="round"
          />
          <Circle cx="32" cy="6" r="5" fill={THEME.rewards_yellow} stroke={THEME.bg_white} strokeWidth="2" />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { alignItems: 'center', justifyContent: 'center' },
  whole: { width: '100%', height: '100%' },
  ring: { width: 64, height: 64, maxWidth: '100%', maxHeight: '100%' },
});
