import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { Drawer } from '../../../ui/sheets/Drawer';
import type { SwitchState } from '../swipeSwitch';
import type { Control } from './confirmationOf';
import { ModalContent } from './ModalContent';

interface ControlsModalProps {
  setModal: boolean;
  current: Control | null;
  /** Network of the card that will be changed. */
  network?: CardNetwork;
  /** Current values of the card's controls, for either domestic or international payments. */
  response?: Readonly<Record<string, unknown>> | null;
  setLoader: boolean;
  hideModal: () => void;
  handleControls: () => void;
  /** Current value of the control. For a card lock, false means that the card is locked. */
  valueForControl: boolean;
  swipeToPayValue?: SwitchState | null;
  /** Where the control applies: 0 or undefined for payments in India, 1 for payments abroad. */
  index?: number;
}

/**
 * Sheet in which the customer confirms that they want to change a card control, turn Swipe to Pay on or off, or lock or
 * unlock the card.
 */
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
    <Drawer isVisible={setModal} closeModal={hideModal} label="Change your card controls">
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
