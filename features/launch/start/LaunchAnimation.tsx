/*
 * Shows a light that runs across a narrow track in an endless loop while the screen has the focus.
 * A single animated value goes from 0 to 1 in each round and is translated into the light's
 * position.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';

const TRACK = SCREEN_WIDTH * 0.3;

export function LaunchAnimation() {
  const [run] = useState(() => new Animated.Value(0));
  // Stops the animation while another page is open, because the launch screen stays mounted below it.
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
    const running = Animated.loop(
      Animated.timing(run, {
        toValue: 1,
        duration: 1400,
        easing: Easing.inOut(Easing.cubic),
        useNativeDriver: displayInfo.nativeDriver,
      }),
    );
    running.start();
    return () => running.stop();
  }, [run, isFocused]);

  // The light starts just outside the left edge and ends just outside the right one, so its jump
  // back is hidden. With a track of 120, the 60 wide light moves from -60 to 120.
  const translateX = run.interpolate({ inputRange: [0, 1], outputRange: [-TRACK / 2, TRACK] });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.light, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: TRACK,
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: `${THEME.bg_white}1F`,
  },
  light: { width: TRACK / 2, height: 3, borderRadius: 2, backgroundColor: THEME.rewards_yellow },
});
