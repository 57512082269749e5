/*
 * Opens the introduction as a real screen and checks which page follows it. The result depends on
 * the test customer's orders, on whether the introduction was already seen, on the parameters and
 * on failed requests. Swipes are simulated by scroll events, since the player derives its current
 * page from the scroll position.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { storyPages } from './storyPages';
import { setIsSeen } from './storySeen';
import VynStoreStories from './VynStoreStories';

/**
 * Pages that the introduction can lead to. The tests recognise the opened page by finding its name
 * as text.
 */
const others = ['VynStoreProduct', 'VynStoreVouchers', 'FacilitiesOrderHistory', 'Rewards', 'Store'];
const open = (params?: object) => renderScreen(VynStoreStories, params, others);

test('the store’s introduction is shown only once, and Back doesn’t return to it', async () => {
  await signInAs('asha');
  const { navigation } = open({ returnScreen: 'HomeScreen' });
  await screen.findByText('Find a gift for everyone');
  const pages = screen.getByText('Find a gift for everyone');
  // The event bubbles from the title to the scroll view. An offset of two widths gives index 2,
  // the last of three pages, so the button changes from "Next" to "Continue".
  fireEvent.scroll(pages, { nativeEvent: { contentOffset: { x: 2 * SCREEN_WIDTH, y: 0 } } });
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText('VynStoreVouchers');
  expect(navigation.isFocused()).toBe(false);
  // Removes the first screen, so that the next search can't match its text.
  screen.unmount();

  open();
  await screen.findByText('VynStoreVouchers');
  screen.unmount();
  open({ ignoreSeen: true });
  await screen.findByText('Find a gift for everyone');
});

test('if the customer’s orders can’t be loaded during the store’s introduction, the app loads them again after the introduction', async () => {
  await signInAs('tara');
  mockNextResponse({ key: 'getOrderList', status: 500 });
  open({ storyType: 'HOME_SERVICES' });
  const pages = await screen.findByText(storyPages.HOME_SERVICES[0].title);
  // Waits until the request made in advance has used up the mocked failure. Otherwise the failure
  // could hit the request after the button press instead.
  await waitFor(() => expect(requests('getOrderList')).toHaveLength(1));
  // Nine widths lie beyond the three pages. The player treats any index from the last page on as
  // the end.
  fireEvent.scroll(pages, { nativeEvent: { contentOffset: { x: 9 * SCREEN_WIDTH, y: 0 } } });
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText('FacilitiesOrderHistory');
});

test.each([
  ['asha', {}, 'VynStoreProduct'],
  ['tara', {}, 'FacilitiesOrderHistory'],
  ['tara', { ignoreHistory: true }, 'VynStoreProduct'],
])(
  'when the test customer %s opens the home services with the parameters %j, the page %s opens',
  async (person, params, page) => {
    await signInAs(person);
    // Marks the introduction as seen, so the screen looks for the next page at once and no button
    // has to be pressed.
    await setIsSeen('HOME_SERVICES');
    open({ storyType: 'HOME_SERVICES', ...params });
    await screen.findByText(page);
  },
);

// The rows fail at different steps of `findTarget`: first finding the plan, then checking whether
// the customer has ordered it.
test.each([
  ['asha', 'storeVouchersByCategory', 'VynStoreProduct'],
  // A customer who owns a home-service plan sees their plans instead of an offer.
  ['tara', 'getOrderList', 'FacilitiesOrderHistory'],
] as const)(
  'for the test customer %s, the introduction to home services shows a "Retry" button if the request %s fails',
  async (person, key, page) => {
    await signInAs(person);
    await setIsSeen('HOME_SERVICES');
    mockNextResponse({ key, status: 500 });
    open({ storyType: 'HOME_SERVICES' });
    // Only one response was mocked as failed, so the retry gets the sandbox's normal answer.
    fireEvent.press(await screen.findByRole('button', { name: 'Retry Now' }));
    await screen.findByText(page);
  },
);

test('a link to an unknown type of product opens the main page of the app’s shop', async () => {
  await signInAs('asha');
  // `LOTTERY` isn't a key of `storyPages`, so the screen redirects before it loads anything.
  open({ storyType: 'LOTTERY' });
  await screen.findByText('Store');
});
