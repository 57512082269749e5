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
  everybodysRoutes,
  linkRules,
  pageLoaders,
  rootRoutes,
  routePaths,
  stacksWithHome,
} from './routeTable';
import { screenLayout } from './screenLayout';
import { screenOf } from './screenOf';

setRoutePaths(routePaths, stacksWithHome);
setLinkRules(linkRules, everybodysRoutes);
setPageLoaders(pageLoaders);

const Stack = createStackNavigator();
const DashBoardHome = lazyScreen(() => import('./DashBoardHome'));
// Every start opens the launch screen, so it is there already.
const screens = rootRoutes.map(
  ([name, entry]) => [name, name === 'FirstScreen' ? FirstScreen : screenOf(entry)] as const,
);

/** What can be seen while a screen's code loads. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: THEME.bg_white } };

/**
 * Navigation container that was mounted last. If Android restarts the activity, it may mount the new container before it
 * unmounts the old one.
 */
let mounted: NavigationContainerRefWithCurrent<ParamListBase> | null = null;

// The first to listen is the last to be asked: the press is one that no page and no sheet has taken.
shell.onBackKey(() => {
  if (!mounted?.isReady() || !mounted.canGoBack()) return false;
  mounted.goBack();
  return true;
});

/** The app's one navigation container. Each change logs a view of the root route that was on top before it. */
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
      // At the very first change only the launch screen can have been there.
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
      // At an iPhone's first start it would go by the phone's language.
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
