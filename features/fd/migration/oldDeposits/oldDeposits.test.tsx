/*
 * Checks the refund summary at two levels. The table test calls `datatoMapOf` directly with
 * deposits in different states and compares the displayed strings. The second test renders the
 * whole screen for two sandbox customers, one with an old card and one without, and looks at the
 * requests that were sent.
 */
import { screen } from '@testing-library/react-native';
import { requests, signInAs } from '../../../../sandbox/testing';
import { renderScreen } from '../../../../ui/testing/renderScreen';
import { datatoMapOf } from './datatoMapOf';
import OldFdDetailsScreen from './OldFdDetailsScreen';

/**
 * Drops titles and styles, so the table compares just the values, in the order of the summary
 * rows.
 */
const valuesOf = (rows: readonly { value: string }[]) => rows.map(({ value }) => value);
const refundedOn = { year: 2024, monthValue: 1, dayOfMonth: 1 };

// The amounts 0.1 and 0.2 are chosen because plain floating-point addition gives
// 0.30000000000000004, while the summary has to show ₹ 0.30. The date is on the second deposit, so
// the search has to go past the first.
test.each([
  [
    'refunded',
    [
      { fdClosureMaturityAmount: 1250.5, ccRecoveredAmount: 0.1, fdRefundAmount: 1250.4 },
      { fdClosureMaturityAmount: 100, ccRecoveredAmount: 0.2, fdRefundDate: refundedOn },
    ],
    ['1st Jan 2024', '₹ 1,350.50', '₹ 0.30', '₹ 1,250.40'],
    2,
  ],
  ['closed without a refund date', [{ fdClosureMaturityAmount: 5 }], ['-', '₹ 5.00', '-', '-'], 1],
  ['still being refunded', [{ fdRefundTxnId: 'R1' }], ['In Progress', '-', '-', '-'], 0],
  ['missing', [], ['In Progress', '-', '-', '-'], 0],
])(
  'if the old card’s FDs are %s, the refund summary after the migration shows the known dates and amounts',
  (_, deposits, summary, count) => {
    const { summryData, uiData } = datatoMapOf(deposits);
    expect(valuesOf(summryData)).toEqual(summary);
    expect(uiData).toHaveLength(count);
  },
);

test('the FDs of the customer’s previous card are requested with the previous card’s tenant id and product code', async () => {
  await signInAs('manju');
  renderScreen(OldFdDetailsScreen);
  await screen.findByText('Refund Details');
  expect(screen.getAllByText('Transaction ID')).toHaveLength(2);
  expect(requests('fdDetails')[0].headers).toMatchObject({ 'tenant-id': '4', 'product-code': 'QVO' });
  screen.unmount();

  // The count stays at 1, the request of the first customer, which shows that no details are
  // requested for a customer without an old card.
  await signInAs('asha');
  renderScreen(OldFdDetailsScreen);
  await screen.findByText('You have no FDs linked to an old card');
  expect(requests('fdDetails')).toHaveLength(1);
});
