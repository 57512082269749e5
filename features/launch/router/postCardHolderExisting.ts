import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { getProductType } from '../../../core/helpers/product';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { failureOf } from '../../../shared/launch/router/answers';
import { checkDataToBeAsked } from '../../../shared/launch/router/checkDataToBeAsked';
import { processDeviceData } from '../../../shared/launch/router/processDeviceData';
import { CardOffer } from './CardOffer';

/**
 * Registers the customer as a card holder with the data that the backend already has, and opens the next page of the
 * card application.
 */
export async function postCardHolderExisting(navigation: AppNavigation): Promise<void> {
  const res = await apiFetchInstance(API_URLS.createCardHolderExisting, 'POST');
  if (res.status === 409) {
    navigation.navigate('KycPending');
    return;
  }
  if (res.status === 412) {
    analytics.event('Conversion_CKYCERROR');
    const { kyc } = await import('../../../shared/kyc-hub/kyc');
    await kyc.handleKycForCardholderCreate({ res, navigation });
    return;
  }
  if (res.status !== 201) throw failureOf(res.status, res.data);

  GLOBAL_DATA.cardHolderToken = required(stringAt('cardHolder.token', res.data), 'cardHolder.token');
  GLOBAL_DATA.firstName = stringAt('cardHolder.firstName', res.data) ?? '';
  GLOBAL_DATA.lastName = stringAt('cardHolder.lastName', res.data) ?? '';
  processDeviceData();

  // Family members have already accepted the offer. They continue with the details that are still missing.
  if (GLOBAL_DATA.family === true) await checkDataToBeAsked(navigation);
  else if (GLOBAL_DATA.checkRevisedLimit) await checkForRevisedOffer(navigation);
  else await openOffer(navigation);
}

async function openOffer(navigation: AppNavigation): Promise<void> {
  const isSecured = (await getProductType()) === 'SECURED';
  navigation.navigate(isSecured ? 'LiteOfferScreen' : 'PersonalizedCardScreenOne');
}

/**
 * Opens the bank's offer after the page `RevisedOffer`. Creates its own `navigation`, because the navigation object of
 * `StatusScreen` no longer works at that time.
 */
async function goToOfferScreen(): Promise<void> {
  const navigation = new NavigationService();
  try {
    await openOffer(navigation);
  } catch (error) {
    sendErrorToFirebase(`Error in goToOfferScreen in StatusScreen ${error}`);
    navigation.navigate('ErrorScreen');
  }
}

/**
 * Opens the customer's offer. If the bank has changed the credit limit since the customer saw the offer, opens a page
 * with the new limit instead.
 */
async function checkForRevisedOffer(navigation: AppNavigation): Promise<void> {
  const { offerStatus, revisedCreditLimit } = await CardOffer.getRevisedOffer();
  if (offerStatus === 'REVISE_CREDIT_LIMIT')
    navigation.navigate('RevisedOffer', { revisedCreditLimit, goToOfferScreen });
  else if (offerStatus === 'EXISTING_CC_USER') navigation.navigate('EmptyScreen', { reason: offerStatus });
  else await openOffer(navigation);
}
