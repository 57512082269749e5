import { getDefinedKeysFromData } from '../../core/helpers/lookups';
import { createInfiniteQuery } from '../../core/requests/createInfiniteQuery';
import { refetchPastBills } from '../bills/pastBills';
import { getOrderList, type OrderMonth } from './getOrderList';
import type { Order } from './Order';

type Orders = Awaited<ReturnType<typeof getOrderList>>;

/**
 * Removes the gift card codes from a list of orders, so that the app only keeps the codes of gift cards that the
 * customer has opened.
 */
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

/** Purchases in the store, the newest first. Bills and home-service plans have their own lists. */
export const storeOrders = createInfiniteQuery({
  request: async ({ category, month }: StoreOrdersQuestion, page) => {
    // The backend has a separate order list for products that are delivered by courier.
    const service = category === 'PHYSICAL_GOODS' ? category : 'STORE';
    return withoutCodes(await getOrderList(service, { page, category, month }));
  },
  idOf,
});

/** Paid bills and recharges, of one type or of all types. */
export const billOrders = createInfiniteQuery({
  request: ({ subCategory, category = 'BBPS' }: { subCategory?: string; category?: string }, page) =>
    getOrderList('BILL', { page, size: 5, subCategory, category }),
  idOf,
});

/** Home-service plans that the customer has bought, the newest first. */
export const planOrders = createInfiniteQuery({
  request: (_all: 'all', page) => getOrderList('FACILITIES', { page }),
  idOf,
});

/** Updates the status of an order in all order lists, after the page of the order has fetched the new status. */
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
