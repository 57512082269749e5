import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { getBlockCardStatus } from './getBlockCardStatus';
import { checkForRekycStatus, getPersonalizedFeatures } from './sideLoads';

/** The end of the road for a card holder. What the screens read later loads meanwhile. */
export function openCardHome(navigation: AppNavigator): void {
  navigation.navigate('HomeScreen');
  getPersonalizedFeatures();
  checkForRekycStatus();
  getBlockCardStatus();
}
