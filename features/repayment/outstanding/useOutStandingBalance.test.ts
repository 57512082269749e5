/*
 * Checks the rows that `useOutStandingBalance` builds for different customers. `account` replaces
 * the next balance response, `breakDown` loads the data and renders the hook, and `rows` reduces
 * the result to titles and amounts.
 */
import { renderHook } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { npaDetails } from '../../../shared/repayment/npaDetails';
import { useOutStandingBalance } from './useOutStandingBalance';

const breakDown = async (name: string, status: string) => {
  await signInAs(name);
  // The data has to be loaded before the hook renders, because only the result at that moment is
  // returned.
  await balances.fetch();
  if (status === 'NPA') await npaDetails.fetch();
  return renderHook(() => useOutStandingBalance(status)).result.current;
};
const rows = ({ breakDown }: ReturnType<typeof useOutStandingBalance>) =>
  breakDown?.breakDownList.map(({ title, amount }) => [title, amount]);
/**
 * `details` is spread last, so it can add fields or override the defaults.
 */
const account = (details = {}) =>
  mockNextResponse({
    key: 'balanceDetails',
    status: 200,
    body: {
      creditLimit: 10000,
      totalBalance: 3000,
      availableBalance: 5000,
      rewardPointsBalance: 1,
      ...details,
    },
  });

test('the amount of unpaid EMIs is calculated from the credit limit, the total spends and the available limit', async () => {
  account();
  // Unpaid EMIs: 10000 - 3000 - 5000 = 2000.
  expect(rows(await breakDown('asha', 'TRANSACTOR'))).toEqual([
    ['Spends Limit', 10000],
    ['Total Spends', 3000],
    ['Unpaid EMIs', 2000],
    ['Available Limit', 5000],
  ]);
});

test('the breakdown of the outstanding amount shows add-on card holders how much of their monthly limit is left', async () => {
  account({ monthlyAmountLimit: 8000 });
  // The monthly limit of 8000 replaces the credit limit of 10000, and 8000 - 3000 = 5000 is left.
  expect(rows(await breakDown('neel', 'TRANSACTOR'))).toEqual([
    ['Spends Limit', 8000],
    ['Total Spends', 3000],
    ['Available Limit', 5000],
  ]);
});

test('for a customer who has stopped paying, the breakdown of the outstanding amount shows the interest', async () => {
  const shown = await breakDown('bilal', 'NPA');
  // 59780 + 1220 = 61000.
  expect(rows(shown)).toEqual([
    ['Billed Outstanding ', 59780],
    ['NPA Interest', 1220],
    ['Total Outstanding', 61000],
  ]);
  expect(shown.totalBalance).toBe(61000);
});
