/*
 * Asks in a drawer whether Swipe to Pay should be switched, with the texts, the busy state and
 * both handlers supplied by the caller.
 */
import { ControlQuestion } from '../../../shared/controls/ControlQuestion';
import { Drawer } from '../../../ui/sheets/Drawer';

interface StateToggleModalProps {
  isVisible: boolean;
  header: string;
  subHeader: string;
  btnText: string;
  /** True if Swipe to Pay is currently on. */
  isEnabled: boolean;
  isBtnLoading: boolean;
  confirmHandler: () => void;
  closeHandler: () => void;
}

/**
 * The question gets the opposite of `isEnabled`: if Swipe to Pay is on now, `isOn` is false, the
 * state that a yes leads to. Cancelling and closing the drawer share `closeHandler`.
 */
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
