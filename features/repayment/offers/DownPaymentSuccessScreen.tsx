/*
 * Shows the outcome of a down payment and, below it, the next step. The payment and the chosen
 * plan arrive as route params. If the repayment type is a balance EMI, `EmiConversion` builds a
 * request from the plan, follows its state with `usePaidPlan` and offers a button that starts the
 * conversion. For other types, a text tells the customer what to do next.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Routes } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { toast } from '../../../platform/toast';
import { requestOf } from '../../../shared/emi/conversion/convertToInstalments';
import { showConversion } from '../../../shared/emi/conversion/showConversion';
import { convertPaidPlan, usePaidPlan } from '../../../shared/emi/conversion/usePaidPlan';
import { tenureInWords } from '../../../shared/emi/tenures';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MultiButtons } from '../payment/MultiButtons';
import { PaymentOutcome } from '../payment/PaymentOutcome';
import type { ChosenPlan } from '../routes';
import { isBalanceEmi, nextStepAfter } from './paymentPages';

const pageName = 'DownPaymentSuccessScreen';
type Params = NonNullable<Routes[typeof pageName]>;

/** Shows what happens next after the customer has made the down payment for a repayment offer. */
export default function DownPaymentSuccessScreen() {
  const params = useParams(pageName);
  // `NextStep` reads `element` without a check, so a page opened without a payment has to be
  // redirected here.
  return params?.element ? <NextStep {...params} /> : <Redirect to="ConfirmAmount" />;
}

/**
 * `isPart` matters just for offers that don't become EMIs. For the others, the conversion panel
 * takes the place of the text.
 */
function NextStep({ element, isPart, preConversionData, emiCalculatedData }: Params) {
  const navigation = useNavigation();
  const becomesEmis = isBalanceEmi(element.additionalData?.repaymentType);
  // Serves as the back action, so that going back doesn't reopen the page below this one.
  const goHome = () => navigation.navigate('HomeScreen');
  return (
    <RepaymentPage title="Payment" onBack={goHome} footer={<MultiButtons navigation={navigation} showDone />}>
      <View style={styles.middle}>
        <PaymentOutcome payment={element} />
      </View>
      {becomesEmis ? (
        <EmiConversion preConversionData={preConversionData} emiCalculatedData={emiCalculatedData} />
      ) : (
        <VynText color={THEME.text_body_main} style={styles.text}>
          {isPart
            ? 'You have paid a part of the amount you agreed to pay. Please pay the rest too.'
            : nextStepAfter(element.additionalData?.repaymentType)}
        </VynText>
      )}
    </RepaymentPage>
  );
}

/** Converts the bill into EMIs after the down payment, and shows the progress. */
function EmiConversion({ preConversionData, emiCalculatedData }: ChosenPlan) {
  const navigation = useNavigation();
  // Undefined unless both halves of the plan came with the route. The code below has to handle
  // that case.
  const plan = preConversionData && emiCalculatedData && requestOf(preConversionData, emiCalculatedData);
  const state = usePaidPlan(navigation, plan, (conversion) =>
    showConversion(navigation, conversion, { isBalance: true }, { isBillLate: true, skipsRating: true }),
  );
  // Does not wait for a result. Progress comes back through `state`, and the callback above opens
  // the result.
  const convert = () => {
    if (plan) convertPaidPlan(plan);
    else toast.show('Something went wrong! Please try again later!', 'long');
  };
  // Runs once, on mount. Without a plan, the customer sees the error toast immediately instead of
  // after a press. With a plan, this effect starts nothing.
  useEffect(() => {
    if (!plan) convert();
  }, []);
  // For undefined and "refused", the hint and an active button are shown. For "over", the button
  // disappears. Other states show the button as loading.
  const canConvert = state === undefined || state === 'refused';

  return (
    <View style={styles.conversion}>
      <VynText fontStyle="bold">EMI Conversion</VynText>
      {plan && (
        <VynText size="xs" color={THEME.text_body_main}>
          {`Pay your bill in EMIs over ${tenureInWords(plan.tenure, plan.tenureUnit)}`}
        </VynText>
      )}
      {canConvert && (
        <AnnouncedText size="xs" color={THEME.text_body_main} style={styles.text}>
          We haven’t converted your bill to EMIs yet. Tap “Convert to EMIs”. If that fails, please try again
          after 24 hours.
        </AnnouncedText>
      )}
      {state !== 'over' && (
        <VynButton
          {...tinted}
          type={canConvert ? VynButtonTypes.ACTIVE : VynButtonTypes.LOADING}
          text="Convert to EMIs"
          width={VynButtonWidthSize.MEDIUM}
          onPress={convert}
        />
      )}
    </View>
  );
}

/**
 * `text` is used by both the message in `NextStep` and the hint in `EmiConversion`, so a change
 * affects both.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { lineHeight: 21 },
  conversion: {
    ...PANEL_STYLE,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
});
