/*
 * Checks that settling an order as paid from the bank adds the expected points and leaves the
 * card's outstanding amount unchanged.
 */
import { endpoints } from '../../core/requests/endpoints';
import { company } from '../company';
import { signInAtOnce } from '../phones';
import { personNamed } from '../state';
import { settleOrder } from './storeOrders';

// For goods, 6499 / (10 * 0.25) = 2599.6, which is rounded down to 2599.
test.each([
  ['goods earn the points that the checkout has promised', 'PHYSICAL_GOODS', '202', 2599],
  ['gift cards earn the points that the checkout has promised', 'STORE', '101', 129],
  ['bills earn no points', 'BILL', undefined, 0],
])('if the customer pays an order with a UPI app, %s', async (_, service, itemNo, points) => {
  // The balances are copied before the order, because settling it changes `vikram` itself.
  const vikram = personNamed('vikram');
  const { rewardPoints, outstanding } = vikram;
  const { orderNo } = await (
    await company.request(endpoints.createOrder, {
      method: 'POST',
      headers: { 'authorization-info': signInAtOnce(vikram).session },
      body: JSON.stringify({ service, itemNo, amount: 6499 }),
    })
  ).json();
  settleOrder(orderNo, 'paid', 'bank');
  expect(vikram).toMatchObject({ outstanding, rewardPoints: rewardPoints + points });
});
