/*
 * Checks that the customer pays the right bill: late responses must not replace a newer choice,
 * amounts of zero follow the amount rule, and past bills lead to the matching page. The tests
 * drive the real store and `fetchBill` against mocked responses, and a fake `navigation` records
 * which page would open. The last tests cover the form check and the biller search, which need no
 * navigation.
 */
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { recentBills } from '../../../shared/bills/pastBills';
import { payAgain } from '../past/payAgain';
import { useRechargePlansStore } from '../recharge/useRechargePlansStore';
import { billersOf, findBillers } from './billers';
import { fetchBill, toPayment } from './fetchBill';
import { isComplete } from './inputRules';
import { startBill, useBBPSStore } from './useBBPSStore';

const city = { billerId: 'bl-city', billerName: 'City Power' };
const hill = { billerId: 'bl-hill', billerName: 'Hill Power' };
const billPayload = { 'Consumer Number': '123456789012' };
const navigation = { navigate: jest.fn() };
/**
 * Reads the store at each call, so it gives the current bill, or undefined if none is stored.
 */
const bill = () => useBBPSStore.getState().billFetchData?.billFetchInfo;

beforeEach(async () => {
  // The `navigation` mock is shared by all tests, so calls from an earlier test must be removed.
  navigation.navigate.mockClear();
  await signInAs('asha');
});

