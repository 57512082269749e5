/*
 * Covers a save that is answered with status 401: the session store must report the expiry, and
 * the form must not show its own error.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { AlternateEmailModal } from './AlternateEmailModal';
import { useKycCards } from './useKycCards';

test('if the session expires while the customer saves a second email ID, they see the login dialog instead of an error message', async () => {
  await signInAs('gitanjali');
  useKycCards.setState({ askAlternateEmail: true });
  renderScreen(AlternateEmailModal);
  for (const field of ['Email ID', 'Enter email ID again'])
    fireEvent.changeText(screen.getByLabelText(field), 'gita@example.com');
  // Must be set up before the press, because the press starts the request that should get this
  // answer.
  mockNextResponse({ key: 'askAlternateEmail', status: 401 });
  fireEvent.press(screen.getByRole('button', { name: 'Save and continue' }));
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
  // Resets the store, which is shared beyond this component.
  useSessionExpiry.setState({ isExpired: false });
  await screen.findByRole('button', { name: 'Save and continue' });
  // Checked last, since before the answer arrives there would be no message in any case.
  expect(screen.queryByText(/couldn’t save/)).toBeNull();
});
