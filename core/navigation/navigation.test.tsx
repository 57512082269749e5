/*
 * Runs the navigation functions on rendered React Navigation navigators and compares the open
 * routes as text. Before each test, a root stack with nested tabs and a nested feature stack is
 * rendered and connected to `NavigationService`. `go` moves through the service, like code outside
 * of components, while `pages` lets a test act as one particular page, even one that is covered or
 * closed.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { phone } from '../../sandbox/testing';
import { NavigationService } from './NavigationService';
import { setRoutePaths } from './navigate';
import type { RouteName } from './Routes';
import { type ScreenNavigation, useNavigation } from './useNavigation';

const Root = createStackNavigator();
const Feature = createStackNavigator();
const Tab = createBottomTabNavigator();
/** Navigation object of the last page that was rendered for each route. */
const pages = new Map<string, ScreenNavigation>();
function Page() {
  pages.set(useRoute().name, useNavigation());
  return null;
}
const options = { animation: 'none', headerShown: false } as const;

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="HomeScreen" component={Page} />
    <Tab.Screen name="Store" component={Page} />
  </Tab.Navigator>
);
const Trips = () => (
  <Feature.Navigator screenOptions={options}>
    <Feature.Screen name="TripList" component={Page} />
    <Feature.Screen name="TripDetails" component={Page} />
    <Feature.Screen name="TripPaid" component={Page} />
  </Feature.Navigator>
);

const container = createNavigationContainerRef();
const service = new NavigationService();

/** Returns all open routes as text, for example "FirstScreen, Trips [TripList]". */
function stack(
  state = container.getRootState() as ReturnType<typeof container.getState> | undefined,
): string {
  // The `routes` of a stack are its open pages, but those of a tab navigator are all its tabs, so
  // only the selected tab counts.
  const routes = state?.type === 'tab' ? [state.routes[state.index]] : (state?.routes ?? []);
  return routes
    .map(({ name, state: inner }) => (inner ? `${name} [${stack(inner as typeof state)}]` : name))
    .join(', ');
}

type Move = 'navigate' | 'replace' | 'push';
/**
 * Each move has its own `act`, so that its result is rendered before the next move reads the
 * navigation state.
 */
function go(...moves: [Move, string][]) {
  // These casts are needed, because the pages of this test aren't routes of the app.
  for (const [move, name] of moves) act(() => service[move](name as RouteName, undefined as never));
  return stack();
}

/**
 * `setRoutePaths` takes the first path listed for a navigator as its first screen. `HomeScreen`
 * and `TripList` must therefore come before their siblings, as in the rendered navigators.
 */
const paths = {
  FirstScreen: ['FirstScreen'],
  StatusScreen: ['StatusScreen'],
  Trips: ['Trips'],
  HomeScreen: ['DashBoardHome', 'HomeScreen'],
  Store: ['DashBoardHome', 'Store'],
  TripList: ['Trips', 'TripList'],
  TripDetails: ['Trips', 'TripDetails'],
  TripPaid: ['Trips', 'TripPaid'],
};

beforeEach(() => {
  // Also empties the list of stacks with a home page, which one test fills.
  setRoutePaths(paths);
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator screenOptions={options}>
        <Root.Screen name="FirstScreen" component={Page} />
        <Root.Screen name="StatusScreen" component={Page} />
        <Root.Screen name="DashBoardHome" component={Tabs} />
        <Root.Screen name="Trips" component={Trips} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  service.setTopLevelNavigator(container);
});

test('`navigate` opens a page by its route name, and goes back to the page if it is already open', () => {
  expect(go(['navigate', 'StatusScreen'], ['navigate', 'Store'])).toBe(
    'FirstScreen, StatusScreen, DashBoardHome [Store]',
  );
  expect(go(['navigate', 'TripList'], ['navigate', 'TripDetails'])).toBe(
    'FirstScreen, StatusScreen, DashBoardHome [Store], Trips [TripList, TripDetails]',
  );
  expect(go(['navigate', 'TripList'])).toMatch(/Trips \[TripList\]$/);
  // `DashBoardHome` is still open below `Trips`, so `pop: true` closes `Trips` instead of opening
  // the tabs a second time.
  expect(go(['navigate', 'HomeScreen'])).toBe('FirstScreen, StatusScreen, DashBoardHome [HomeScreen]');
  expect(go(['navigate', 'FirstScreen'])).toBe('FirstScreen');
});

test('`replace` replaces the page on top of the stack, and `push` opens a new page above it', () => {
  const open: [Move, string][] = [
    ['navigate', 'TripList'],
    ['navigate', 'TripDetails'],
  ];
  expect(go(...open, ['replace', 'TripPaid'])).toBe('FirstScreen, Trips [TripList, TripPaid]');
  expect(go(['push', 'TripPaid'])).toBe('FirstScreen, Trips [TripList, TripPaid, TripPaid]');
  // No open stack contains `Store`, so the target is `DashBoardHome` in the root stack. The action
  // gets the root stack's key and replaces `Trips` with all its pages.
  expect(go(['replace', 'Store'])).toBe('FirstScreen, DashBoardHome [Store]');
});

test('`replace` replaces the page that calls it, even if another page is open above', () => {
  go(['navigate', 'TripList'], ['navigate', 'TripDetails']);
  const replace = (page: string, name: string) =>
    act(() => pages.get(page)?.replace(name as RouteName, undefined as never));
  replace('TripList', 'TripPaid');
  expect(stack()).toBe('FirstScreen, Trips [TripPaid, TripDetails]');
  go(['navigate', 'TripPaid']);
  // The move above has closed `TripDetails`, but `pages` still holds its navigation object. A
  // replacement requested by a closed page must change nothing.
  replace('TripDetails', 'TripList');
  expect(stack()).toBe('FirstScreen, Trips [TripPaid]');
});

