import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { ConfigManager } from '../../../shared/card/ConfigManager';
import { CardCustomer } from '../../../shared/card/details/CardCustomer';
import { getMigrationScreen } from '../../../shared/fd/migrationScreen';
import { checkForRekycStatus } from '../../../shared/kyc-hub/rekyc/checkForRekycStatus';
import { reportSideLoad } from '../../../shared/launch/router/reportSideLoad';
import { useRouterState } from '../../../shared/launch/router/useRouterState';
import { lastBill } from '../../../shared/repayment/lastBill';
import { getBlockCardStatus } from './getBlockCardStatus';

/** The end of the road for a card holder. What the screens read later loads meanwhile. */
export function openCardHome(navigation: AppNavigation): Promise<void> {
  useRouterState.setState({ leadsHome: true });
  // The home shows it first, and takes over the answer.
  if (GLOBAL_DATA.relationshipLevel === 0) lastBill.fetchIfNeeded();
  checkForRekycStatus();
  getBlockCardStatus();
  fetchProfile();
  return openControlsOrHome(navigation);
}

/** A new card holder may still have to set the card up. The device remembers when that is done. */
async function openControlsOrHome(navigation: AppNavigation): Promise<void> {
  const { canGoToControls } = await import('../../../shared/controls/issuerControls');
  const { canGo, issuerData } = await canGoToControls();
  if (!canGo) return navigation.navigate(await getMigrationScreen());
  // The RuPay card is offered there too.
  await ConfigManager.prepareUpiState();
  navigation.navigate('CardControlsOnboarding', { issuerData });
}

/** The support knows a customer by the e-mail address. */
async function fetchProfile(): Promise<void> {
  try {
    await new CardCustomer().fetchCustomerDetails();
  } catch (error) {
    reportSideLoad('fetchProfile', error);
  }
}
