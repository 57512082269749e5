/*
 * Tests that pausing and deactivating a mandate report what really happened to it, using the
 * sandbox customer Mohan, who starts with an active mandate.
 */
import { toast } from '../../../platform/toast';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { deactivate, pauseOrResume } from './mandateChanges';

afterEach(() => jest.restoreAllMocks());

async function mohansMandate() {
  const mohan = await signInAs('mohan');
  // Silences the toasts but records them, so that a test can check that none was shown.
  const told = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const mandate = (await autoPayStatus.fetch())[0].cardholderRepaymentMandate;
  // Stops with a clear message if the sandbox data changes, and narrows the type for the tests.
  if (!mandate) throw new Error('Mohan has a mandate');
  return { mohan, mandate, told };
}

test.each([
  ['confirmed', {}, true],
  ['never sent', { status: 0 }, false],
  ['refused', { status: 403 }, false],
])(
  'if the request to pause AutoPay was %s, `pauseOrResume` returns whether AutoPay is paused',
  async (_, answer, isMade) => {
    const { mohan, mandate } = await mohansMandate();
    mockNextResponse({ key: 'autoPayPauseResume', ...answer });
    expect(await pauseOrResume(mandate, 'PAUSE')).toBe(isMade);
    // Compares the returned value with the sandbox's own mandate, so a wrong report of success or
    // failure is noticed.
    expect(mohan.billMandate?.status).toBe(isMade ? 'PAUSED' : 'ACTIVE');
  },
);

test('deactivating an AutoPay mandate twice shows no error', async () => {
  const { mandate, told } = await mohansMandate();
  await deactivate(mandate);
  // The second call must count as a success, because the mandate is already gone.
  expect(await deactivate(mandate)).toBe(true);
  expect(told).not.toHaveBeenCalled();
});
