import { useRef } from 'react';
import { Animated } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';

export const DIAL_ANIMATION_MS = 2600;

const to = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: displayInfo.nativeDriver });

/**
 * Returns the animated values for the centre of the score dial. After a press, the text "Tap a number" fades into the
 * selected score, and the score fades into an emoji.
 */
export function useDialMotion() {
  const motion = useRef({
    animateY: new Animated.Value(0),
    textOpacityRef: new Animated.Value(1),
    numberOpacityRef: new Animated.Value(0),
    emojiOpacityRef: new Animated.Value(0),
  }).current;
  const { animateY, textOpacityRef, numberOpacityRef, emojiOpacityRef } = motion;

  const start = () =>
    Animated.sequence([
      Animated.parallel([to(animateY, 5000, 1000), to(textOpacityRef, 0, 500), to(numberOpacityRef, 1, 500)]),
      Animated.parallel([
        to(animateY, 10000, 1000),
        to(numberOpacityRef, 0, 500),
        to(emojiOpacityRef, 1, 500),
      ]),
    ]).start();

  return { ...motion, start };
}
