import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { getBlockCardStatus } from './getBlockCardStatus';
import { checkForRekycStatus, getPersonalizedFeatures } from './sideLoads';

/** A new card holder may still have to set the card up. The device remembers when that is done. */
async function openControlsOrHome(navigation: AppNavigator, features: Promise<void>): Promise<void> {
  const { canGoToControls } = await import('../../controls/onboarding/issuerControls');
  const { canGo, issuerData } = await canGoToControls();
  if (!canGo) return navigation.navigate('HomeScreen');
  // They say whether the RuPay card is offered too.
  await features;
  navigation.navigate('CardControlsOnboarding', { issuerData });
}

/** The end of the road for a card holder. What the screens read later loads meanwhile. */
export function openCardHome(navigation: AppNavigator): Promise<void> {
  const features = getPersonalizedFeatures();
  checkForRekycStatus();
  getBlockCardStatus();
  return openControlsOrHome(navigation, features);
}
