import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { renderScreen } from '../../../ui/testing/renderScreen';
import UPITransactionList from './UPITransactionList';

const failToken = () => mockNextResponse({ key: 'upiSessionToken', status: 500 });

test('a history that opens after the home has asked for UPI in vain asks again, and says what it couldn’t read', async () => {
  await signInAs('asha');
  failToken();
  await useUpiManagement.getState().fetchLatestUpiState();
  failToken();
  renderScreen(UPITransactionList);
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findAllByText('Ravi Kumar');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a customer without UPI, whose phone was never asked for permissions, reads of no failure', async () => {
  await signInAs('vikram');
  renderScreen(UPITransactionList);
  // The home invites them to the set-up then.
  const known = { upiDashboardUiState: 'HIDDEN', upiButtonAction: { title: 'Set up UPI' } };
  await waitFor(() => expect(useUpiManagement.getState()).toMatchObject(known));
  expect(screen.queryByText('Try again')).toBeNull();
});
