import { ControlQuestion } from '../../../shared/controls/ControlQuestion';
import { Drawer } from '../../../ui/sheets/Drawer';

interface StateToggleModalProps {
  isVisible: boolean;
  header: string;
  subHeader: string;
  btnText: string;
  /** Swipe to pay is on now. */
  isEnabled: boolean;
  /** The change is on its way. */
  isBtnLoading: boolean;
  confirmHandler: () => void;
  closeHandler: () => void;
}

/** Asks before swipe to pay is switched on or off. */
export const StateToggleModal = ({
  isVisible,
  header,
  subHeader,
  btnText,
  isEnabled,
  isBtnLoading,
  confirmHandler,
  closeHandler,
}: StateToggleModalProps) => (
  <Drawer isVisible={isVisible} closeModal={closeHandler} label={header}>
    <ControlQuestion
      icon="SwipeToPay"
      isOn={!isEnabled}
      title={header}
      text={subHeader}
      onCancel={closeHandler}
      confirm={btnText}
      onConfirm={confirmHandler}
      isBusy={isBtnLoading}
    />
  </Drawer>
);
