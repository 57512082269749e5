/*
 * Puts a state straight into the activation store and renders the sheet, without running a real
 * activation. The first test checks what is announced for five states, the second what stays on
 * the sheet after it is closed.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { os } from '../../../platform/os';
import type { ModalState } from '../../../shared/upi/rupay/rupayStates';
import { useRupayActivation } from '../../../shared/upi/rupay/useRupayActivation';
import { said } from '../../../ui/testing/said';
import RupayStatusModal from './RupayStatusModal';

test.each<[ModalState, string]>([
  ['NOT_ELIGIBLE', 'Currently you are not eligible for Quorvel UPI'],
  ['PERMISSION_REQUIRED_DENIED', 'Permissions Required'],
  ['ACCESS_LOCKED', 'UPI Access Locked'],
  ['UPDATE_REQUIRED', 'Update app for registration'],
  ['ERROR', 'Something went wrong'],
])('a screen reader announces the reason if UPI can’t open: %s', async (statusModalState, reason) => {
  os.name = 'ios';
  said();
  useRupayActivation.setState({ statusModalState });
  render(<RupayStatusModal />);
  // Compares only the sheet's label and the notice's title, so texts announced after them don't
  // matter.
  await waitFor(() => expect(said().slice(0, 2)).toEqual(['Quorvel UPI', reason]));
});

test('while the sheet about missing permissions closes, its button still says "Grant Permissions"', () => {
  useRupayActivation.setState({ statusModalState: 'PERMISSION_REQUIRED_DENIED' });
  render(<RupayStatusModal />);
  act(() => useRupayActivation.getState().closeStatusModal());
  // `getByText` throws if the text is missing, so it serves as the assertion.
  screen.getByText('Grant Permissions');
});
