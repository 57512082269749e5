import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/repayment/balances';
import { openPage } from '../../../ui/testing/openPage';
import ConfirmAutoDebitDetails from './ConfirmAutoDebitDetails';

const warning = 'UPI AutoPay Confirmation';

test('a warning that goes on by itself ends where another page opens', async () => {
  await signInAs('asha');
  await balances.read();
  const { navigation } = openPage(ConfirmAutoDebitDetails, undefined, ['VynBot']);
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  await screen.findByText(warning);
  act(() => navigation.push('VynBot'));
  act(() => navigation.pop());
  await screen.findByRole('button', { name: 'Confirm' });
  await waitFor(() => expect(screen.queryByText(warning)).toBeNull());
});
