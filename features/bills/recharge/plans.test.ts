/*
 * Tests the recharge store from the start of a recharge to the stored plans or the stored fault,
 * with mocked backend answers. Most tests queue an answer with `mockNextResponse`, call
 * `startRecharge`, wait until loading has ended and then read the store or the recorded requests.
 * The queue must be filled before the start, because `startRecharge` begins its first request at
 * once. The last test covers `checkNumber`, which reads the session data and the family list
 * instead of the store.
 */
import { waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { familyList } from '../../../shared/family/familyList';
import { checkNumber } from './checkNumber';
import {
  correct,
  fetchOperatorAndCircle,
  startRecharge,
  useRechargePlansStore,
} from './useRechargePlansStore';

const navigation = { navigate: jest.fn() };
/**
 * Reads the store again at each call, because a state object that was read earlier doesn't show
 * later changes.
 */
const state = () => useRechargePlansStore.getState();
/**
 * `startRecharge` sets `isLoading` to true before it returns, so this can't succeed early on the
 * state from before the fetch.
 */
const isThere = () => waitFor(() => expect(state().isLoading).toBe(false));

beforeEach(() => signInAs('asha'));

test('if the customer selects another phone number while recharge plans are loading, the page shows the plans for the new number', async () => {
  mockNextResponse({ key: 'getOperatorCircle', delayMs: 60 });
  startRecharge(navigation, { mobileNumber: '9876543211', rechargeUserName: 'Ravi' });
  startRecharge(navigation, { mobileNumber: '9876543210', rechargeUserName: 'Priya' });
  await isThere();
  // The delayed answer for Ravi's number comes after about 60 ms. Waiting 90 ms more lets it
  // arrive, so that the checks below would notice if it replaced Priya's data.
  await new Promise((resolve) => setTimeout(resolve, 90));
  expect(state().operatorData).toMatchObject({
    mobileNumber: '9876543210',
    rechargeUserName: 'Priya',
    operatorCode: 'JIO',
  });
  // There is just one plan request, because the older fetch stops after its operator answer when
  // it sees that a newer fetch has started.
  expect(requests('getMobilePlans').map(({ body }) => body)).toEqual([
    {
      circleId: 'MAH',
      operatorId: 'JIO',
      mobileNo: '9876543210',
      circleName: 'Maharashtra',
      customerNo: expect.any(String),
    },
  ]);
});

test('after the customer has corrected the mobile operator and the telecom circle, the matching recharge plans are fetched', async () => {
  startRecharge(navigation, { mobileNumber: '9111111111' });
  await isThere();
  expect(state()).toMatchObject({ fault: 'OPERATOR_ERROR', isEditingFlowActive: true });
  correct({ billerId: 'bl-vi', operatorName: 'Vi Prepaid', operatorCode: 'VI', itemIconUrl: undefined });
  correct({ circleRefID: 'KAR', circleName: 'Karnataka' });
  // The corrections have set `isEditingFlowActive`, so this call skips the operator request and
  // asks for plans with the corrected values. Its success clears the flag.
  await fetchOperatorAndCircle();
  expect(state()).toMatchObject({
    fault: null,
    isEditingFlowActive: false,
    operatorData: { mobileNumber: '9111111111', billerId: 'bl-vi', operatorCode: 'VI', circleRefID: 'KAR' },
  });
  expect(requests('getOperatorCircle')).toHaveLength(1);
  // The operator of the next number is fetched again.
  startRecharge(navigation, { mobileNumber: '9876543210' });
  await isThere();
  expect(requests('getOperatorCircle')).toHaveLength(2);
});

// Each row holds the request, its answer and the expected fault. An answer without `billerId` or
// with no plans gives the default fault. An `errorMessage` is checked before the plans are read.
test.each([
  ['getOperatorCircle', { errorType: 'BSNL_NOT_SERVICEABLE' }, 'BSNL_NOT_SERVICABLE'],
  ['getOperatorCircle', { operatorName: 'Somebody' }, 'DATA_NOT_AVAILABLE'],
  ['getMobilePlans', { errorMessage: 'Wrong', plans: [{}] }, 'OPERATOR_ERROR'],
  ['getMobilePlans', { plans: [] }, 'DATA_NOT_AVAILABLE'],
])('if the request %s returns %j, the recharge page shows an error', async (key, body, fault) => {
  // With status 200 the request itself succeeds, so the fault comes from the validators.
  mockNextResponse({ key, status: 200, body });
  startRecharge(navigation, { mobileNumber: '9876543210' });
  await isThere();
  expect(state().fault).toBe(fault);
});

test('if the app can’t find the mobile operator of a phone number, it logs the error without the phone number', async () => {
  const report = jest.spyOn(analytics, 'event');
  const body = { operatorName: 'Somebody', subscriber: '9876543210' };
  mockNextResponse({ key: 'getOperatorCircle', status: 200, body });
  startRecharge(navigation, { mobileNumber: '9876543210' });
  await isThere();
  const reports = JSON.stringify(report.mock.calls);
  expect(reports).toContain('"ApiData":"operatorName,subscriber"');
  expect(reports).not.toContain('9876543210');
});

test('the app keeps the id of a recharge plan, because the backend needs the id when the customer orders the plan', async () => {
  // The nesting follows the path `plans[0].plansInfo[0].plans`, which leads to the groups, and
  // each group has its own `plans`. The price changes from '299' to 299 and the validity from 28
  // to '28', while `planId` is copied unchanged.
  const plans = [{ plansInfo: [{ plans: [{ plans: [{ planId: 'P-9', price: '299', validity: 28 }] }] }] }];
  mockNextResponse({ key: 'getMobilePlans', status: 200, body: { plans } });
  startRecharge(navigation, { mobileNumber: '9876543210' });
  await isThere();
  expect(state().plans[0].plans).toMatchObject([{ planId: 'P-9', price: 299, validity: '28' }]);
});

test('the recharge page shows the names of family members with their phone numbers', () => {
  Object.assign(GLOBAL_DATA, { mobileNumber: '9876500001', embosserNameLine1: 'ASHA RAO' });
  const activeRelationships = [{ mobileNo: '9876500007', firstName: 'Arjun' }];
  const labels = () => ['9876500001', '9876500007', '9876500008'].map(checkNumber);
  familyList.setData({ activeRelationships });
  // Without `addOnMembersCount` the count is 0, so Arjun's entry is ignored even though it's in
  // the list.
  expect(labels()).toEqual(['ASHA RAO', '', '']);
  familyList.setData({ activeRelationships, addOnMembersCount: 1 });
  expect(labels()).toEqual(['ASHA RAO', 'Arjun', '']);
});
