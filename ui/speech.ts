import { screenReader } from '../platform/screenReader';

/** Maximum duration of a page's opening or closing animation, in milliseconds. */
const MOVES = 600;

/**
 * Functions that announce the title of an opening page. They are called after the page's animation, because screen
 * readers interrupt an announcement when a new page opens.
 */
const titles = new Set<() => void>();
const texts = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Calls `readTitle` when the opening animation of the page has ended. */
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
 * Calls `tell`, which announces a text. If a page is just opening, waits until the page's title has been announced. The
 * returned function cancels a call that is still waiting.
 */
export function speak(tell: () => void): () => void {
  if (timer === undefined) tell();
  else texts.add(tell);
  return () => void texts.delete(tell);
}

export const say = (text: string) => void speak(() => screenReader.say(text));
