/*
 * Draws a still phone and, in a second layer of the same width, an arrow that sinks repeatedly.
 * One animated value from 0 to 1 drives the arrow's vertical offset.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { displayInfo } from '../../../platform/displayInfo';
import { Illustration } from '../../../ui/illustrations/Illustration';
import { Ground, Phone } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

export function UpdateIllustration({ width }: { width: number }) {
  // The initializer runs once, so re-renders keep the same value and don't restart the effect.
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // With reduced motion, the value stays 0 and the arrow rests at its highest position.
    if (displayInfo.reducesMotion()) return;
    const falling = Animated.loop(
      Animated.timing(fall, {
        toValue: 1,
        duration: 1600,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: displayInfo.nativeDriver,
      }),
    );
    falling.start();
    // Without this, the endless loop would go on after unmounting.
    return () => falling.stop();
  }, [fall]);

  // The offset grows with the picture: at a width of 200, the arrow moves from -10 to 10.
  const translateY = fall.interpolate({ inputRange: [0, 1], outputRange: [-width * 0.05, width * 0.05] });
  return (
    <View>
      <Illustration width={width}>
        <Ground />
        <Phone />
        <Path d="M134 168H186" stroke={palette.gold} strokeWidth="8" strokeLinecap="round" />
        <Circle cx="58" cy="62" r="6" fill={palette.gold} />
        <Circle cx="268" cy="80" r="5" fill={palette.blue} />
      </Illustration>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
        <Illustration width={width}>
          <Path
            d="M160 78V136M136 114L160 138L184 114"
            stroke={palette.blue}
            strokeWidth="12"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Illustration>
      </Animated.View>
    </View>
  );
}
