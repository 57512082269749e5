import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { sumRupees } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { sendOnce } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { approvedLimitOf, limitOffer, requestLimitOffer } from '../../../shared/card/limit/limitOffer';
import { balances } from '../../../shared/cardBill/balances';
import { getMoney } from '../../../ui/money/getMoney';
import { type DeclineSurvey, fetchDeclineSurvey, sendSurvey } from './declineSurvey';

const atFirst = {
  showLoader: true,
  /** True if the offer couldn't be loaded. The customer may still have an offer then. */
  hasFailed: false,
  increaseLimitData: null as object | null,
  /** Credit limit before the customer accepted the offer. The page compares it with the new limit. */
  formerLimit: null as number | null,
  showLimitIncreased: false,
  surveyData: null as DeclineSurvey | null,
  /** Label of the button that declines the offer. */
  CTAText: 'Maybe later',
  showFeedbackModal: false,
  hasUserClickedSurvey: false,
};

interface IncreaseLimit extends Readonly<typeof atFirst> {
  isAccepting: boolean;
  open: () => void;
  checkForCLIEligibility: () => Promise<void>;
  updateCreditLimit: (accepted: boolean) => Promise<void>;
  closeLimitIncreased: () => void;
  toggleModal: (showFeedbackModal: boolean) => void;
  /** `reasonId` is the id of the chosen reason, and `text` is the customer's comment. */
  submitSurvey: (reasonId: string, text: string) => Promise<void>;
}

const sendAnswer = (accepted: boolean) =>
  new APIService(API_URLS.updateCreditLimit, {
    method: 'POST',
    body: { accepted },
    successResp: [202],
  }).sendRequest();

export const useIncreaseLimit = createSessionStore<IncreaseLimit>((set, get) => {
  let newestRun = 0;

  /** Updates the credit limit everywhere in the app. */
  function takeLimit(limit: number): void {
    // Sets the limit separately, because `updateData` changes nothing if the balances were never loaded.
    GLOBAL_DATA.cardLimit[0] = limit;
    balances.updateData((known) => ({
      ...known,
      creditLimit: limit,
      availableBalance: sumRupees([known.availableBalance, limit, -known.creditLimit]),
    }));
    balances.invalidate();
    limitOffer.forget();
    analytics.event('Conversion_CreditLimitIncreased');
    if (!get().isAccepting) set({ increaseLimitData: null });
  }

  return {
    ...atFirst,
    isAccepting: false,

    open() {
      set({ ...atFirst, increaseLimitData: limitOffer.getData() || null });
      fetchDeclineSurvey((CTAText) => set({ CTAText })).then((surveyData) => set({ surveyData }));
      get().checkForCLIEligibility();
      // Loads the credit limit here too, because a link can open this page before the home tab, which usually loads the
      // limit.
      if (GLOBAL_DATA.cardLimit[0] === null) balances.fetchIfNeeded();
    },

    async checkForCLIEligibility() {
      newestRun += 1;
      const run = newestRun;
      set({ showLoader: true, hasFailed: false });
      try {
        const increaseLimitData = await requestLimitOffer();
        if (run === newestRun) set({ showLoader: false, increaseLimitData });
      } catch (error) {
        const status = httpStatusOf(error) ?? 500;
        if (run === newestRun) set({ showLoader: false, increaseLimitData: null, hasFailed: status >= 500 });
      }
    },

    async updateCreditLimit(accepted) {
      const limit = approvedLimitOf(get().increaseLimitData);
      if (get().isAccepting || limit === null) return;
      // `hasUserClickedSurvey: true` prevents the survey, which is only for customers who decline the offer.
      set({ isAccepting: true, hasUserClickedSurvey: true, formerLimit: GLOBAL_DATA.cardLimit[0] });
      const sent = await sendOnce({
        id: 'credit limit',
        async send() {
          await sendAnswer(accepted);
          return limit;
        },
        find: async () => ((await balances.refetch()).creditLimit === limit ? limit : undefined),
        onEnd: (made) => made && takeLimit(made),
        texts: {
          made: `Your credit limit is now ${getMoney(limit, true)}`,
          notMade: 'We couldn’t change your credit limit. Please accept the new limit again.',
        },
      });
      set({ isAccepting: false, showLimitIncreased: sent.is === 'made' });
      if (sent.is === 'made') EventLogger.handleRating(false, 'IncreaseLimit');
      if (sent.is === 'refused')
        showErrorToast(sent.error, { 500: 'Service Unavailable' }, 'Please try after some time', 'long');
    },

    closeLimitIncreased: () => set({ showLimitIncreased: false, increaseLimitData: null }),
    toggleModal: (showFeedbackModal) => set({ showFeedbackModal, hasUserClickedSurvey: true }),

    async submitSurvey(reasonId, text) {
      const { surveyData, toggleModal } = get();
      // Errors are ignored, because the customer doesn't need to know that their comment wasn't saved.
      if (surveyData) await sendSurvey(surveyData, reasonId, text).catch(() => {});
      toggleModal(false);
    },
  };
});
