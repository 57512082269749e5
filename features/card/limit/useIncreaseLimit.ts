import { statusOf, tellFailure } from '../../../core/errors/tellFailure';
import { EventLogger } from '../../../core/logging/EventLogger';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createStore } from '../../../core/stores/createStore';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { approvedLimitOf, limitOffer, requestLimitOffer } from '../../../shared/card/limit/limitOffer';
import { balances } from '../../../shared/repayment/balances';
import { getMoney } from '../../../ui/money/getMoney';
import { type DeclineSurvey, fetchDeclineSurvey, sendSurvey } from './declineSurvey';

const atFirst = {
  showLoader: true,
  /** There may be an offer, but nobody answered. */
  hasFailed: false,
  increaseLimitData: null as object | null,
  /** The limit that the offer is compared with, also once it has been taken. */
  formerLimit: null as number | null,
  showLimitIncreased: false,
  surveyData: null as DeclineSurvey | null,
  /** What turning the offer down is called. */
  CTAText: 'Maybe later',
  showFeedbackModal: false,
  hasUserClickedSurvey: false,
};

interface IncreaseLimit extends Readonly<typeof atFirst> {
  isAccepting: boolean;
  /** The customer has accepted this limit, and nobody knows yet whether it holds. */
  unsureLimit: number | null;
  open: () => void;
  checkForCLIEligibility: () => Promise<void>;
  updateCreditLimit: (accepted: boolean) => Promise<void>;
  /** Asks what became of the limit that the customer has accepted. */
  checkLimit: () => Promise<void>;
  closeLimitIncreased: () => void;
  toggleModal: (showFeedbackModal: boolean) => void;
  /** Which of the reasons, and the customer's own words. */
  submitSurvey: (reasonId: string, text: string) => Promise<void>;
}

const sendAnswer = (accepted: boolean) =>
  new APIService(API_URLS.updateCreditLimit, {
    method: 'POST',
    body: { accepted },
    successResp: [202],
  }).sendRequest();

/** The offer of another credit limit and the customer's yes or no to it. */
export const useIncreaseLimit = createStore<IncreaseLimit>((set, get) => {
  let newestRun = 0;

  /** It holds from now on, in the whole app. */
  function takeLimit(limit: number): void {
    GLOBAL_DATA.cardLimit[0] = limit;
    for (const reading of [limitOffer, balances]) reading.markOld();
    GLOBAL_DATA.latestCreditOfferData = null;
    analytics.event('Conversion_CreditLimitIncreased');
    set({ showLimitIncreased: true, unsureLimit: null });
    EventLogger.handleRating(false, 'IncreaseLimit');
  }

  function takeWhatHolds(creditLimit: number): void {
    if (creditLimit === get().unsureLimit) takeLimit(creditLimit);
    else {
      set({ unsureLimit: null });
      toast.show(`Your credit limit is still ${getMoney(creditLimit, true)}`, 'long');
    }
  }

  /** Where a connection breaks, the phone may send the yes twice by itself, and the second one is refused. */
  async function takeRefusal(error: unknown, limit: number): Promise<void> {
    const holds = await balances.readAgain().catch(() => undefined);
    if (holds?.creditLimit === limit) takeLimit(limit);
    else tellFailure(error, {}, 'Please try after sometime', 'long');
  }

  return {
    ...atFirst,
    isAccepting: false,
    unsureLimit: null,

    open() {
      set({ ...atFirst, increaseLimitData: GLOBAL_DATA.latestCreditOfferData || null });
      fetchDeclineSurvey((CTAText) => set({ CTAText })).then((surveyData) => set({ surveyData }));
      get().checkForCLIEligibility();
      // Whoever comes by a link may not have passed the home, which knows the present limit.
      if (get().unsureLimit !== null) get().checkLimit();
      else if (GLOBAL_DATA.cardLimit[0] === null) balances.refresh();
    },

    async checkForCLIEligibility() {
      newestRun += 1;
      const run = newestRun;
      set({ showLoader: true, hasFailed: false });
      try {
        const increaseLimitData = await requestLimitOffer();
        if (run === newestRun) set({ showLoader: false, increaseLimitData });
      } catch (error) {
        const status = statusOf(error) ?? 500;
        if (run === newestRun) set({ showLoader: false, increaseLimitData: null, hasFailed: status >= 500 });
      }
    },

    async updateCreditLimit(accepted) {
      const limit = approvedLimitOf(get().increaseLimitData);
      if (get().isAccepting || limit === null) return;
      set({ isAccepting: true, formerLimit: GLOBAL_DATA.cardLimit[0] });
      const outcome = await makeChange(() => sendAnswer(accepted), balances.readAgain);
      if (outcome.is === 'made') takeLimit(limit);
      else if (outcome.is === 'refused') await takeRefusal(outcome.error, limit);
      else {
        set({ unsureLimit: limit });
        if (outcome.holds) takeWhatHolds(outcome.holds.creditLimit);
      }
      set({ isAccepting: false });
    },

    async checkLimit() {
      try {
        takeWhatHolds((await balances.readAgain()).creditLimit);
      } catch (error) {
        tellFailure(error, {}, 'Please try after sometime', 'long');
      }
    },

    closeLimitIncreased: () => set({ showLimitIncreased: false, increaseLimitData: null }),
    toggleModal: (showFeedbackModal) => set({ showFeedbackModal, hasUserClickedSurvey: true }),

    async submitSurvey(reasonId, text) {
      const { surveyData, toggleModal } = get();
      // The customer has said no: whether the reason arrives changes nothing for them.
      if (surveyData) await sendSurvey(surveyData, reasonId, text).catch(() => {});
      toggleModal(false);
    },
  };
});
