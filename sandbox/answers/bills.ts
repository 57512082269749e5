/*
 * Serves bill payments from choosing a biller to listing what was paid. Biller data comes from the
 * shared records, and nothing here books a payment. Instead, the code reads the customer's orders,
 * so that a bill already paid is refused when it is fetched again, and each paid account appears
 * once among the recent bills.
 */
import { formatDate } from '../../core/helpers/dates';
import { numberAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { on, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import { type BillerRecord, billers, billerWith, FEE_TAX } from '../records/billers';
import { merchantKinds } from '../records/merchants';
import type { Person } from '../records/person';
import { everyOrder } from './orderHistory';
import { ordersOf } from './storeOrders';

/**
 * The key is the heading under which the app gets the categories. In capitals, it is also their
 * tag, such as HOME for WATER.
 */
const sections: Readonly<Record<string, readonly [code: string, name: string, icon: string][]>> = {
  Phone: [
    ['MOBILE_PREPAID', 'Prepaid mobile', 'sim-card-blue'],
    ['MOBILE_POSTPAID', 'Postpaid mobile', 'call-blue'],
  ],
  Home: [
    ['ELECTRICITY', 'Electricity', 'flash-on-amber'],
    ['WATER', 'Water', 'water-drop-blue'],
    ['GAS', 'Gas', 'local-fire-department-amber'],
    ['DTH', 'TV', 'tv-blue'],
    ['HOUSING_SOCIETY', 'Housing society', 'home-green'],
  ],
  More: [
    ['EDUCATION', 'School fees', 'school-blue'],
    ['FASTAG', 'FASTag', 'directions-car-green'],
    ['CLUBS_AND_ASSOCIATIONS', 'Clubs', 'star-amber'],
  ],
};

on('getBillSubCategories', 'GET', ({ query, headers }) => {
  // The tagged form is checked first and ignores `category`. It groups the categories by heading,
  // while the BBPS form below flattens the same table into one list.
  if (query.get('tagged') === 'true')
    return Object.fromEntries(
      Object.entries(sections).map(([title, categories]) => [
        title,
        categories.map(([code, name, icon]) => ({
          code,
          name,
          iconUrl: pictureAddress(headers.get('host'), `icons/${icon}`),
          tags: title.toUpperCase(),
        })),
      ]),
    );
  if (query.get('category') === 'SUBSCRIPTION') return { categoryDataResponseList: merchantKinds };
  if (query.get('category') !== 'BBPS') return reply(404);
  const categoryDataResponseList = Object.values(sections)
    .flat()
    .map(([code, name]) => ({ code, name, category: 'BBPS' }));
  return { categoryDataResponseList };
});

const listed = ({ billerId, billerName, icon, operatorCode }: BillerRecord, host: string | null) => ({
  billerId,
  billerName,
  itemIconUrl: icon && pictureAddress(host, icon),
  operatorCode,
});

on('getAllBillerByCategory', 'GET', ({ query, headers }) => ({
  billers: billers
    .filter(({ subCategory }) => subCategory === query.get('subCategory'))
    .map((biller) => listed(biller, headers.get('host'))),
}));

on('getBillerInfo', 'GET', ({ query }) => {
  const biller = billerWith(query.get('billerId'));
  if (!biller) return reply(404);
  const { groups, inputs = [], bbpsFlowType, bounds } = biller;
  // A biller has its inputs either in groups or as a flat list, and `isGrouped` tells which of the
  // two fields is present. The amount limits are left out if the biller has none.
  return {
    isGrouped: groups !== undefined,
    ...(groups ? { customerParamInputGroups: groups } : { billerCustomerParamInputs: inputs }),
    bbpsFlowType,
    ...(bounds && { minAmount: bounds[0], maxAmount: bounds[1] }),
  };
});

on('getBillerPlans', 'GET', ({ query }) => {
  // An unknown biller gives an empty list instead of 404. Plan ids come from the position, so the
  // first plan is p-1, and reordering the plans changes their ids.
  const { billerId, plans = [] } = billerWith(query.get('billerId')) ?? {};
  return {
    billerPlans: plans.map(([name, amountInRupees], index) => ({
      planId: `p-${index + 1}`,
      billerId,
      amountInRupees,
      additionalInfo: { 'Package Name': name },
    })),
  };
});

on<{ billerId: string }>('getBillPlatformFee', 'POST', ({ body }) => {
  const fee = billerWith(body.billerId)?.fee;
  // An empty configuration stands for no fee, and an unknown biller gets the same.
  return { platformFeeConfig: fee ? { fee, gstPercentage: FEE_TAX } : {} };
});

type Params = Readonly<Record<string, string>>;

/**
 * Compares the parameters as JSON text, so they count as the same account only with the same keys
 * in the same order.
 */
const isPaid = (person: Person, billerId: string, params: Params) =>
  ordersOf(person).some(
    ({ way, body }) =>
      way === 'paid' &&
      stringAt('bbps.bill.billerId', body) === billerId &&
      JSON.stringify(objectAt('bbps.bill.customerParams', body)) === JSON.stringify(params),
  );

/** Biller of each postpaid mobile number. All other mobile numbers are prepaid. */
const contracts: Readonly<Record<string, string>> = { '9000000001': 'bl-coast', '9000000002': 'bl-plain' };

on<{ billerId: string; billerCustomerParamInputs: Params }>('fetchBill', 'POST', ({ person, body }) => {
  const { billerId, billerCustomerParamInputs: params } = body;
  const biller = billerWith(billerId);
  // The first parameter serves as the consumer number. A number made up of zeros, such as 000,
  // simulates a consumer that the biller doesn't know.
  const [number = ''] = Object.values(params);
  if (!biller || /^0+$/.test(number)) return reply(400, { message: 'Consumer not found' });
  // A postpaid number must belong to the biller asked: 9000000001 passes with bl-coast and is
  // refused by any other postpaid biller.
  if (biller.subCategory === 'MOBILE_POSTPAID' && contracts[number] !== billerId)
    return reply(400, { message: `${number} is not a number of ${biller.billerName}` });
  if (!biller.due) return { billFetchUnsuccessful: true, errorMessage: 'You have no bill right now' };
  // The number 9000000002 gives the paid result without any order, if its biller has an amount
  // due.
  if (isPaid(person, billerId, params) || number === '9000000002')
    return { billFetchUnsuccessful: true, errorMessage: 'Bill already paid' };
  return {
    billFetchInfo: {
      amount: biller.due,
      billerId,
      billerName: biller.billerName,
      fetchRef: `f-${billerId}-${number}`,
    },
    amountExactness: biller.amountExactness,
    message: biller.billerId === 'bl-city' ? 'Please pay before the due date to avoid a late fee' : undefined,
    dueDate: formatDate(new Date(Date.now() + 5 * 86_400_000), 'DD MMM YYYY'),
    billDate: formatDate(new Date(Date.now() - 9 * 86_400_000), 'DD MMM YYYY'),
    accountHolderName: `${person.firstName} ${person.lastName}`.toUpperCase(),
  };
});

on('getRecentBills', 'GET', ({ person, query, headers }) => {
  const host = headers.get('host');
  const seen = new Set<string>();
  const paid = everyOrder(person).filter(({ service, stage, status, billHistoryDetails = {} }) => {
    const account = JSON.stringify([billHistoryDetails.billerId, billHistoryDetails.customerParams]);
    const subCategory = query.get('subCategory');
    const isWanted =
      service === 'BILL' &&
      stage === 'PURCHASED' &&
      status === 'SUCCESS' &&
      (!subCategory || billHistoryDetails.subCategory === subCategory) &&
      !seen.has(account);
    // Only a kept order marks its account as seen. Otherwise a failed payment would hide a
    // successful one for the same account further down the list.
    if (isWanted) seen.add(account);
    return isWanted;
  });
  // A missing size becomes 0 and falls back to 10.
  const size = numberAt('size', { size: Number(query.get('size')) }) || 10;
  // Pages count from 0, so page 2 with size 10 starts at index 20. A page past the end is empty.
  const start = Number(query.get('page') ?? 0) * size;
  return {
    bills: paid.slice(start, start + size).map(({ orderNo, createdAt, billHistoryDetails = {} }) => {
      const { billerId, customerParams, subCategory, bbpsFlowType, billerName } = billHistoryDetails;
      const icon = billerWith(billerId)?.icon;
      return {
        orderNo,
        subCategory,
        billerId,
        billerName,
        itemIconUrl: icon && pictureAddress(host, icon),
        customerParams,
        bbpsFlowType,
        tags: `Paid on ${formatDate(new Date(createdAt), 'DD MMM')}`,
        billHistoryDetails,
      };
    }),
  };
});
