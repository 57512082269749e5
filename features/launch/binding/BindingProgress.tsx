/*
 * Draws three rings that spread out and fade behind a picture of a SIM card, above the number
 * being verified. `BindingProgress` gives each `Ring` its own delay, and each ring runs its own
 * endless animation until it unmounts. Nothing here knows when the verification ends, so the
 * parent has to remove the component.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { SimIllustration } from '../../../shared/launch/binding/SimIllustration';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Size of a ring at scale 1. On a screen 400 wide that is 208, and a ring grows from about 166 to
 * 333, so it stays within the screen.
 */
const RING = SCREEN_WIDTH * 0.52;
/**
 * The delays are 0, 800 and 1600 ms. They divide the 2400 ms of a wave evenly, so a ring starts
 * every 800 ms.
 */
const rings = [0, 1, 2];

/** Animation that is visible until the backend has received the SMS that verifies the SIM card. */
export function BindingProgress({ mobile }: { mobile: string }) {
  return (
    <View style={styles.page} accessible accessibilityRole="progressbar" aria-busy>
      <View style={styles.picture}>
        {rings.map((ring) => (
          <Ring key={ring} delay={ring * 800} />
        ))}
        <SimIllustration mark="lock" width={SCREEN_WIDTH * 0.7} />
      </View>
      <VynText size="xl" fontStyle="bold" accessibilityRole="header">
        Verifying your SIM
      </VynText>
      <VynText size="m" fontStyle="semiBold" color={THEME.text_body_main} style={styles.number}>
        +91 {mobile}
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        This takes a few seconds. Please keep the app open.
      </VynText>
    </View>
  );
}

function Ring({ delay }: { delay: number }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Without the animation, `progress` stays 0 and so does the opacity, which leaves only the
    // picture.
    if (displayInfo.reducesMotion()) return;
    const wave = Animated.timing(progress, {
      toValue: 1,
      duration: 2400,
      easing: Easing.out(Easing.quad),
      useNativeDriver: displayInfo.nativeDriver,
    });
    // The delay stands outside the loop and runs once. Inside the loop it would lengthen each
    // round by a different amount, and the rings would drift apart.
    const waves = Animated.sequence([Animated.delay(delay), Animated.loop(wave)]);
    waves.start();
    return () => waves.stop();
  }, [delay, progress]);

  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1.6] });
  // The opacity is 0 at both ends, which hides the jump from scale 1.6 back to 0.8 when the loop
  // restarts.
  const opacity = progress.interpolate({ inputRange: [0, 0.1, 1], outputRange: [0, 0.5, 0] });
  return <Animated.View style={[styles.ring, { opacity, transform: [{ scale }] }]} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: '20%' },
  picture: { alignItems: 'center', justifyContent: 'center', marginBottom: DIMENSIONS.SPACING.xxxl },
  ring: {
    position: 'absolute',
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 2,
    borderColor: THEME.waitlist_blue,
  },
  number: { marginTop: DIMENSIONS.SPACING.s },
  text: { width: SCREEN_WIDTH * 0.76, marginTop: DIMENSIONS.SPACING.sm, lineHeight: 21 },
});
