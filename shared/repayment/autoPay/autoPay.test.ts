/*
 * Checks AutoPay from setting up a mandate to wording the next debit. The tests that need a
 * backend sign in a sandbox customer first, queue a faulty or special answer with
 * `mockNextResponse` where they need one, and then call the app's own functions. Their results
 * show up in the sandbox's record of the customer, in the data of `autoPayStatus`, or in both. The
 * tables for `getTheDate` and the credit limit sign nobody in: they pass plain objects or set
 * global values directly.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { pauseOrResume } from '../../../features/repayment/autoPay/mandateChanges';
import { registerMandate } from '../../../features/repayment/autoPay/registerMandate';
import { upiSdk } from '../../../platform/upiSdk';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import type { BilledSummary } from '../../cardBill/lastBill';
import { QuorvelUPISDK } from '../../paymentSdk/QuorvelUPISDK';
import { AutoPayMethodConfig } from './AutoPayMethodConfig';
import { autoPayStatus } from './autoPayStatus';
import { getTheDate } from './getTheDate';
import type { Mandate } from './Mandate';
import { openAutoPay, useMandateStatus } from './openAutoPay';

/**
 * `as const` keeps 'MAD' a literal type, because `DebitType` doesn't accept a plain string.
 */
const choice = { method: 'NETBANKING', debitType: 'MAD', debitDay: 5 } as const;

beforeEach(() => new QuorvelUPISDK().terminate());
// Removes the spy on `upiSdk.process`, so that calls counted in one row can't reach the next.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['NETBANKING', { bankName: 'Harbour Bank' }],
  ['UPI', { vpa: 'asha@qv' }],
] as const)(
  'a new AutoPay mandate by %s has the options that the customer has selected',
  async (method, account) => {
    const asha = await signInAs('asha');
    expect(await registerMandate({ ...choice, method })).toBe('registered');
    expect(asha.billMandate).toMatchObject({ status: 'ACTIVE', debit_type: 'MAD', debitDay: 5, ...account });
    // `toMatchObject` also compares the length of an array, so this fails if registering leaves
    // the query with no mandate or with two.
    expect(await autoPayStatus.ensureData()).toMatchObject([
      { cardholderRepaymentMandate: { status: 'ACTIVE' } },
    ]);
  },
);

// The second row matters because its HTTP status alone looks like success: only the body says that
// the options were refused.
test.each([
  ['an error', { status: 500 }],
  ['status 200 with "status": false', { status: 200, body: { status: false } }],
])(
  'if the backend returns %s for the customer’s AutoPay options, the bank’s page for approving AutoPay doesn’t open',
  async (_, answer) => {
    await signInAs('asha');
    // The spy still calls the real `process`. It only records whether the bank's page was
    // requested.
    const process = jest.spyOn(upiSdk, 'process');
    mockNextResponse({ key: 'autoPayCnfmAutoDebitDetails', ...answer });
    expect(await registerMandate(choice)).toBeUndefined();
    // The undefined result alone wouldn't prove this, because a bank page could have opened before
    // registration stopped.
    expect(process).not.toHaveBeenCalled();
  },
);

// A lost connection gives "open" rather than "refused", because the customer's phone can't tell
// how the bank decided.
test.each([
  ['Fail at the bank', 'refused'],
  ['Lose the connection', 'open'],
  ['Cancel', 'cancelled'],
])(
  'if the customer presses "%s" on the bank’s page, `registerMandate` returns "%s"',
  async (pressed, registration) => {
    await signInAs('asha');
    phone.sdkChoices = [pressed];
    expect(await registerMandate(choice)).toBe(registration);
  },
);

test('if the response to pausing AutoPay is lost, the app still finds out that AutoPay is paused', async () => {
  await signInAs('mohan');
  // The default only satisfies the type, in which the mandate is optional. Mohan has a mandate, so
  // the test pauses that one.
  const [{ cardholderRepaymentMandate: mandate = { status: '' } }] = await autoPayStatus.fetch();
  mockNextResponse({ key: 'autoPayPauseResume', isLost: true });
  expect(await pauseOrResume(mandate, 'PAUSE')).toBe(true);
  // The sandbox carries out the pause and loses only the response. The backend and the app's query
  // must therefore agree on PAUSED, although no answer to the pause arrived.
  expect(personNamed('mohan').billMandate?.status).toBe('PAUSED');
  expect(autoPayStatus.getData()?.[0].cardholderRepaymentMandate?.status).toBe('PAUSED');
  // A single request shows that the app learned the result without sending the pause a second
  // time.
  expect(requests('autoPayPauseResume')).toHaveLength(1);
});

