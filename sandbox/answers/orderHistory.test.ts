/*
 * Checks shipment tracking through the sandbox's request entry point, with the clock set so that
 * the age of each order is known.
 */
import { endpoints } from '../../core/requests/endpoints';
import { company } from '../company';
import { signInAtOnce } from '../phones';
import { personNamed } from '../state';

test.each([
  ['an order of last week is on its way', 'ORD-0999', { status: 'processing', delivery: 'March 11' }],
  ['an older order has arrived', 'ORD-0979', { status: 'complete' }],
  ['a cancelled order never arrives', 'ORD-0988', { status: 'canceled' }],
])('in the sandbox, goods are delivered seven days after the purchase: %s', async (_, orderId, expected) => {
  // Months count from 0, so this is noon on March 10, 2027. The clock keeps running because the
  // awaited request could otherwise hang on a timer.
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 12), advanceTimers: true });
  const headers = { 'authorization-info': signInAtOnce(personNamed('asha')).session };
  const path = `${endpoints.getShipmentTracking}?orderId=${orderId}`;
  const tracking = await (await company.request(path, { method: 'POST', headers })).json();
  // Restored before the assertion, so that a failed expectation doesn't leave the fake clock on.
  jest.useRealTimers();
  const { status } = tracking.status_history.at(-1);
  // Compares just the properties named in the row, so rows without a delivery don't check that
  // text.
  expect({ status, delivery: tracking.delivery_timeline }).toMatchObject(expected);
});
