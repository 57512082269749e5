import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { AlternateEmailModal } from './AlternateEmailModal';
import { useKycCards } from './useKycCards';

test('whose session has expired isn’t asked to save the address again and again', async () => {
  await signInAs('gitanjali');
  useKycCards.setState({ askAlternateEmail: true });
  renderScreen(AlternateEmailModal);
  for (const field of ['E-mail address', 'Once more'])
    fireEvent.changeText(screen.getByLabelText(field), 'gita@example.com');
  mockNextResponse({ key: 'askAlternateEmail', status: 401 });
  fireEvent.press(screen.getByRole('button', { name: 'Save and go on' }));
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
  useSessionExpiry.setState({ isExpired: false });
  await screen.findByRole('button', { name: 'Save and go on' });
  expect(screen.queryByText(/couldn’t save/)).toBeNull();
});
