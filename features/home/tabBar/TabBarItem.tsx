/*
 * Draws one tab as a pill that widens from a bare icon to an icon with a name when the tab is
 * selected. A single animated value, `opening`, runs from 0 to 1 and drives both the width and the
 * left padding, so the two can't drift apart. The name is rendered in both states and reports its
 * width through `onLayout`, which sets how far the pill opens.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { Touchable } from '../../../ui/buttons/Touchable';
import { SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { TabIcon } from './TabIcon';

/**
 * Diameter of the icon's circle, height of the pill and left offset of the name. `TabIcon` derives
 * its size from the same 39, so the two files must change together.
 */
const CIRCLE = 39;

interface TabBarItemProps {
  text: string;
  isActive: boolean;
  onTabPress: () => void;
}

/** Tab with a round icon. The name of the tab is only visible while the tab is selected. */
export function TabBarItem({ text, isActive, onTabPress }: TabBarItemProps) {
  // Is 0 until the first layout, so a selected tab has the width of the circle at first. The
  // measured width includes the label's right padding of 20.
  const [textWidth, setTextWidth] = useState(0);
  // Starts at its final value, so the tab that is selected at first doesn't animate.
  const opening = useRef(new Animated.Value(isActive ? 1 : 0)).current;
  useEffect(() => {
    const toValue = isActive ? 1 : 0;
    // `setValue` jumps to the end. There is no spring to stop in this case, so the effect needs no
    // cleanup.
    if (displayInfo.reducesMotion()) return opening.setValue(toValue);
    // Doesn't use the native driver, because it can't animate widths.
    const spring = Animated.spring(opening, { toValue, speed: 24, bounciness: 4, useNativeDriver: false });
    spring.start();
    // Stops the old spring when the selection changes midway. The next spring then starts from the
    // current width.
    return () => spring.stop();
  }, [isActive, opening]);

  // With a `textWidth` of 50, the width runs from 39 to 89 and is 64 when `opening` is 0.5. The
  // range isn't clamped, so a bounce of the spring can briefly exceed 89.
  const between = (closed: number, open: number) =>
    opening.interpolate({ inputRange: [0, 1], outputRange: [closed, open] });

  return (
    <Touchable
      role="tab"
      label={text}
      state={{ selected: isActive }}
      pressedOpacity={1}
      onPress={onTabPress}
      onLongPress={onTabPress}
      hitSlop={{ left: 8, right: 8 }}
      style={[styles.item, isActive && styles.activeItem]}
    >
      <Animated.View
        style={[
          styles.pill,
          isActive && styles.activePill,
          { width: between(CIRCLE, CIRCLE + textWidth), paddingLeft: between(0, 5) },
        ]}
      >
        <View style={styles.circle}>
          <TabIcon label={text} isActive={isActive} />
        </View>
        <View
          style={styles.label}
          onLayout={({ nativeEvent }) => setTextWidth(Math.ceil(nativeEvent.layout.width))}
        >
          <VynText size="xxs" fontStyle="bold" color="primary" numberOfLines={1}>
            {text}
          </VynText>
        </View>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { height: '100%', justifyContent: 'center', overflow: 'hidden' },
  activeItem: { paddingHorizontal: 5 },
  pill: { height: CIRCLE, borderRadius: CIRCLE, overflow: 'hidden' },
  activePill: { backgroundColor: THEME.bg_white, ...SHADOW.level_1 },
  circle: { width: CIRCLE, height: CIRCLE, alignItems: 'center', justifyContent: 'center' },
  // The name of the tab is beside the icon. While the tab isn't selected, the tab is too narrow to show its name.
  label: { position: 'absolute', left: CIRCLE, height: CIRCLE, justifyContent: 'center', paddingRight: 20 },
});
