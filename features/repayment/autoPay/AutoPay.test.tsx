/*
 * Checks that the setup button appears for customers without a running mandate, and that others
 * are sent to the page for their mandate. The tests change the sandbox records or replace the next
 * backend response before they render the page. They cover outdated data, unknown statuses and
 * failed requests, as each of these could otherwise lead to a second mandate.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { billMandate } from '../../../sandbox/records/mandate';
import { mockNextResponse, resetSandbox, signInAs } from '../../../sandbox/testing';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AutoPay from './AutoPay';

beforeEach(resetSandbox);

// Links open this page for customers with a mandate too. With two mandates, each bill would be paid twice.
test.each([
  ['asha', 'Set Up Auto-Pay Now'],
  ['geeta', 'Set Up Auto-Pay Now'],
  ['suresh', 'Set Up Auto-Pay Now'],
  ['mohan', 'AutoPayDetails'],
  ['anita', 'AutoPayDetails'],
  ['farida', 'AutoPayStatus'],
  ['neel', /^Add-on cards have no separate bill/],
])('for the test customer %s, the AutoPay page shows "%s"', async (name, text) => {
  await signInAs(name);
  // The pages named in the third argument appear as their plain name once they are opened, so
  // finding that text proves the redirect.
  renderScreen(AutoPay, undefined, ['AutoPayDetails', 'AutoPayStatus']);
  await screen.findByText(text);
});

test('a customer of the bank ZARA who already has AutoPay sees the AutoPay details instead of the setup page', async () => {
  const { product } = await signInAs('mohan');
  // Gives the session and the sandbox product the same bank code. This has to follow the sign-in,
  // which supplies the product.
  GLOBAL_DATA.bankCode = product.bankCode = 'ZARA';
  renderScreen(AutoPay, undefined, ['AutoPayDetails']);
  await screen.findByText('AutoPayDetails');
});

test.each([
  ['INPROGRESS', 'AutoPayStatus'],
  // This version of the app doesn't know the status.
  ['RENEWED', 'AutoPayDetails'],
])(
  'the AutoPay page doesn’t offer a second mandate if the first mandate has the status "%s", but opens %s',
  async (status, page) => {
    await signInAs('mohan');
    const mandate = { cardholderRepaymentMandate: { status } };
    // Replaces the sandbox answer for mohan, so the status of his own record plays no part in this
    // test.
    mockNextResponse({ key: 'autoPayStatus', status: 200, body: { MANDATE_ENACH_STATUS: [mandate] } });
    renderScreen(AutoPay, undefined, ['AutoPayDetails', 'AutoPayStatus']);
    await screen.findByText(page);
  },
);

test('if the customer has set up AutoPay on another phone, the AutoPay page doesn’t offer the setup again', async () => {
  const asha = await signInAs('asha');
  // Loads the status while asha has no mandate, and adds the mandate to the sandbox afterwards.
  // The page therefore starts with an outdated answer and has to ask the backend again.
  await autoPayStatus.fetch();
  asha.billMandate = billMandate();
  renderScreen(AutoPay, undefined, ['AutoPayDetails']);
  // Runs right after the first render, before a response can arrive: the setup must not appear
  // even briefly on the basis of the old answer.
  expect(screen.queryByText('Set Up Auto-Pay Now')).toBeNull();
  await screen.findByText('AutoPayDetails');
});

// The second case is a successful status whose body has no mandate list. It must count as a failed
// check, not as a customer without a mandate.
test.each([
  [500, {}],
  [200, { message: 'Please try later' }],
])(
  'the AutoPay page doesn’t offer a new mandate if the current mandate can’t be loaded (status %i, body %p)',
  async (status, body) => {
    await signInAs('mohan');
    mockNextResponse({ key: 'autoPayStatus', status, body });
    renderScreen(AutoPay, undefined, ['AutoPayDetails']);
    const retry = await screen.findByRole('button', { name: 'Retry' });
    expect(screen.queryByText('Set Up Auto-Pay Now')).toBeNull();
    fireEvent.press(retry);
    // Pressing the button returns the page to its loading state at once, so no waiting is needed
    // here.
    expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
    // The replaced response is used up by the first request, so the retry finds the mandate in
    // mohan's sandbox record.
    await screen.findByText('AutoPayDetails');
  },
);
