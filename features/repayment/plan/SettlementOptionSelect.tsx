/*
 * Asks how the customer wants to close the bill and leads to the matching payment. The
 * settlement's amount, read from the offer kept at opening, decides between the choice and a
 * redirect. Full payment goes straight to ConfirmAmount. A settlement first opens the impact
 * dialog; its confirmation posts the consent, and only a successful consent leads to the payment.
 * The payment type travels through the shared RepaymentOfferState, not through the navigation
 * params.
 */
import { useState } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Redirect } from '../../../ui/Redirect';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { billedOutstanding } from '../lateBill';
import { RadioCard } from '../RadioCard';
import { ImpactModal } from './ImpactModal';
import { postSettlementConsent, type SettlementType } from './settlementConsent';

/**
 * Lets the customer choose between paying an overdue bill in full and paying a lower amount (settlement). A settlement
 * appears in the customer's credit report.
 */
export default function SettlementOptionSelect() {
  // Keeps the offer from when the page opened, because the refetched offers may no longer contain it.
  const [offer] = useState(() => repaymentOffers.getData()?.offers.SETTLEMENT);
  const amount = amountAt('amount', offer);
  const type = stringAt('repaymentContextType', offer) ?? null;
  // A missing amount and an amount of 0 are treated alike: without something to settle, there is
  // no choice to show.
  return amount ? <Choice amount={amount} type={type} /> : <Redirect to="RepaymentAvail" />;
}

/** `type` is the payment type of the settlement, which is sent with each payment. */
function Choice({ amount, type }: { amount: number; type: string | null }) {
  const navigation = useNavigation();
  // Full payment is chosen at first, so a settlement takes an explicit press on its card.
  const [chosen, setChosen] = useState<SettlementType>('WITHOUT_CIBIL_IMPACT');
  const [showConfirmationModal, setShowConfirmationModal] = useState(false);
  const { isBusy, run } = useTask();

  const proceed = () => {
    if (chosen === 'WITH_CIBIL_IMPACT') setShowConfirmationModal(true);
    else navigation.navigate('ConfirmAmount');
  };
  // The work returns its follow-up step as a function instead of navigating itself. After a
  // failure it returns nothing, so the shared payment type stays as it was and the customer
  // remains on this page.
  const settle = () =>
    run(async () => {
      try {
        await postSettlementConsent(chosen);
        return () => {
          // Set before navigating, so that the payment page can read the settlement's type from
          // its first render.
          RepaymentOfferState.type = type;
          navigation.navigate('OverdueConfirmAmount', { flowType: 'SETTLEMENT', amount });
        };
      } catch (error) {
        showErrorToast(error, {}, 'Please try after some time', 'long');
      } finally {
        // Runs after success and failure alike, and before run receives the returned function, so
        // the dialog is told to close before the payment opens. After a failure the choice is
        // kept, and pressing Continue opens the dialog again.
        setShowConfirmationModal(false);
      }
    });

  return (
    <RepaymentPage title="Close your dues" footer={<VynButton text="Continue" onPress={proceed} />}>
      <VynText color={THEME.text_body_main} textAlign="left">
        Do you want to pay in full, or settle your dues for a lower amount?
      </VynText>
      <RadioCard
        title={`Pay the full amount: ${getMoney(billedOutstanding())}`}
        subTitle="This won’t affect your credit report"
        isChosen={chosen === 'WITHOUT_CIBIL_IMPACT'}
        onPress={() => setChosen('WITHOUT_CIBIL_IMPACT')}
      />
      <RadioCard
        title={`Settle your dues for a lower amount: ${getMoney(amount)}`}
        subTitle="This will show in your credit report and may lower your credit score"
        isChosen={chosen === 'WITH_CIBIL_IMPACT'}
        onPress={() => setChosen('WITH_CIBIL_IMPACT')}
      />
      <ImpactModal
        isVisible={showConfirmationModal}
        closeModal={() => {
          // Logged only when the customer leaves the dialog. The close after a consent sets the
          // state directly and so isn't counted as going back.
          EventLogger.actionEvent({
            pageName: 'SettlementOptionSelect',
            action: 'ConfirmationModalBackPress',
          });
          setShowConfirmationModal(false);
        }}
        onConfirm={settle}
        btnLoading={isBusy}
      />
    </RepaymentPage>
  );
}
