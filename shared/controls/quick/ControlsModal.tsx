import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { Drawer } from '../../../ui/sheets/Drawer';
import type { SwitchState } from '../swipeSwitch';
import type { Control } from './confirmationOf';
import { ModalContent } from './ModalContent';

interface ControlsModalProps {
  setModal: boolean;
  current: Control | null;
  /** Whose lock or control it is. */
  network?: CardNetwork;
  /** The region's controls as they are. */
  response?: Readonly<Record<string, unknown>> | null;
  /** The change is on its way. */
  setLoader: boolean;
  hideModal: () => void;
  handleControls: () => void;
  /** The control's value now; false for the unlock of a card. */
  valueForControl: boolean;
  swipeToPayValue?: SwitchState | null;
  /** 0 or nothing for domestic use. */
  index?: number;
}

/** The sheet that confirms the switch of a control, of swipe to pay or of the card's lock. */
export function ControlsModal({
  setModal,
  current,
  network,
  response,
  setLoader,
  hideModal,
  handleControls,
  valueForControl,
  swipeToPayValue,
  index,
}: ControlsModalProps) {
  return (
    <Drawer isVisible={setModal} closeModal={hideModal} label="Change a control">
      {current && (
        <ModalContent
          current={current}
          network={network}
          status={valueForControl}
          swipeToPayStatus={current === 'swipeToPay' ? swipeToPayValue : null}
          isDomestic={index}
          isHighlighted={
            current === 'swipeToPay'
              ? swipeToPayValue === 'ENABLED'
              : current === 'lock' || response?.[current] === true
          }
          showModalLoader={setLoader}
          onCancel={hideModal}
          onConfirm={handleControls}
        />
      )}
    </Drawer>
  );
}
