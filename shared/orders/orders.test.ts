import { answerNext, requests, signInAs } from '../../sandbox/testing';
import { getAllOrderListByProductNo } from './getOrderList';
import { orderOf } from './Order';

test('whether a plan was ever bought is looked up on every page', async () => {
  await signInAs('tara');
  const plan = (orderNo: string, itemNo: string, createdAt: number) => ({ orderNo, itemNo, createdAt });
  for (const orderList of [[plan('1', '007', 1), plan('2', '8', 2)], [plan('3', '7', 3)]])
    answerNext({ key: 'getOrderList', status: 200, body: { orderList, numberOfPages: 2 } });
  answerNext({ key: 'getOrderList', status: 500 });
  const found = await getAllOrderListByProductNo('FACILITIES', '7');
  expect(found.map(({ orderNo }) => orderNo)).toEqual(['3', '1']);
  expect(requests('getOrderList').map(({ query }) => query.page)).toEqual(['0', '1', '2']);
});

test('who never ordered anything has no orders, but words instead of a list say nothing', async () => {
  await signInAs('asha');
  answerNext({ key: 'getOrderList', status: 200, body: { numberOfPages: 0 } });
  expect(await getAllOrderListByProductNo('FACILITIES', '7')).toEqual([]);
  answerNext({ key: 'getOrderList', status: 200, body: { message: 'Please try later' } });
  await expect(getAllOrderListByProductNo('FACILITIES', '7')).rejects.toThrow();
});

test.each([
  [{ rewardType: 'POINTS', status: 'success', rewardValueInAmount: 75 }, 75],
  [{ rewardType: 'POINTS', status: 'SUCCESS', rewardValueInAmount: 75 }, undefined],
  [{ rewardType: 'CASHBACK', status: 'success', rewardValueInAmount: 75 }, undefined],
  [undefined, undefined],
])('an order with %j has brought %s points', (rewards, points) => {
  expect(orderOf({ orderNo: 'ORD-1', rewards })?.bonusPoints).toBe(points);
});
