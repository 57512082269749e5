import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { TabBarItem } from './TabBarItem';

/** Height of the tab bar without the safe area, in points. */
const TABBAR_HEIGHT = 60;

/**
 * Delay between the highlighting of a tab and the change of the page, in milliseconds. If the customer presses a tab,
 * the tab is highlighted first. If a link opens a tab, the page changes first.
 */
const DELAY_MS = 200;

interface Route {
  key: string;
  name: string;
}

interface NewTabBarProps {
  state: { index: number; routes: Route[] };
  onTabPress: (press: { route: Route }) => void;
  /** Returns false if another page covers the tabs. */
  isInFront: () => boolean;
}

const labels: Record<string, string> = {
  HomeScreen: 'Home',
  PrimaryControls: 'Service',
  Store: 'Store',
  Analysis: 'Insights',
  Rewards: 'Rewards',
};

export const NewTabBar = memo(
  function NewTabBar({ state, onTabPress, isInFront }: NewTabBarProps) {
    const [shownIndex, setShownIndex] = useState(state.index);
    const { bottom } = useInsets();
    const pressed = useRef<ReturnType<typeof setTimeout>>(undefined);
    useEffect(() => () => clearTimeout(pressed.current), []);
    useEffect(() => {
      const follow = setTimeout(() => {
        // Keeps the pressed tab highlighted while the press is pending, because `state.index` is still the previous
        // tab.
        if (!pressed.current) setShownIndex(state.index);
      }, DELAY_MS);
      return () => clearTimeout(follow);
    }, [state.index]);

    const press = (route: Route, index: number) => {
      EventLogger.logTabPress({ route: labels[route.name] ?? route.key });
      setShownIndex(index);
      // If the customer presses several tabs quickly, only the last press counts.
      clearTimeout(pressed.current);
      pressed.current = setTimeout(() => {
        pressed.current = undefined;
        // Doesn't change the tab if another page has opened since the press, because changing the tab would close that
        // page.
        if (isInFront()) onTabPress({ route });
        else setShownIndex(state.index);
      }, DELAY_MS);
    };

    return (
      <View
        accessibilityRole="tablist"
        style={[styles.bar, { height: TABBAR_HEIGHT + bottom, paddingBottom: bottom }]}
      >
        {state.routes.map((route, index) => (
          <TabBarItem
            key={route.key}
            text={labels[route.name] ?? route.name}
            isActive={index === shownIndex}
            onTabPress={() => press(route, index)}
          />
        ))}
      </View>
    );
  },
  (before, now) => before.state === now.state,
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderTopWidth: 1,
    borderTopColor: THEME.borderColor,
    backgroundColor: THEME.featured_card_bg,
  },
});
