import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';

/**
 * Animates `progress` to 1 when the layer opens and to 0 when it closes. `isMounted` stays true until the closing
 * animation has ended. `onHidden` is called then, and also if the layer unmounts or opens again during the animation.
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
      // Closing takes half as long as opening, so that the customer can use the page behind the layer sooner.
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
