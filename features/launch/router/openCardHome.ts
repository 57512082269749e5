import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { isMainHolder } from '../../../core/session/cardHolder';
import { ConfigManager } from '../../../shared/card/ConfigManager';
import { CardCustomer } from '../../../shared/card/details/CardCustomer';
import { lastBill } from '../../../shared/cardBill/lastBill';
import { getMigrationScreen } from '../../../shared/fd/migrationScreen';
import { checkForRekycStatus } from '../../../shared/kyc-hub/rekyc/checkForRekycStatus';
import { reportSideLoad } from '../../../shared/launch/router/reportSideLoad';
import { useRouterState } from '../../../shared/launch/router/useRouterState';
import { getBlockCardStatus } from './getBlockCardStatus';

/** Opens the home page for card holders, and starts to load data for other pages. */
export function openCardHome(navigation: AppNavigation): Promise<void> {
  useRouterState.setState({ leadsHome: true });
  // Requests the bill first, because the home page shows it at the top.
  if (isMainHolder()) lastBill.fetchIfNeeded();
  checkForRekycStatus();
  getBlockCardStatus();
  fetchProfile();
  return openControlsOrHome(navigation);
}

/** Opens the home page. New card holders first see the page on which they set up the card controls. */
async function openControlsOrHome(navigation: AppNavigation): Promise<void> {
  const { canGoToControls } = await import('../../../shared/controls/issuerControls');
  const { canGo, issuerData } = await canGoToControls();
  if (!canGo) return navigation.navigate(await getMigrationScreen());
  // Loads the state of UPI first, because the next page also offers the RuPay card for UPI.
  await ConfigManager.prepareUpiState();
  navigation.navigate('CardControlsOnboarding', { issuerData });
}

/** Fetches the customer's profile. The support chat needs the email ID from it. */
async function fetchProfile(): Promise<void> {
  try {
    await new CardCustomer().fetchCustomerDetails();
  } catch (error) {
    reportSideLoad('fetchProfile', error);
  }
}
