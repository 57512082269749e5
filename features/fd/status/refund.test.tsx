import { fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { depositTexts } from '../../../shared/fd/FdStatus';
import { renderScreen } from '../../../ui/testing/renderScreen';
import RefundDetails from './RefundDetails';

const refund = {
  status: 'SUCCESS',
  txnId: 'fd-1',
  amount: '20000.00',
  capturedAt: +new Date(2023, 8, 4, 12),
};
const open = (orderId?: string) => renderScreen(RefundDetails, { orderId }, ['RefundPending', 'ErrorScreen']);

test('a refund shows its date, and the bank’s reference number once there is one', async () => {
  await signInAs('uma');
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body: refund });
  open('fd 1&x=2');
  await screen.findByText('4th Sep 2023');
  screen.getByText('Under Process');
  expect(requests('fdRefundDetails')[0].query).toEqual({ orderId: 'fd 1&x=2' });
  screen.unmount();

  mockNextResponse({ key: 'fdRefundDetails', status: 200, body: { ...refund, utr: 'SIBN0001', amount: '' } });
  open('fd-1');
  await screen.findByText('SIBN0001');
  screen.getByText('-');
});

test.each([
  [{ status: 'PENDING' }, 'RefundPending'],
  [{ status: 'FAILED' }, 'RefundPending'],
  [{ ...refund, capturedAt: undefined }, 'ErrorScreen'],
  [{ ...refund, status: 'LOST' }, 'ErrorScreen'],
])('the refund response %j opens %s', async (body, route) => {
  await signInAs('uma');
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body });
  open('fd-1');
  await screen.findByText(route);
});

test('a response without a refund can be loaded again, and without an order id the error page opens', async () => {
  await signInAs('uma');
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body: {} });
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body: refund });
  open('fd-1');
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('4th Sep 2023');
  screen.unmount();

  open();
  await screen.findByText('ErrorScreen');
  expect(requests('fdRefundDetails')).toHaveLength(2);
});

test('pending refunds and unknown statuses aren’t labelled as active', () => {
  const badges = ['REFUND_IN_PROGRESS', 'toString', 'FAILED', null].map(
    (status) => depositTexts(status).badge,
  );
  expect(badges).toEqual(['Refund on its way', 'Checking status', 'Failed', 'Active']);
});
