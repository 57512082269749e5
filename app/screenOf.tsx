import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import {
  type FeatureStack,
  type FeatureTabs,
  pageOf,
  type RouteEntry,
  screensIn,
} from '../core/navigation/Routes';
import { TransitionConfiguration, VynStoreProductTransition } from '../ui/navigation/transitions';
import { lazyScreen } from './lazyScreen';
import { screenLayout } from './screenLayout';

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
    const [{ topTabsOf }, bar] = await Promise.all([import('./topTabsOf'), page.bar()]);
    return { default: topTabsOf(screens, bar) };
  });
}

function stackOf(page: FeatureStack): ComponentType {
  const Stack = createStackNavigator();
  const transition = page.transition === 'fade' ? VynStoreProductTransition() : TransitionConfiguration();
  // `undefined` selects React Navigation's default for the swipe back: on for iPhones, off for Android.
  const options: typeof transition = (screen) =>
    page.swipesBack ? { ...transition(screen), gestureEnabled: undefined } : transition(screen);
  const screens = componentsIn(page);
  return function FeatureStackNavigator() {
    return (
      <Stack.Navigator screenLayout={screenLayout} screenOptions={options}>
        {screens.map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    );
  };
}
