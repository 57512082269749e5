/*
 * Drives the sheet through account choice, PIN and result against the sandbox, then closes it and
 * checks what is left to announce.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { os } from '../../../platform/os';
import { phone, signInAs } from '../../../sandbox/testing';
import { useCheckBalance } from '../../../shared/upi/useCheckBalance';
import { said } from '../../../ui/testing/said';
import CheckBalanceDrawer from './CheckBalanceDrawer';

test('while the sheet with the balance of a bank account closes, screen readers announce no other balance', async () => {
  os.name = 'ios';
  await signInAs('asha');
  render(<CheckBalanceDrawer />);
  await act(() => useCheckBalance.getState().startProcess());
  phone.sdkChoices = ['Enter the PIN'];
  fireEvent.press(await screen.findByText('Harbour Bank'));
  // The pattern needs a first digit from 1 to 9, so a placeholder of ₹ 0 wouldn't pass as the
  // fetched balance.
  await waitFor(() =>
    expect(said()).toContainEqual(expect.stringMatching(/^Your Available Balance is ₹ [1-9]/)),
  );
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  // Gives the closing sheet time to render again before the check.
  await act(() => sleep(100));
  expect(said()).toEqual([]);
});
