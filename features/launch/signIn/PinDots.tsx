/*
 * Draws the row of places for the PIN and animates it in two independent ways. A change of
 * `refusals` shakes the row, and `isBusy` makes its opacity pulse. The same row also tells screen
 * readers how far the entry has got.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { useAnnouncement } from '../../../ui/AnnouncedText';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useShake } from '../../../ui/useShake';
import { VynText } from '../../../ui/VynText';

interface PinDotsProps {
  pin: string;
  length: number;
  isHidden: boolean;
  /** True while the PIN is being checked. The dots then pulse. */
  isBusy: boolean;
  /** Number of wrong PINs. The dots shake each time this number changes. */
  refusals: number;
}

const useNativeDriver = displayInfo.nativeDriver;

/** Shows a dot for each digit of the PIN, or the digits themselves if `isHidden` is false. */
export function PinDots({ pin, length, isHidden, isBusy, refusals }: PinDotsProps) {
  const shake = useShake(refusals);
  // Created once by the initialiser, so that each render and the effect below use the same
  // animated value.
  const [breath] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (!isBusy) return;
    const to = (toValue: number) => Animated.timing(breath, { toValue, duration: 420, useNativeDriver });
    // Fades from 1 to 0.35 and back in 420 ms each way, so one pulse takes 840 ms. It repeats
    // until the cleanup stops it.
    const breathing = Animated.loop(Animated.sequence([to(0.35), to(1)]));
    breathing.start();
    return () => {
      breathing.stop();
      // Stopping leaves the opacity wherever the pulse was, for example at 0.6, so the row would
      // stay faded without this reset.
      breath.setValue(1);
    };
  }, [isBusy, breath]);

  // Gives the number of digits and never the digits themselves, even while the PIN is visible.
  // With two of four entered, it reads "2 of 4 digits entered".
  const state = isBusy ? 'Logging in' : `${pin.length} of ${length} digits entered`;
  useAnnouncement(state);
  return (
    <Animated.View
      accessible
      role="group"
      accessibilityLabel={state}
      style={[styles.row, shake, { opacity: breath }]}
    >
      {Array.from({ length }, (_, index) => (
        <View key={index} style={styles.place}>
          {index < pin.length && !isHidden ? (
            <VynText fontStyle="bold" style={styles.digit}>
              {pin[index]}
            </VynText>
          ) : (
            <View style={[styles.dot, index < pin.length && styles.filled]} />
          )}
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  place: { width: 28, height: 40, alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: `${THEME.text_inactive}80`,
  },
  filled: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.waitlist_blue },
  digit: { fontSize: THEME.text_size_xxl },
});
