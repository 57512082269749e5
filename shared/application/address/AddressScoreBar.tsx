/*
 * Draws a score as a gradient track with a round knob that carries the number. The gradient stays
 * still; an opaque cover as wide as the track slides right and uncovers it from the left. The
 * cover and the knob share one animated position, so they move together whenever `step` or `steps`
 * changes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { useCountUp } from '../../../ui/money/useCountUp';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BAND_COLOURS } from './getAddressScoreInfo';

interface AddressScoreBarProps {
  /** Score, from 0 to `steps`. */
  step: number;
  steps: number;
  height: number;
}

const WIDTH = SCREEN_WIDTH * 0.85;

export const AddressScoreBar = memo(function AddressScoreBar({ step, steps, height }: AddressScoreBarProps) {
  // The initializer creates the animated value once. It outlives each render, so a new score
  // animates from the bar's present position instead of from 0.
  const [position] = useState(() => new Animated.Value(0));
  const shown = useCountUp(step, 2, 'easeOut');
  useEffect(() => {
    // The target is the uncovered width: step 60 of 100 uncovers 0.6 of `WIDTH`. `steps` must not
    // be 0, as it is the divisor.
    const move = Animated.timing(position, {
      toValue: (WIDTH * step) / steps,
      duration: 500,
      easing: Easing.bezier(0.25, 1, 0.5, 1),
      useNativeDriver: displayInfo.nativeDriver,
    });
    move.start();
    // Stops the running animation before the next score starts its own, and on unmount.
    return () => move.stop();
  }, [position, step, steps]);

  const round = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });
  return (
    <View style={[styles.bar, { height: height * 5 }]}>
      <View style={[styles.track, { height, borderRadius: height / 2 }]}>
        <LinearGradient colors={BAND_COLOURS} start={[0, 0]} end={[1, 0]} style={StyleSheet.absoluteFill} />
        <Animated.View
          style={[styles.cover, { borderRadius: height / 2, transform: [{ translateX: position }] }]}
        />
      </View>
      <Animated.View
        style={[
          styles.knob,
          round(height * 5),
          { transform: [{ translateX: Animated.subtract(position, height) }] },
        ]}
      >
        <View style={[styles.disc, round(height * 4)]}>
          <VynText fontStyle="semiBold" style={{ fontSize: height * 2 }}>
            {shown}
          </VynText>
        </View>
      </Animated.View>
    </View>
  );
});

/**
 * `as const` keeps the literal type 'center', which the style types require.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  bar: { width: WIDTH, alignSelf: 'center', justifyContent: 'center' },
  track: { width: WIDTH, overflow: 'hidden' },
  cover: { width: WIDTH, height: '100%', backgroundColor: THEME.bg_less_prone },
  knob: { ...middle, position: 'absolute', left: 0, backgroundColor: `${THEME.bg_grey}99` },
  disc: { ...middle, backgroundColor: THEME.bg_white, boxShadow: '0px 1px 3px rgba(15, 27, 51, 0.2)' },
});
