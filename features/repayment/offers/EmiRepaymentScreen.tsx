/*
 * Hosts the shared `Conversion` component for an overdue bill and gives it `payFirst`, the step
 * for plans that need a down payment. That step records the customer's consent and intent, then
 * leads to `OverdueConfirmAmount` with everything needed to convert the bill after the payment.
 */
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { Conversion } from '../../../shared/emi/conversion/Conversion';
import { captureEmiIntent, consentToEmiOffer } from '../../../shared/emi/conversion/emiIntents';
import type { PayFirst } from '../../../shared/emi/conversion/useConversion';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';

const pageName = 'EmiRepaymentScreen';

/** Lets the customer convert an overdue bill into EMIs, immediately or after a down payment. */
export default function EmiRepaymentScreen() {
  const navigation = useNavigation();
  const { preConversionData, downPaymentData } = useParams(pageName) ?? {};
  if (!preConversionData) return <Redirect />;
  const { downPaymentAmount, downPaymentType } = downPaymentData ?? {};

  // Returns a function for either outcome instead of acting itself, so the caller decides when the
  // error appears or the next page opens.
  const payFirst: PayFirst = async ({ tenure, tenureUnit }) => {
    EventLogger.actionEvent({ pageName, action: 'PayDownPaymentAmount' });
    const { txnAmount, planId, entityId } = preConversionData;
    try {
      // Consent comes first. If it fails, no intent is captured and the payment page isn't
      // offered.
      await consentToEmiOffer(tenure);
      await captureEmiIntent({ amount: txnAmount, planId, entityId, tenure, tenureUnit, downPaymentType });
    } catch (error) {
      return () => {
        showErrorToast(error, {}, 'Error in Service', 'long');
      };
    }
    // Replaces this page, so going back from the payment doesn't return here. The payment page
    // rebuilds the plan from `preConversionData` and `emiCalculatedData`.
    return () =>
      navigation.replace('OverdueConfirmAmount', {
        flowType: 'EMI',
        amount: downPaymentAmount,
        downPaymentType,
        preConversionData,
        emiCalculatedData: { tenure, tenureUnit },
      });
  };

  // The key remounts `Conversion` if the amount changes, which discards state that belongs to the
  // old amount.
  return (
    <Screen
      navigation={navigation}
      onBackPress={navigation.goBack}
      screenBgColor={THEME.bg_primary_background}
    >
      <CommonHeader
        text="Convert your bill to EMIs"
        onBackPress={navigation.goBack}
        backgroundColor={THEME.bg_primary_background}
      />
      <Conversion
        key={preConversionData.txnAmount}
        data={{ ...preConversionData, downPaymentAmount }}
        downPaymentType={downPaymentType}
        payFirst={payFirst}
        calledFrom={pageName}
      />
    </Screen>
  );
}
