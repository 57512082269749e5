/*
 * Renders the refund page against mocked backend responses and checks the rows, the pages that
 * open instead, and the retry after a response without a status. `open` passes the names of the
 * two pages that can replace the refund page, and the tests then look for such a name as text on
 * the screen. The last test needs no page, because it checks the badge texts directly.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { depositTexts } from '../../../shared/fd/FdStatus';
import { renderScreen } from '../../../ui/testing/renderScreen';
import RefundDetails from './RefundDetails';

/**
 * `Date` counts months from 0, so 8 is September. Noon keeps the day at the 4th even if the date
 * is formatted in a time zone a few hours away.
 */
const refund = {
  status: 'SUCCESS',
  txnId: 'fd-1',
  amount: '20000.00',
  capturedAt: +new Date(2023, 8, 4, 12),
};
const open = (orderId?: string) => renderScreen(RefundDetails, { orderId }, ['RefundPending', 'ErrorScreen']);

test('an FD refund shows its date and the bank’s reference number', async () => {
  await signInAs('uma');
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body: refund });
  // The space, "&" and "=" in this id would split or change the query if it weren't encoded. The
  // whole id must arrive as one parameter.
  open('fd 1&x=2');
  await screen.findByText('4th Sep 2023');
  screen.getByText('Under Process');
  expect(requests('fdRefundDetails')[0].query).toEqual({ orderId: 'fd 1&x=2' });
  screen.unmount();

  // An empty amount counts as missing, so its row shows "-".
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body: { ...refund, utr: 'SIBN0001', amount: '' } });
  open('fd-1');
  await screen.findByText('SIBN0001');
  screen.getByText('-');
  screen.unmount();

  // The backend may also send the reference number as a number, which must appear with all its
  // digits.
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body: { ...refund, utr: 406512345678 } });
  open('fd-1');
  await screen.findByText('406512345678');
});

// The third case has the status "SUCCESS" but no date, which isn't enough to show a refund.
test.each([
  [{ status: 'PENDING' }, 'RefundPending'],
  [{ status: 'FAILED' }, 'RefundPending'],
  [{ ...refund, capturedAt: undefined }, 'ErrorScreen'],
  [{ ...refund, status: 'LOST' }, 'ErrorScreen'],
])('if the response about an FD refund is %j, the page %s opens', async (body, route) => {
  await signInAs('uma');
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body });
  open('fd-1');
  await screen.findByText(route);
});

test('if the details of an FD refund can’t be loaded, the customer can try again', async () => {
  await signInAs('uma');
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body: {} });
  mockNextResponse({ key: 'fdRefundDetails', status: 200, body: refund });
  open('fd-1');
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('4th Sep 2023');
  screen.unmount();

  // Without an order id, no request is sent. The count therefore stays at 2: the first attempt and
  // the retry above.
  open();
  await screen.findByText('ErrorScreen');
  expect(requests('fdRefundDetails')).toHaveLength(2);
});

test('an FD with a pending refund or an unknown status isn’t labelled as active', () => {
  // "toString" is a property that plain objects inherit, so a careless lookup by status would find
  // a function instead of falling back to "Checking status".
  const badges = ['REFUND_IN_PROGRESS', 'toString', 'FAILED', null].map(
    (status) => depositTexts(status).badge,
  );
  expect(badges).toEqual(['Refund on its way', 'Checking status', 'Failed', 'Active']);
});
