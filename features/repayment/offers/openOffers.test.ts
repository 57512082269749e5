/*
 * Checks which view `openOffers` returns for customers of the sandbox. A test signs in, replaces
 * single backend responses where needed and then calls `openOffers`; the other responses come from
 * the sandbox. Together, the tests reach all five views: none, paid, awaiting, availed and offers.
 */
import { waitFor } from '@testing-library/react-native';
import { creditBill } from '../../../sandbox/records/bill';
import { mockNextResponse, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { lateBillHelp } from '../../../shared/repayment/lateBillHelp';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { openOffers } from './openOffers';

/**
 * The order matters, because `toEqual` compares it and `shownOffers` keeps the backend's order. It
 * differs from the order of the entries in `offerData`.
 */
const everyKind = [
  'MULTISHOT_REPAYMENT_PLAN',
  'EMI',
  'REPAYMENT_STAB',
  'OVERDUE_REACTIVATION',
  'NOIMPACT_REPAYMENT_PLAN',
  'ONESHOT_REPAYMENT_PLAN',
  'SETTLEMENT',
];
const withoutEmi = everyKind.filter((kind) => kind !== 'EMI');

beforeEach(resetSandbox);

// `openOffers` returns "awaiting" for any truthy intent, so each of these bodies has to be read as
// no pending plan.
test.each([
  ['an empty list', [], everyKind],
  ['null', null, everyKind],
  ['a plan that was never started', { status: -1 }, everyKind],
  ['no status', { status: null }, everyKind],
  ['an empty object', {}, everyKind],
  ['an expired plan', { status: 9, requestData: {} }, everyKind],
])(
  'if the customer has no pending EMI plan (response: %s), the app shows all repayment offers for an overdue bill',
  async (_, body, kinds) => {
    await signInAs('kunal');
    mockNextResponse({ key: 'getIntent', status: 200, body });
    expect(await openOffers()).toEqual({ is: 'offers', kinds, expanded: kinds[0] });
  },
);

test('`openOffers` rejects if the response doesn’t contain the status of the customer’s EMI plan', async () => {
  await signInAs('kunal');
  mockNextResponse({ key: 'getIntent', status: 200, body: { message: 'Please try later' } });
  // `openOffers` doesn't catch errors of `balanceEmiIntent.fetch`, so they reach the caller.
  await expect(openOffers()).rejects.toThrow();
});

test('a customer who still has to make the down payment for an EMI plan sees no other repayment offers', async () => {
  await signInAs('kunal');
  mockNextResponse({ key: 'getIntent', status: 200, body: { status: 4, requestData: { amount: 45600 } } });
  expect(await openOffers()).toMatchObject({ is: 'awaiting', intent: { status: 4 } });
  // The pending plan is checked before the bill and the offers are requested, so no request for
  // offers may exist.
  expect(requests('repaymentOffer')).toHaveLength(0);
});

test('if the app can’t check whether the customer has accepted a repayment offer, it doesn’t offer them EMIs for the bill', async () => {
  await signInAs('kunal');
  mockNextResponse({ key: 'repaymentLatestStage', status: 500 });
  expect(await openOffers()).toMatchObject({ kinds: withoutEmi });
});

test('a repayment offer without an amount isn’t shown', async () => {
  await signInAs('nikhil');
  expect(await openOffers()).toMatchObject({ is: 'offers', kinds: ['REPAYMENT_STAB'] });
});

test('no repayment offers are shown if the backend’s `offersCount` is 0', async () => {
  await signInAs('kunal');
  // The settlement has an amount and would be shown, so only the count of 0 can lead to "none".
  mockNextResponse({
    key: 'repaymentOffer',
    status: 200,
    body: { offers: { SETTLEMENT: { amount: 5 } }, offersCount: 0 },
  });
  expect(await openOffers()).toEqual({ is: 'none' });
});

test('if the customer has paid an overdue bill outside the app, the app shows no repayment offers', async () => {
  const { bill } = await signInAs('kunal');
  // Loads the data of the home tab first. Otherwise the last check couldn't show that it changes
  // from "offers" to "none".
  expect(await lateBillHelp.ensureData()).toBe('offers');
  creditBill(bill, 48000);
  // The offers are refetched together with the bill, but the paid bill takes precedence over them.
  expect(await openOffers()).toEqual({ is: 'paid' });
  // The home tab is updated at once.
  await waitFor(() => expect(lateBillHelp.getData()).toBe('none'));
});

test('in the list of repayment offers, the plan that the customer has accepted is already expanded', async () => {
  await signInAs('shobha');
  expect(await openOffers()).toMatchObject({ expanded: 'MULTISHOT_REPAYMENT_PLAN' });
  // The accepted plan is also stored in the shared state, which `openOffers` fills only while the
  // plan isn't active yet.
  expect(RepaymentOfferState.latestStagestate).toMatchObject({ amount: 7280, term: 6 });

  // The dot in "DigitalResponses.data" belongs to the field's name. The term is a string here, but
  // the view has to contain the number 6.
  const stage = {
    downPaymentReceived: 1,
    offerKey: 'MULTISHOT_REPAYMENT_PLAN',
    message: 'Thank you',
    'DigitalResponses.data': { monthlyAmount: 7280, selectedTenure: { term: '6' } },
  };
  mockNextResponse({ key: 'repaymentLatestStage', status: 200, body: { data: stage } });
  // `downPaymentReceived` is 1 now, so the same plan counts as active. `Tad` comes from the bill,
  // not from this response.
  expect(await openOffers()).toEqual({
    is: 'availed',
    plan: { Tad: 48000, monthlyAmount: 7280, term: 6, Msg: 'Thank you', redirectType: 'availed' },
  });
});
