import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { booleanAt } from '../../../core/helpers/lookups';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { analytics } from '../../../platform/analytics';
import type { usePaying } from '../../repayment/payment/usePaying';
import { usePaymentSdk } from '../../repayment/payment/usePaymentSdk';
import { repaymentOffers } from '../../repayment/repaymentOffers';
import { downPaymentStates } from '../downPayment/paymentStateView';
import { type ConversionEnd, convertToInstalments, requestOf } from './convertToInstalments';
import { captureEmiIntent, consentToEmiOffer } from './emiIntents';
import type { PreConversionData } from './PreConversionData';
import { showConversion } from './showConversion';
import { convertOncePaid, convertPaidPlan, usePaidPlan } from './usePaidPlan';

export interface ChosenTenure {
  tenure: number;
  tenureUnit: string;
}

type PayNow = ReturnType<typeof usePaying>['pay'];

/** Prepares the down payment for an EMI plan. Resolves to a function that opens the payment page. */
export type PayFirst = (chosen: ChosenTenure) => Promise<() => void>;

/** Options that only the page for overdue bills sets. */
export interface ConversionHost {
  /** Prepares the down payment for an overdue bill. If undefined, `useConversion` prepares the down payment itself. */
  payFirst?: PayFirst;
  calledFrom?: 'EmiRepaymentScreen';
}

/**
 * Converts a purchase or the bill to EMIs after the customer has agreed, and then opens the next page. If a down
 * payment is required, starts the down payment instead.
 */
export function useConversion(
  navigation: ScreenNavigation,
  data: PreConversionData,
  /** Selects the first tenure again after a failed conversion. */
  backToFirstTenure: () => void,
  { payFirst: ownPayFirst, calledFrom }: ConversionHost = {},
) {
  const { isBusy, run } = useTask();
  /** True while any payment is running, even if another page has started it. */
  const isPaying = usePaymentSdk(({ stage }) => stage !== null);
  // The repayment offer for an overdue bill may forbid the conversion to EMIs. This value is read only once, so that
  // the page doesn't change if the offer is refetched.
  const [conversionAllowed] = useState(
    () => booleanAt('EMI.planDetails[0].conversionAllowed', repaymentOffers.getData()?.offers) ?? true,
  );
  const { transactionId: txnId, amount, txnAmount, src, planId, entityId, isBalance } = data;

  const show = (conversion: ConversionEnd) => {
    if (conversion.is === 'open') backToFirstTenure();
    showConversion(
      navigation,
      conversion,
      { isBalance, calledFrom },
      { isBillLate: calledFrom !== undefined },
    );
  };
  const paidPlan = usePaidPlan(navigation, { txnId, planId, amount: txnAmount }, show);
  /** True if the down payment has arrived. The customer must not pay again, even if the conversion has failed. */
  const isPaid = paidPlan === 'converting' || paidPlan === 'refused';

  const convert = (chosen: ChosenTenure) => async () => {
    const conversion = await convertToInstalments(requestOf(data, chosen));
    return () => show(conversion);
  };

  const consent = (tenure: number) => async () => {
    try {
      await consentToEmiOffer(tenure);
      return () => navigation.navigate('ConfirmAmount', { repaymentFlow: true });
    } catch (error) {
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in postIntent in ConvertToEmi ${error}`);
      return () => showErrorToast(error, {}, 'Error in Service', 'long');
    }
  };

  const payFirst =
    (chosen: ChosenTenure, madAmount: number, payNow: PayNow, downPaymentType?: string) => async () => {
      const { tenure, tenureUnit } = chosen;
      const plan = { amount: txnAmount, planId, entityId, tenure, tenureUnit, downPaymentType };
      try {
        const noted = await captureEmiIntent(plan);
        const awaitPayment = (paymentStatus: number) => () => {
          // Adds the id of the purchase, because the plan from the backend doesn't contain it.
          const paymentInformation = { paymentStatus, madAmount, requestData: { ...noted, txnId } };
          navigation.replace('PaymentConfirmation', {
            paymentInformation: { ...paymentInformation, downPaymentType, callBalanceEmiApi: false },
          });
        };
        // For a bill, the customer makes the down payment on the page `PaymentConfirmation`.
        if (isBalance) return awaitPayment(downPaymentStates.pending);

        const end = await payNow({
          amount: madAmount,
          cancelledText: 'Payment Cancelled',
          startFailure: { pageName: 'ConvertToEmi' },
          onPaid: convertOncePaid(requestOf(data, chosen)),
        });
        if (!end) return undefined;
        const state = end === 'open' ? 'pending' : end.payment.state;
        return state === 'success' ? undefined : awaitPayment(downPaymentStates[state]);
      } catch (error) {
        if (!isSessionExpired(error)) sendErrorToFirebase(`Error in postIntentCall in ConvertToEmi ${error}`);
        return () => {
          if (httpStatusOf(error) !== undefined && !isSessionExpired(error)) navigation.goBack();
          showErrorToast(error, { 0: 'Error in service' }, 'Please try after some time', 'long');
        };
      }
    };

  return {
    isBusy: isBusy || isPaying || paidPlan === 'converting',
    isPaid,
    conversionAllowed,

    confirm(chosen: ChosenTenure) {
      if (conversionAllowed) {
        if (!calledFrom) analytics.event('Action_CTEConfirm', { txnId, amount, txnAmount, src });
        return isPaid ? convertPaidPlan(requestOf(data, chosen)) : run(convert(chosen));
      }
      analytics.event('Action_ATEConfirm', { txnAmount, src });
      const step = { screen_name: 'ConvertToEmi', action_name: 'Repayment_ConfirmAndPay' };
      amplitudeLogEvent(amplitudeEvents.REPAYMENT, step);
      return run(consent(chosen.tenure));
    },

    pay: (chosen: ChosenTenure, madAmount: number, payNow: PayNow, downPaymentType?: string) =>
      run(ownPayFirst ? () => ownPayFirst(chosen) : payFirst(chosen, madAmount, payNow, downPaymentType)),
  };
}