test('`autoPayStatus` returns all AutoPay mandates and their debits', async () => {
  await signInAs('asha');
  const debit = (amount: number) => ({ repaymentRequest: { amount, status: 'success' } });
  const mandate = { mandateId: 'm', status: 'FAILURE', debit_type: 'TAD' };
  // The empty entry in the middle has neither a mandate nor a debit. It checks that `entryOf`
  // copes with missing parts and that the entries after it are still read.
  mockNextResponse({
    key: 'autoPayStatus',
    status: 200,
    body: { MANDATE_ENACH_STATUS: [{ ...debit(1), cardholderRepaymentMandate: mandate }, {}, debit(3)] },
  });
  // `mandateOf` has turned "FAILURE" into "FAILED". The empty entry keeps its place, so the list
  // still has three items and the debit of 3 stays last.
  expect(await autoPayStatus.fetch()).toMatchObject([
    { cardholderRepaymentMandate: { status: 'FAILED', debit_type: 'TAD' }, repaymentRequest: { amount: 1 } },
    {},
    { repaymentRequest: { amount: 3 } },
  ]);
  // Without `MANDATE_ENACH_STATUS`, `entriesValidator` returns an empty list instead of throwing,
  // so a customer without a mandate doesn't see an error.
  mockNextResponse({ key: 'autoPayStatus', status: 200, body: {} });
  expect(await autoPayStatus.refetch()).toEqual([]);
});

test('if the AutoPay mandates couldn’t be loaded, pressing AutoPay loads them again', async () => {
  await signInAs('mohan');
  mockNextResponse({ key: 'autoPayStatus', status: 500 });
  // The fetch rejects because of the status 500. The rejection is swallowed here, since the test
  // needs only the failed state that it leaves in the query.
  await autoPayStatus.fetch().catch(() => {});
  const { result } = renderHook(useMandateStatus);
  expect(result.current).toBe('unread');
  // For "unread", `openAutoPay` refetches instead of navigating. The queued error is used up by
  // now, so this request gets Mohan's real mandate.
  openAutoPay({ navigate: jest.fn() }, result.current);
  // `openAutoPay` doesn't return the refetch's promise, so the test has to wait until the hook
  // shows the new status.
  await waitFor(() => expect(result.current).toBe('active'));
});

