import {
  CommonActions,
  type NavigationHelpers,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { pageOf, type RouteEntry, screensIn } from '../core/navigation/Routes';

interface Shown {
  route: RouteProp<ParamListBase>;
  navigation: Pick<NavigationHelpers<ParamListBase>, 'getState' | 'dispatch'>;
}

const firstTabOf = ([name, entry]: readonly [string, RouteEntry]) => {
  const page = pageOf(entry);
  return typeof page === 'object' && 'bar' in page ? [[name, screensIn(entry)[0][0]] as const] : [];
};

/**
 * Returns event listeners for the main tabs. When the customer leaves a main tab that has a second tab bar at the top,
 * this tab bar returns to its first tab.
 */
export function returnToFirstTab(mainTabs: readonly (readonly [string, RouteEntry])[]) {
  const firstTabs = new Map(mainTabs.flatMap(firstTabOf));
  return ({ route: shown, navigation }: Shown) => ({
    transitionStart() {
      for (const { key, name, params, state } of navigation.getState().routes) {
        const first = firstTabs.get(name);
        // `state` is undefined until the customer selects another top tab. Until then, `params` contains the name of
        // the selected top tab.
        const current = state ? state.routes[state.index ?? 0].name : (params as { screen?: string })?.screen;
        if (key === shown.key || !first || !current || current === first) continue;
        navigation.dispatch({
          ...CommonActions.setParams({ screen: first, params: undefined }),
          source: key,
        });
      }
    },
  });
}
