import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { displayInfo } from '../../platform/displayInfo';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icons/Icon';

interface RippleButtonProps {
  /** Radius of the button's touch area. */
  size: number;
  color: string;
  navigation: Pick<AppNavigation, 'goBack'>;
}

const ARROW = 28;
const SMALLEST = 0.01;
const MAX_OPACITY = 0.32;

/** Shows a back arrow on a page without a header. The page closes after the ripple animation. */
export function RippleButton({ size, color, navigation }: RippleButtonProps) {
  const [scale] = useState(() => new Animated.Value(SMALLEST));
  const [opacity] = useState(() => new Animated.Value(MAX_OPACITY));
  // Stops the animation when the page closes. Otherwise the end of the animation would close another page.
  useEffect(() => () => scale.stopAnimation(), [scale]);
  useEffect(() => () => opacity.stopAnimation(), [opacity]);

  const goBack = () => {
    const useNativeDriver = displayInfo.nativeDriver;
    const easing = Easing.bezier(0, 0, 0.2, 1);
    Animated.sequence([
      Animated.timing(scale, { toValue: 1, duration: 225, easing, useNativeDriver }),
      Animated.timing(opacity, { toValue: 0, duration: 300, useNativeDriver }),
    ]).start(({ finished }) => {
      if (!finished) return;
      scale.setValue(SMALLEST);
      opacity.setValue(MAX_OPACITY);
      navigation.goBack();
    });
  };

  const side = { width: size * 2, height: size * 2 };
  return (
    <Touchable
      label="Back"
      pressedOpacity={1}
      onPress={goBack}
      // Moves the touch area to the left, so that the arrow is aligned with the page's content.
      style={[styles.area, side, { marginLeft: ARROW / 2 - size }]}
    >
      <Icon name="arrow-back" size={ARROW} color={color} />
      <Animated.View
        style={[
          styles.ripple,
          side,
          { borderRadius: size, backgroundColor: color, opacity, transform: [{ scale }] },
        ]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center' },
  ripple: { position: 'absolute', pointerEvents: 'none' },
});
