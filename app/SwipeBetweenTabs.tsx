import { type ReactNode, useEffect, useRef, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '../ui/theme/THEME';

interface SwipeBetweenTabsProps {
  /** Route name of the selected tab. */
  tab: string;
  /** Returns the tabs in the order in which the customer can swipe through them. Called for each swipe. */
  tabs: () => readonly string[];
  onSelect: (tab: string) => void;
  children: ReactNode;
}

const MIN_DRAG = 16;
const MIN_DISTANCE = SCREEN_WIDTH / 4;
const MIN_VELOCITY = 0.5;

/**
 * Selects the next or previous tab when the customer swipes horizontally. If the swipe starts on an element that
 * handles swipes itself, such as a slider, the tab doesn't change.
 */
export function SwipeBetweenTabs({ children, ...options }: SwipeBetweenTabsProps) {
  const newest = useRef(options);
  useEffect(() => {
    newest.current = options;
  });
  const [{ panHandlers }] = useState(() => {
    const nextTo = (dx: number) => {
      const { tab, tabs } = newest.current;
      const reached = tabs();
      const place = reached.indexOf(tab);
      return place < 0 ? undefined : reached[place + (dx < 0 ? 1 : -1)];
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > MIN_DRAG && Math.abs(dx) > 2 * Math.abs(dy) && nextTo(dx) !== undefined,
      onPanResponderRelease: (_, { dx, vx }) => {
        const next = nextTo(dx);
        if (next && (Math.abs(dx) > MIN_DISTANCE || Math.abs(vx) > MIN_VELOCITY))
          newest.current.onSelect(next);
      },
    });
  });
  return (
    <View {...panHandlers} style={styles.page}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
