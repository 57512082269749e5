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

/** A bill or a recharge that was paid, and can be paid again for the same account. */
export interface PastBill extends Biller {
  orderNo: string;
  subCategory: string;
  customerParams: CustomerParams;
  /** A word of `bbpsFlowType`. */
  bbpsFlowType?: string;
  /** "Paid on 5 Mar" */
  tags?: string;
  /** Whose it is. */
  name?: string;
  /** By which the biller knows them. */
  identifier?: string;
}

/** Records without a biller can't be paid again. */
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
    // Without the list there are none.
    validator: (answer) =>
      required(objectsAt('bills', { bills: [], ...required(objectAt('', answer), 'record') }), 'bills'),
  }).sendRequest();

const queries: ReturnType<typeof recentBills>[] = [];

/** The last few, of one category or of all. */
export const recentBills = memoize((subCategory?: string) => {
  const size = subCategory ? 3 : 10;
  const query = createQuery({
    request: async () => (await getRecentBills(0, size, subCategory)).flatMap(pastBillOf),
  });
  queries.push(query);
  return query;
});

const PAGE = 20;

/** Every one, page by page. */
export const allPastBills = createInfiniteQuery({
  async request(_all: 'all', page) {
    const records = await getRecentBills(page, PAGE);
    // Nobody says how many there are: a page that isn't full is the last.
    return { rows: records.flatMap(pastBillOf), numberOfPages: records.length < PAGE ? page + 1 : page + 2 };
  },
  idOf: ({ orderNo }) => orderNo,
});

/** A bill was paid, or may have been: who has left its payment may look at them already. */
export function refetchPastBills(): void {
  allPastBills.invalidate();
  refetchQueries(queries);
}
