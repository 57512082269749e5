import { needed } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { idAt, recordAt, recordsAt, textAt } from '../../core/helpers/lookups';
import { oncePer } from '../../core/helpers/oncePer';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createPages } from '../../core/requests/createPages';
import { createReading } from '../../core/requests/createReading';
import { renew } from '../../core/requests/renew';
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
  const details = { ...recordAt('billHistoryDetails', record), ...recordAt('', record) };
  const [orderNo, billerId] = [idAt('orderNo', details), idAt('billerId', details)];
  const subCategory = textAt('subCategory', details);
  if (!orderNo || !billerId || !subCategory) return [];
  const params = Object.entries(recordAt('customerParams', details) ?? {});
  const customerParams = Object.fromEntries(params.map(([name, value]) => [name, String(value)]));
  return [
    {
      orderNo,
      billerId,
      subCategory,
      billerName: textAt('billerName', details) ?? '',
      itemIconUrl: textAt('itemIconUrl', details),
      customerParams,
      bbpsFlowType: textAt('bbpsFlowType', details),
      tags: textAt('tags', details),
      name: textAt('name', details),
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
      needed(recordsAt('bills', { bills: [], ...needed(recordAt('', answer), 'record') }), 'bills'),
  }).sendRequest();

const readings: ReturnType<typeof recentBills>[] = [];

/** The last few, of one category or of all. */
export const recentBills = oncePer((subCategory?: string) => {
  const size = subCategory ? 3 : 10;
  const reading = createReading({
    request: async () => (await getRecentBills(0, size, subCategory)).flatMap(pastBillOf),
  });
  readings.push(reading);
  return reading;
});

const PAGE = 20;

/** Every one, page by page. */
export const allPastBills = createPages({
  async request(_all: 'all', page) {
    const records = await getRecentBills(page, PAGE);
    // Nobody says how many there are: a page that isn't full is the last.
    return { rows: records.flatMap(pastBillOf), numberOfPages: records.length < PAGE ? page + 1 : page + 2 };
  },
  idOf: ({ orderNo }) => orderNo,
});

/** A bill was paid, or may have been: who has left its payment may look at them already. */
export function renewPastBills(): void {
  allPastBills.markOld();
  renew(readings);
}
