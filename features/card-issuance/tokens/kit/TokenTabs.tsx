/*
 * Lays out equally wide tabs over a single white background that moves to the selected one. The
 * parent owns the selection; this component turns it into an index and then into a horizontal
 * offset, which it animates. `TabBtn` draws the labels and reports presses.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { animateSlide } from '../../../../shared/controls/CardsToggle';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { TabBtn } from './TabBtn';

interface TokenTabsProps<Name extends string> {
  /**
   * Names must be unique: they serve as React keys and identify the selected tab.
   */
  tabs: readonly { name: Name; title: string; count?: number }[];
  selected: Name | null;
  onSelect: (name: Name) => void;
}

/** Row of tabs. The background of the selected tab slides when the selection changes. */
export function TokenTabs<Name extends string>({ tabs, selected, onSelect }: TokenTabsProps<Name>) {
  // Width of one tab inside the bar's padding. For example, a bar of 328 with two tabs gives (328
  // - 8) / 2 = 160, so the background for the second tab is moved by 160.
  const width = (DIMENSIONS.CONTAINER_WIDTH - 2 * INSET) / tabs.length;
  // `findIndex` returns -1 if `selected` is null or not in the list. The background then rests
  // under the first tab instead of sliding out of the bar, although no tab is marked as selected.
  const index = Math.max(
    tabs.findIndex(({ name }) => name === selected),
    0,
  );
  // Created once and kept across renders. It starts at the selected tab, so the background doesn't
  // slide in when the row first appears.
  const [offset] = useState(() => new Animated.Value(index * width));
  useEffect(() => animateSlide(offset, index * width), [offset, index, width]);
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      <Animated.View style={[styles.selector, { width, transform: [{ translateX: offset }] }]} />
      {tabs.map(({ name, ...tab }) => (
        <TabBtn key={name} {...tab} isSelected={name === selected} onPress={() => onSelect(name)} />
      ))}
    </View>
  );
}

/**
 * Must be the same in the bar's padding, the position of the background and the width calculation,
 * or the background no longer lines up with the tabs.
 */
const INSET = 4;

const styles = StyleSheet.create({
  bar: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    padding: INSET,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.light_grey,
  },
  selector: {
    position: 'absolute',
    top: INSET,
    bottom: INSET,
    left: INSET,
    borderRadius: 8,
    backgroundColor: THEME.bg_white,
  },
});
