import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { renderScreen } from '../../../ui/testing/renderScreen';
import UPITransactionList from './UPITransactionList';

const failToken = () => mockNextResponse({ key: 'upiSessionToken', status: 500 });

test('if the home tab couldn’t load the UPI status, the history tries again and shows an error after another failure', async () => {
  await signInAs('asha');
  failToken();
  await useUpiManagement.getState().fetchLatestUpiState();
  failToken();
  renderScreen(UPITransactionList);
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findAllByText('Ravi Kumar');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a customer without UPI who was never asked for permissions sees no error', async () => {
  await signInAs('vikram');
  renderScreen(UPITransactionList);
  // The home tab then invites the customer to set up UPI.
  const known = { upiDashboardUiState: 'HIDDEN', upiButtonAction: { title: 'Set up UPI' } };
  await waitFor(() => expect(useUpiManagement.getState()).toMatchObject(known));
  expect(screen.queryByText('Try again')).toBeNull();
});
