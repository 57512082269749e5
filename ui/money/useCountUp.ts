/*
 * Counts a displayed number up or down to a target, one animation frame at a time. The number
 * drawn last is kept in a ref, so if the target changes midway, the next animation continues from
 * there.
 */
import { useEffect, useRef, useState } from 'react';
import { Easing } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';

const easings = {
  linear: Easing.linear,
  easeIn: Easing.in(Easing.quad),
  easeOut: Easing.out(Easing.quad),
  easeInOut: Easing.inOut(Easing.quad),
};
export type CountTiming = keyof typeof easings;

const DURATION = 800;

/** Animates a number in steps of `countBy`, from the previous value of `target` to the new one. */
export function useCountUp(target: number, countBy: number, timing: CountTiming): number {
  const [shown, setShown] = useState(0);
  const last = useRef(0);

  useEffect(() => {
    const from = last.current;
    // With reduced motion, a start time of 0 makes the elapsed time far longer than `DURATION`, so
    // the first frame already shows the target.
    const begin = displayInfo.reducesMotion() ? 0 : Date.now();
    const step = Math.max(1, countBy);
    let frame = requestAnimationFrame(function draw() {
      const progress = Math.min(1, (Date.now() - begin) / DURATION);
      const way = easings[timing](progress) * (target - from);
      // Whole steps only, counted from `from`: from 0 to 105 in steps of 10, a way of 57 shows 50.
      // The last frame sets the target itself, because 105 isn't a multiple of 10.
      last.current = progress === 1 ? target : from + Math.trunc(way / step) * step;
      setShown(last.current);
      if (progress < 1) frame = requestAnimationFrame(draw);
    });
    // Without this, the loop for the old target would keep drawing alongside the new one.
    return () => cancelAnimationFrame(frame);
  }, [target, countBy, timing]);

  return shown;
}
