import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { ConfirmSheet } from '../../../ui/sheets/ConfirmSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { useBlockOrSpam } from './useBlockOrSpam';

/** Asks whether the payee is really blocked, or reported. It stays until that has ended. */
export function BlockConfirmationModal() {
  const question = useBlockOrSpam();
  const { isLoading, toggleModal, blockVpa } = question;
  // Left open it would ask over the next list.
  useFocusEffect(() => () => toggleModal());
  const isVisible = question.uiState !== 'DEFAULT';
  const shown = useLastNonNull(isVisible ? question : null);
  return (
    <ConfirmSheet
      isVisible={isVisible}
      isLoading={isLoading}
      closeModal={toggleModal}
      title={shown?.modalHeader}
      text={shown?.modalText}
      confirm={shown?.btnText}
      onConfirmPress={blockVpa}
      cancel="Cancel"
    />
  );
}
