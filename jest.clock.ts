// Simulated clock for the unit tests. Time stands still while code is running, and jumps to the next timer when nothing
// is left to run. So a test has the same result on a slow machine as on a fast one.

interface Timer {
  due: number;
  run: () => void;
  /** Interval of `setInterval`, in milliseconds. Undefined for `setTimeout`. */
  every?: number;
}

const { setImmediate, clearImmediate } = globalThis;
const timers = new Set<Timer>();
/**
 * Callbacks of `setImmediate` that haven't run yet. Timers wait until this set is empty, because React uses
 * `setImmediate` to render a page in several steps.
 */
const immediates = new Set<NodeJS.Immediate>();
let now = Date.now();
let isWatching = false;

function watch(): void {
  if (isWatching || timers.size === 0) return;
  isWatching = true;
  let idleTurns = 0;
  const check = () => {
    idleTurns = immediates.size > 0 ? 0 : idleTurns + 1;
    // Runs the next timer only after two idle turns of the event loop, because a response that has just arrived may
    // cause more work.
    if (idleTurns < 2) return void setImmediate(check);
    isWatching = false;
    try {
      runNextTimer();
    } finally {
      watch();
    }
  };
  setImmediate(check);
}

function runNextTimer(): void {
  const [next] = [...timers].sort((one, two) => one.due - two.due);
  if (!next) return;
  now = Math.max(now, next.due);
  if (next.every === undefined) timers.delete(next);
  else next.due = now + next.every;
  next.run();
}

/** As in Node, the shortest delay is one millisecond. */
const delayOf = (delay: unknown) => Math.max(Number(delay) || 0, 1);

function start(timer: Timer, delay: number) {
  timers.add(timer);
  watch();
  const handle = {
    timer,
    ref: () => handle,
    unref: () => handle,
    hasRef: () => true,
    refresh() {
      timer.due = now + delay;
      timers.add(timer);
      watch();
      return handle;
    },
  };
  return handle;
}

type Run = (...args: unknown[]) => void;

function stop(handle?: { timer?: Timer }): void {
  if (handle?.timer) timers.delete(handle.timer);
}

Date.now = () => now;
// Replaces the mock of `performance.now` from Jest's preset, because the mock records every call and React reads the
// time thousands of times for each page. With the real time, React would pause a render on a slow machine, and a test
// could continue before the page is complete.
performance.now = Date.now;
Object.assign(globalThis, {
  Date: new Proxy(Date, {
    construct: (target, args, made) => Reflect.construct(target, args.length > 0 ? args : [now], made),
  }),
  setTimeout: (run: Run, delay?: unknown, ...args: unknown[]) =>
    start({ due: now + delayOf(delay), run: () => run(...args) }, delayOf(delay)),
  setInterval: (run: Run, delay?: unknown, ...args: unknown[]) =>
    start({ due: now + delayOf(delay), run: () => run(...args), every: delayOf(delay) }, delayOf(delay)),
  setImmediate(run: Run, ...args: unknown[]) {
    const step = setImmediate(() => {
      immediates.delete(step);
      run(...args);
    });
    immediates.add(step);
    return step;
  },
  clearImmediate(step: NodeJS.Immediate) {
    immediates.delete(step);
    clearImmediate(step);
  },
  clearTimeout: stop,
  clearInterval: stop,
});

// A timer that is left after the tests, such as an interval, would keep this clock running forever.
afterAll(() => timers.clear());
