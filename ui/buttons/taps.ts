import { useLayoutEffect, useRef } from 'react';
import { timeScale } from '../../core/requests/timing';
import { touchProps } from '../../platform/touches';

// People tap twice, or keep tapping while a response is late. The next tap must not confirm whatever has just appeared
// under the finger. All times are in milliseconds.

/** Longest distance between two taps of one run, in points. */
const RUN_DISTANCE = 64;
/** Shortest distance between two taps that are aimed at two neighbouring controls, in points. */
const NEIGHBOUR_DISTANCE = 24;
/** Longest pause between two taps of one run. */
export const RUN_PAUSE = 750;
/** Longest pause between the two taps of a double tap. */
const DOUBLE_TAP = 250;
/**
 * Time that a button must have been visible before a tap on it can commit the customer to something, such as a payment.
 * Also the shortest pause between calm taps.
 */
const READING = 350;
/**
 * Time after which a button accepts calm taps that it has refused so far, because the customer must mean this button.
 */
const PATIENCE = 2000;

/** A pressable component, since its `binds` last changed. */
interface Control {
  binds?: string;
  shownAt: number;
  /** True after the component has unmounted or its `binds` has changed. */
  isGone?: boolean;
}

/** A series of taps at one place. */
interface Run {
  startedAt: number;
  /** Control that the first tap hit. */
  firstHit?: Control;
  /** Place of the first tap. */
  firstX: number;
  firstY: number;
  /** Place of the latest tap. */
  x: number;
  y: number;
  /** Start of the latest tap. */
  tappedAt: number;
  /** End of the latest tap. Undefined while the finger is down. */
  endedAt?: number;
  /** Start of the tap before the latest one. */
  previousAt: number;
  /** Pause before the latest tap. Infinity for the first tap. */
  pause: number;
  /** Time of the first refused tap. 0 if none was refused, or if the customer has tapped quickly since. */
  refusedAt: number;
}

let run: Run | undefined;

const now = () => Date.now() * timeScale.speed;

/** Props for the view that contains all pages and sheets: it reports every touch to this module. */
export const heard = touchProps({
  onStart(x, y) {
    const at = now();
    const pause = run ? at - (run.endedAt ?? run.tappedAt) : Infinity;
    run =
      run && pause <= RUN_PAUSE && Math.hypot(x - run.x, y - run.y) <= RUN_DISTANCE
        ? { ...run, x, y, tappedAt: at, endedAt: undefined, previousAt: run.tappedAt, pause }
        : {
            x,
            y,
            firstX: x,
            firstY: y,
            startedAt: at,
            tappedAt: at,
            previousAt: at,
            pause: Infinity,
            refusedAt: 0,
          };
    if (pause < READING) run.refusedAt = 0;
  },
  onEnd() {
    if (run) run.endedAt = now();
  },
});

/** Returns the run to which the current press belongs. Undefined for a key or a screen reader. */
const pressingRun = () => (run && now() - (run.endedAt ?? now()) <= RUN_PAUSE ? run : undefined);

/** Returns true if the current tap followed the last one at its place within the given time. */
export const isRepeated = (within = DOUBLE_TAP): boolean => (pressingRun()?.pause ?? Infinity) < within;

function isMeant(control: Control): boolean {
  const taps = pressingRun();
  if (!taps) return true;
  if (taps.pause === Infinity) taps.firstHit = control;
  if (control.binds === undefined) {
    // The first tap may have closed a sheet that covered this control.
    const isUncovered = taps.previousAt === taps.startedAt && taps.firstHit?.isGone;
    return taps.pause >= DOUBLE_TAP || (control.shownAt <= taps.previousAt && !isUncovered);
  }
  // A button right below a checkbox may be pressed at once. But a sheet that has closed covered the buttons of its page,
  // and a button may have moved to the place of the first tap.
  const isAimed = Math.hypot(taps.x - taps.firstX, taps.y - taps.firstY) >= NEIGHBOUR_DISTANCE;
  const hasReplaced = taps.firstHit && taps.firstHit !== control && (taps.firstHit.isGone || !isAimed);
  if (!hasReplaced && taps.startedAt - control.shownAt >= READING) return true;
  // Refused taps from before the control appeared don't count.
  if (taps.refusedAt < control.shownAt) taps.refusedAt = now();
  return now() - taps.refusedAt >= PATIENCE;
}

/**
 * Wraps the press handler of a control, so that accidental taps are ignored. `binds` says what a press commits the
 * customer to, such as "Pay ₹ 500". If `binds` changes, the control counts as new.
 */
export function useMeantPress(onPress: (() => void) | undefined, binds?: string) {
  const control = useRef<Control>({ binds, shownAt: Infinity });
  useLayoutEffect(() => {
    const shown: Control = { binds, shownAt: now() };
    control.current = shown;
    return () => {
      shown.isGone = true;
    };
  }, [binds]);
  return onPress && (() => isMeant(control.current) && onPress());
}