test('if another page is open, `whenFocused` calls its function once, as soon as the customer returns', () => {
  go(['navigate', 'TripList'], ['navigate', 'TripDetails']);
  const leadOn = (page: string, name: string) => {
    const own = pages.get(page);
    act(() => own?.whenFocused(() => own.navigate(name as RouteName, undefined as never)));
  };
  leadOn('TripList', 'TripDetails');
  // Takes the place of the function that is already waiting for `TripList`. If both ran,
  // `TripDetails` would be open in the result too.
  leadOn('TripList', 'TripPaid');
  leadOn('TripDetails', 'TripList');
  expect(stack()).toBe('FirstScreen, Trips [TripList, TripPaid]');
  act(() => service.goBack());
  expect(stack()).toBe('FirstScreen, Trips [TripList]');

  go(['navigate', 'Store']);
  leadOn('TripList', 'TripPaid');
  // `FirstScreen` closes the whole `Trips` stack. The next `TripList` is a new page, so the old
  // page's function must not run there.
  go(['navigate', 'FirstScreen'], ['navigate', 'TripList']);
  expect(stack()).toBe('FirstScreen, Trips [TripList]');
});

test('`leave` closes only the page that calls it, even if another page is open above it', () => {
  const end = (page: string) => act(() => pages.get(page)?.leave());
  go(['navigate', 'TripList'], ['navigate', 'TripDetails'], ['navigate', 'TripPaid']);
  end('TripDetails');
  expect(stack()).toBe('FirstScreen, Trips [TripList, TripPaid]');
  end('TripPaid');
  go(['navigate', 'Store']);
  // `TripList` is the only page left in `Trips`, so the whole stack disappears from below the
  // tabs.
  end('TripList');
  expect(stack()).toBe('FirstScreen, DashBoardHome [Store]');
  go(['navigate', 'FirstScreen']);
  end('FirstScreen');
  expect(stack()).toBe('FirstScreen');
});

test('`popToTop` closes all pages of a stack except the first, and `navigate` works immediately afterwards', () => {
  go(['navigate', 'TripList'], ['navigate', 'TripDetails'], ['push', 'TripDetails']);
  const page = pages.get('TripDetails');
  // Both calls share one `act`, so nothing is rendered between them. `popToTop` also closes the
  // calling page, whose `navigate` must still work.
  act(() => {
    page?.popToTop();
    page?.navigate('TripPaid' as RouteName, undefined as never);
  });
  expect(stack()).toBe('FirstScreen, Trips [TripList, TripPaid]');
});

test('if a navigation stack is opened with parameters, its first page receives the parameters', () => {
  const openTrips = (params: object) => act(() => service.navigate('Trips' as RouteName, params as never));
  openTrips({ from: 'a link' });
  expect(container.getCurrentRoute()).toMatchObject({ name: 'TripList', params: { from: 'a link' } });
  go(['navigate', 'TripDetails']);
  // Without parameters, `handedOn` names no screen, so the open stack keeps `TripDetails` on top.
  // With parameters, as in the next move, it names `TripList`, and the pages above that are
  // closed.
  expect(go(['navigate', 'Trips'])).toBe('FirstScreen, Trips [TripList, TripDetails]');
  openTrips({ from: 'home' });
  expect(stack()).toBe('FirstScreen, Trips [TripList]');
  expect(container.getCurrentRoute()).toMatchObject({ params: { from: 'home' } });
  openTrips({ screen: 'TripPaid' });
  expect(stack()).toBe('FirstScreen, Trips [TripList, TripPaid]');
});

test('if a link opens a page inside a feature, the back button leads to the feature’s home page', () => {
  setRoutePaths(paths, ['Trips']);
  // For stacks with a home page, `inside` adds `initial: false`, which puts `TripList` below the
  // opened page. Otherwise `TripDetails` would be the only page in `Trips`.
  expect(go(['navigate', 'TripDetails'])).toBe('FirstScreen, Trips [TripList, TripDetails]');
  expect(go(['navigate', 'TripPaid'], ['navigate', 'TripList'])).toBe('FirstScreen, Trips [TripList]');
  act(() => service.goBack());
  expect(go(['push', 'TripPaid'])).toBe('FirstScreen, Trips [TripList, TripPaid]');
  act(() => service.goBack());
  act(() => service.goBack());
  expect(go(['navigate', 'Trips'])).toBe('FirstScreen, Trips [TripList]');
});

test('if a nested navigator shows its first page, `currentRouteName` returns the navigator’s name instead of the page’s name', () => {
  const names = (...pages: string[]) =>
    pages.map((page) => {
      go(['navigate', page]);
      return service.currentRouteName;
    });
  // `currentRoute` goes one level deeper only while the index isn't 0. The root index is 0 here,
  // so it stops at its starting node, which has no name.
  expect(service.currentRouteName).toBeUndefined();
  // `HomeScreen` has index 0 in the tabs, so the search ends at `DashBoardHome`, while `Store` has
  // index 1 and is found itself. `TripDetails` must come after `TripList`: opened alone, it would
  // have index 0 and give "Trips".
  expect(names('StatusScreen', 'HomeScreen', 'Store', 'TripList', 'TripDetails')).toEqual([
    'StatusScreen',
    'DashBoardHome',
    'Store',
    'Trips',
    'TripDetails',
  ]);
});

test('`navigate` with an unknown route name opens no page and reports an error', () => {
  // Every plain object inherits a `constructor`, so this name is unknown only because `targetOf`
  // checks with `Object.hasOwn`.
  expect(go(['navigate', 'constructor'])).toBe('FirstScreen');
  expect(phone.reports.map(({ name }) => name)).toEqual(['There is no route named constructor']);
});
