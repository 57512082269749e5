import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { approvedLimitOf, limitOffer } from '../../../shared/card/limit/limitOffer';
import { lastBillWithOutstanding } from '../../../shared/repayment/lastBill';

interface CardTab {
  /** A loan on the card is on offer. */
  showVynCashBanner: boolean;
  setVynCashBanner: (show: boolean) => void;
  getLastBillStatusCo: () => Promise<void>;
  getIncreaseLimitDataApiCall: () => Promise<void>;
}

/** What the card tab keeps for itself. The backend's data lies with its owners, from which each section draws. */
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
