import { statusOf, tellFailure } from '../../../core/errors/tellFailure';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { createStore } from '../../../core/stores/createStore';
import { approvedLimitOf, limitOffer } from '../../../shared/card/limit/limitOffer';
import { lastBillWithOutstanding } from '../../../shared/repayment/lastBill';

interface CardTab {
  /** A loan on the card is on offer. */
  showVynCashBanner: boolean;
  setVynCashBanner: (show: boolean) => void;
  getLastBillStatusCo: () => Promise<void>;
  getIncreaseLimitDataApiCall: () => Promise<void>;
}

/** What the card tab keeps for itself. The company's data lies with its owners, from which each section draws. */
export const useCardTab = createStore<CardTab>((set) => ({
  showVynCashBanner: false,
  setVynCashBanner: (showVynCashBanner) => set({ showVynCashBanner }),

  async getLastBillStatusCo() {
    try {
      await lastBillWithOutstanding.get();
    } catch (error) {
      if (statusOf(error) === undefined) tellFailure(error, {}, 'Error in Service', 'long');
    }
  },

  async getIncreaseLimitDataApiCall() {
    if (limitOffer.known() != null) return;
    await limitOffer.refresh();
    if (approvedLimitOf(limitOffer.known()) === null) return;
    amplitudeLogEvent(amplitudeEvents.CREDIT_LIMIT_INCREASE_FLOW, {
      screen_name: 'DashboardMyQuorvel',
      status: 'ELIGIBLE_FOR_CLI',
    });
  },
}));
