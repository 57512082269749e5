import { getDefinedKeysFromData } from '../../core/helpers/lookups';
import { createInfiniteQuery } from '../../core/requests/createInfiniteQuery';
import { refetchPastBills } from '../bills/pastBills';
import { getOrderList, type OrderMonth } from './getOrderList';
import type { Order } from './Order';

type Orders = Awaited<ReturnType<typeof getOrderList>>;

/** The codes of gift cards stay with the page that shows them. */
const withoutCodes = ({ rows, numberOfPages }: Orders) => ({
  rows: rows.map((order): Order => ({ ...order, voucher: undefined })),
  numberOfPages,
});
const idOf = ({ orderNo }: Order) => orderNo;

export interface StoreOrdersQuestion {
  /** None: of all. */
  category?: string;
  month?: OrderMonth;
}

/** Gift cards, goods and whatever else the store sells, the newest first. */
export const storeOrders = createInfiniteQuery({
  request: async ({ category, month }: StoreOrdersQuestion, page) => {
    // The shop that sends things home keeps books of its own.
    const service = category === 'PHYSICAL_GOODS' ? category : 'STORE';
    return withoutCodes(await getOrderList(service, { page, category, month }));
  },
  idOf,
});

/** Bills and recharges, of one kind or of all. */
export const billOrders = createInfiniteQuery({
  request: ({ subCategory, category = 'BBPS' }: { subCategory?: string; category?: string }, page) =>
    getOrderList('BILL', { page, size: 5, subCategory, category }),
  idOf,
});

/** Home-service plans. The newest one counts as the one that runs. */
export const planOrders = createInfiniteQuery({
  request: (_all: 'all', page) => getOrderList('FACILITIES', { page }),
  idOf,
});

/** An order's own page has read it anew: the lists say the same of it. */
export function showInLists(order: Order): void {
  const now = getDefinedKeysFromData(order, ['tags', 'stage', 'status']);
  for (const list of [storeOrders, billOrders, planOrders])
    list.updateRows((row) => (row.orderNo === order.orderNo ? { ...row, ...now } : row));
}

/** Something was bought, paid or given back: a customer who looks at a list next sees it. */
export function invalidateOrders(): void {
  for (const list of [storeOrders, billOrders, planOrders]) list.invalidate();
  refetchPastBills();
}
