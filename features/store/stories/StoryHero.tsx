/*
 * Draws three round icons in a square box whose size depends on the screen. A single animated
 * value swings between 0 and 1, and both small icons take their vertical shift from it in opposite
 * directions. Icon sizes and positions are fractions of the box, so the picture keeps its
 * proportions.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { palette } from '../../../ui/theme/palette';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import type { StoryPage } from './storyPages';

/**
 * Milliseconds for one full swing. Each direction takes half of it, 2000 ms.
 */
const PERIOD = 4000;

/**
 * Shows one large icon and two small icons as the picture of a story page. The small icons float, unless the phone is
 * set to reduce motion.
 */
export function StoryHero({ hero: [main, left, right] }: Pick<StoryPage, 'hero'>) {
  const sway = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // Without the loop, `sway` stays 0, so the small icons rest at their `from` shifts, -8 and 8.
    if (displayInfo.reducesMotion()) return;
    const move = (toValue: number) =>
      Animated.timing(sway, { toValue, duration: PERIOD / 2, useNativeDriver: displayInfo.nativeDriver });
    const loop = Animated.loop(Animated.sequence([move(1), move(0)]));
    loop.start();
    return () => loop.stop();
  }, [sway]);
  // Maps the swing to a shift: from -8 to 8, a `sway` of 0.5 gives 0.
  const floating = (from: number, to: number) => ({
    transform: [{ translateY: sway.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) }],
  });
  return (
    <View style={styles.box}>
      <RoundIcon name={main} size={SIZE * 0.62} color={palette.deepBlue} backgroundColor={palette.white} />
      <Animated.View style={[styles.left, floating(-8, 8)]}>
        <RoundIcon name={left} size={SIZE * 0.28} color={palette.white} backgroundColor={palette.blue} />
      </Animated.View>
      <Animated.View style={[styles.right, floating(8, -8)]}>
        <RoundIcon name={right} size={SIZE * 0.24} color={palette.ink} backgroundColor={palette.gold} />
      </Animated.View>
    </View>
  );
}

/**
 * The tighter limit wins. A 400 × 800 screen gives min(320, 336) = 320.
 */
const SIZE = Math.min(SCREEN_WIDTH * 0.8, SCREEN_HEIGHT * 0.42);
const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  left: { position: 'absolute', left: SIZE * 0.06, bottom: SIZE * 0.14 },
  right: { position: 'absolute', right: SIZE * 0.08, top: SIZE * 0.14 },
});
