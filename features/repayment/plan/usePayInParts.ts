import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { billedOutstanding } from '../lateBill';
import { getSchedulecalculatorVm, hasImpact, postIntentForMultiShotVM, type Schedules } from './schedule';

const pageName = 'RepPlan_Details';

/** Returns the tenure in months if the customer has already accepted this repayment plan, otherwise undefined. */
function consentedTerm(): number | undefined {
  const { latestStagestate: stage } = RepaymentOfferState;
  return stage?.offer === 'MULTISHOT_REPAYMENT_PLAN' ? stage.term : undefined;
}

/**
 * Loads the costs of a repayment plan for each tenure, sends the customer's consent to the plan, and opens the next
 * step.
 */
export function usePayInParts(navigation: ScreenNavigation) {
  const [schedules, setSchedules] = useState<Schedules>();
  const [term, setTerm] = useState(0);
  const [isChecked, setIsChecked] = useState(false);
  const { isBusy, run } = useTask();
  const [isImpactModalOpen, setIsImpactModalOpen] = useState(false);
  const [impact] = useState(hasImpact);
  // Keeps the offer from when the page opened, because the refetched offers may no longer contain it.
  const [offer] = useState(() => repaymentOffers.getData()?.offers.MULTISHOT_REPAYMENT_PLAN);

  useEffect(() => {
    let isOpen = true;
    Promise.all([getSchedulecalculatorVm(), postIntentForMultiShotVM()]).then(
      ([found]) => {
        if (!isOpen) return;
        const agreed = consentedTerm();
        setTerm(agreed && found.has(agreed) ? agreed : [...found.keys()][0]);
        setSchedules(found);
      },
      (error) => {
        if (!isOpen) return;
        showErrorToast(error, { 500: 'Service Unavailable' }, 'Please try after some time', 'long');
        navigation.leave();
      },
    );
    return () => {
      isOpen = false;
    };
  }, [navigation]);

  const schedule = schedules?.get(term);
  const pending = schedule?.pendingDownpayment;
  const isConsentGiven = term !== 0 && consentedTerm() === term;

  /**
   * Sends the customer's consent. Then opens the page for the down payment, or the active plan if no payment is needed.
   */
  const confirm = () =>
    run(async () => {
      if (!schedule || pending === undefined) return;
      setIsImpactModalOpen(false);
      try {
        await postIntentForMultiShotVM(schedule);
        return () => goOn(pending);
      } catch (error) {
        // If the backend hasn't accepted the customer's consent, the page stays open and the customer can confirm
        // again.
        showErrorToast(error, {}, 'Please try after some time', 'long');
        if (!isSessionExpired(error)) sendErrorToFirebase(`Error in postIntentForMultishot ${error}`);
      }
    });
  const goOn = (amount: number) => {
    if (amount > 0) {
      RepaymentOfferState.type = stringAt('repaymentContextType', offer) ?? null;
      navigation.navigate('OverdueConfirmAmount', { flowType: 'MULTISHOT_REPAYMENT_PLAN', amount });
      return;
    }
    navigation.navigate('RepaymentTempScreen', {
      Tad: billedOutstanding(),
      monthlyAmount: schedule?.monthlyAmount,
      term,
      Msg:
        amountAt('option.downPaymentAmount', offer) === 0
          ? 'We’ll update your payment plan in 24-48 hours'
          : 'We have received the payment, and the schedule will be updated in 24-48 hours',
      redirectType: 'availed',
    });
  };

  return {
    tenureList: [...(schedules?.keys() ?? [])],
    term,
    handleTenure: setTerm,
    schedule,
    isConsentGiven,
    isChecked,
    handleCheck(isTicked: boolean) {
      if (isTicked) EventLogger.actionEvent({ pageName, action: 'Action_Consent_Rep' });
      setIsChecked(isTicked);
    },
    isBusy,
    canConfirm: isChecked || isConsentGiven,
    isImpact: impact,
    isImpactModalOpen,
    closeImpactModal: () => setIsImpactModalOpen(false),
    /**
     * Called when the customer presses the page's main button. If the repayment plan is reported to the credit bureaus,
     * asks for confirmation first.
     */
    press() {
      const action = pending ? 'Action_PayDownPayment' : 'Action_RepPlan_Activate';
      EventLogger.actionEvent({ pageName, action, impact });
      if (impact) setIsImpactModalOpen(true);
      else confirm();
    },
    confirm,
  };
}
