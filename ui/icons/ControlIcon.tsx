import { memo, useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { THEME } from '../theme/THEME';
import { ControlIconSvg } from './ControlIconSvg';

interface ControlIconProps {
  /** True if the control is on. */
  controlState?: boolean;
  /** Name of the card control, such as "ATM". It selects the icon. */
  id?: string;
  /** True if the customer can't change the control. A lock then covers the icon. */
  showOverLay?: boolean;
}

/** Returns an animated value: 1 if `flag` is true, 0 if it is false. Changes take 300 ms. */
function useTransition(flag: boolean): Animated.Value {
  const progress = useRef(new Animated.Value(flag ? 1 : 0)).current;
  const shown = useRef(flag);
  useEffect(() => {
    if (shown.current === flag) return;
    shown.current = flag;
    const change = Animated.timing(progress, {
      toValue: flag ? 1 : 0,
      duration: 300,
      useNativeDriver: false,
    });
    change.start();
    return () => change.stop();
  }, [flag, progress]);
  return progress;
}

/** Shows the round icon of a card control. Its colour shows whether the control is on. */
export const ControlIcon = memo(function ControlIcon({
  controlState = false,
  id = '',
  showOverLay = false,
}: ControlIconProps) {
  const isOn = useTransition(controlState);
  const isLocked = useTransition(showOverLay);
  const between = (progress: Animated.Value, from: string, to: string) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const off = isOn.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });

  return (
    <Animated.View
      testID="circle"
      style={[styles.circle, { backgroundColor: between(isOn, THEME.button_inactive, THEME.waitlist_blue) }]}
    >
      <Animated.View style={[styles.layer, { opacity: off }]}>
        <ControlIconSvg id={id} color="#a6b1c0" size={ICON} />
      </Animated.View>
      <Animated.View style={[styles.layer, { opacity: isOn }]}>
        <ControlIconSvg id={id} color={THEME.bg_white} size={ICON} />
      </Animated.View>
      <Animated.View style={[styles.layer, { backgroundColor: between(isLocked, '#00000000', '#00000099') }]}>
        <Animated.View style={{ opacity: isLocked }}>
          <ControlIconSvg id="Lock" color="#ffffff" size={20} />
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
});

const ICON = 22;
const styles = StyleSheet.create({
  circle: { width: '60%', aspectRatio: 1, borderRadius: 999, alignItems: 'center', justifyContent: 'center' },
  layer: { ...StyleSheet.absoluteFill, borderRadius: 999, alignItems: 'center', justifyContent: 'center' },
});
