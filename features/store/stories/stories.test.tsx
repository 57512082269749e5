import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { storyPages } from './storyPages';
import { setIsSeen } from './storySeen';
import VynStoreStories from './VynStoreStories';

const others = ['VynStoreProduct', 'VynStoreVouchers', 'FacilitiesOrderHistory', 'Rewards', 'Store'];
const open = (params?: object) => renderScreen(VynStoreStories, params, others);

test('a story plays once, and nobody comes back to it from what it leads to', async () => {
  await signInAs('asha');
  const { navigation } = open({ returnScreen: 'HomeScreen' });
  await screen.findByText('A gift that always fits');
  const pages = screen.getByText('A gift that always fits');
  fireEvent.scroll(pages, { nativeEvent: { contentOffset: { x: 2 * SCREEN_WIDTH, y: 0 } } });
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText('VynStoreVouchers');
  expect(navigation.isFocused()).toBe(false);
  screen.unmount();

  open();
  await screen.findByText('VynStoreVouchers');
  screen.unmount();
  open({ ignoreSeen: true });
  await screen.findByText('A gift that always fits');
});

test('where a story leads is asked for while it plays, and again where that failed', async () => {
  await signInAs('tara');
  mockNextResponse({ key: 'getOrderList', status: 500 });
  open({ storyType: 'HOME_SERVICES' });
  const pages = await screen.findByText(storyPages.HOME_SERVICES[0].title);
  await waitFor(() => expect(requests('getOrderList')).toHaveLength(1));
  fireEvent.scroll(pages, { nativeEvent: { contentOffset: { x: 9 * SCREEN_WIDTH, y: 0 } } });
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText('FacilitiesOrderHistory');
});

test.each([
  ['asha', {}, 'VynStoreProduct'],
  ['tara', {}, 'FacilitiesOrderHistory'],
  ['tara', { ignoreHistory: true }, 'VynStoreProduct'],
])('%s is led to the home services with %j: %s', async (person, params, page) => {
  await signInAs(person);
  await setIsSeen('HOME_SERVICES');
  open({ storyType: 'HOME_SERVICES', ...params });
  await screen.findByText(page);
});

test.each([
  ['asha', 'storeVouchersByCategory', 'VynStoreProduct'],
  // A customer who owns a plan isn't led to buy it again.
  ['tara', 'getOrderList', 'FacilitiesOrderHistory'],
] as const)(
  'a story that can’t lead %s on, without %s, says so and can be tried again',
  async (person, key, page) => {
    await signInAs(person);
    await setIsSeen('HOME_SERVICES');
    mockNextResponse({ key, status: 500 });
    open({ storyType: 'HOME_SERVICES' });
    fireEvent.press(await screen.findByRole('button', { name: 'Retry Now' }));
    await screen.findByText(page);
  },
);

test('a story that nobody knows leads to the store', async () => {
  await signInAs('asha');
  open({ storyType: 'LOTTERY' });
  await screen.findByText('Store');
});
