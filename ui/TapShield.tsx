import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDebouncedCallback } from '../core/helpers/useDebouncedCallback';
import { timeScale } from '../core/requests/timing';

/** Time without a tap after which the layer lets taps through, in milliseconds. */
const QUIET = 350;

/**
 * Invisible layer that catches all taps until the customer has stopped tapping, so that a double tap doesn't press a
 * button that has just appeared. Use the layer above web pages of other companies, whose buttons don't ignore
 * accidental taps as `Touchable` does, and above the page to which customers return from a web page. A new `key`
 * restarts the layer.
 */
export function TapShield() {
  const [isUp, setIsUp] = useState(true);
  const { wait, cancel } = useDebouncedCallback(QUIET / timeScale.speed, () => setIsUp(false));
  useEffect(wait, [wait]);
  return (
    <View
      pointerEvents={isUp ? 'auto' : 'none'}
      onStartShouldSetResponder={() => true}
      // The layer stays while a finger is down, because a browser would never report the end of that touch.
      onResponderGrant={cancel}
      onResponderRelease={wait}
      onResponderTerminate={wait}
      style={StyleSheet.absoluteFill}
    />
  );
}
