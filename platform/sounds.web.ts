import { soundFiles } from './soundFiles';
import type { Sounds } from './sounds';

export const sounds: Sounds = {
  // Browsers reject this until the customer has pressed something on the page.
  play: (name) => void new Audio(soundFiles[name]).play().catch(() => {}),
};
