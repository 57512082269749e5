import { AccessibilityInfo, Dimensions } from 'react-native';

export interface DisplayInfo {
  /** Returns the size of the window in density-independent pixels. */
  windowSize(): { width: number; height: number };
  /** True if animations can run outside the JavaScript thread. Value for `useNativeDriver`. */
  nativeDriver: boolean;
  /** True if a visible text changes to the right font as soon as the font has loaded. */
  swapsFonts: boolean;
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
    // The phone reports asynchronously whether "reduce motion" is on, so the first call after the app starts always
    // returns false.
    if (!isWatching) watch();
    return isReduced;
  },
};
