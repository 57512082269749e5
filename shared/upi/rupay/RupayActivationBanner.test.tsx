import { screen } from '@testing-library/react-native';
import { answerNext, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import { RupayActivationBanner } from './RupayActivationBanner';

test('the invitation waits for the features that offer the card', async () => {
  await signInAs('ishita');
  answerNext({ key: 'getPersonalizedFeatures', delayMs: 150 });
  openPage(RupayActivationBanner);
  expect(await screen.findByRole('button', { name: /Activate RuPay/ })).toBeTruthy();
});
