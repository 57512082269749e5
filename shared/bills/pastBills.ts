import { required } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { idAt, objectAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { memoize } from '../../core/helpers/memoize';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createInfiniteQuery } from '../../core/requests/createInfiniteQuery';
import { createQuery } from '../../core/requests/createQuery';
import { refetchQueries } from '../../core/requests/refetchQueries';
import type { Biller, CustomerParams } from './Bill';

/** Paid bill or recharge that the customer can pay again. */
export interface PastBill extends Biller {
  orderNo: string;
  subCategory: string;
  customerParams: CustomerParams;
  /** "PREPAID", "POSTPAID" or "RECHARGE". */
  bbpsFlowType?: string;
  /** Text about the last payment, for example "Paid on 5 Mar". */
  tags?: string;
  /** Name of the person whose bill was paid. */
  name?: string;
  /** Customer number at the biller, for example a phone number. */
  identifier?: string;
}

/**
 * Parses a paid bill. Returns an empty list if the biller is missing, because the customer can't pay such a bill again.
 */
function pastBillOf(record: unknown): PastBill[] {
  const details = { ...objectAt('billHistoryDetails', record), ...objectAt('', record) };
  const [orderNo, billerId] = [idAt('orderNo', details), idAt('billerId', details)];
  const subCategory = stringAt('subCategory', details);
  if (!orderNo || !billerId || !subCategory) return [];
  const params = Object.entries(objectAt('customerParams', details) ?? {});
  const customerParams = Object.fromEntries(params.map(([name, value]) => [name, String(value)]));
  return [
    {
      orderNo,
      billerId,
      subCategory,
      billerName: stringAt('billerName', details) ?? '',
      itemIconUrl: stringAt('itemIconUrl', details),
      customerParams,
      bbpsFlowType: stringAt('bbpsFlowType', details),
      tags: stringAt('tags', details),
      name: stringAt('name', details),
      identifier:
        idAt('mobileNumber', details) ?? idAt('identifier', details) ?? Object.values(customerParams)[0],
    },
  ];
}

const getRecentBills = (page: number, size: number, subCategory?: string) =>
  new APIService(API_URLS.getRecentBills, {
    queryParams: { page, size, ...(subCategory && { subCategory }) },
    service: services.Bill,
    // A response without a list means that no bill has been paid.
    validator: (answer) =>
      required(objectsAt('bills', { bills: [], ...required(objectAt('', answer), 'record') }), 'bills'),
  }).sendRequest();

const queries: ReturnType<typeof recentBills>[] = [];

/** Latest paid bills: 3 of one category, or 10 of all categories. */
export const recentBills = memoize((subCategory?: string) => {
  const size = subCategory ? 3 : 10;
  const query = createQuery({
    request: async () => (await getRecentBills(0, size, subCategory)).flatMap(pastBillOf),
  });
  queries.push(query);
  return query;
});

const PAGE_SIZE = 20;

/** All paid bills, loaded page by page. */
export const allPastBills = createInfiniteQuery({
  async request(_all: 'all', page) {
    const records = await getRecentBills(page, PAGE_SIZE);
    // The backend doesn't send the number of pages, so an incomplete page counts as the last page.
    return {
      rows: records.flatMap(pastBillOf),
      numberOfPages: records.length < PAGE_SIZE ? page + 1 : page + 2,
    };
  },
  idOf: ({ orderNo }) => orderNo,
});

/** Refetches the paid bills after a payment, even if its result is unknown. */
export function refetchPastBills(): void {
  allPastBills.invalidate();
  refetchQueries(queries);
}
