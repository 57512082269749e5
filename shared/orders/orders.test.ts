/*
 * Checks the search for an earlier purchase in the paged order list, and the reward points read
 * from a single order. The search tests queue one mock response per page and then count the
 * requests that were made.
 */
import { mockNextResponse, requests, signInAs } from '../../sandbox/testing';
import { wasOrdered } from './getOrderList';
import { orderOf } from './Order';

test.each([
  ['7', true, 2],
  ['8', true, 1],
  ['9', false, 3],
])(
  '`wasOrdered` for the home-service plan %s returns %s after loading %i page(s) of orders',
  async (itemNo, isFound, pages) => {
    await signInAs('tara');
    // Item numbers match by value, not by text: plan 7 is found as "007" on page 2. Plan 9 is on
    // none of the pages, so all three are loaded.
    for (const [index, bought] of ['8', '007', '10'].entries())
      mockNextResponse({
        key: 'getOrderList',
        status: 200,
        body: { orderList: [{ orderNo: `${index}`, itemNo: bought }], numberOfPages: 3 },
      });
    expect(await wasOrdered('FACILITIES', itemNo)).toBe(isFound);
    expect(requests('getOrderList')).toHaveLength(pages);
  },
);

// If a missing list counted as an empty one, an error message from the backend would read as
// "never ordered".
test('an empty order list is valid, but a response without an order list is an error', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'getOrderList', status: 200, body: { numberOfPages: 0 } });
  expect(await wasOrdered('FACILITIES', '7')).toBe(false);
  mockNextResponse({ key: 'getOrderList', status: 200, body: { message: 'Please try later' } });
  await expect(wasOrdered('FACILITIES', '7')).rejects.toThrow();
});

// The status is case-sensitive: "SUCCESS" gives no points.
test.each([
  [{ rewardType: 'POINTS', status: 'success', rewardValueInAmount: 75 }, 75],
  [{ rewardType: 'POINTS', status: 'SUCCESS', rewardValueInAmount: 75 }, undefined],
  [{ rewardType: 'CASHBACK', status: 'success', rewardValueInAmount: 75 }, undefined],
  [undefined, undefined],
])('an order with the rewards %j shows %s reward points', (rewards, points) => {
  expect(orderOf({ orderNo: 'ORD-1', rewards })?.bonusPoints).toBe(points);
});
