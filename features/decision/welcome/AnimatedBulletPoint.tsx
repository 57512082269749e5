import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { graphics } from '../../../platform/graphics';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** A reason for the card, on a dark ground. */
const BulletPoint = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <View style={styles.dot} />
    <VynText size="xs" color="white">
      {text}
    </VynText>
  </View>
);

interface AnimatedBulletPointProps {
  text: string;
  /** In milliseconds. */
  delay: number;
}

/** Rises to its place when its turn has come. */
export function AnimatedBulletPoint({ text, delay }: AnimatedBulletPointProps) {
  const [progress] = useState(() => new Animated.Value(graphics.reducesMotion() ? 1 : 0));
  useEffect(() => {
    const rise = Animated.timing(progress, {
      toValue: 1,
      duration: 500,
      delay,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: graphics.nativeDriver,
    });
    rise.start();
    return () => rise.stop();
  }, [delay, progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [50, 0] });
  return (
    <Animated.View style={{ opacity: progress, transform: [{ translateY }] }}>
      <BulletPoint text={text} />
    </Animated.View>
  );
}

const DOT = 10;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.sm,
    marginVertical: DIMENSIONS.SPACING.xs,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: THEME.waitlist_blue },
});
