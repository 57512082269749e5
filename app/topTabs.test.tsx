/*
 * Tests top tabs inside the navigators that surround them: a root stack holds the main tabs, and
 * the main tab `Rewards` holds three top tabs. Navigation goes through `NavigationService`, which
 * needs the route paths and the container set in `beforeEach`. The pages record their mounting in
 * `built`, which shows both when a page is first rendered and whether it was mounted again.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { NavigationService } from '../core/navigation/NavigationService';
import { setRoutePaths } from '../core/navigation/navigate';
import type { RouteName, TopTabsProps } from '../core/navigation/Routes';
import { TopTabs } from '../ui/navigation/TopTabs';
import { VynText } from '../ui/VynText';
import { returnToFirstTab } from './returnToFirstTab';
import { screenOf } from './screenOf';

const built: string[] = [];
const page = (name: string) => async () => ({
  default: function Page() {
    useEffect(() => {
      // The effect has no dependencies, so a second entry with the same name would mean that the
      // page was mounted again, not just rendered again.
      built.push(name);
    }, []);
    return <VynText>{`the ${name}`}</VynText>;
  },
});
const Bar = (props: TopTabsProps) => (
  <TopTabs
    {...props}
    tabs={[
      { name: 'Offers', label: 'Offers' },
      { name: 'NewRewards', label: 'Points' },
      { name: 'AroundYouCategorySelector', label: 'Around You' },
    ]}
  />
);
const rewards = {
  screens: { Offers: page('offers'), NewRewards: page('points'), AroundYouCategorySelector: page('shops') },
  bar: async () => ({ default: Bar }),
};
const Rewards = screenOf(rewards);
/**
 * Takes the same entry as `screenOf`, paired with the name that the main tab has in
 * `Main.Navigator`.
 */
const listeners = returnToFirstTab([['Rewards', rewards]]);
const Home = screenOf(page('home'));
const Profile = screenOf(page('profile'));

const Main = createBottomTabNavigator();
/**
 * The main tabs have no visible bar, so `chosenTab` finds a single selected tab: the one at the
 * top.
 */
const MainTabs = () => (
  <Main.Navigator tabBar={() => null} screenListeners={listeners} screenOptions={{ headerShown: false }}>
    <Main.Screen name="HomeScreen" component={Home} />
    <Main.Screen name="Rewards" component={Rewards} />
  </Main.Navigator>
);
const Root = createStackNavigator();
const container = createNavigationContainerRef();
const service = new NavigationService();

const settled = () => new Promise((resolve) => setTimeout(resolve, 50));
const open = (name: RouteName) =>
  act(async () => {
    service.navigate(name, undefined as never);
    await settled();
  });
const back = () =>
  act(async () => {
    service.goBack();
    await settled();
  });
const chosenTab = () => screen.getByRole('tab', { selected: true });

/**
 * The container returns the innermost focused route, so this is the name of a top tab while
 * `Rewards` is open.
 */
const route = () => (container.getCurrentRoute() as { name: string } | undefined)?.name;

beforeEach(async () => {
  // Empties the array in place, because the pages of all tests push to the same one.
  built.length = 0;
  const inRewards = ['Offers', 'NewRewards', 'AroundYouCategorySelector'];
  // Lists the navigators to pass through from the root. `NewRewards`, for example, gets
  // `['DashBoardHome', 'Rewards', 'NewRewards']`.
  setRoutePaths({
    Profile: ['Profile'],
    HomeScreen: ['DashBoardHome', 'HomeScreen'],
    Rewards: ['DashBoardHome', 'Rewards'],
    ...Object.fromEntries(inRewards.map((name) => [name, ['DashBoardHome', 'Rewards', name]])),
  });
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        <Root.Screen name="DashBoardHome" component={MainTabs} />
        <Root.Screen name="Profile" component={Profile} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  // Has to follow `render`, which attaches the container to its ref.
  await act(async () => service.setTopLevelNavigator(container));
});

test('a top tab is mounted only after the customer has opened it', async () => {
  await open('NewRewards');
  expect(route()).toBe('NewRewards');
  // `Offers` is the first top tab, but it isn't built when the customer goes straight to another
  // one.
  expect(built).toEqual(['home', 'points']);
  expect(chosenTab()).toHaveTextContent('Points');
  await act(async () => fireEvent.press(screen.getByText('Around You')));
  expect(route()).toBe('AroundYouCategorySelector');
  expect(chosenTab()).toHaveTextContent('Around You');
  expect(built).toEqual(['home', 'points', 'shops']);
});

test('the "Rewards" tab shows its first page again after the customer has opened the home tab', async () => {
  await open('NewRewards');
  await open('Profile');
  await back();
  // `Profile` opens above the main tabs, so `Rewards` was never left and keeps its top tab.
  expect(route()).toBe('NewRewards');
  await open('HomeScreen');
  // `offers` is still missing here: returning to the first tab doesn't mount its page while the
  // home tab is open.
  expect(built).toEqual(['home', 'points', 'profile']);
  await open('Rewards');
  expect(route()).toBe('Offers');
  await open('NewRewards');
  await open('Profile');
  // This time the customer goes home directly from `Profile`, without seeing `Rewards` in between.
  await open('HomeScreen');
  await open('Rewards');
  expect(route()).toBe('Offers');
});

test('on a page with tabs at the top, the back button closes the page instead of switching tabs', async () => {
  await open('NewRewards');
  await back();
  expect(route()).toBe('HomeScreen');
});
