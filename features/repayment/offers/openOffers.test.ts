import { creditBill } from '../../../sandbox/records/bill';
import { mockNextResponse, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { lateBillHelp } from '../../../shared/repayment/lateBillHelp';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { openOffers } from './openOffers';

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

test.each([
  ['no intent at all', [], everyKind],
  ['nothing', null, everyKind],
  ['one that was never made', { status: -1 }, everyKind],
  ['one without a status', { status: null }, everyKind],
  ['an empty one', {}, everyKind],
  ['one that has lapsed', { status: 9, requestData: {} }, everyKind],
])('%s keeps nobody from the offers', async (_, body, kinds) => {
  await signInAs('kunal');
  mockNextResponse({ key: 'getIntent', status: 200, body });
  expect(await openOffers()).toEqual({ is: 'offers', kinds, expanded: kinds[0] });
});

test('an answer that says nothing of it is not "none"', async () => {
  await signInAs('kunal');
  mockNextResponse({ key: 'getIntent', status: 200, body: { message: 'Please try later' } });
  await expect(openOffers()).rejects.toThrow();
});

test('whoever owes the first payment of a conversion is led there, and offered nothing else', async () => {
  await signInAs('kunal');
  mockNextResponse({ key: 'getIntent', status: 200, body: { status: 4, requestData: { amount: 45600 } } });
  expect(await openOffers()).toMatchObject({ is: 'awaiting', intent: { status: 4 } });
  expect(requests('repaymentOffer')).toHaveLength(0);
});

test('while nobody knows what was agreed, EMIs are not offered beside it', async () => {
  await signInAs('kunal');
  mockNextResponse({ key: 'repaymentLatestStage', status: 500 });
  expect(await openOffers()).toMatchObject({ kinds: withoutEmi });
});

test('an offer that lacks its amounts is left out, not the page', async () => {
  await signInAs('nikhil');
  expect(await openOffers()).toMatchObject({ is: 'offers', kinds: ['REPAYMENT_STAB'] });
});

test('none counted is none, whatever is listed', async () => {
  await signInAs('kunal');
  mockNextResponse({
    key: 'repaymentOffer',
    status: 200,
    body: { offers: { SETTLEMENT: { amount: 5 } }, offersCount: 0 },
  });
  expect(await openOffers()).toEqual({ is: 'none' });
});

test('a bill that was paid elsewhere since the sign-in has no offers, and the home tab hears it', async () => {
  const { bill } = await signInAs('kunal');
  expect(await lateBillHelp.ensureData()).toBe('offers');
  creditBill(bill, 48000);
  expect(await openOffers()).toEqual({ is: 'paid' });
  expect(await lateBillHelp.ensureData()).toBe('none');
});

test('the next visit knows what was agreed, and a plan that was paid for runs', async () => {
  await signInAs('shobha');
  expect(await openOffers()).toMatchObject({ expanded: 'MULTISHOT_REPAYMENT_PLAN' });
  expect(RepaymentOfferState.latestStagestate).toMatchObject({ amount: 7280, term: 6 });

  const stage = {
    downPaymentReceived: 1,
    offerKey: 'MULTISHOT_REPAYMENT_PLAN',
    message: 'Thank you',
    'DigitalResponses.data': { monthlyAmount: 7280, selectedTenure: { term: '6' } },
  };
  mockNextResponse({ key: 'repaymentLatestStage', status: 200, body: { data: stage } });
  expect(await openOffers()).toEqual({
    is: 'availed',
    plan: { Tad: 48000, monthlyAmount: 7280, term: 6, Msg: 'Thank you', redirectType: 'availed' },
  });
});
