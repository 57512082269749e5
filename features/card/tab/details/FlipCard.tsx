/*
 * Turns two faces with one animated value, `turn`: 0 shows the front, 1 the back. A change of
 * `isFlipped` mounts the back if needed and animates `turn`, from which both faces derive angle
 * and opacity. The back is unmounted after a finished turn to the front.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { displayInfo } from '../../../../platform/displayInfo';

interface FlipCardProps {
  isFlipped: boolean;
  front: ReactNode;
  /** Back of the card. Only mounted while it is visible. */
  back: ReactNode;
}

const timing = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.inOut(Easing.quad),
    useNativeDriver: displayInfo.nativeDriver,
  });

/**
 * Flips between the front and the back of a card with an animation. When the card appears, it moves slightly to show
 * that it can be flipped.
 */
export function FlipCard({ isFlipped, front, back }: FlipCardProps) {
  const turn = useRef(new Animated.Value(0)).current;
  const [hasBack, setHasBack] = useState(isFlipped);

  useEffect(() => {
    if (displayInfo.reducesMotion()) return;
    const stir = (angle: number) => timing(turn, angle, 100);
    // 1 is a half turn, so 0.05 tilts the card by 9 degrees. The last step returns it to 0.
    const jiggle = Animated.sequence([stir(0.05), stir(-0.05), stir(0.05), stir(-0.05), stir(0)]);
    jiggle.start();
    return () => jiggle.stop();
  }, [turn]);

  // Skips the flip effect on mount, because a second animation of `turn` would cut off the jiggle.
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    if (isFlipped) setHasBack(true);
    const flip = timing(turn, isFlipped ? 1 : 0, displayInfo.reducesMotion() ? 0 : 500);
    // `finished` is false if the cleanup stops a turn midway. The next turn then decides whether
    // the back stays mounted.
    flip.start(({ finished }) => finished && setHasBack(isFlipped));
    return () => flip.stop();
  }, [isFlipped, turn]);

  // Swaps the faces at 0.5, where they stand edge-on at 90 and 270 degrees. Clamping keeps the
  // opacities at 0 or 1 outside the tiny input range, also at the jiggle's -0.05.
  const faceAt = (start: string, end: string, opacities: [number, number]) => ({
    opacity: turn.interpolate({
      inputRange: [0.4999, 0.5],
      outputRange: opacities,
      extrapolate: 'clamp',
    }),
    transform: [
      { perspective: 900 },
      { rotateY: turn.interpolate({ inputRange: [0, 1], outputRange: [start, end] }) },
    ],
  });

  return (
    <>
      <Animated.View
        aria-hidden={isFlipped}
        style={[styles.face, faceAt('0deg', '180deg', [1, 0])]}
        pointerEvents="none"
      >
        {front}
      </Animated.View>
      {hasBack && (
        <Animated.View
          aria-hidden={!isFlipped}
          style={[styles.face, faceAt('180deg', '360deg', [0, 1])]}
          pointerEvents="none"
        >
          {back}
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  face: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
