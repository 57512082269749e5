import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tellFailure } from '../../../core/errors/tellFailure';
import { amountAt } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Detour } from '../../../ui/Detour';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { billedOutstanding } from '../lateBill';
import { RadioCard } from '../RadioCard';
import { ImpactModal } from './ImpactModal';

type SettlementType = 'WITH_CIBIL_IMPACT' | 'WITHOUT_CIBIL_IMPACT';

const postConsent = (settlementType: SettlementType) => {
  const { offers, billDetails, offerCount } = RepaymentOfferState;
  return new APIService(API_URLS.repaymentIntent, {
    method: 'POST',
    body: {
      offerType: 'SETTLEMENT',
      offerDetails: { offers: { billDetails, SETTLEMENT: offers?.SETTLEMENT }, offerCount },
      repaymentIntent: 'consent',
      settlementType,
    },
  }).sendRequest();
};

/** Late dues are settled for less, which the credit bureaus hear of, or paid in full. */
export default function SettlementOptionSelect() {
  const [amount] = useState(() => amountAt('amount', RepaymentOfferState.offers?.SETTLEMENT));
  return amount ? <Choice amount={amount} /> : <Detour to="RepaymentAvail" />;
}

function Choice({ amount }: { amount: number }) {
  const navigation = useNavigation();
  const [chosen, setChosen] = useState<SettlementType>('WITHOUT_CIBIL_IMPACT');
  const [showConfirmationModal, setShowConfirmationModal] = useState(false);
  const [btnLoading, setBtnLoading] = useState(false);

  const proceed = () => {
    if (chosen === 'WITH_CIBIL_IMPACT') setShowConfirmationModal(true);
    else navigation.navigate('ConfirmAmount');
  };
  const settle = async () => {
    if (btnLoading) return;
    setBtnLoading(true);
    try {
      await postConsent(chosen);
      setShowConfirmationModal(false);
      if (navigation.isFocused())
        navigation.navigate('OverdueConfirmAmount', { flowType: 'SETTLEMENT', amount });
    } catch (error) {
      setShowConfirmationModal(false);
      tellFailure(error, {}, 'Please try after sometime', 'long');
    }
    setBtnLoading(false);
  };

  return (
    <RepaymentPage title="Settle your dues">
      <VynText color={THEME.text_body_main} textAlign="left">
        How do you want to close them?
      </VynText>
      <RadioCard
        title={`Pay all of it: ${getMoney(billedOutstanding())}`}
        subTitle="Without an impact on your credit report"
        isChosen={chosen === 'WITHOUT_CIBIL_IMPACT'}
        onPress={() => setChosen('WITHOUT_CIBIL_IMPACT')}
      />
      <RadioCard
        title={`Settle for ${getMoney(amount)}`}
        subTitle="With an impact on your credit report"
        isChosen={chosen === 'WITH_CIBIL_IMPACT'}
        onPress={() => setChosen('WITH_CIBIL_IMPACT')}
      />
      <View style={styles.button}>
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text="Continue"
          width={VynButtonWidthSize.LARGE}
          onPress={proceed}
        />
      </View>
      <ImpactModal
        isVisible={showConfirmationModal}
        closeModal={() => {
          EventLogger.actionEvent({
            pageName: 'SettlementOptionSelect',
            action: 'ConfirmationModalBackPress',
          });
          setShowConfirmationModal(false);
        }}
        onConfirm={settle}
        btnLoading={btnLoading}
      />
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, justifyContent: 'flex-end', paddingTop: DIMENSIONS.SPACING.l },
});
