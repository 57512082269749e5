/*
 * Draws equally wide tabs and keeps the selected index in its own state, so a parent can't set the
 * selection and learns of it through `onTabChange`. A press reports the tab, updates the index
 * that colours the titles, and slides the frame beneath them.
 */
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { animateSlide } from '../../../shared/controls/CardsToggle';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const HEIGHT = 35;

interface PaymentControlToggleProps<Tab> {
  toggles: readonly Tab[];
  onTabChange: (index: number, tab: Tab) => void;
}

/** Row of tabs with a frame that slides to the selected tab. */
export function PaymentControlToggle<Tab extends { title: string }>({
  toggles,
  onTabChange,
}: PaymentControlToggleProps<Tab>) {
  // The first tab starts selected without a call of `onTabChange`, so the parent has to begin with
  // that tab's content.
  const [selected, setSelected] = useState(0);
  const offset = useRef(new Animated.Value(0)).current;
  // Has to come after the hooks, which React needs in the same order on each render. It also keeps
  // the next line from dividing by zero.
  if (toggles.length === 0) return null;
  const width = DIMENSIONS.CONTAINER_WIDTH / toggles.length;

  const select = (index: number) => {
    onTabChange(index, toggles[index]);
    setSelected(index);
    // In a container 300 wide with three tabs, `width` is 100, so index 2 moves the frame to 200.
    animateSlide(offset, index * width);
  };

  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      <Animated.View style={[styles.frame, { width, transform: [{ translateX: offset }] }]} />
      {toggles.map(({ title }, index) => (
        <Touchable
          key={title}
          role="tab"
          state={{ selected: index === selected }}
          hitSlop={{ top: hitSlopFor(HEIGHT), bottom: hitSlopFor(HEIGHT) }}
          onPress={() => select(index)}
          style={styles.tab}
        >
          <VynText size="xs" fontStyle="bold" color={index === selected ? 'primary' : 'black'}>
            {title}
          </VynText>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The `14` added to the frame's blue is a hexadecimal alpha of about 8%, which needs
 * `THEME.waitlist_blue` to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: HEIGHT,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderWidth: 1,
    borderColor: THEME.waitlist_blue,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: `${THEME.waitlist_blue}14`,
  },
});
