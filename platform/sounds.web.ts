import { soundFiles } from './soundFiles';
import type { Sounds } from './sounds';

export const sounds: Sounds = {
  // Ignores the rejection, because browsers play no sound before the customer's first press on the page.
  play: (name) => void new Audio(soundFiles[name]).play().catch(() => {}),
};
