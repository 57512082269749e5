/*
 * Builds a navigator with its bar at the top from a bottom tab navigator. Taps on the bar and
 * swipes between pages both end in `select`, which changes the navigator's state; the new state
 * then determines the selected tab in the bar. `UnderBar` wraps each page and applies the shared
 * `screenLayout` itself, because the navigator's own layout slot is taken by `UnderBar`.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, useIsFocused } from '@react-navigation/native';
import { type ComponentType, useMemo, useRef } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { TopTabsBar, TopTabsProps } from '../core/navigation/Routes';
import { StatusStrip } from '../ui/StatusStrip';
import { THEME } from '../ui/theme/THEME';
import { useInsets } from '../ui/useInsets';
import { SwipeBetweenTabs } from './SwipeBetweenTabs';
import { type LaidOutScreen, screenLayout } from './screenLayout';

/**
 * Creates a navigator with top tabs. The back button leaves the navigator instead of returning to the previous top tab.
 */
export function topTabsOf(
  screens: readonly (readonly [name: string, ComponentType])[],
  { default: Bar, swipedTabs }: TopTabsBar,
): ComponentType {
  // Created once per call and not during rendering, because a new navigator type would lose the
  // selected tab.
  const Tab = createBottomTabNavigator();
  return function TopTabsNavigator() {
    return (
      <Tab.Navigator
        backBehavior="none"
        tabBar={(tabs) => <TopBar {...tabs} Bar={Bar} />}
        screenLayout={(screen) => <UnderBar {...screen} swipedTabs={swipedTabs} />}
        screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
      >
        {screens.map(([name, component]) => (
          <Tab.Screen key={name} name={name} component={component} />
        ))}
      </Tab.Navigator>
    );
  };
}

/**
 * `merge` keeps the params that the tab already has, although none are passed here.
 */
const select = ({ dispatch }: Pick<BottomTabBarProps['navigation'], 'dispatch'>, name: string) =>
  dispatch(CommonActions.navigate(name, undefined, { merge: true }));

interface TopBarProps extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  Bar: ComponentType<TopTabsProps>;
}

/**
 * Translates the navigator's index into a route name, so that the bar works with names alone.
 */
function TopBar({ state, navigation, Bar }: TopBarProps) {
  return (
    <>
      <StatusStrip barStyle="light-content" color={THEME.tabs_top_primary} hidden={false} />
      <Bar selected={state.routeNames[state.index]} onSelect={(name) => select(navigation, name)} />
    </>
  );
}

interface UnderBarProps extends LaidOutScreen, Pick<TopTabsBar, 'swipedTabs'> {
  navigation: Parameters<typeof select>[0];
}

function UnderBar({ route, navigation, swipedTabs, children }: UnderBarProps) {
  const insets = useInsets();
  // The page starts below the bar, so a page that pads its top by the inset would leave a gap. The
  // other insets stay as they are. Memoized so that readers of the context don't render again
  // without a change.
  const below = useMemo(() => ({ ...insets, top: 0 }), [insets]);
  // Renders the page of a top tab only after the customer has seen the tab. The first top tab can already be selected
  // while the customer is on another main tab.
  const isSeen = useIsFocused();
  // Stays true after the customer leaves the tab, so the page remains mounted and keeps its state.
  const wasSeen = useRef(false);
  if (isSeen) wasSeen.current = true;
  // Is `false` for an unseen tab, which React renders as nothing.
  const page = wasSeen.current && screenLayout({ route, children });
  return (
    <SafeAreaInsetsContext.Provider value={below}>
      {swipedTabs ? (
        <SwipeBetweenTabs tab={route.name} tabs={swipedTabs} onSelect={(name) => select(navigation, name)}>
          {page}
        </SwipeBetweenTabs>
      ) : (
        page
      )}
    </SafeAreaInsetsContext.Provider>
  );
}
