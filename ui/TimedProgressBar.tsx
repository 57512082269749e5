import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from './theme/THEME';

interface TimedProgressBarProps {
  totalDuration?: number;
  /** Length of the filled part of the bar, in the unit of `totalDuration`. Changes are animated. */
  remainingDuration?: number;
  barColor?: string;
  width?: number;
  height?: number;
}

/** Shows a duration as a bar, for example the remaining time of an offer. */
export function TimedProgressBar({
  totalDuration = 0,
  remainingDuration = 0,
  barColor = 'green',
  width = SCREEN_WIDTH * 0.75,
  height = 10,
}: TimedProgressBarProps) {
  const share = totalDuration > 0 ? Math.min(remainingDuration / totalDuration, 1) : 0;
  const filled = useRef(new Animated.Value(share)).current;
  useEffect(() => {
    const moving = Animated.timing(filled, { toValue: share, duration: 500, useNativeDriver: false });
    moving.start();
    return () => moving.stop();
  }, [filled, share]);
  return (
    <View style={[styles.track, { width, height }]}>
      <Animated.View style={{ width: Animated.multiply(filled, width), height, backgroundColor: barColor }} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { borderRadius: 5, overflow: 'hidden', backgroundColor: '#ccc' },
});
