import { memo, useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { hitSlopFor, Touchable } from './buttons/Touchable';
import { SHADOW, THEME } from './theme/THEME';

interface VynSwitchProps {
  value?: boolean;
  /**
   * Called when the switch is pressed. The parent component must change `value`, because the switch has no state of its
   * own.
   */
  onToggle?: () => void;
  isLoading?: boolean;
  disabled?: boolean;
  /** Height of the switch's track, in points. */
  size?: number;
  /** Accessibility label, such as "Online payments". */
  label: string;
}

export const VynSwitch = memo(function VynSwitch({
  value = false,
  onToggle,
  isLoading = false,
  disabled = false,
  size = 20,
  label,
}: VynSwitchProps) {
  const progress = useRef(new Animated.Value(value ? 1 : 0)).current;
  const slidTo = useRef(value);
  const width = size * 1.65;

  useEffect(() => {
    if (slidTo.current === value) return;
    slidTo.current = value;
    const slide = Animated.timing(progress, {
      toValue: value ? 1 : 0,
      duration: 250,
      useNativeDriver: false,
    });
    slide.start();
    return () => slide.stop();
  }, [value, progress]);

  const between = (off: string, on: string) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [off, on] });
  const colour = between(THEME.bg_less_prone, THEME.waitlist_blue);
  // Colour of the ring around the knob. Without the ring, a switch that is off would be hardly visible on a light page.
  const ringColour = between(THEME.switch_disabled, THEME.waitlist_blue);
  const offset = progress.interpolate({ inputRange: [0, 1], outputRange: [0, width - size] });

  return (
    <Touchable
      role="switch"
      label={label}
      state={{ checked: value, busy: isLoading }}
      disabled={disabled || isLoading}
      onPress={onToggle}
      pressedOpacity={1}
      hitSlop={hitSlopFor(size)}
    >
      <Animated.View
        testID="track"
        style={{ width, height: size, borderRadius: size * 2, backgroundColor: colour }}
      >
        <Animated.View
          style={[styles.knob, { width: size, height: size, transform: [{ translateX: offset }] }]}
        >
          <Animated.View style={[styles.ring, { borderWidth: size * 0.05, borderColor: ringColour }]} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  knob: { borderRadius: 999, backgroundColor: THEME.bg_white, ...SHADOW.level_1 },
  ring: { ...StyleSheet.absoluteFill, borderRadius: 999 },
});
