import { MODAL_STATE } from '../../../shared/upi/rupay/rupayStates';
import { TermsAndCond } from '../../../shared/upi/rupay/TermsAndCond';
import { useRupayActivation } from '../../../shared/upi/rupay/useRupayActivation';

/** Shows the terms of the RuPay card. The card is activated when the customer accepts them. */
export function TermAndCondModal() {
  const { modalState, toggleModalState, startActivation } = useRupayActivation();
  return (
    <TermsAndCond
      modalState={modalState}
      closeModal={() => toggleModalState(MODAL_STATE.HIDDEN)}
      onProceedPress={startActivation}
    />
  );
}
