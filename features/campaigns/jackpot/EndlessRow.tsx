import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';

interface EndlessRowProps {
  msPerPixel: number;
  /** Pass false while the row is scrolled out of view, to pause the animation. */
  isInSight?: boolean;
  children: ReactNode;
}

/**
 * Shows a row that scrolls automatically in an endless loop. If "reduce motion" is on, the row doesn't move, but the
 * customer can scroll it.
 */
export function EndlessRow({ msPerPixel, isInSight = true, children }: EndlessRowProps) {
  const isFocused = useIsFocused();
  const [offset] = useState(() => new Animated.Value(0));
  /** Scroll position at which the animation was paused. */
  const last = useRef(0);
  const [totalWidth, setTotalWidth] = useState(0);
  const isStill = displayInfo.reducesMotion();
  const runs = isFocused && isInSight && totalWidth > 0 && !isStill;

  useEffect(() => {
    if (!runs) return;
    let isOn = true;
    const run = (from: number) => {
      offset.setValue(from);
      Animated.timing(offset, {
        toValue: -totalWidth,
        duration: (totalWidth + from) * msPerPixel,
        easing: Easing.linear,
        useNativeDriver: displayInfo.nativeDriver,
      }).start(({ finished }) => finished && isOn && run(0));
    };
    run(last.current > -totalWidth ? last.current : 0);
    return () => {
      isOn = false;
      offset.stopAnimation((stoppedAt) => {
        last.current = stoppedAt;
      });
    };
  }, [runs, totalWidth, msPerPixel, offset]);

  return (
    <ScrollView
      horizontal
      scrollEnabled={isStill}
      showsHorizontalScrollIndicator={false}
      style={styles.sight}
    >
      <Animated.View style={[styles.row, { transform: [{ translateX: offset }] }]}>
        <View style={styles.row} onLayout={({ nativeEvent }) => setTotalWidth(nativeEvent.layout.width)}>
          {children}
        </View>
        {/*
         * The children are rendered twice. The second copy follows the first one, so that customers don't notice when
         * the animation restarts.
         */}
        {!isStill && (
          <View aria-hidden style={styles.row}>
            {children}
          </View>
        )}
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sight: { flexGrow: 0, overflow: 'hidden' },
  row: { flexDirection: 'row' },
});
