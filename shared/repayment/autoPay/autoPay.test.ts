import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { pauseOrResume } from '../../../features/repayment/autoPay/mandateChanges';
import { registerMandate } from '../../../features/repayment/autoPay/registerMandate';
import { upiSdk } from '../../../platform/upiSdk';
import { answerNext, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { QuorvelUPISDK } from '../../upi/sdk/QuorvelUPISDK';
import { AutoPayState } from '../AutoPayState';
import { AutoPayMethodConfig } from './AutoPayMethodConfig';
import { autoPayStatus } from './autoPayStatus';
import { getTheDate } from './getTheDate';

const choice = { method: 'NETBANKING', debitType: 'MAD', debitDay: 5 } as const;

beforeEach(() => new QuorvelUPISDK().terminate());
afterEach(() => jest.restoreAllMocks());

test('a mandate debits what was chosen', async () => {
  const asha = await signInAs('asha');
  expect(await registerMandate(choice)).toBe('registered');
  expect(asha.billMandate).toMatchObject({ status: 'ACTIVE', debit_type: 'MAD', debitDay: 5 });
  expect(await autoPayStatus.get()).toMatchObject([{ cardholderRepaymentMandate: { status: 'ACTIVE' } }]);
});

test('the bank’s page opens only once the company has taken the day and the kind of the debit', async () => {
  await signInAs('asha');
  const process = jest.spyOn(upiSdk, 'process');
  answerNext({ key: 'autoPayCnfmAutoDebitDetails', status: 500 });
  expect(await registerMandate(choice)).toBeUndefined();
  expect(process).not.toHaveBeenCalled();
});

test.each([
  ['Fail at the bank', 'refused'],
  ['Lose the connection', 'open'],
  ['Cancel', 'cancelled'],
])('"%s" on the bank’s page means %s', async (pressed, registration) => {
  await signInAs('asha');
  phone.sdkChoices = [pressed];
  expect(await registerMandate(choice)).toBe(registration);
});

test('a pause whose answer is lost holds: the company is asked', async () => {
  await signInAs('mohan');
  const [{ cardholderRepaymentMandate: mandate = { status: '' } }] = await autoPayStatus.read();
  answerNext({ key: 'autoPayPauseResume', isLost: true });
  expect(await pauseOrResume(mandate, 'PAUSE')).toBe(false);
  expect(personNamed('mohan').billMandate?.status).toBe('PAUSED');
  expect(autoPayStatus.known()?.[0].cardholderRepaymentMandate?.status).toBe('PAUSED');
  expect(requests('autoPayPauseResume')).toHaveLength(1);
});

test('the record keeps the debits of all mandates; a refusal is written in one way', async () => {
  await signInAs('asha');
  const debit = (amount: number) => ({ repaymentRequest: { amount, status: 'success' } });
  const mandate = { mandateId: 'm', status: 'FAILURE', debit_type: 'TAD' };
  answerNext({
    key: 'autoPayStatus',
    status: 200,
    body: { MANDATE_ENACH_STATUS: [{ ...debit(1), cardholderRepaymentMandate: mandate }, {}, debit(3)] },
  });
  await autoPayStatus.read();
  expect(AutoPayState).toMatchObject({
    cardholderRepaymentMandate: { status: 'FAILED' },
    repaymentRequest: [{ amount: 1 }, { amount: 3 }],
    debitType: 'TAD',
  });
  answerNext({ key: 'autoPayStatus', status: 200, body: {} });
  await autoPayStatus.readAgain();
  expect(AutoPayState).toMatchObject({ autoPayDetails: null, debitType: 'TAD' });
});

test.each([
  ['2025-06-05', 'GENERATED', 'active', 'Total Due of ₹1200.5 will be deduced on 07 Jun 25'],
  ['2025-06-05', 'OVERDUE', 'active', ''],
  ['2025-06-01', 'PARTIALLY_PAID', 'active', ''],
  [
    '2025-06-01',
    'GENERATED',
    'failed',
    'Auto-debit was unsuccessful on 03 Jun 25.\nTotal Due of ₹1200.5 will be deduced on 06 Jun 25.',
  ],
  ['soon', 'GENERATED', 'active', ''],
])(
  'of a %s bill that is %s and a mandate that is %s it says "%s"',
  (billing_dueDate, state, status, text) => {
    jest.useFakeTimers({ now: new Date(2025, 5, 5, 12) });
    const run = { billing_dueDate, billRunDate: 2, billRunRetryDate: 5 };
    expect(getTheDate(run, state, status, 1200.5).text).toBe(text);
    jest.useRealTimers();
  },
);

test.each([
  [['UPI'], 100000, true],
  [['UPI'], 100001, false],
  [['NETBANKING'], 100, false],
])('with %p on offer UPI covers a whole bill of a limit of %d: %p', (autopayMethods, limit, isCovered) => {
  remoteConfigValues.repaymentConfig = { autopayMethods, upiAutoPayLimit: 100000 };
  GLOBAL_DATA.cardLimit[0] = limit;
  expect(AutoPayMethodConfig.isCreditLimitLessThanLac()).toBe(isCovered);
  remoteConfigValues.repaymentConfig = {};
});
