/*
 * Covers the list of home-service plans and the text that describes a single plan. The list tests
 * sign in first, then render the page and press or count its buttons. The first uses the orders
 * that the sandbox returns for this customer, and the second replaces the response with one order
 * per status. The description test renders nothing and calls `getFacilitiesDescription` directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import FacilitiesOrderHistory from './FacilitiesOrderHistory';
import { getFacilitiesDescription } from './planLooks';

/**
 * Pages that the list can lead to. A test knows that one is open when its name appears as text.
 */
const others = ['Store', 'FacilitiesOrderDetails', 'HomeService', 'VynStoreStories'];

test('the newest home-service plan is at the top of the list', async () => {
  await signInAs('tara');
  const { navigation, pressBack } = renderScreen(FacilitiesOrderHistory, undefined, others);
  await screen.findByText('Home Shield');
  screen.getByText('Kitchen Care');
  expect(screen.getAllByText('Home Shield')).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: 'Schedule' }));
  screen.getByText('HomeService');
  // Leaves the visit page first, so that the Back press below acts on the list and opens the
  // store.
  act(() => navigation.goBack());
  pressBack();
  screen.getByText('Store');
});

test.each([
  ['Expiring Soon', 'Renew'],
  ['Expired', 'Renew'],
  ['Refund Success', 'Renew'],
  ['Payment Failed', 'Retry'],
  ['Payment Pending', 'Retry'],
  // The payment was successful, so the customer needn't pay again.
  ['Order Pending', undefined],
])(
  'the status "%s" of a home-service plan decides whether the plan has the button "Renew", "Retry" or neither',
  async (tags, button) => {
    await signInAs('tara');
    // The order has no dates, so `tags` alone decides the buttons.
    const orderList = [{ orderNo: 'ORD-1', itemNo: '301', itemName: 'Home Shield', tags }];
    mockNextResponse({ key: 'getOrderList', status: 200, body: { orderList, numberOfPages: 1 } });
    renderScreen(FacilitiesOrderHistory, undefined, others);
    await screen.findByRole('button', { name: 'Details' });
    // "Schedule" is in no row of the table, so it must be absent each time. For "Order Pending",
    // `button` is undefined, so all three counts must be 0.
    for (const name of ['Schedule', 'Renew', 'Retry'])
      expect(screen.queryAllByRole('button', { name })).toHaveLength(name === button ? 1 : 0);
  },
);

test.each([
  ['Active', 'Valid till August 19th 2027'],
  ['Expired', 'Ended on August 19th 2027'],
  ['A new status', 'Valid till August 19th 2027'],
  ['Cancelled', 'Your refund is on its way. It will go to the card or account you paid from.'],
  ['Refund Success', 'Your money has been refunded to the card or account you paid from.'],
])('a home-service plan with the status "%s" has the description "%s"', (tags, description) => {
  // Noon in UTC+5:30 is 06:30 UTC, so the day is August 19th in both zones.
  const endDate = Date.parse('2027-08-19T12:00:00+05:30');
  expect(getFacilitiesDescription({ orderNo: 'ORD-1', tags, membership: { endDate } })).toBe(description);
});
