import { getDefinedKeysFromData } from '../../core/helpers/lookups';
import { createInfiniteQuery } from '../../core/requests/createInfiniteQuery';
import { refetchPastBills } from '../bills/pastBills';
import { getOrderList, type OrderMonth } from './getOrderList';
import type { Order } from './Order';

type Orders = Awaited<ReturnType<typeof getOrderList>>;

/** Removes the gift card codes, so that only the page of an order holds them. */
const withoutCodes = ({ rows, numberOfPages }: Orders) => ({
  rows: rows.map((order): Order => ({ ...order, voucher: undefined })),
  numberOfPages,
});
const idOf = ({ orderNo }: Order) => orderNo;

export interface StoreOrdersQuestion {
  /** Undefined for orders of all categories. */
  category?: string;
  month?: OrderMonth;
}

/** Gift cards, goods and other orders of the store, the newest first. */
export const storeOrders = createInfiniteQuery({
  request: async ({ category, month }: StoreOrdersQuestion, page) => {
    // Goods that are delivered have their own service in the backend.
    const service = category === 'PHYSICAL_GOODS' ? category : 'STORE';
    return withoutCodes(await getOrderList(service, { page, category, month }));
  },
  idOf,
});

/** Orders of bills and recharges, of one kind or of all kinds. */
export const billOrders = createInfiniteQuery({
  request: ({ subCategory, category = 'BBPS' }: { subCategory?: string; category?: string }, page) =>
    getOrderList('BILL', { page, size: 5, subCategory, category }),
  idOf,
});

/** Orders of home-service plans. The newest plan counts as the current one. */
export const planOrders = createInfiniteQuery({
  request: (_all: 'all', page) => getOrderList('FACILITIES', { page }),
  idOf,
});

/** Updates the state of an order in all lists, after the page of the order has fetched it. */
export function showInLists(order: Order): void {
  const now = getDefinedKeysFromData(order, ['tags', 'stage', 'status']);
  for (const list of [storeOrders, billOrders, planOrders])
    list.updateRows((row) => (row.orderNo === order.orderNo ? { ...row, ...now } : row));
}

/** Invalidates all order lists. Call this function after a purchase, payment or refund. */
export function invalidateOrders(): void {
  for (const list of [storeOrders, billOrders, planOrders]) list.invalidate();
  refetchPastBills();
}
