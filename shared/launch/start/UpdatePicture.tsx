/*
 * Stacks two pictures of equal width: the phone stands still in the lower one, and the arrow in
 * the upper one is shifted by an animated offset. The effect runs the loop, and the render only
 * maps its progress to a distance.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { graphics } from '../../../platform/graphics';
import { Picture } from '../../../ui/illustrations/Picture';
import { Ground, Phone } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

/** A phone into which the new version sinks, over and over. */
export function UpdatePicture({ width }: { width: number }) {
  // Kept in state so that the running loop and each render use the same value.
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (graphics.reducesMotion()) return;
    // Each round takes 1.6 seconds, slow at both ends, and then starts again from 0 instead of
    // moving back up.
    const falling = Animated.loop(
      Animated.timing(fall, {
        toValue: 1,
        duration: 1600,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: graphics.nativeDriver,
      }),
    );
    falling.start();
    return () => falling.stop();
  }, [fall]);

  // The travel is a tenth of the width, centred on the drawn position: a width of 300 gives -15 to
  // 15.
  const translateY = fall.interpolate({ inputRange: [0, 1], outputRange: [-width * 0.05, width * 0.05] });
  return (
    <View>
      <Picture width={width}>
        <Ground />
        <Phone />
        <Path d="M134 168H186" stroke={palette.gold} strokeWidth="8" strokeLinecap="round" />
        <Circle cx="58" cy="62" r="6" fill={palette.gold} />
        <Circle cx="268" cy="80" r="5" fill={palette.blue} />
      </Picture>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
        <Picture width={width}>
          <Path
            d="M160 78V136M136 114L160 138L184 114"
            stroke={palette.blue}
            strokeWidth="12"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Picture>
      </Animated.View>
    </View>
  );
}
