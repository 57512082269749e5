/*
 * Tilts an icon back and forth a few times while the caller asks for it, in a color the caller
 * chooses. One animated value drives the rotation: an effect starts the sequence when `isSwinging`
 * is true, and its cleanup resets the value when that changes or the icon unmounts.
 */
import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { graphics } from '../../../../platform/graphics';
import { Icon, type IconName } from '../../../../ui/icons/Icon';

interface SwingingIconProps {
  name: IconName;
  color: string;
  isSwinging: boolean;
}

/** An icon that swings a few times when it appears, like a bell. */
export function SwingingIcon({ name, color, isSwinging }: SwingingIconProps) {
  const swing = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // With reduced motion no animation starts, and the value stays at its initial 0, which is
    // upright.
    if (!isSwinging || graphics.reducesMotion()) return;
    const to = (toValue: number) =>
      Animated.timing(swing, { toValue, duration: 140, useNativeDriver: graphics.nativeDriver });
    const motion = Animated.sequence([Animated.delay(600), ...[1, -1, 0.6, -0.6, 0].map(to)]);
    motion.start();
    return () => {
      motion.stop();
      swing.setValue(0);
    };
  }, [swing, isSwinging]);

  const rotate = swing.interpolate({ inputRange: [-1, 1], outputRange: ['-16deg', '16deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name={name} size={20} color={color} />
    </Animated.View>
  );
}
