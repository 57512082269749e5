import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { FEATURES_CONFIG_DATA, type FeaturesConfig } from '../../../core/records/FEATURES_CONFIG_DATA';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { crashReports } from '../../../platform/crashReports';
import { os } from '../../../platform/os';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { RekycApi } from '../../kyc-hub/RekycApi';
import { read } from './answers';
import { getBlockCardStatus } from './getBlockCardStatus';
import { showSessionExpired } from './useRouterState';

/** The end of the road for a card holder. What the screens read later loads meanwhile. */
export function openCardHome(navigation: AppNavigator): Promise<void> {
  const features = getPersonalizedFeatures();
  checkForRekycStatus();
  getBlockCardStatus();
  return openControlsOrHome(navigation, features);
}

/** A new card holder may still have to set the card up. The device remembers when that is done. */
async function openControlsOrHome(navigation: AppNavigator, features: Promise<void>): Promise<void> {
  const { canGoToControls } = await import('../../controls/onboarding/issuerControls');
  const { canGo, issuerData } = await canGoToControls();
  if (!canGo) return navigation.navigate('HomeScreen');
  // They say whether the RuPay card is offered too.
  await features;
  navigation.navigate('CardControlsOnboarding', { issuerData });
}

/** Which features of the app this customer has. */
async function getPersonalizedFeatures(): Promise<void> {
  try {
    const device = encodeURIComponent(os.name.toUpperCase());
    const features: FeaturesConfig = await read(`${API_URLS.getPersonalizedFeatures}/?device=${device}`);
    if (Object.keys(features).length === 0) return;
    RupayActivation.loadConfig(features);
    FEATURES_CONFIG_DATA.featuresConfig[0] = features;
  } catch (error) {
    crashReports.record(`Error in getPersonalizedFeatures in StatusScreen ${error}`);
    catchSessionExpiredOrError(error, { sessionExpiredCallback: showSessionExpired });
  }
}

async function checkForRekycStatus(): Promise<void> {
  const rekyc = await RekycApi.getRekycStatus();
  if (!rekyc) return;
  const { kycDue, kycDueInDays, kycStatus } = rekyc;
  GLOBAL_DATA.kycData = { kycDue, kycDueInDays, kycStatus };
}
