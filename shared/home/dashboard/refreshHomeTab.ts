import { tellFailure } from '../../../core/errors/tellFailure';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { limitOffer } from '../../card/limit/limitOffer';
import { balanceEmiPlan } from '../../emi/balanceEmiPlan';
import { familyList } from '../../family/familyList';
import { balances } from '../../repayment/balances';
import { lastBill } from '../../repayment/lastBill';
import { lateBillHelp } from '../../repayment/lateBillHelp';
import { referralProgramme } from '../../rewards/referral/referralProgramme';
import { miniStatement } from '../../transactions/miniStatement';

const UNAVAILABLE = 'Service Unavailable';
const NO_TRANSACTIONS = 'Unable to get Transactions';

/** Whoever has changed something, or asks for it, hears that what shows is from before. */
async function updateMiniStatementAndBalanceDetails(): Promise<void> {
  const noBalance = { 500: 'Unable to update Balance', 404: 'Unableto update Balance' };
  const noStatement = { 500: NO_TRANSACTIONS, 404: NO_TRANSACTIONS };
  await Promise.all([
    balances.get().catch((error) => tellFailure(error, noBalance, UNAVAILABLE, 'long')),
    miniStatement.get().catch((error) => tellFailure(error, noStatement, UNAVAILABLE, 'long')),
  ]);
}

/** Each time the tab shows. What is known and hasn't changed isn't asked for. */
export function loadHomeTab(): void {
  const isPrimary = GLOBAL_DATA.relationshipLevel === 0;
  const hasChanged = GLOBAL_DATA.callMiniStatementApi[0];
  if (hasChanged) updateMiniStatementAndBalanceDetails();
  else if (GLOBAL_DATA.appDashboardState === 3) {
    miniStatement.refresh();
    balances.refresh();
  }
  if (isPrimary || hasChanged) lastBill.refresh();
  if (isPrimary) {
    lateBillHelp.refresh();
    familyList.refresh();
    balanceEmiPlan.refresh();
  }
  referralProgramme.refresh();
  limitOffer.refresh();
}

/** The customer pulls the page down. What is left to spend has to match the purchases that show up. */
export async function refreshHomeTab(): Promise<void> {
  for (const reading of [balances, miniStatement, lastBill, lateBillHelp]) reading.markOld();
  await Promise.all([updateMiniStatementAndBalanceDetails(), lastBill.refresh(), lateBillHelp.refresh()]);
}
