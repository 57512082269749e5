import { screenReader } from '../platform/screenReader';

/** A little longer than a page moves when it comes or goes, in milliseconds. */
const MOVES = 600;

/** Who speaks once the page stands: earlier, a screen reader would break it off for what it finds there. */
const titles = new Set<() => void>();
const texts = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** For a page that comes to the front: it reads its title as soon as it stands. */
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

/** Speaks at once, or after the title of a page that is just opening, unless the answer was called before. */
export function speak(tell: () => void): () => void {
  if (timer === undefined) tell();
  else texts.add(tell);
  return () => void texts.delete(tell);
}

/** Says a text to somebody who listens. */
export const say = (text: string) => void speak(() => screenReader.say(text));
