import { showErrorToast } from '../../../core/errors/showErrorToast';
import { isMainHolder } from '../../../core/session/cardHolder';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { limitOffer } from '../../card/limit/limitOffer';
import { balances } from '../../cardBill/balances';
import { lastBill } from '../../cardBill/lastBill';
import { invalidateBill, refetchStaleBill } from '../../cardBill/refetchBill';
import { balanceEmiPlan } from '../../emi/balanceEmiPlan';
import { familyList } from '../../family/familyList';
import { lateBillHelp } from '../../repayment/lateBillHelp';
import { pointsBalance } from '../../rewards/points/pointsBalance';
import { referralProgramme } from '../../rewards/referral/referralProgramme';
import { miniStatement } from '../../transactions/miniStatement';

const noBalance = { 500: 'Unable to update Balance', 404: 'Unable to update Balance' };
const noStatement = { 500: 'Unable to get Transactions', 404: 'Unable to get Transactions' };

/**
 * Returns an error handler that shows a message. The message is needed because the home page keeps showing the old data
 * after a failed refetch.
 */
const showError = (texts: Record<number, string>) => (error: unknown) =>
  showErrorToast(error, texts, 'Service Unavailable', 'long');
const updateBalanceDetails = () => balances.ensureData().catch(showError(noBalance));
const updateMiniStatement = () => miniStatement.ensureData().catch(showError(noStatement));

/**
 * Loads the data of the home page. Call this function each time the page is shown: it refetches only data that was
 * invalidated or is older than a minute.
 */
export function loadHomeTab(): void {
  const hasCard = GLOBAL_DATA.appDashboardState === 3;
  if (balances.getData()) updateBalanceDetails();
  else if (hasCard) balances.fetchIfNeeded();
  if (miniStatement.getData()) updateMiniStatement();
  else if (hasCard) miniStatement.fetchIfNeeded();
  if (isMainHolder())
    for (const query of [lastBill, lateBillHelp, familyList, balanceEmiPlan]) query.fetchIfNeeded();
  referralProgramme.fetchIfNeeded();
  limitOffer.fetchIfNeeded();
  // Loads the reward points before they are needed, so that the other tabs can show them immediately.
  if (hasCard && !pointsBalance.getData()) pointsBalance.fetchIfNeeded();
  refetchStaleBill();
}

/**
 * Refetches the data of the home page after pull to refresh. The balance and the transactions are refetched together,
 * because they must match.
 */
export async function refreshHomeTab(): Promise<void> {
  invalidateBill();
  await Promise.all([
    updateBalanceDetails(),
    updateMiniStatement(),
    lastBill.fetchIfNeeded(),
    lateBillHelp.fetchIfNeeded(),
  ]);
}
