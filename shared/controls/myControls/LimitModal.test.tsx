/*
 * Tests the limit sheet with sandbox data. Each test signs in, loads the limits and opens the
 * sheet through the `useCardControls` store before it renders `LimitModal`. It then types or
 * presses as a customer would and checks the screen, the store or the recorded requests.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { limitsOf } from '../../../sandbox/records/cardControl';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { limits } from '../cardQueries';
import { channelOf } from '../channels';
import { useCardControls } from '../useCardControls';
import { LimitModal } from './LimitModal';

test('if a payment channel’s limit is higher than the per transaction limit, a note says that the lower limit applies', async () => {
  // The sandbox record changes before `fetch`, so the sheet compares with a limit of 40,000.
  limitsOf(await signInAs('asha')).amountLimit = 40_000;
  await limits.fetch();
  useCardControls.getState().openLimit({ channel: channelOf('Ecom'), domain: 'domestic' });
  useCardControls.getState().changeSetLimitAmount('40000');
  render(<LimitModal />);
  const note = 'Payments above your per transaction limit of ₹ 40,000 will still be declined.';
  expect(screen.queryByText(note)).toBeNull();
  // 40,000 equals the limit and shows no note, while 40,001 is the first amount above it.
  fireEvent.changeText(screen.getByDisplayValue('40000'), '40001');
  await screen.findByText(note);
});

test('a card limit that couldn’t be saved can be saved again without changing the amount', async () => {
  await signInAs('asha');
  await limits.fetch();
  useCardControls.getState().openLimit({});
  useCardControls.getState().changeSetLimitAmount('45000');
  render(<LimitModal />);
  // Only the first save gets the 409. The second press sends the unchanged 45000 again.
  mockNextResponse({ key: 'velocityPutListV2', status: 409 });
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await screen.findByText('Something went wrong. Please try again.');
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(useCardControls.getState().limitSheet).toBeNull());
  expect(requests('velocityPutListV2')).toHaveLength(2);
});
