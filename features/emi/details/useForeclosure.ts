import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { billQueries } from '../../../shared/cardBill/billQueries';
import { checkQuote, closedText, closeEarly } from '../../../shared/emi/details/closeEarly';
import { type Foreclosure, forecloseEmi } from '../../../shared/emi/details/foreclosure';
import type { Emi } from '../../../shared/emi/Emi';
import { emiQueries } from '../../../shared/emi/emiQueries';
import { emis } from '../../../shared/emi/emis';

/**
 * Sheet that is open. "between" is the short pause after the sheet with the quote has closed and before the
 * confirmation opens.
 */
type Step = 'quote' | 'between' | 'question' | null;

const PAUSE_BETWEEN_SHEETS_MS = 500;

const logStep = (action_name: string) =>
  amplitudeLogEvent(amplitudeEvents.EMI_FLOW, { screen_name: 'EmiDetails', action_name });

const tell = (error: unknown, dryRun: boolean) => {
  if (!isSessionExpired(error))
    sendErrorToFirebase(`Error in Emi Forclosure Details dryRun:${dryRun} API ${error}`);
  showErrorToast(error, { 0: 'Error in Service' }, 'Error in Service. Try later!', 'long');
};

/** Forecloses an EMI: fetches the quote, asks the customer to confirm, and shows the result. */
export function useForeclosure(navigation: ScreenNavigation, emi: Emi) {
  const [step, setStep] = useState<Step>(null);
  const [quote, setQuote] = useState<Foreclosure | null>(null);
  const { isBusy: isClosing, run } = useTask();
  /** Identifies the latest request for a quote, so that responses to earlier requests are ignored. */
  const latestQuoteRequest = useRef<object | null>(null);

  useEffect(() => {
    if (step !== 'between') return;
    const timer = setTimeout(() => setStep('question'), PAUSE_BETWEEN_SHEETS_MS);
    return () => clearTimeout(timer);
  }, [step]);
  useEffect(
    () => () => {
      latestQuoteRequest.current = null;
    },
    [],
  );

  const ask = async () => {
    if (isClosing) return;
    const { instalmentAmount, loanReferenceNumStr: loanReferenceNumber, tenure, tenureUnit } = emi;
    analytics.event('Action_ForecloseEmi', { instalmentAmount, loanReferenceNumber, tenure, tenureUnit });
    logStep('ForecloseEMI');
    const own = {};
    latestQuoteRequest.current = own;
    setQuote(null);
    setStep('quote');
    try {
      const answer = await forecloseEmi(emi, true);
      if (latestQuoteRequest.current === own) setQuote(answer);
    } catch (error) {
      if (latestQuoteRequest.current !== own) return;
      setStep(null);
      tell(error, true);
    }
  };

  const close = () =>
    run(async () => {
      logStep('ForecloseEMIConfirm');
      const showNewQuote = await checkQuote(emi, quote, setQuote);
      if (showNewQuote) return showNewQuote;
      // Called when the EMI is foreclosed. Refetches the EMIs and the bill, because a page that shows them may be open.
      const noteClosing = () => refetchQueries([...emiQueries, ...billQueries]);
      const closing = await closeEarly(emi, emis.refetch, noteClosing);
      return () => {
        if (closing.is === 'refused') return tell(closing.error, false);
        setStep(null);
        if (closing.is === 'unknown') return;
        const { foreclosure } = closing.made;
        if (!foreclosure) {
          toast.show(closedText(emi), 'long');
          return navigation.navigate('DashBoardEmi');
        }
        const { foreclosureAmount, fees } = foreclosure;
        const singleEmiData = { ...emi, foreclosureAmount, fees };
        navigation.navigate('EmiForecloseSuccess', { singleEmiData, emiForeclosureData: foreclosure });
      };
    });

  return {
    step,
    quote,
    isClosing,
    ask,
    goOn() {
      logStep('ForecloseEMIDetails');
      setStep('between');
    },
    close,
    /** Closes the sheet. If the foreclosure was already sent, it isn't cancelled. */
    leave() {
      latestQuoteRequest.current = null;
      setStep(null);
    },
  };
}
