import { AccessibilityInfo, Dimensions } from 'react-native';

export interface DisplayInfo {
  /** What the app has to draw in, in layout units. */
  windowSize(): { width: number; height: number };
  /** Whether animations can run beside the script. */
  nativeDriver: boolean;
  /** Whether a text that is already drawn changes its face when the font arrives. */
  swapsFonts: boolean;
  /** The person asked their phone for less motion. */
  reducesMotion(): boolean;
}

let isReduced = false;
let isWatching = false;

function watch(): void {
  isWatching = true;
  const keep = (reduced: boolean) => {
    isReduced = reduced;
  };
  AccessibilityInfo.isReduceMotionEnabled().then(keep, () => {});
  AccessibilityInfo.addEventListener('reduceMotionChanged', keep);
}

export const displayInfo: DisplayInfo = {
  windowSize: () => Dimensions.get('window'),
  nativeDriver: true,
  swapsFonts: false,
  reducesMotion() {
    // The phone answers later: the first question of a process counts as "no".
    if (!isWatching) watch();
    return isReduced;
  },
};
