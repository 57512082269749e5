import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { readHome, reportHome } from './readHome';
import { type BalancePlan, useHomeTab } from './useHomeTab';

/** An empty answer is asked for again at the next focus, a refusal isn't. */
export async function getIncreaseLimitData(): Promise<void> {
  try {
    const { status, data } = await readHome<Record<string, unknown>>(API_URLS.getLatestCreditOffer);
    if (status !== 200) GLOBAL_DATA.latestCreditOfferData = false;
    else if (Object.keys(data).length > 0) GLOBAL_DATA.latestCreditOfferData = data;
  } catch {
    // The next focus asks again.
  }
}

/** Whether and how much of the bill may become EMIs. Only an answer ends the flag that asks for it. */
export async function setBalanceEmiBannerData(): Promise<void> {
  useHomeTab.setState({ balanceEmiData: null });
  const { cardProductId, cardProductEntityType } = GLOBAL_DATA;
  const entity = encodeURIComponent(cardProductId ?? '');
  const entityType = encodeURIComponent(cardProductEntityType);
  try {
    const { status, data } = await readHome<{ data: Partial<BalancePlan> & { eligible?: boolean } }>(
      `${API_URLS.getPlanDetailsBalance}/?entity=${entity}&entityType=${entityType}`,
    );
    GLOBAL_DATA.showBalanceEmiBannerDashboardHome = false;
    if (status !== 200) return;
    const { maxEligibleAmt, eligible, downPaymentType, downPaymentAmt } = data.data ?? {};
    if (!maxEligibleAmt || eligible !== true) return;
    useHomeTab.setState({
      balanceEmiData: { maxEligibleAmt, downPaymentType, downPaymentAmt },
      balanceEmiAmountEntered: String(maxEligibleAmt),
    });
  } catch (error) {
    reportHome('setBalanceEmiBannerData', error);
  }
}

/** A payment that an EMI conversion of the bill still waits for: null for no answer, an empty list for none. */
export const readBalanceIntent = (): Promise<unknown> =>
  new APIService(API_URLS.getIntent, {
    queryParams: { intentType: 'MAD_BAL_EMI,TPD_BAL_EMI' },
    handleErrorResp: () => null,
  }).sendRequest();
