import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { ConfirmSheet } from '../../../ui/sheets/ConfirmSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { useBlockOrSpam } from './useBlockOrSpam';

/**
 * Asks the customer to confirm that a payee is blocked or reported. The sheet stays open until the request has
 * finished.
 */
export function BlockConfirmationModal() {
  const question = useBlockOrSpam();
  const { isLoading, toggleModal, blockVpa } = question;
  // Closes the sheet when the customer leaves the page, so that it isn't open over the next list.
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
