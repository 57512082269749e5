import { getFormattedDate } from '../../core/helpers/dates';
import { on, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import { DAY, type OrderRecord } from '../records/order';
import type { Person } from '../records/person';
import { perPerson } from '../state';
import { earlierOrders } from './earlierOrders';
import { hasRentReceipt } from './rentPayments';
import { bookedOrder, ordersOf } from './storeOrders';

// Simulates the backend endpoints for the order history: the order list, the order details and receipts.

/** Order numbers of gift cards that the customer has marked as used. */
const redeemed = perPerson(() => new Set<string>());

/** Returns all orders of a customer, newest first. */
export const everyOrder = (person: Person): OrderRecord[] =>
  [
    ...ordersOf(person)
      .map((order) => bookedOrder(person, order))
      .reverse(),
    ...earlierOrders(person),
  ].map((order) =>
    order.voucher && redeemed(person).has(order.orderNo)
      ? { ...order, tags: 'Redeemed', voucher: { ...order.voucher, isRedeemed: true } }
      : order,
  );

const answered = ({ icon, service: _, shipment: _shipment, ...order }: OrderRecord, headers: Headers) => ({
  ...order,
  itemIconUrl: pictureAddress(headers.get('host'), icon),
});

/** Returns true if an order belongs to the requested list. The list "STORE" contains all orders except bills. */
const isListed = ({ service }: OrderRecord, asked: string | null) =>
  asked === 'STORE' ? service !== 'BILL' : service === asked;

function listed(person: Person, query: URLSearchParams, headers: Headers) {
  const [service, month, category, subCategory] = ['service', 'month', 'category', 'subCategory'].map(
    (name) => query.get(name),
  );
  const monthOf = (time: number) => new Date(time).toLocaleString('en', { month: 'long' }).toUpperCase();
  const orders = everyOrder(person).filter(
    (order) =>
      isListed(order, service) &&
      // Recharges have the category "BBPS" like all other bills. Their own category "RECHARGES" is in
      // `billHistoryDetails`.
      (!category || [order.category, order.billHistoryDetails?.category].includes(category)) &&
      (!subCategory || order.billHistoryDetails?.subCategory === subCategory) &&
      (!month || monthOf(order.createdAt) === month) &&
      (!month || String(new Date(order.createdAt).getFullYear()) === query.get('year')),
  );
  const size = Number(query.get('size') ?? 10);
  const start = Number(query.get('page') ?? 0) * size;
  return {
    orderList: orders.slice(start, start + size).map((order) => answered(order, headers)),
    numberOfPages: Math.ceil(orders.length / size),
  };
}

on('getOrderList', 'GET', ({ person, query, headers }) => listed(person, query, headers));
on('getFilterOrderList', 'GET', ({ person, query, headers }) => listed(person, query, headers));

const findOrder = (person: Person, orderNo: string | null) =>
  everyOrder(person).find((each) => each.orderNo === orderNo);

/** This endpoint returns both the payment status and the order details. */
on('getOrderDetails', 'GET', ({ person, query, headers }) => {
  const order = findOrder(person, query.get('orderNo'));
  if (!order) return reply(404);
  // Counts the request, because each request returns the next status of the order.
  for (const each of ordersOf(person)) if (each.orderNo === order.orderNo) each.asked += 1;
  return answered(order, headers);
});
on('storeOrderDetailsSuccess', 'GET', ({ person, query, headers }) => {
  const order = findOrder(person, query.get('orderNo'));
  return order ? answered(order, headers) : reply(404);
});

/** Number of days from the purchase of goods until their delivery. */
const DELIVERY_DAYS = 7;

on('getShipmentTracking', 'POST', ({ person, query }) => {
  const { shipment, createdAt } = findOrder(person, query.get('orderId')) ?? {};
  if (!shipment || !createdAt) return reply(404);
  const day = (days: number) =>
    new Date(createdAt + days * DAY).toLocaleString('en', { day: 'numeric', month: 'long' });
  const time = getFormattedDate({ date: createdAt, format: 'hh:mm A' });
  const step = (status: string, days: number) => ({ status, timestamp: `${day(days)}, ${time}` });
  const isDelivered = shipment.at(-1) !== 'canceled' && Date.now() > createdAt + DELIVERY_DAYS * DAY;
  return {
    status_history: [...shipment.map(step), ...(isDelivered ? [step('complete', DELIVERY_DAYS)] : [])],
    delivery_timeline: day(DELIVERY_DAYS),
    track_data: 'https://courier.example/track/T-4471',
    data: { tracks: [{ track_number: 'T-4471-PUNE' }] },
  };
});

on('getOrderHistoryTags', 'GET', () => ({
  categoryMaster: Object.entries({
    ALL: 'All',
    VOUCHER: 'Gift Cards',
    PHYSICAL_GOODS: 'Shop',
    HOME_SERVICES: 'Home Services',
    SUBSCRIPTION: 'Subscriptions',
  }).map(([code, title]) => ({ code, metadata: { title } })),
}));

on<{ orderNo: string }>('generateRentReceipt', 'POST', ({ person, body, headers }) =>
  findOrder(person, body.orderNo) || hasRentReceipt(person, body.orderNo)
    ? { url: `http://${headers.get('host') ?? 'localhost:8081'}/sandbox/receipts/${body.orderNo}` }
    : reply(400, { message: 'There is no such order' }),
);

on('redeemProduct', 'POST', ({ person, query }) => {
  const order = everyOrder(person).find(({ subOrderId }) => subOrderId === query.get('subOrderId'));
  if (!order?.voucher) return reply(404);
  if (query.get('flag') === 'true') redeemed(person).add(order.orderNo);
  return {};
});
