import { screenReader } from '../platform/screenReader';

/** Delay after which the opening or closing animation of a page has certainly ended, in milliseconds. */
const MOVES = 600;

/**
 * Announcements that wait until a page has opened, because a screen reader interrupts earlier announcements to read the
 * new page.
 */
const titles = new Set<() => void>();
const texts = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Calls `readTitle` as soon as the opening animation of a page has ended. */
export function waitForPage(readTitle: () => void): void {
  titles.add(readTitle);
  clearTimeout(timer);
  timer = setTimeout(() => {
    timer = undefined;
    const due = [...titles, ...texts];
    titles.clear();
    texts.clear();
    for (const speak of due) speak();
  }, MOVES);
}

/**
 * Calls `tell` immediately, or after the title if a page is just opening. The returned function cancels a call that is
 * still waiting.
 */
export function speak(tell: () => void): () => void {
  if (timer === undefined) tell();
  else texts.add(tell);
  return () => void texts.delete(tell);
}

/** Lets screen readers announce a text. */
export const say = (text: string) => void speak(() => screenReader.say(text));
