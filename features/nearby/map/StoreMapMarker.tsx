import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { palette } from '../../../ui/theme/palette';
import { MarkerPicture } from './MarkerPicture';

const DURATION = 50;
const STEP = 10;

/** Returns the time until the marker with this `index` has its full size, in milliseconds. */
export const grownAfter = (index: number): number => index * STEP + DURATION;

/**
 * Marker of a store on the map. The marker grows when it appears. The markers appear one after the other, in the order
 * of `index`.
 */
export function StoreMapMarker({ index }: { index: number }) {
  const scale = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const growing = Animated.timing(scale, {
      toValue: 1,
      duration: DURATION,
      delay: index * STEP,
      useNativeDriver: displayInfo.nativeDriver,
    });
    growing.start();
    return () => growing.stop();
  }, [scale, index]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <MarkerPicture size={20} colour={palette.muted} />
    </Animated.View>
  );
}
