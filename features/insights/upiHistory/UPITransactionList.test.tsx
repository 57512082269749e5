/*
 * Tests the UPI history for two customers without rows at first: one whose UPI status can't be
 * read, and one who hasn't set up UPI. The page must offer a retry only to the first.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { renderScreen } from '../../../ui/testing/renderScreen';
import UPITransactionList from './UPITransactionList';

const failToken = () => mockNextResponse({ key: 'upiSessionToken', status: 500 });

test('if the UPI history can’t be loaded, the page shows a retry button', async () => {
  await signInAs('asha');
  failToken();
  await useUpiManagement.getState().fetchLatestUpiState();
  // The page asks for the status again when it gets the focus, so this second request must fail
  // too. The request after pressing "Try again" succeeds.
  failToken();
  renderScreen(UPITransactionList);
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findAllByText('Ravi Kumar');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a customer who hasn’t set up UPI sees an empty UPI history, not an error', async () => {
  await signInAs('vikram');
  renderScreen(UPITransactionList);
  // The home tab shows "Set up UPI" in this state.
  const known = { upiDashboardUiState: 'HIDDEN', upiButtonAction: { title: 'Set up UPI' } };
  // The button is also missing while the status is still loading, so its absence proves something
  // only once this state is reached.
  await waitFor(() => expect(useUpiManagement.getState()).toMatchObject(known));
  expect(screen.queryByText('Try again')).toBeNull();
});
