import { waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { RepaymentOfferState } from '../../repayment/RepaymentOfferState';
import { getLastBillStatus } from './data/lastBill';
import { useHomeTab } from './data/useHomeTab';
import { onDF, refreshHomeTab } from './useDashboardHome';

const navigation = { navigate: jest.fn() };
const asked = () =>
  requests()
    .map(({ key }) => key)
    .sort();
/** Lets every request that was started be seen. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

async function focusAs(name: string, prepare: () => void): Promise<string[]> {
  await signInAs(name);
  Object.assign(GLOBAL_DATA, { latestCreditOfferData: false, showBalanceEmiBannerDashboardHome: false });
  prepare();
  const before = asked().length;
  onDF(navigation);
  await settle();
  return asked().slice(0, before === 0 ? undefined : asked().length);
}

const flags = {
  none: () => {},
  statement: () => {
    GLOBAL_DATA.callMiniStatementApi[0] = true;
  },
  bill: () => {
    RepaymentOfferState.refreshBalanceApi = true;
  },
  payment: () => {
    flags.statement();
    flags.bill();
  },
  emi: () => {
    GLOBAL_DATA.showBalanceEmiBannerDashboardHome = true;
  },
  offer: () => {
    GLOBAL_DATA.latestCreditOfferData = null;
  },
};

test.each([
  ['asha', 'none', []],
  ['asha', 'statement', ['balanceDetails', 'customerBillLastStatus', 'miniStatement']],
  ['asha', 'bill', ['customerBillLastStatus']],
  ['asha', 'payment', ['balanceDetails', 'customerBillLastStatus', 'miniStatement']],
  ['asha', 'emi', ['getPlanDetailsBalance']],
  ['asha', 'offer', ['getLatestCreditOffer']],
  ['neel', 'bill', []],
  ['neel', 'statement', ['balanceDetails', 'customerBillLastStatus', 'miniStatement']],
] as const)('%s comes back after a change: %s', async (name, flag, keys) => {
  expect(await focusAs(name, flags[flag])).toEqual(keys);
  // Once is enough.
  onDF(navigation);
  await settle();
  expect(asked()).toEqual(keys);
});

test('who uses UPI only is led to that home and loads nothing here', async () => {
  const keys = await focusAs('priya', () => {
    flags.payment();
    GLOBAL_DATA.skipToUpi = 'APPROVED';
  });
  expect(keys).toEqual([]);
  expect(navigation.navigate).toHaveBeenCalledWith('OpenDashboard');
});

test('pulling the page down reads the statement, what is left to spend and the bill', async () => {
  await signInAs('asha');
  refreshHomeTab();
  expect(useHomeTab.getState().refreshing).toBe(true);
  await waitFor(() => expect(useHomeTab.getState().refreshing).toBe(false));
  expect(asked()).toEqual(['balanceDetails', 'customerBillLastStatus', 'miniStatement']);
});

test.each([
  ['an empty offer is asked for again', 200, null],
  ['a refusal isn’t', 500, false],
])('%s', async (_, status, kept) => {
  answerNext({ key: 'getLatestCreditOffer', status, body: {} });
  await focusAs('asha', flags.offer);
  expect(GLOBAL_DATA.latestCreditOfferData).toBe(kept);
});

const settlement = (resultLong: object) =>
  ({ key: 'repaymentSttleSummry', status: 200, body: { resultLong } }) as const;
const late = { everB2: true };

test.each([
  [
    'late',
    {},
    settlement({}),
    ['repaymentOffer'],
    { repaymentEligibility: true, showSttlSummryBanner: false },
  ],
  [
    'long late, nothing settled',
    late,
    settlement({ showSettement: true }),
    ['repaymentOffer', 'repaymentSttleSummry'],
    { repaymentEligibility: true, showSttlSummryBanner: false },
  ],
  [
    'long late, with a settlement',
    late,
    settlement({ settlementId: 'S1', nextDueDate: '2025-04-01', showSettement: true }),
    ['repaymentSttleSummry'],
    { repaymentEligibility: false, showSttlSummryBanner: true },
  ],
  [
    'long late, with a settlement that makes no sense',
    late,
    settlement({ settlementId: 'S1', showSettement: true }),
    ['repaymentSttleSummry'],
    { repaymentEligibility: false, showSttlSummryBanner: false },
  ],
])('a bill that is %s', async (_, bill, answer, keys, shown) => {
  const person = await signInAs('nikhil');
  Object.assign(person.bill, bill);
  answerNext(answer);
  await getLastBillStatus();
  expect(asked()).toEqual(['customerBillLastStatus', ...keys]);
  expect(useHomeTab.getState()).toMatchObject({ ...shown, showBillPlaceholder: false });
});
