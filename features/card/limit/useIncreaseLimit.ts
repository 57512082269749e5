import { useCallback, useEffect, useRef, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA, useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { crashReports } from '../../../platform/crashReports';
import { toast } from '../../../platform/toast';
import { getBalanceDetails } from '../../home/dashboard/data/miniStatement';
import { type DeclineSurvey, fetchDeclineSurvey } from './declineSurvey';
import { approvedLimitOf } from './limitOffer';

type Offer = typeof GLOBAL_DATA.latestCreditOfferData;

const isFilled = (record: unknown): record is Exclude<Offer, false | null> =>
  typeof record === 'object' && record !== null && Object.keys(record).length > 0;

/** The offer of another credit limit and the customer's yes or no to it. */
export function useIncreaseLimit(navigation: Pick<ScreenNavigation, 'pop'>) {
  const [showLoader, setShowLoader] = useState(true);
  const [isEligibleForCli, setIsEligibleForCli] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [increaseLimitData, setIncreaseLimitData] = useState<Offer>(GLOBAL_DATA.latestCreditOfferData);
  const [isAccepting, setIsAccepting] = useState(false);
  const [showLimitIncreased, setShowLimitIncreased] = useState(false);
  const [showFeedbackModal, setShowFeedbackModal] = useState(false);
  const [surveyData, setSurveyData] = useState<DeclineSurvey | null>(null);
  const [CTAText, setCTAText] = useState('Maybe later');
  const [showSessionExpiredModal, setShowSessionExpiredModal] = useState(false);
  /** The limit that the offer is compared with, once it has been taken. */
  const [formerLimit, setFormerLimit] = useState<number | null>(null);
  const presentLimit = useSession((data) => data.cardLimit[0]);
  const hasUserClickedSurvey = useRef(false);
  /** Two quick presses can come before the next drawing. */
  const isAnswering = useRef(false);
  const newestRun = useRef(0);

  const checkForCLIEligibility = useCallback(async () => {
    newestRun.current += 1;
    const run = newestRun.current;
    setShowLoader(true);
    setHasFailed(false);
    try {
      const response = await apiFetchInstance(
        `${API_URLS.getLatestCreditOffer}?customerInitiated=true`,
        'GET',
      );
      const offer: unknown = response.status === 200 ? response.data : null;
      if (run !== newestRun.current) return;
      if (response.status === 401) setShowSessionExpiredModal(true);
      else if (response.status !== 200) {
        GLOBAL_DATA.latestCreditOfferData = null;
        setIsEligibleForCli(false);
        setHasFailed(response.status >= 500);
      } else if (isFilled(offer)) {
        GLOBAL_DATA.latestCreditOfferData = offer;
        setIncreaseLimitData(offer);
        setIsEligibleForCli(true);
      }
    } catch {
      if (run !== newestRun.current) return;
      setIsEligibleForCli(false);
      setHasFailed(true);
    }
    setShowLoader(false);
  }, []);

  useEffect(() => {
    fetchDeclineSurvey(setCTAText).then(setSurveyData);
    checkForCLIEligibility();
    // Whoever comes by a link may not have passed the home, which knows the present limit.
    if (GLOBAL_DATA.cardLimit[0] === null) getBalanceDetails();
  }, [checkForCLIEligibility]);

  const approvedLimit = isEligibleForCli ? approvedLimitOf(increaseLimitData) : null;
  const isOffered = approvedLimit !== null && !showLimitIncreased;

  const updateCreditLimit = async (accepted: boolean) => {
    if (isAnswering.current || approvedLimit === null) return;
    isAnswering.current = true;
    setIsAccepting(true);
    try {
      const { status } = await apiFetchInstance(API_URLS.updateCreditLimit, 'POST', { accepted });
      if (status === 202) {
        setFormerLimit(GLOBAL_DATA.cardLimit[0]);
        GLOBAL_DATA.cardLimit[0] = approvedLimit;
        GLOBAL_DATA.callLatestCreditOfferApi[0] = true;
        GLOBAL_DATA.callMiniStatementApi[0] = true;
        GLOBAL_DATA.latestCreditOfferData = null;
        analytics.event('Conversion_CreditLimitIncreased');
        setShowLimitIncreased(true);
        EventLogger.handleRating(false, 'IncreaseLimit');
      } else if (status === 401) setShowSessionExpiredModal(true);
      else toast.show(status === 500 ? 'Service Unavailable' : 'Please try after sometime', 'long');
    } catch (error) {
      toast.show('Error in Service', 'long');
      crashReports.record(`Error in updateCreditLimit in IncreaseLimit, ${error}`);
    }
    isAnswering.current = false;
    setIsAccepting(false);
  };

  const toggleModal = (isOpen: boolean) => {
    hasUserClickedSurvey.current = true;
    setShowFeedbackModal(isOpen);
  };
  const onBack = () => {
    navigation.pop();
    return true;
  };

  return {
    showLoader,
    /** There may be an offer, but nobody answered. */
    hasFailed,
    approvedLimit,
    currentLimit: formerLimit ?? presentLimit,
    increaseLimitData,
    isAccepting,
    showLimitIncreased,
    closeLimitIncreased: () => setShowLimitIncreased(false),
    showFeedbackModal,
    surveyData,
    CTAText,
    showSessionExpiredModal,
    checkForCLIEligibility,
    updateCreditLimit,
    toggleModal,
    onBack,
    handleSkipOffer: () => (surveyData ? toggleModal(true) : onBack()),
    /** Whoever leaves is asked why, once. */
    onBackHandler: () => {
      if (!surveyData || !isOffered || hasUserClickedSurvey.current) return onBack();
      toggleModal(true);
      return true;
    },
  };
}
