/*
 * Draws a square frame and moves a line up and down in it with a single animated value,
 * `progress`. The effect drives `progress` between 0 and 1, and the render converts it to a
 * distance from the top. Touches pass through the frame to the views below.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { displayInfo } from '../platform/displayInfo';
import { THEME } from './theme/THEME';

/**
 * Shows the customer where to hold the QR code in the camera image: four corners, and a line that moves between them.
 */
export function ScanFrame({ size }: { size: number }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Without the animation, `progress` stays 0 and the line rests near the top.
    if (displayInfo.reducesMotion()) return;
    const half = (toValue: number) =>
      Animated.timing(progress, {
        toValue,
        duration: 1600,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: displayInfo.nativeDriver,
      });
    // Each round ends at 0, where the next one starts, so the line never jumps. A round takes 2 ×
    // 1600 = 3200 ms.
    const run = Animated.loop(Animated.sequence([half(1), half(0)]));
    run.start();
    return () => run.stop();
  }, [progress]);

  // With a `size` of 250, the line moves between 20 and 230.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [size * 0.08, size * 0.92] });
  return (
    <View style={{ width: size, height: size }} pointerEvents="none">
      <Svg width="100%" height="100%" viewBox="0 0 100 100" fill="none">
        <Path
          d="M2 22V10a8 8 0 0 1 8-8h12M78 2h12a8 8 0 0 1 8 8v12M98 78v12a8 8 0 0 1-8 8H78M22 98H10a8 8 0 0 1-8-8V78"
          stroke={THEME.text_white}
          strokeWidth="2.5"
          strokeLinecap="round"
        />
      </Svg>
      <Animated.View style={[styles.line, { transform: [{ translateY }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: '8%',
    right: '8%',
    height: 2,
    borderRadius: 1,
    backgroundColor: THEME.rewards_yellow,
  },
});