test('if the customer selects another biller while the first biller’s bill is loading, only the second bill is shown', async () => {
  mockNextResponse({ key: 'fetchBill', delayMs: 60 });
  startBill({ subCategory: 'ELECTRICITY', customerDataPayload: city, billPayload });
  // Not awaited on purpose. `fetchBill` reads the biller synchronously before its first `await`,
  // so it has already taken City Power when the next line selects Hill Power. Both bills share one
  // `billPayload` object, so the changed biller alone makes this call return "left".
  const late = fetchBill();
  startBill({ subCategory: 'ELECTRICITY', customerDataPayload: hill, billPayload });
  expect(await fetchBill()).toBe('due');
  // Must come after the second fetch has finished, because `toPayment` remembers the bill that is
  // stored at this moment.
  const lead = toPayment(navigation);
  expect(await late).toBe('left');
  expect(bill()).toMatchObject({ billerId: 'bl-hill', amount: '250.00' });

  // `lead` belongs to an earlier bill, so it must not open the payment page any more.
  startBill();
  lead();
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('if the customer changes the consumer number while a bill is loading, the bill of the old number isn’t shown', async () => {
  startBill({ subCategory: 'ELECTRICITY', customerDataPayload: city, billPayload });
  const asked = fetchBill();
  // A new object is enough to make the pending request outdated, because `fetchBill` compares
  // references and not the digits. The old bill was already set to null when the request started,
  // so none is left.
  useBBPSStore.setState({ billPayload: { 'Consumer Number': '999' } });
  expect(await asked).toBe('left');
  expect(bill()).toBeUndefined();
});

test.each([
  ['0.00', 'EXACT', 'nothingDue'],
  [0, 'EXACT_AND_BELOW', 'nothingDue'],
  // Nothing is due, but the customer can pay in advance and types the amount.
  ['0.00', 'EXACT_AND_ABOVE', 'due'],
  ['none', 'EXACT', 'unreadable'],
])(
  'a fetched bill with the amount %j and the amount rule "%s" gets the status "%s"',
  async (amount, amountExactness, what) => {
    startBill({ subCategory: 'ELECTRICITY', customerDataPayload: city, billPayload });
    mockNextResponse({ key: 'fetchBill', status: 200, body: { billFetchInfo: { amount }, amountExactness } });
    // For "none", no amount can be read, so the validator throws and `fetchBill` passes the error
    // on. The `catch` turns it into a value that the table can compare.
    expect(await fetchBill().catch(() => 'unreadable')).toBe(what);
  },
);

test('pressing an earlier bill opens the page to pay the same biller again', async () => {
  const past = await recentBills(undefined).ensureData();
  const again = async (name: string) => {
    const found = past.find(({ billerName }) => billerName === name);
    if (!found) throw new Error(`No past bill of ${name}`);
    (await payAgain(found, navigation))?.();
    // Returns the page of the latest recorded call. If nothing was opened, this would still be the
    // page of an earlier bill, so the mock is cleared before each check that expects undefined.
    return navigation.navigate.mock.calls.at(-1)?.[0];
  };
  expect(await again('City Power')).toBe('BBPSPayment');
  expect(bill()?.amount).toBe('1499.00');
  expect(await again('Roof TV')).toBe('BBPSPlans');
  expect(await again('Toll Bank')).toBe('BBPSPayment');
  // The limits belong to the stored bill itself. `billValidator` sets neither of them, while
  // `ownAmount` copies both.
  expect(useBBPSStore.getState()).toMatchObject({
    billPayload: { 'Vehicle Number': 'MH12AB1234' },
    billFetchData: { minAmount: 100, maxAmount: 10000 },
  });
  expect(await again('Jio Prepaid')).toBe('SelectPlans');
  expect(useRechargePlansStore.getState().operatorData?.mobileNumber).toBe('9876543210');

  // Nothing is due, so the payment page doesn't open and the sheet shows the reason.
  navigation.navigate.mockClear();
  expect(await again('Old Town Gas')).toBeUndefined();
  expect(useBBPSStore.getState()).toMatchObject({
    isAlreadyPaid: true,
    errorMessage: 'You have no bill right now',
  });
  // The message of the previous biller is cleared.
  await again('City Power');
  expect(useBBPSStore.getState().isAlreadyPaid).toBe(false);

  const say = jest.spyOn(toast, 'show').mockReturnValue();
  mockNextResponse({ key: 'fetchBill', status: 400, body: { message: 'Consumer not found' } });
  navigation.navigate.mockClear();
  expect(await again('City Power')).toBeUndefined();
  expect(say).toHaveBeenLastCalledWith('Consumer not found', 'short');
  mockNextResponse({ key: 'fetchBill', status: 0 });
  // Here the biller sent no message to show. The customer lands on the form with the biller still
  // selected and the account details empty.
  expect(await again('City Power')).toBe('BBPSForm');
  expect(useBBPSStore.getState()).toMatchObject({
    customerDataPayload: { billerId: 'bl-city' },
    billPayload: {},
  });
});

const text = { paramName: 'A', minLength: 0 };
const phoneNumber = { paramName: 'A', minLength: 10, regex: '^[0-9]{10}$' };
const dropdown = { paramName: 'A', minLength: 0, values: ['A', ' B'] };
// An untouched field is missing from `given` and counts as incomplete, even with a minimum length
// of 0, while an empty text passes. The phone number has 9 characters, below the minimum of 10.
// The broken expression can't be parsed, so any text is accepted. For a dropdown, a present value
// is enough.
test.each([
  ['incomplete', 'an optional field was never changed', text, {}],
  ['complete', 'the text of an optional field was deleted', text, { A: '' }],
  ['incomplete', 'a phone number is too short', phoneNumber, { A: '987654321' }],
  ['complete', 'the biller’s regular expression is invalid', { ...text, regex: '^([A-Z' }, { A: 'anything' }],
  ['incomplete', 'no option of a dropdown is selected', dropdown, {}],
  ['complete', 'an option of a dropdown is selected', dropdown, { A: ' B' }],
])(
  '`isComplete` checks the customer’s input in the form for a biller: the form is %s if %s',
  (expected, _, input, given) => {
    expect(isComplete([input], given)).toBe(expected === 'complete');
  },
);

test('the biller search finds names that contain all typed words in any order, without sending a request', async () => {
  const schools = await billersOf('EDUCATION').ensureData();
  // Counted after the billers have loaded, so that only requests caused by the search would change
  // the number.
  const before = requests().length;
  // The text is split into "pune" and "shanti"; the empty pieces from the extra spaces are
  // removed.
  expect(findBillers(schools, '  pune  SHANTI ')).toHaveLength(50);
  // A blank text has no words, so the same array comes back, not a copy.
  expect(findBillers(schools, ' ')).toBe(schools);
  expect(requests()).toHaveLength(before);
});
