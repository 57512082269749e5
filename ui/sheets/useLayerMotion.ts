import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';

/**
 * Moves `progress` between 0 (away) and 1 (there). The layer stays mounted until it is away; `onHidden` is
 * told then, and also when the layer is taken down or called back on its way out.
 */
export function useLayerMotion(isVisible: boolean, onHidden?: () => void, duration = 260) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isVisible);
  const tellHidden = useRef(onHidden);
  useEffect(() => {
    tellHidden.current = onHidden;
  });

  if (isVisible && !isMounted) setIsMounted(true);

  useEffect(() => {
    if (!isMounted) return;
    const motion = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      // A layer on its way out covers what the customer wants to press next, such as the keys of the PIN.
      duration: displayInfo.reducesMotion() ? 0 : isVisible ? duration : duration / 2,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: displayInfo.nativeDriver,
    });
    motion.start(({ finished }) => {
      if (isVisible) return;
      if (finished) setIsMounted(false);
      tellHidden.current?.();
    });
    return () => motion.stop();
  }, [isMounted, isVisible, progress, duration]);

  return { progress, isMounted };
}
