import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { graphics } from '../../../platform/graphics';
import { palette } from '../../../ui/theme/palette';
import { MarkerPicture } from './MarkerPicture';

interface StoreMapMarkerProps {
  /** Its place among all of them. */
  index: number;
  length: number;
  /** The last one stands in its place. */
  onAllShown: () => void;
}

const DURATION = 50;
const STEP = 10;

/** When the marker is as it stays. */
export const grownAfter = (index: number): number => index * STEP + DURATION;

/** The shops come up one after the other. */
export function StoreMapMarker({ index, length, onAllShown }: StoreMapMarkerProps) {
  const scale = useRef(new Animated.Value(0)).current;
  const newest = useRef(onAllShown);
  useEffect(() => {
    newest.current = onAllShown;
  });
  useEffect(() => {
    const growing = Animated.timing(scale, {
      toValue: 1,
      duration: DURATION,
      delay: index * STEP,
      useNativeDriver: graphics.nativeDriver,
    });
    growing.start(({ finished }) => finished && index + 1 === length && newest.current());
    return () => growing.stop();
  }, [scale, index, length]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <MarkerPicture size={20} colour={palette.muted} />
    </Animated.View>
  );
}
