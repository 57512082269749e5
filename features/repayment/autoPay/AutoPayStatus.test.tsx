/*
 * Checks what the AutoPay status page tells customers about their mandate, and above all whether
 * they have to pay the current bill themselves. Most cases start from a sandbox customer whose
 * record already has the right status; the others change the record or the next response before
 * rendering, because the page reads the data when it opens.
 */
import { screen } from '@testing-library/react-native';
import { daysFromNow } from '../../../sandbox/records/dates';
import { mockNextResponse, resetSandbox, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AutoPayStatus from './AutoPayStatus';

beforeEach(resetSandbox);

test.each([
  ['farida', 'Your Auto-Pay request is with your bank'],
  ['suresh', 'Auto-Pay could not be set up'],
  ['mohan', 'Auto-Pay is set up'],
  // The debit comes after the due date, so the page must say that the customer doesn't have to pay this bill.
  ['mohan', /^Your bill is due on .* Auto-Pay will pay this bill on /],
  // A link can also open this page for customers without a mandate, or with a mandate that they can manage.
  ['asha', 'AutoPayDetails'],
  ['anita', 'AutoPayDetails'],
])('for the test customer %s, the AutoPay status page shows "%s"', async (name, text) => {
  await signInAs(name);
  renderScreen(AutoPayStatus, undefined, ['AutoPayDetails']);
  await screen.findByText(text);
});

test('the AutoPay status page says that a request in progress is with the bank', async () => {
  await signInAs('farida');
  const mandate = { cardholderRepaymentMandate: { status: 'INPROGRESS' } };
  // Same expected text as for farida's own record, but with this status spelled out in the
  // response.
  mockNextResponse({ key: 'autoPayStatus', status: 200, body: { MANDATE_ENACH_STATUS: [mandate] } });
  renderScreen(AutoPayStatus, undefined, ['AutoPayDetails']);
  await screen.findByText('Your Auto-Pay request is with your bank');
});

test('until AutoPay is active, the AutoPay status page asks the customer to pay the bill themselves', async () => {
  await signInAs('asha');
  // The status can't be loaded, so the page has just the `dataStatus` it was opened with. A
  // finished setup alone must not be presented as an active mandate.
  mockNextResponse({ key: 'autoPayStatus', status: 500 });
  renderScreen(AutoPayStatus, { dataStatus: 'SETUP_DONE' });
  await screen.findByText('Please pay your bill yourself until Auto-Pay is active.');
});

test('if AutoPay pays only the minimum amount due, the AutoPay status page says so', async () => {
  const { billMandate } = await signInAs('mohan');
  // Has to happen before the page is rendered. The empty object merely satisfies the type check:
  // without a mandate nothing would change, and the expected text wouldn't appear.
  Object.assign(billMandate ?? {}, { debit_type: 'MAD' });
  renderScreen(AutoPayStatus);
  await screen.findByText(/Auto-Pay will pay only the minimum amount due\./);
});

test('while a failed AutoPay debit is retried, the customer can’t set up AutoPay again', async () => {
  const { bill } = await signInAs('suresh');
  // Moves the due date to four days ago, so that the failed debit is one that is still being
  // retried.
  bill.dueDate = daysFromNow(-4);
  renderScreen(AutoPayStatus);
  await screen.findByText(/^Auto-debit was unsuccessful on/);
  // Comes after the wait for the text. Checked earlier, it would also pass on a page that hasn't
  // finished loading.
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test.each(['TAD', 'MAD'])(
  'if the bank will refuse the debit because of the AutoPay limit, the AutoPay status page asks the customer to pay the bill themselves (%s)',
  async (debit_type) => {
    const { billMandate } = await signInAs('mohan');
    // A limit of 100 is below what the bill needs with either debit type, so the page must give
    // the same warning in both cases.
    Object.assign(billMandate ?? {}, { debit_type, max_amount: 100 });
    renderScreen(AutoPayStatus);
    await screen.findByText('Your bill is above your Auto-Pay limit of ₹ 100.00. Please pay it yourself.');
  },
);
