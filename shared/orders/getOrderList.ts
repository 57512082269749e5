import { dataValidator } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { dayInIndia, formatDate } from '../../core/helpers/dates';
import { numberAt, objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import type { QueryParams } from '../../core/requests/UrlHelper';
import { orderOf } from './Order';
import type { StoreService } from './StoreService';

export interface OrderMonth {
  /** Name of the month for the backend: "MARCH". */
  api: string;
  year: number;
  /** Name of the month for the customer: "Mar 2026". */
  displayMonth: string;
}

/** Returns the last six months for the month filter, the oldest first. */
export const createMonths = (today = dayInIndia()): OrderMonth[] =>
  [5, 4, 3, 2, 1, 0].map((back) => {
    // Uses the first day of the month, because "31 February" would become a day in March.
    const month = new Date(today.getFullYear(), today.getMonth() - back, 1);
    return {
      api: formatDate(month, 'MMMM').toUpperCase(),
      year: month.getFullYear(),
      displayMonth: formatDate(month, 'MMM YYYY'),
    };
  });

interface OrderQuery {
  /** Page number, starting at 0. */
  page?: number;
  size?: number;
  month?: OrderMonth;
  category?: string;
  /** Type of bill, such as "MOBILE_PREPAID". */
  subCategory?: string;
}

/** Fetches one page of the customer's orders. Orders without an order number are left out. */
export function getOrderList(
  service: StoreService,
  { page = 0, size = 30, month, category, subCategory }: OrderQuery = {},
) {
  const queryParams: QueryParams = { service, page, size };
  if (month) Object.assign(queryParams, { month: month.api, year: month.year });
  if (subCategory) queryParams.subCategory = subCategory;
  if (category) queryParams.category = category;
  return new APIService(month ? API_URLS.getFilterOrderList : API_URLS.getOrderList, {
    queryParams,
    service: services.VynStore,
    validator: (answer) => ({
      rows: (objectsAt('orderList', dataValidator(answer)) ?? []).flatMap((record) => orderOf(record) ?? []),
      numberOfPages: numberAt('numberOfPages', answer) ?? 0,
    }),
  }).sendRequest();
}

/**
 * Returns true if the customer has ever ordered the item. Rejects if one page of the orders can't be loaded, because
 * the item could be on that page.
 */
export async function wasOrdered(service: StoreService, itemNo: string): Promise<boolean> {
  // Compares numbers, because "007" and "7" are the same item.
  const number = Number.parseInt(itemNo, 10);
  for (let page = 0; ; page++) {
    const { rows, numberOfPages } = await getOrderList(service, { page });
    if (rows.some((order) => Number.parseInt(order.itemNo ?? '', 10) === number)) return true;
    if (rows.length === 0 || page + 1 === numberOfPages) return false;
  }
}
