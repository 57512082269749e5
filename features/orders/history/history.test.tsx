/*
 * Renders the order history against the sandbox backend and checks the requests that the page
 * sends as well as the texts that it shows. The tests that render the page sign in as a sandbox
 * customer first, because the customer decides which orders exist. A response set with
 * `mockNextResponse` has to be in place before the step that sends the request. The last test
 * needs no page: it calls `createMonths` with fixed dates.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { createMonths } from '../../../shared/orders/getOrderList';
import { invalidateOrders } from '../../../shared/orders/orderLists';
import { renderScreen } from '../../../ui/testing/renderScreen';
import OrderHistory from './OrderHistory';

const others = ['VoucherOrderDetails', 'Store'];
/**
 * Gives the queries sent to one endpoint in the order of sending, so `.at(-1)` is the latest one.
 */
const asked = (key = 'getOrderList') => requests(key).map(({ query }) => query);
const press = (role: 'tab' | 'button' | 'radio', name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));
/**
 * The test renderer computes no layout, so the end of the list is reported by calling the handler
 * of the first `FlatList` directly.
 */
const scrollToEnd = () => act(() => void screen.UNSAFE_getAllByType(FlatList)[0].props.onEndReached());

test('on the purchases page, choosing a month clears the category filter', async () => {
  await signInAs('asha');
  renderScreen(OrderHistory, undefined, others);
  await screen.findByText('All Purchases');
  expect((await screen.findAllByText('Running shoes')).length).toBeGreaterThan(0);

  press('tab', 'Shop');
  // "Shop" changes the service as well as the category, unlike "Gift Cards" below, which keeps the
  // service 'STORE'.
  await waitFor(() =>
    expect(asked().at(-1)).toMatchObject({
      service: 'PHYSICAL_GOODS',
      category: 'PHYSICAL_GOODS',
      page: '0',
    }),
  );
  press('button', 'Choose a month');
  // The months run from the oldest to the newest, so index 5 is the current month.
  const month = createMonths()[5];
  press('radio', month.displayMonth);
  press('button', 'Apply Filter');
  await screen.findByText(`${month.api} Purchases`);
  // Comparing the whole array also proves that only one request was sent for the month, and that
  // it had no category.
  expect(asked('getFilterOrderList')).toEqual([
    { service: 'STORE', page: '0', size: '30', month: month.api, year: String(month.year) },
  ]);
  expect(screen.getByRole('tab', { name: 'All', selected: true })).toBeTruthy();

  // Checks the other direction: choosing a category clears the month, so the heading changes back.
  press('tab', 'Gift Cards');
  await screen.findByText('All Purchases');
  expect(asked().at(-1)).toEqual({ service: 'STORE', page: '0', size: '30', category: 'VOUCHER' });
});

test('after "Clear Filter", no month is selected when the customer opens the filter again', async () => {
  await signInAs('asha');
  renderScreen(OrderHistory, undefined, others);
  await screen.findByText('All Purchases');
  const month = createMonths()[5];
  press('button', 'Choose a month');
  press('radio', month.displayMonth);
  press('button', 'Apply Filter');
  // The month must be checked here first. Otherwise the last check would also pass if the sheet
  // never remembered a month.
  press('button', 'Choose a month');
  expect(screen.getByRole('radio', { name: month.displayMonth })).toBeChecked();
  press('button', 'Clear Filter');
  press('button', 'Choose a month');
  expect(screen.getByRole('radio', { name: month.displayMonth })).not.toBeChecked();
});

