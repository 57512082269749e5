import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { ConfirmSheet } from '../../../ui/sheets/ConfirmSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { useBlockOrSpam } from './useBlockOrSpam';

/**
 * Asks for confirmation before the sender of a collect request is blocked or reported. The sheet stays open until the
 * backend has responded.
 */
export function BlockConfirmationModal() {
  const question = useBlockOrSpam();
  const { isLoading, toggleModal, blockVpa } = question;
  // Closes the sheet when the customer leaves the page, so that it isn't still open when they return.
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
