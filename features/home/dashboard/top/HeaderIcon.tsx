/*
 * Draws a round header button whose icon can swing until it is pressed, with an optional dot in
 * the corner. The button owns the swinging state and passes it down to the icon, which runs the
 * animation in an effect. Pressing sets the state to false, and the effect's cleanup then stops
 * the motion and puts the icon upright.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../../platform/displayInfo';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../../ui/icons/Icon';
import { palette } from '../../../../ui/theme/palette';

interface HeaderIconProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  hasDot?: boolean;
  swings?: boolean;
}

export function HeaderIcon({ icon, label, onPress, hasDot = false, swings = false }: HeaderIconProps) {
  // `swings` only sets the starting value. A later change of the prop has no effect, and after a
  // press the icon stays still until the component is mounted again.
  const [isSwinging, setIsSwinging] = useState(swings);
  const press = () => {
    setIsSwinging(false);
    onPress();
  };
  return (
    <Touchable label={label} hitSlop={2} onPress={press} style={styles.icon}>
      <SwingingIcon name={icon} isSwinging={isSwinging} />
      {hasDot && <View style={styles.dot} />}
    </Touchable>
  );
}

interface SwingingIconProps {
  name: IconName;
  isSwinging: boolean;
}

/** Icon that can swing like a bell a few times when it appears. */
function SwingingIcon({ name, isSwinging }: SwingingIconProps) {
  const swing = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (!isSwinging || displayInfo.reducesMotion()) return;
    const to = (toValue: number) =>
      Animated.timing(swing, { toValue, duration: 140, useNativeDriver: displayInfo.nativeDriver });
    // Waits 600 ms, then takes five steps of 140 ms, 1300 ms in all. The last step goes to 0, so
    // that the icon ends upright.
    const motion = Animated.sequence([Animated.delay(600), ...[1, -1, 0.6, -0.6, 0].map(to)]);
    motion.start();
    return () => {
      // Stopping leaves the value wherever it was, so without the reset a press in mid-swing would
      // leave the icon tilted.
      motion.stop();
      swing.setValue(0);
    };
  }, [swing, isSwinging]);

  // Maps the values in proportion: 1 is 16 degrees, -0.6 is -9.6 degrees, and 0 is upright.
  const rotate = swing.interpolate({ inputRange: [-1, 1], outputRange: ['-16deg', '16deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name={name} size={20} color={palette.white} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${palette.white}1F`,
  },
  dot: {
    position: 'absolute',
    top: 8,
    right: 9,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: palette.deepBlue,
    backgroundColor: palette.gold,
  },
});