test('if the rest of the purchase history can’t be loaded, the first purchases stay visible, with a retry button', async () => {
  await signInAs('sudha');
  const { navigation } = renderScreen(OrderHistory, undefined, others);
  await screen.findAllByText('Running shoes');
  // Set only after the first page has arrived, or else the first page would get the failure
  // instead of the second.
  mockNextResponse({ key: 'getOrderList', status: 500 });
  scrollToEnd();
  await screen.findByText('We couldn’t load the rest of this list');
  screen.getAllByText('Running shoes');
  // After a failure, scrolling doesn't load the next page again.
  const before = asked().length;
  scrollToEnd();
  expect(asked()).toHaveLength(before);
  press('button', 'Try again');
  await waitFor(() => expect(asked().at(-1)).toMatchObject({ page: '1' }));

  act(() => navigation.push('Store'));
  act(invalidateOrders);
  // Counted after the invalidation, while "Store" covers the history. Going back must then send
  // exactly one request, and it must start again at page 0 instead of continuing after page 1.
  const known = asked().length;
  act(() => navigation.goBack());
  await waitFor(() => expect(asked()).toHaveLength(known + 1));
  expect(asked().at(-1)).toMatchObject({ page: '0' });
});

test('a customer without purchases sees "No purchases yet"', async () => {
  await signInAs('pooja');
  // Makes the first load fail, so the error text appears before the retry gets the customer's
  // real, empty list.
  mockNextResponse({ key: 'getOrderList', status: 0 });
  renderScreen(OrderHistory, undefined, others);
  await screen.findByText('We couldn’t load your purchases');
  press('button', 'Try again');
  await screen.findByText('No purchases yet');
});

test('if the backend returns an invalid purchase, the order history still shows the other purchases', async () => {
  await signInAs('asha');
  // Only the last two entries have an order number. The first of them has no name, so its row
  // falls back to "Order 7". The other has a tag that isn't known, which must not be shown.
  const orderList = [
    null,
    'nonsense',
    { itemName: 'Nobody knows which one' },
    { orderNo: 7, tags: ['Order Success'], createdAt: 'long ago', itemIconUrl: 5, netAmount: 'free' },
    { orderNo: 'ORD-8', itemName: 'Atlas', tags: 'Teleported', netAmount: '12.50' },
  ];
  mockNextResponse({ key: 'getOrderList', status: 200, body: { orderList } });
  renderScreen(OrderHistory, undefined, others);
  await screen.findByText('Order 7');
  screen.getByText('Atlas');
  expect(screen.queryByText('Teleported')).toBeNull();
  expect(screen.queryByText(/Purchased on/)).toBeNull();
});

test('a link can open the list of paid bills filtered by type, such as mobile recharges', async () => {
  await signInAs('asha');
  renderScreen(OrderHistory, { isBillsSelected: true, subCategory: 'MOBILE_PREPAID' }, others);
  expect((await screen.findAllByText('Jio Prepaid')).length).toBeGreaterThan(0);
  // Only the bills tab is mounted at first, so no store request comes before this one, and the
  // link's filter must already be in it.
  expect(asked()[0]).toEqual({
    service: 'BILL',
    page: '0',
    size: '5',
    subCategory: 'MOBILE_PREPAID',
    category: 'BBPS',
  });
  press('tab', 'Electricity');
  expect((await screen.findAllByText('Asha Rao')).length).toBeGreaterThan(0);
  press('tab', 'All');
  await waitFor(() =>
    expect(asked().at(-1)).toEqual({ service: 'BILL', page: '0', size: '5', category: 'BBPS' }),
  );
});

// On the 31st, going back by whole months can hit a day that doesn't exist: 31 February 2026
// becomes 3 March, which would list March twice and skip February. The first row also crosses the
// turn of the year.
test.each([
  ['2026-01-31', ['AUGUST 2025', 'DECEMBER 2025', 'JANUARY 2026']],
  ['2026-03-31', ['OCTOBER 2025', 'FEBRUARY 2026', 'MARCH 2026']],
])('on %s, the month filter for purchases contains the last six months', (today, [first, fifth, last]) => {
  // A date with a time but no zone is read as local time, so noon keeps the day the same wherever
  // the test runs.
  const months = createMonths(new Date(`${today}T12:00:00`)).map(({ api, year }) => `${api} ${year}`);
  expect(months).toHaveLength(6);
  expect([months[0], months[4], months[5]]).toEqual([first, fifth, last]);
});
