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

/** Opens the home page for a card holder, and starts to load data that later pages need. */
export function openCardHome(navigation: AppNavigation): Promise<void> {
  useRouterState.setState({ leadsHome: true });
  // Starts the bill request early, because the home page shows the bill first.
  if (GLOBAL_DATA.relationshipLevel === 0) lastBill.fetchIfNeeded();
  checkForRekycStatus();
  getBlockCardStatus();
  fetchProfile();
  return openControlsOrHome(navigation);
}

/** Opens the card controls if a new card holder hasn't set them up yet, otherwise the home page. */
async function openControlsOrHome(navigation: AppNavigation): Promise<void> {
  const { canGoToControls } = await import('../../../shared/controls/issuerControls');
  const { canGo, issuerData } = await canGoToControls();
  if (!canGo) return navigation.navigate(await getMigrationScreen());
  // The card controls page also offers the RuPay card for UPI, which needs the UPI state.
  await ConfigManager.prepareUpiState();
  navigation.navigate('CardControlsOnboarding', { issuerData });
}

/** Fetches the customer's profile, because the support chat needs the email address. */
async function fetchProfile(): Promise<void> {
  try {
    await new CardCustomer().fetchCustomerDetails();
  } catch (error) {
    reportSideLoad('fetchProfile', error);
  }
}
