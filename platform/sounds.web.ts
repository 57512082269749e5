import { soundFiles } from './soundFiles';
import type { Sounds } from './sounds';

export const sounds: Sounds = {
  // Ignores the rejection, because browsers play no sound until the customer has pressed something on the page.
  play: (name) => void new Audio(soundFiles[name]).play().catch(() => {}),
};
