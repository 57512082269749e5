import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDebouncedCallback } from '../core/helpers/useDebouncedCallback';
import { timeScale } from '../core/requests/timing';

/** Time without taps after which `TapShield` stops catching taps, in milliseconds. */
const QUIET = 350;

/**
 * Invisible layer that catches all taps until the customer has stopped tapping. This prevents a double tap from
 * pressing a button that has just appeared.
 *
 * Use the layer above web pages of other companies, because their buttons don't ignore double taps as `Touchable` does.
 * Also use the layer above the page to which the customer returns from a web page. A new `key` restarts the layer.
 */
export function TapShield() {
  const [isUp, setIsUp] = useState(true);
  const { wait, cancel } = useDebouncedCallback(QUIET / timeScale.speed, () => setIsUp(false));
  useEffect(wait, [wait]);
  return (
    <View
      pointerEvents={isUp ? 'auto' : 'none'}
      onStartShouldSetResponder={() => true}
      // Keeps this layer active while a finger is on the screen. Otherwise a browser would never report the end of the
      // touch.
      onResponderGrant={cancel}
      onResponderRelease={wait}
      onResponderTerminate={wait}
      style={StyleSheet.absoluteFill}
    />
  );
}
