/*
 * Draws a cover of three rows over the reels: a text, three copies of one symbol and another text.
 * Each piece comes in through its own `Entering`, and the delays stagger them: the pictures start
 * after 35, 135 and 235 milliseconds, the last text after 221. The caller controls the cover as a
 * whole through `show` and `opacity`.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { SlotSymbol } from './reels';
import { SlotPicture } from './SlotPicture';

interface DefaultSlotStateProps {
  defaultStateElement: SlotSymbol;
  /** Height of one picture on a reel of the slot machine. */
  height: number;
  show: boolean;
  /**
   * Owned by the caller and applied to the whole cover. It multiplies with the opacity that each
   * `Entering` animates for itself.
   */
  opacity: Animated.Value;
}

/** Covers the reels of the slot machine until the first spin, and invites the customer to play. */
export function DefaultSlotState({ defaultStateElement, height, show, opacity }: DefaultSlotStateProps) {
  // Returning null unmounts the pieces, so their entrance plays again the next time `show` becomes
  // true.
  if (!show) return null;
  // Each row is as tall as one picture on a reel, so the three rows together are as tall as three
  // pictures.
  const row = [styles.row, { height }];
  return (
    <Animated.View style={[styles.cover, { opacity }]}>
      <Entering delay={11} style={row}>
        <Line text="Get" />
      </Entering>
      <View style={row}>
        {[0, 1, 2].map((cell) => (
          <Entering key={cell} delay={35 + 100 * cell} style={styles.cell}>
            <SlotPicture symbol={defaultStateElement} size={height * 0.7} />
          </Entering>
        ))}
      </View>
      <Entering delay={221} style={row}>
        <Line text="to win Jackpot" />
      </Entering>
    </Animated.View>
  );
}

const Line = ({ text }: { text: string }) => (
  <VynText size="m" color="white">
    {text}
  </VynText>
);

/** Slides its children up and fades them in. The animation starts after `delay` milliseconds. */
function Entering({ delay, style, children }: { delay: number; style: object; children: ReactNode }) {
  // With reduced motion the value starts at 1, so the children stand in their final place at once
  // and the timing below changes nothing.
  const [progress] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 1 : 0));
  useEffect(() => {
    const entering = Animated.timing(progress, {
      toValue: 1,
      delay,
      duration: 350,
      useNativeDriver: displayInfo.nativeDriver,
    });
    entering.start();
    return () => entering.stop();
  }, [delay, progress]);
  // The children start 50 points below their final place. At a progress of 0.5 they are 25 points
  // below it and half transparent.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [50, 0] });
  return (
    <Animated.View style={[style, { opacity: progress, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 200,
    alignItems: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: THEME.bg_black,
  },
  row: { width: '85%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  cell: { flex: 1, alignItems: 'center' },
});
