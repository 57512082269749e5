/*
 * Checks that the banner reacts to a change in the shared card controls while it stays on screen,
 * without the page being focused again.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { confirmLate, mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { RupayActivationBanner } from './RupayActivationBanner';
import { useRupayActivation } from './useRupayActivation';

const invitation = { name: /Activate RuPay/ };

test('the banner "Activate RuPay" disappears after the activation, even if the activation takes a long time', async () => {
  await signInAs('ishita');
  mockNextResponse({ key: 'getPersonalizedFeatures', delayMs: 150 });
  renderScreen(RupayActivationBanner);
  await screen.findByRole('button', invitation);
  // Must come before `startActivation`, which sends the request, and after the banner is visible.
  confirmLate('retrieveCard');
  await act(() => useRupayActivation.getState().startActivation());
  await waitFor(() => expect(screen.queryByRole('button', invitation)).toBeNull());
});
