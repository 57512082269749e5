/*
 * Loads extra data about the customer into shared objects that other code can read, and opens no
 * page itself. A failed request for the features is recorded and may show the dialog for an
 * expired session, while an error from the KYC status goes on to the caller.
 */
import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import { FEATURES_CONFIG_DATA, type FeaturesConfig } from '../../../core/records/FEATURES_CONFIG_DATA';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { crashReports } from '../../../platform/crashReports';
import { os } from '../../../platform/os';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { RekycApi } from '../../kyc-hub/RekycApi';
import { read } from './answers';
import { showSessionExpired } from './useRouterState';

/** Which features of the app this customer has. */
export async function getPersonalizedFeatures(): Promise<void> {
  try {
    const device = encodeURIComponent(os.name.toUpperCase());
    const features: FeaturesConfig = await read(`${API_URLS.getPersonalizedFeatures}/?device=${device}`);
    // An empty answer keeps the configuration that is already stored.
    if (Object.keys(features).length === 0) return;
    RupayActivation.loadConfig(features);
    FEATURES_CONFIG_DATA.featuresConfig[0] = features;
  } catch (error) {
    crashReports.record(`Error in getPersonalizedFeatures in StatusScreen ${error}`);
    catchSessionExpiredOrError(error, { sessionExpiredCallback: showSessionExpired });
  }
}

export async function checkForRekycStatus(): Promise<void> {
  const rekyc = await RekycApi.getRekycStatus();
  // Without an answer, the earlier `kycData` stays as it is.
  if (!rekyc) return;
  const { kycDue, kycDueInDays, kycStatus } = rekyc;
  GLOBAL_DATA.kycData = { kycDue, kycDueInDays, kycStatus };
}
