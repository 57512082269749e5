/*
 * Turns a route entry into a component that a navigator can render. A function becomes a lazily
 * loaded page, an entry with a `bar` becomes top tabs, and other entries become a stack. Tabs and
 * stacks call `screenOf` again for their nested entries, so the component tree is built before the
 * navigators render.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import {
  type FeatureStack,
  type FeatureTabs,
  pageOf,
  type RouteEntry,
  screensIn,
} from '../core/navigation/Routes';
import {
  type ScreenOptions,
  TransitionConfiguration,
  VynStoreProductTransition,
} from '../ui/navigation/transitions';
import { useCoveredPages } from '../ui/PageCover';
import { lazyScreen } from './lazyScreen';
import { screenLayout } from './screenLayout';

/**
 * Call this outside of rendering. A new call for a stack creates a new component type, which React
 * would mount from scratch, losing the navigation state.
 */
export function screenOf(entry: RouteEntry): ComponentType {
  const page = pageOf(entry);
  if (typeof page === 'function') return lazyScreen(page);
  return 'bar' in page ? tabsOf(page) : stackOf(page);
}

const componentsIn = (page: FeatureStack | FeatureTabs) =>
  screensIn(page).map(([name, entry]) => [name, screenOf(entry)] as const);

function tabsOf(page: FeatureTabs): ComponentType {
  const screens = componentsIn(page);
  return lazyScreen(async () => {
    // Loads the tab navigator and the bar in parallel, as both are needed before the first render.
    const [{ topTabsOf }, bar] = await Promise.all([import('./topTabsOf'), page.bar()]);
    return { default: topTabsOf(screens, bar) };
  });
}

function stackOf(page: FeatureStack): ComponentType {
  const Stack = createStackNavigator();
  const transition = page.transition === 'fade' ? VynStoreProductTransition() : TransitionConfiguration();
  const screens = componentsIn(page);
  return function FeatureStackNavigator() {
    // A change of the covered keys renders the navigator again, which updates the swipe setting of
    // pages that are already open.
    const coveredPages = useCoveredPages(({ keys }) => keys);
    const options: ScreenOptions = (screen) => {
      const canSwipe = page.swipesBack && !coveredPages.includes(screen.route.key);
      // `undefined` selects React Navigation's default for the swipe back: on for iPhones, off for Android.
      return canSwipe ? { ...transition(screen), gestureEnabled: undefined } : transition(screen);
    };
    return (
      <Stack.Navigator screenLayout={screenLayout} screenOptions={options}>
        {screens.map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    );
  };
}
