import { soundFiles } from './soundFiles';
import type { Sounds } from './sounds';

export const sounds: Sounds = {
  // A browser refuses until somebody has pressed something.
  play: (name) => void new Audio(soundFiles[name]).play().catch(() => {}),
};