type Changes = Partial<Mandate & { due: string }>;
// Each row holds a name, changes to the mandate, changes to the bill and the expected text. `due`
// moves the whole schedule: the first debit comes 2 days later and the retry 5 days later. Due on
// 1 June, for example, means a debit on 3 June and a retry on 6 June, so on 5 June a failed debit
// still has its retry ahead. Due on 30 May puts the retry on 4 June, which is over, and the text
// is empty.
test.each<[string, Changes, Partial<BilledSummary>, string]>([
  ['for the total amount due', {}, {}, 'Total Due of ₹1200.5 will be deducted on 07 Jun 25'],
  [
    'for the minimum amount due',
    { debit_type: 'MAD' },
    {},
    'Minimum Due of ₹40.3 will be deducted on 07 Jun 25',
  ],
  ['for a minimum amount due that is already paid', { debit_type: 'MAD' }, { repayments: 60.5 }, ''],
  ['with an unknown debit type', { debit_type: 'HALF' }, {}, 'Your bill will be deducted on 07 Jun 25'],
  ['that is paused', { status: 'PAUSED' }, {}, ''],
  [
    'that ends before the debit',
    { end_date: '2025-06-06' },
    {},
    'Your Auto-Pay ends before it can pay this bill. Please pay this bill yourself.',
  ],
  [
    'that ends on the day of the debit',
    { end_date: '2025-06-07' },
    {},
    'Total Due of ₹1200.5 will be deducted on 07 Jun 25',
  ],
  [
    'with a limit that equals the bill',
    { max_amount: 1200.5 },
    {},
    'Total Due of ₹1200.5 will be deducted on 07 Jun 25',
  ],
  [
    'with a limit below the bill',
    { max_amount: 1200 },
    {},
    'Your bill is above your Auto-Pay limit of ₹ 1,200.00. Please pay it yourself.',
  ],
  [
    'whose debit has failed because of its limit',
    { max_amount: 1200, due: '2025-06-01', status: 'FAILED' },
    {},
    'Your bill is above your Auto-Pay limit of ₹ 1,200.00. Please pay it yourself.',
  ],
  [
    'for a minimum amount due within its limit',
    { max_amount: 1200, debit_type: 'MAD' },
    {},
    'Minimum Due of ₹40.3 will be deducted on 07 Jun 25',
  ],
  [
    'by UPI, which ignores the limit',
    { max_amount: 1200, vpa: 'asha@qv' },
    {},
    'Total Due of ₹1200.5 will be deducted on 07 Jun 25',
  ],
  ['for an overdue bill', {}, { statementState: 'OVERDUE' }, ''],
  ['whose debit has succeeded', { due: '2025-06-01' }, {}, ''],
  [
    'whose debit has failed',
    { due: '2025-06-01', status: 'FAILED' },
    {},
    'Auto-debit was unsuccessful on 03 Jun 25.\nTotal Due of ₹1200.5 will be deducted on 06 Jun 25.',
  ],
  [
    'that ends today, when its failed debit is retried',
    { due: '2025-05-31', status: 'FAILED', end_date: '2025-06-05' },
    {},
    'Auto-debit was unsuccessful on 02 Jun 25.\nTotal Due of ₹1200.5 will be deducted on 05 Jun 25.',
  ],
  [
    'that ends today, before its failed debit is retried',
    { due: '2025-06-01', status: 'FAILED', end_date: '2025-06-05' },
    {},
    '',
  ],
  ['whose retry has failed too', { due: '2025-05-30', status: 'FAILED' }, {}, ''],
  ['without a valid due date', { due: 'soon' }, {}, ''],
])(
  'for an AutoPay mandate %s, the app says what will be debited next, if anything',
  (_, { due = '2025-06-05', ...mandate }, changes, text) => {
    // Today is 5 June 2025, because `Date` counts months from 0. The rows rely on it: with the
    // default due date the debit on 7 June is still to come, and a due date of 31 May puts the
    // retry on today itself.
    jest.useFakeTimers({ now: new Date(2025, 5, 5, 12) });
    // The row's mandate fields are spread last, so they replace the defaults. `due` is taken out
    // beforehand because it belongs to the run dates, not to the mandate.
    const entry = {
      autopayRunDate: { billing_dueDate: due, billRunDate: 2, billRunRetryDate: 5 },
      cardholderRepaymentMandate: { status: 'ACTIVE', debit_type: 'TAD', end_date: '2026-01-02', ...mandate },
    };
    // The minimum still due is 60.5 - 20.2 = 40.3. A row with repayments of 60.5 brings it to 0,
    // and then nothing is left to debit. The total is 1200.5, so a limit of 1200 is exceeded but
    // one of 1200.5 isn't.
    const bill = {
      statementState: 'GENERATED',
      remainingDue: 1200.5,
      mad: 60.5,
      repayments: 20.2,
      ...changes,
    };
    expect(getTheDate(entry, bill).text).toBe(text);
    // `restoreAllMocks` doesn't undo fake timers, so the real clock is switched back on here for
    // the tests that wait.
    jest.useRealTimers();
  },
);

// The limit is inclusive, whatever the method's name suggests: 100000 is covered and 100001 isn't.
// Without UPI among the methods, even a limit of 100 gives false.
test.each([
  [['UPI'], 100000, true],
  [['UPI'], 100001, false],
  [['NETBANKING'], 100, false],
])(
  'AutoPay by UPI covers the whole bill only up to a credit limit of ₹ 1,00,000 (methods: %p, credit limit: %d, covered: %p)',
  (autopayMethods, limit, isCovered) => {
    remoteConfigValues.repaymentConfig = { autopayMethods, upiAutoPayLimit: 100000 };
    GLOBAL_DATA.cardLimit[0] = limit;
    expect(AutoPayMethodConfig.isCreditLimitLessThanLac()).toBe(isCovered);
    // The configuration is global, so it is emptied again to keep these methods out of later
    // tests.
    remoteConfigValues.repaymentConfig = {};
  },
);
