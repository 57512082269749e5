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
  /** "MARCH" */
  api: string;
  year: number;
  /** "Mar 2026" */
  displayMonth: string;
}

/** The six months by which orders can be chosen, the oldest first. */
export const createMonths = (today = dayInIndia()): OrderMonth[] =>
  [5, 4, 3, 2, 1, 0].map((back) => {
    // From the first day on: the 31st of a shorter month is a day of the next.
    const month = new Date(today.getFullYear(), today.getMonth() - back, 1);
    return {
      api: formatDate(month, 'MMMM').toUpperCase(),
      year: month.getFullYear(),
      displayMonth: formatDate(month, 'MMM YYYY'),
    };
  });

interface OrderQuery {
  /** The first is 0. */
  page?: number;
  size?: number;
  month?: OrderMonth;
  category?: string;
  /** Of bills. */
  subCategory?: string;
}

/** One page of what was bought from a service. Records that name no order are left out. */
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

/** Whether the item was ever ordered. A page that can't be read may name it: then it rejects. */
export async function wasOrdered(service: StoreService, itemNo: string): Promise<boolean> {
  // "007" names the same item as 7.
  const number = Number.parseInt(itemNo, 10);
  for (let page = 0; ; page++) {
    const { rows, numberOfPages } = await getOrderList(service, { page });
    if (rows.some((order) => Number.parseInt(order.itemNo ?? '', 10) === number)) return true;
    if (rows.length === 0 || page + 1 === numberOfPages) return false;
  }
}
