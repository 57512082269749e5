import { InteractionManager } from 'react-native';
import type { DisplayInfo } from './displayInfo';

// In a browser, React Native counts each animation as an interaction, and long lists render no more rows until all
// interactions have ended. Without this override, an endless animation would block every list.
InteractionManager.createInteractionHandle = () => -1;
// With a deadline, lists render their next rows even if the browser is never idle, for example on a busy machine. The
// value is the time after which the rendering pauses, in milliseconds, so that the browser can handle other events.
InteractionManager.setDeadline(50);

export const displayInfo: DisplayInfo = {
  windowSize: () => ({ width: window.innerWidth, height: window.innerHeight }),
  nativeDriver: false,
  swapsFonts: true,
  reducesMotion: () => matchMedia('(prefers-reduced-motion: reduce)').matches,
};
