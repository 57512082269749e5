import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Routes } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { showConversion } from '../../../shared/emi/conversion/showConversion';
import { tenureInWords } from '../../../shared/emi/tenures';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MultiButtons } from '../payment/MultiButtons';
import { PaymentOutcome } from '../payment/PaymentOutcome';
import { isBalanceEmi, nextStepAfter } from './paymentPages';
import { type PaidPlan, usePaidPlan } from './usePaidPlan';

const pageName = 'DownPaymentSuccessScreen';
type Params = NonNullable<Routes[typeof pageName]>;

/** After the payment that an offer begins with: what follows from it. */
export default function DownPaymentSuccessScreen() {
  const params = useParams(pageName);
  return params?.element ? <NextStep {...params} /> : <Redirect to="ConfirmAmount" />;
}

function NextStep({ element, isPart, preConversionData, emiCalculatedData }: Params) {
  const navigation = useNavigation();
  const becomesEmis = isBalanceEmi(element.additionalData?.repaymentType);
  const goHome = () => navigation.navigate('HomeScreen');
  return (
    <RepaymentPage title="Payment" onBack={goHome} footer={<MultiButtons navigation={navigation} showDone />}>
      <View style={styles.middle}>
        <PaymentOutcome payment={element} />
      </View>
      {becomesEmis ? (
        <EmiConversion plan={{ preConversionData, emiCalculatedData }} />
      ) : (
        <VynText color={THEME.text_body_main} style={styles.text}>
          {isPart
            ? 'This counts towards what you have agreed to. Pay the rest whenever you can.'
            : nextStepAfter(element.additionalData?.repaymentType)}
        </VynText>
      )}
    </RepaymentPage>
  );
}

/** The bill turns into the plan that was paid for; the payment has set that going. */
function EmiConversion({ plan }: { plan: PaidPlan }) {
  const navigation = useNavigation();
  const { isConverting, conversion, convert } = usePaidPlan();
  const { emiCalculatedData } = plan;
  useEffect(() => {
    if (conversion && conversion.is !== 'open')
      navigation.whenFocused(() => showConversion(navigation, conversion, { isBalance: true }));
  }, [conversion, navigation]);

  return (
    <View style={styles.conversion}>
      <VynText fontStyle="bold">EMI Conversion</VynText>
      {emiCalculatedData && (
        <VynText size="xs" color={THEME.text_body_main}>
          {`Your bill, over ${tenureInWords(emiCalculatedData.tenure, emiCalculatedData.tenureUnit)}`}
        </VynText>
      )}
      <VynButton
        type={isConverting ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
        text="Try again"
        width={VynButtonWidthSize.MEDIUM}
        onPress={() => void convert(plan)}
      />
    </View>
  );
}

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
