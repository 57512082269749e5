import { InteractionManager } from 'react-native';
import type { DisplayInfo } from './displayInfo';

// Here every animation counts as an interaction, and a long list adds nothing before all of them have ended. Some
// never do: a page that moves somewhere would keep all lists as short as they begin.
InteractionManager.createInteractionHandle = () => -1;
// With a deadline (in milliseconds) lists go on at once; without one they wait until the browser has nothing to do, and
// on a busy machine it forgets them then.
InteractionManager.setDeadline(50);

/** In a wide browser window the app stands in a column as wide as a phone. */
const WIDEST = 480;

export const displayInfo: DisplayInfo = {
  windowSize: () => ({ width: Math.min(window.innerWidth, WIDEST), height: window.innerHeight }),
  nativeDriver: false,
  swapsFonts: true,
  reducesMotion: () => matchMedia('(prefers-reduced-motion: reduce)').matches,
};
