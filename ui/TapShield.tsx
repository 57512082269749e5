import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDebouncedCallback } from '../core/helpers/useDebouncedCallback';
import { timeScale } from '../core/requests/timing';

/** How long nobody must have tapped, in milliseconds. */
const QUIET = 350;

/**
 * Covers another company's web page, or what such a page has covered, until nobody has tapped for a moment: the tap may
 * have been meant for what was there before. The app doesn't hear taps on web pages. A new `key` restarts the shield.
 */
export function TapShield() {
  const [isUp, setIsUp] = useState(true);
  const { wait, cancel } = useDebouncedCallback(QUIET / timeScale.speed, () => setIsUp(false));
  useEffect(wait, [wait]);
  return (
    <View
      pointerEvents={isUp ? 'auto' : 'none'}
      onStartShouldSetResponder={() => true}
      // In a browser, a shield that goes under a finger never hears of its end.
      onResponderGrant={cancel}
      onResponderRelease={wait}
      onResponderTerminate={wait}
      style={StyleSheet.absoluteFill}
    />
  );
}
