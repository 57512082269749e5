/*
 * Draws a placeholder block with a band of light that sweeps across it from left to right, again
 * and again. One animated value runs from 0 to 1 and is mapped to the band's position, and the
 * block clips the band at its edges.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';

const SHINE = 120;
const PERIOD = 1400;
/**
 * White with an alpha of 00, so the gradient changes only in opacity. Appending the alpha works
 * only if `bg_white` is a six-digit hex colour.
 */
const clear = `${THEME.bg_white}00`;

/**
 * Shows a grey, shimmering block in place of content that is loading. By default, the block is as high as a line of
 * text.
 */
export function Skeleton({ style }: { style?: StyleProp<ViewStyle> }) {
  const sweep = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // Without the loop, the value stays 0 and the band rests at -120, just outside the block,
    // which then looks plain grey.
    if (displayInfo.reducesMotion()) return;
    const loop = Animated.loop(
      Animated.timing(sweep, { toValue: 1, duration: PERIOD, useNativeDriver: displayInfo.nativeDriver }),
    );
    loop.start();
    // Ends the loop on unmount, as it would otherwise repeat without end.
    return () => loop.stop();
  }, [sweep]);

  // The band starts fully hidden at the left and leaves at the right of any block up to the
  // screen's width. So the jump back to the start isn't visible.
  const offset = sweep.interpolate({ inputRange: [0, 1], outputRange: [-SHINE, SCREEN_WIDTH] });
  return (
    <View style={[styles.block, style]}>
      <Animated.View style={[styles.shine, { transform: [{ translateX: offset }] }]}>
        <LinearGradient
          colors={[clear, `${THEME.bg_white}B3`, clear]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { height: 12, borderRadius: 6, overflow: 'hidden', backgroundColor: THEME.light_grey },
  shine: { width: SHINE, height: '100%' },
});
