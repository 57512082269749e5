import { useLayoutEffect, useRef } from 'react';
import { timeScale } from '../../core/requests/timing';
import { touchProps } from '../../platform/touches';

// People tap twice, or keep tapping while a response is late. The tap that follows must not confirm whatever has just
// appeared under the finger. All times are in milliseconds.

/** Taps at most this far apart, in points, … */
const RUN_DISTANCE = 64;
/** … and with at most this pause between them belong to one run. */
export const RUN_PAUSE = 750;
/** Longest pause within a double tap. */
const DOUBLE_TAP = 250;
/** How long a button must have been visible before it binds the customer. Also the shortest pause of calm tapping. */
const READING = 350;
/** Whoever keeps tapping calmly for this time means the button. */
const PATIENCE = 2000;

/** What can be pressed, since its text or price last changed. */
interface Control {
  binds?: string;
  shownAt: number;
}

/** A series of taps at one place. `x`, `y` and `tappedAt` belong to the latest tap. */
interface Run {
  x: number;
  y: number;
  startedAt: number;
  tappedAt: number;
  /** Undefined while the finger is down. */
  endedAt?: number;
  /** Start of the tap before the latest one. */
  previousAt: number;
  /** Time between the end of that tap and the start of the latest one. */
  pause: number;
  /** The control that the first tap hit. */
  firstHit?: Control;
  refusedAt: number;
}

let run: Run | undefined;

const now = () => Date.now() * timeScale.speed;

/** Props for the view that contains all pages and sheets. */
export const heard = touchProps({
  onStart(x, y) {
    const at = now();
    const pause = run ? at - (run.endedAt ?? run.tappedAt) : Infinity;
    run =
      run && pause <= RUN_PAUSE && Math.hypot(x - run.x, y - run.y) <= RUN_DISTANCE
        ? { ...run, x, y, tappedAt: at, endedAt: undefined, previousAt: run.tappedAt, pause }
        : { x, y, startedAt: at, tappedAt: at, previousAt: at, pause: Infinity, refusedAt: 0 };
    if (pause < READING) run.refusedAt = 0;
  },
  onEnd() {
    if (run) run.endedAt = now();
  },
});

/** Returns the run if a finger presses now. Keys and screen readers press without one. */
const pressingRun = () => (run && now() - (run.endedAt ?? now()) <= RUN_PAUSE ? run : undefined);

/** Returns true if this tap followed the last one at that place within the given time. */
export const isRepeated = (within = DOUBLE_TAP): boolean => (pressingRun()?.pause ?? Infinity) < within;

function isMeant(control: Control): boolean {
  const taps = pressingRun();
  if (!taps) return true;
  if (taps.tappedAt === taps.startedAt) taps.firstHit = control;
  if (control.binds === undefined) return taps.pause >= DOUBLE_TAP || control.shownAt <= taps.previousAt;
  const isOther = taps.firstHit && taps.firstHit !== control;
  if (!isOther && taps.startedAt - control.shownAt >= READING) return true;
  // The patience with another control doesn't count for this one.
  if (taps.refusedAt < control.shownAt) taps.refusedAt = now();
  return now() - taps.refusedAt >= PATIENCE;
}

/**
 * Returns the press handler to use for a control. `binds` says what a press does if it may bind the customer, such as
 * "Pay ₹ 500". When `binds` changes, this counts as a new control.
 */
export function useMeantPress(onPress: (() => void) | undefined, binds?: string) {
  const control = useRef<Control>({ binds, shownAt: Infinity });
  useLayoutEffect(() => {
    control.current = { binds, shownAt: now() };
  }, [binds]);
  return onPress && (() => isMeant(control.current) && onPress());
}
