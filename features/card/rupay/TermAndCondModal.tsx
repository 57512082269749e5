import { MODAL_STATE } from './rupayStates';
import { TermsAndCond } from './TermsAndCond';
import { useRupayActivation } from './useRupayActivation';

/** The terms of the RuPay card; agreeing activates it. */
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
