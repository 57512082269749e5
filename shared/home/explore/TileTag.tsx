/*
 * Shows a small pill with a label whose background pulses by fading a second colour in and out. An
 * effect drives the opacity of a layer between the pill's background and its text, so the text
 * itself doesn't fade.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const PULSE_MS = 1200;

export function TileTag({ text }: { text: string }) {
  const glow = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // The opacity then stays at its initial 0, so the pill keeps its plain background.
    if (displayInfo.reducesMotion()) return;
    const fade = (toValue: number) =>
      Animated.timing(glow, { toValue, duration: PULSE_MS, useNativeDriver: displayInfo.nativeDriver });
    // One cycle takes 2 × 1200 ms = 2.4 seconds. It ends at 0, where the next begins, so the loop
    // doesn't jump.
    const loop = Animated.loop(Animated.sequence([fade(1), fade(0)]));
    loop.start();
    return () => loop.stop();
  }, [glow]);

  return (
    <View style={styles.pill}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.glow, { opacity: glow }]} />
      <VynText size="xxxs" fontStyle="semiBold" color="white" numberOfLines={1}>
        {text}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 18,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: THEME.bg_button,
  },
  glow: { backgroundColor: THEME.dark_blue_text },
});
