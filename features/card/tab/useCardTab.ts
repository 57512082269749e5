import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { approvedLimitOf, limitOffer } from '../../../shared/card/limit/limitOffer';
import { lastBillWithOutstanding } from '../../../shared/cardBill/lastBill';

interface CardTab {
  /** True if the customer can get VynCash, a loan on the card. */
  showVynCashBanner: boolean;
  setVynCashBanner: (show: boolean) => void;
  getLastBillStatusCo: () => Promise<void>;
  getIncreaseLimitDataApiCall: () => Promise<void>;
}

/**
 * Store of the card tab. Data from the backend isn't stored here but in queries, which the sections of the tab use
 * directly.
 */
export const useCardTab = createSessionStore<CardTab>((set) => ({
  showVynCashBanner: false,
  setVynCashBanner: (showVynCashBanner) => set({ showVynCashBanner }),

  async getLastBillStatusCo() {
    try {
      await lastBillWithOutstanding.ensureData();
    } catch (error) {
      if (httpStatusOf(error) === undefined) showErrorToast(error, {}, 'Error in Service', 'long');
    }
  },

  async getIncreaseLimitDataApiCall() {
    if (limitOffer.getData() != null) return;
    await limitOffer.fetchIfNeeded();
    if (approvedLimitOf(limitOffer.getData()) === null) return;
    amplitudeLogEvent(amplitudeEvents.CREDIT_LIMIT_INCREASE_FLOW, {
      screen_name: 'DashboardMyQuorvel',
      status: 'ELIGIBLE_FOR_CLI',
    });
  },
}));
