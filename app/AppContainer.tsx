import {
  createNavigationContainerRef,
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { setLinkRules } from '../core/navigation/linkParams';
import { setPageLoaders } from '../core/navigation/loadPage';
import { NavigationService } from '../core/navigation/NavigationService';
import { setRoutePaths } from '../core/navigation/navigate';
import FirstScreen from '../features/launch/start/FirstScreen';
import { analytics } from '../platform/analytics';
import { crashReports } from '../platform/crashReports';
import { shell } from '../platform/shell';
import { THEME } from '../ui/theme/THEME';
import { lazyScreen } from './lazyScreen';
import { rootScreenOptions } from './rootScreenOptions';
import {
  linkRules,
  pageLoaders,
  rootRoutes,
  routePaths,
  routesWithoutCard,
  stacksWithHome,
} from './routeTable';
import { screenLayout } from './screenLayout';
import { screenOf } from './screenOf';

setRoutePaths(routePaths, stacksWithHome);
setLinkRules(linkRules, routesWithoutCard);
setPageLoaders(pageLoaders);

const Stack = createStackNavigator();
const DashBoardHome = lazyScreen(() => import('./DashBoardHome'));
// Every start of the app opens the launch screen, so this screen isn't loaded lazily.
const screens = rootRoutes.map(
  ([name, entry]) => [name, name === 'FirstScreen' ? FirstScreen : screenOf(entry)] as const,
);

/** The background color is visible while the code of a screen is loading. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: THEME.bg_white } };

/**
 * The navigation container that was mounted last. If Android restarts the activity, it may mount the new container
 * before it unmounts the old one.
 */
let mounted: NavigationContainerRefWithCurrent<ParamListBase> | null = null;

// Android calls the newest listener first. This listener is the oldest one, so it gets only those presses of the back
// button that no page or sheet has handled.
shell.onBackKey(() => {
  if (!mounted?.isReady() || !mounted.canGoBack()) return false;
  mounted.goBack();
  return true;
});

/**
 * Navigation container of the app. After each navigation, logs a screen view of the page that the customer has left.
 */
export function AppContainer() {
  const before = useRef<NavigationState>(undefined);
  const [container] = useState(() => createNavigationContainerRef<ParamListBase>());

  useEffect(() => {
    const service = new NavigationService();
    mounted = container;
    service.setTopLevelNavigator(container);
    return () => {
      if (mounted !== container) return;
      mounted = null;
      service.setTopLevelNavigator(null);
    };
  }, [container]);

  const logScreenView = (state: NavigationState | undefined) => {
    try {
      const top = before.current?.routes.at(-1);
      // Before the first navigation, only the launch screen can be open.
      analytics.screenView(top?.name ?? 'FirstScreen');
    } catch (error) {
      crashReports.record(`Error in render in App ${error}`);
    }
    before.current = state;
  };

  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      // Without this prop, the first start on an iPhone in Arabic would show the pages from right to left.
      direction="ltr"
      onStateChange={logScreenView}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator
        initialRouteName="FirstScreen"
        screenLayout={screenLayout}
        screenOptions={rootScreenOptions}
      >
        <Stack.Screen name="DashBoardHome" component={DashBoardHome} />
        {screens.map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
