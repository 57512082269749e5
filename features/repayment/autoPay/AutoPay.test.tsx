import { fireEvent, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { billMandate } from '../../../sandbox/records/mandate';
import { mockNextResponse, resetSandbox, signInAs } from '../../../sandbox/testing';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AutoPay from './AutoPay';

beforeEach(resetSandbox);

// Any customer can open this page from a link, and two mandates would pay each bill twice.
test.each([
  ['asha', 'Setup Auto-Pay Now'],
  ['geeta', 'Setup Auto-Pay Now'],
  ['suresh', 'Setup Auto-Pay Now'],
  ['mohan', 'AutoPayDetails'],
  ['anita', 'AutoPayDetails'],
  ['farida', 'AutoPayStatus'],
  ['neel', /^Add-on cards have no separate bill/],
])('for %s, the Auto-Pay page shows "%s"', async (name, text) => {
  await signInAs(name);
  renderScreen(AutoPay, undefined, ['AutoPayDetails', 'AutoPayStatus']);
  await screen.findByText(text);
});

test('a mandate for a ZARA card is found like any other mandate', async () => {
  const { product } = await signInAs('mohan');
  GLOBAL_DATA.bankCode = product.bankCode = 'ZARA';
  renderScreen(AutoPay, undefined, ['AutoPayDetails']);
  await screen.findByText('AutoPayDetails');
});

test('a mandate with an unknown status may pay the bills, so the page doesn’t offer another mandate', async () => {
  await signInAs('mohan');
  const mandate = { cardholderRepaymentMandate: { status: 'RENEWED' } };
  mockNextResponse({ key: 'autoPayStatus', status: 200, body: { MANDATE_ENACH_STATUS: [mandate] } });
  renderScreen(AutoPay, undefined, ['AutoPayDetails']);
  await screen.findByText('AutoPayDetails');
});

test('if another phone has set up a mandate meanwhile, the page doesn’t offer another mandate', async () => {
  const asha = await signInAs('asha');
  await autoPayStatus.fetch();
  asha.billMandate = billMandate();
  renderScreen(AutoPay, undefined, ['AutoPayDetails']);
  expect(screen.queryByText('Setup Auto-Pay Now')).toBeNull();
  await screen.findByText('AutoPayDetails');
});

test.each([
  [500, {}],
  [200, { message: 'Please try later' }],
])('if the mandate can’t be loaded, the page doesn’t offer another mandate: %i %p', async (status, body) => {
  await signInAs('mohan');
  mockNextResponse({ key: 'autoPayStatus', status, body });
  renderScreen(AutoPay, undefined, ['AutoPayDetails']);
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByText('Setup Auto-Pay Now')).toBeNull();
  fireEvent.press(retry);
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  await screen.findByText('AutoPayDetails');
});
