/*
 * Draws the product's logo, a still ring with a stroke, and a golden dot with a tail that circles
 * around it. The dot has its own layer, so only that layer turns.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { displayInfo } from '../../../platform/displayInfo';

const ORBIT_MS = 9000;

export function ProductLogo() {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // With reduced motion `turn` stays 0, and the dot rests at the top of its orbit.
    if (displayInfo.reducesMotion()) return;
    // Linear easing keeps the speed constant where one round passes into the next.
    const orbit = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: ORBIT_MS,
        easing: Easing.linear,
        useNativeDriver: displayInfo.nativeDriver,
      }),
    );
    orbit.start();
    return () => orbit.stop();
  }, [turn]);

  // 0 and 360 degrees look the same, so the restart is invisible. After 2250 ms `turn` is 0.25,
  // which gives 90 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <>
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" viewBox="0 0 100 93" fill="none">
        <Circle cx={50} cy={46.5} r={30} stroke="#FFFFFF" strokeWidth={11} />
        <Path d="M62 60L79 78" stroke="#FFFFFF" strokeWidth={11} strokeLinecap="round" />
        <Circle cx={50} cy={46.5} r={44} stroke="#FFFFFF" strokeOpacity={0.16} />
      </Svg>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
        <Svg width="100%" height="100%" viewBox="0 0 100 93" fill="none">
          <Path
            d="M19 15.4A44 44 0 0 1 50 2.5"
            stroke="#F4B740"
            strokeOpacity={0.5}
            strokeWidth={1.6}
            strokeLinecap="round"
          />
          <Circle cx={50} cy={2.5} r={2.5} fill="#F4B740" />
        </Svg>
      </Animated.View>
    </>
  );
}
