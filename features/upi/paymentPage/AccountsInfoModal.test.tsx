/*
 * Renders the sheet without the payment page around it and drives it through the stores
 * `useQuorvelUpi`, `useUpiPayment` and `usePinSet`. One test checks the height of the sheet above
 * an open keyboard, the other checks what is left of a finished setup.
 */
import { act, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { shell } from '../../../platform/shell';
import { signInAs } from '../../../sandbox/testing';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { SCREEN_HEIGHT } from '../../../ui/theme/THEME';
import { usePinSet } from '../setup/usePinSet';
import { AccountsInfoModal } from './AccountsInfoModal';

test('if the customer searches for their bank during a UPI payment, the keyboard doesn’t cover the search', async () => {
  await signInAs('asha');
  // Must be set before the sheet is rendered, because the spy records the listeners that the test
  // calls later.
  const onKeyboard = jest.spyOn(shell, 'onKeyboard');
  renderScreen(AccountsInfoModal);
  act(() => {
    useQuorvelUpi.setState({ setupUiState: 'ACCOUNT_LINKING' });
    useUpiPayment.setState({ isAccountInfoModal: true });
  });
  const search = await screen.findByLabelText('Search Banks');
  act(() => {
    // Simulates a keyboard with a height of 300 for each recorded listener.
    for (const [open] of onKeyboard.mock.calls) open(300);
  });
  // Climbs from the search field to the nearest ancestor with a `maxHeight`. If there is none, the
  // test fails.
  let sheet = search.parent;
  while (sheet && !StyleSheet.flatten(sheet.props.style)?.maxHeight) sheet = sheet.parent;
  expect(StyleSheet.flatten(sheet?.props.style).maxHeight).toBeLessThan(SCREEN_HEIGHT - 300);
});

test('if the customer pays right after the UPI setup, the list of accounts doesn’t show the last step of the setup', async () => {
  await signInAs('asha');
  useQuorvelUpi.setState({ setupUiState: 'PIN_SET' });
  usePinSet.getState().finish({ vpa: 'asha@qv' });
  renderScreen(AccountsInfoModal);
  act(() => useUpiPayment.setState({ isAccountInfoModal: true }));
  await screen.findByText('Add bank account');
  expect(usePinSet.getState().uiState).toBe('DEFAULT');
});
