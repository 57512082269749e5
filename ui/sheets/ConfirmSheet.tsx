/*
 * Asks the customer to confirm an action, with the buttons inside a `SheetNote`. The parent
 * component runs the request, reports it through `isLoading` and hides the sheet.
 */
import { tinted, VynButton, VynButtonTypes } from '../buttons/VynButton';
import { Drawer } from './Drawer';
import { SheetNote, type SheetNoteProps } from './SheetNote';

interface ConfirmSheetProps extends SheetNoteProps {
  isVisible: boolean;
  /**
   * True while the request for the confirmed action is running. The customer can't close the sheet during that time.
   */
  isLoading?: boolean;
  closeModal: () => void;
  confirm?: string;
  onConfirmPress: () => void;
  cancel?: string;
}

export function ConfirmSheet({
  isVisible,
  isLoading = false,
  closeModal,
  confirm,
  onConfirmPress,
  cancel,
  ...note
}: ConfirmSheetProps) {
  // The back key, a tap beside the sheet and the cancel button all call this function, so one
  // check blocks them during the request. Swipes are turned off separately below.
  const close = () => {
    if (!isLoading) closeModal();
  };
  return (
    <Drawer isVisible={isVisible} closeModal={close} isSwipeable={!isLoading} label={note.title}>
      <SheetNote {...note}>
        <VynButton
          text={confirm}
          type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={onConfirmPress}
        />
        {cancel && <VynButton text={cancel} {...tinted} disabled={isLoading} onPress={close} />}
      </SheetNote>
    </Drawer>
  );
}
