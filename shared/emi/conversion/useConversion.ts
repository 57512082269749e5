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
import { convertToInstalments } from './convertToInstalments';
import { captureEmiIntent, consentToEmiOffer } from './emiIntents';
import type { PreConversionData } from './PreConversionData';
import { showConversion } from './showConversion';
import { tellOpenConversion } from './tellOpenConversion';

export interface ChosenTenure {
  tenure: number;
  tenureUnit: string;
}

type PayNow = ReturnType<typeof usePaying>['pay'];

/** Does what has to come before a first payment; answers where that is made. */
export type PayFirst = (chosen: ChosenTenure) => Promise<() => void>;

/** What a page does in its own way that turns a late bill into EMIs. */
export interface ConversionHost {
  /** In the place of the usual first payment. */
  payFirst?: PayFirst;
  calledFrom?: 'EmiRepaymentScreen';
}

/** What the customer's yes sets going, and where it leads. While a step runs no other one starts. */
export function useConversion(
  navigation: ScreenNavigation,
  data: PreConversionData,
  /** The first tenure is marked again after a conversion that wasn't made. */
  backToFirstTenure: () => void,
  { payFirst: ownPayFirst, calledFrom }: ConversionHost = {},
) {
  const { isBusy, run } = useTask();
  /** The first payment came in: nobody pays it again, whatever becomes of the conversion. */
  const [isPaid, setIsPaid] = useState(false);
  /** Also from another page. */
  const isPaying = usePaymentSdk(({ stage }) => stage !== null);
  // An offer for a late bill may bar it; one that comes later doesn't change the page.
  const [conversionAllowed] = useState(
    () => booleanAt('EMI.planDetails[0].conversionAllowed', repaymentOffers.getData()?.offers) ?? true,
  );
  const { transactionId: txnId, amount, txnAmount, src, planId, entityId, isBalance } = data;

  const convert = (chosen: ChosenTenure) => async () => {
    const conversion = await convertToInstalments({ txnId, planId, ...chosen, src, amount: txnAmount });
    if (conversion.is !== 'open')
      return () => showConversion(navigation, conversion, { isBalance, calledFrom });
    return () => {
      backToFirstTenure();
      tellOpenConversion(conversion, calledFrom !== undefined);
    };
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
    ({ tenure, tenureUnit }: ChosenTenure, madAmount: number, payNow: PayNow, downPaymentType?: string) =>
    async () => {
      const plan = { amount: txnAmount, planId, entityId, tenure, tenureUnit, downPaymentType };
      try {
        const requestData = await captureEmiIntent(plan);
        const awaitPayment = (paymentStatus: number) => () => {
          const paymentInformation = { paymentStatus, madAmount, requestData, downPaymentType };
          navigation.replace('PaymentConfirmation', {
            paymentInformation: { ...paymentInformation, callBalanceEmiApi: false },
          });
        };
        // The page that waits for a bill's payment takes it too.
        if (isBalance) return awaitPayment(downPaymentStates.pending);

        const end = await payNow({ amount: madAmount, cancelledText: 'Payment Cancelled' });
        if (!end) return undefined;
        const state = end === 'open' ? 'pending' : end.payment.state;
        if (state !== 'success') return awaitPayment(downPaymentStates[state]);
        setIsPaid(true);
        return convert({ tenure, tenureUnit })();
      } catch (error) {
        if (!isSessionExpired(error)) sendErrorToFirebase(`Error in postIntentCall in ConvertToEmi ${error}`);
        return () => {
          if (httpStatusOf(error) !== undefined && !isSessionExpired(error)) navigation.goBack();
          showErrorToast(error, { 0: 'Error in service' }, 'Please try after sometime', 'long');
        };
      }
    };

  return {
    isBusy: isBusy || isPaying,
    isPaid,
    conversionAllowed,

    confirm(chosen: ChosenTenure) {
      if (conversionAllowed) {
        analytics.event('Action_CTEConfirm', { txnId, amount, txnAmount, src });
        return run(convert(chosen));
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
