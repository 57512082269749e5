import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { needed } from '../../../core/errors/basicValidators';
import { statusOf, tellFailure } from '../../../core/errors/tellFailure';
import { textAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { outcomeTexts } from '../../../shared/repayment/payment/outcomeTexts';
import { paymentStateOf } from '../../../shared/repayment/payment/paymentStateOf';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import type { ListedRepayment } from '../../../shared/repayment/statements/ListedRepayment';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Detour } from '../../../ui/Detour';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { MultiButtons } from './MultiButtons';
import { PaymentOutcome } from './PaymentOutcome';

const askState = ({ provider, transactionToken }: ListedRepayment) =>
  new APIService(provider === 'JUSPAY' ? API_URLS.jusPayStatusCheck : API_URLS.paymentStatus, {
    pathParams: '/',
    queryParams: { txnId: transactionToken },
    validator: (answer) => paymentStateOf(needed(textAt('rePaymentStatus', answer), 'rePaymentStatus')),
  }).sendRequest();

/** One earlier payment. What the list said of it can be checked. */
export default function RePaymentDetails() {
  const item = useParams('RePaymentDetails')?.element.item;
  return item ? <EarlierPayment item={item} /> : <Detour to="ConfirmAmount" />;
}

function EarlierPayment({ item }: { item: ListedRepayment }) {
  const navigation = useNavigation();
  const [state, setState] = useState(item.state);
  const [isChecking, setIsChecking] = useState(false);
  useFocusEffect(() => analytics.event('Page_RePaymentDetails'));

  const checkPaymentStatus = async () => {
    setIsChecking(true);
    try {
      const now = await askState(item);
      setState(now);
      if (now === 'success' || now === 'pending') toast.show(outcomeTexts[now], 'long');
    } catch (error) {
      const hasAnswer = statusOf(error) !== undefined;
      if (!hasAnswer) sendErrorToFirebase(`Error in checkPaymentStatus in  RePayment CardFlip ${error}`);
      const otherwise = hasAnswer ? 'Please try after sometime' : 'Error in Service';
      tellFailure(error, { 500: outcomeTexts.pending }, otherwise, 'long');
    }
    setIsChecking(false);
  };

  return (
    <RepaymentPage title="Payment" foot={<MultiButtons navigation={navigation} />}>
      <View style={styles.middle}>
        <PaymentOutcome payment={{ state, amount: item.amount }} />
        <VynButton
          type={isChecking ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          text="Check again"
          width={VynButtonWidthSize.MEDIUM}
          onPress={checkPaymentStatus}
        />
      </View>
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.xl },
});
