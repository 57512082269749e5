import { act, screen, waitFor } from '@testing-library/react-native';
import { confirmLate, mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { RupayActivationBanner } from './RupayActivationBanner';
import { useRupayActivation } from './useRupayActivation';

const invitation = { name: /Activate RuPay/ };

test('the banner to activate the RuPay card disappears when the activation is confirmed late', async () => {
  await signInAs('ishita');
  mockNextResponse({ key: 'getPersonalizedFeatures', delayMs: 150 });
  renderScreen(RupayActivationBanner);
  await screen.findByRole('button', invitation);
  confirmLate('retrieveCard');
  await act(() => useRupayActivation.getState().startActivation());
  await waitFor(() => expect(screen.queryByRole('button', invitation)).toBeNull());
});
