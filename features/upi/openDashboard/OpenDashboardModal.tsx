import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { useOpenDashboard } from '../../../shared/upi/useOpenDashboard';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { StatusNotice } from '../status/StatusNotice';
import { LockPicture } from '../status/statusPictures';
import { ChooseFlow } from './ChooseFlow';

const log = (action: string) =>
  EventLogger.actionEvent({ action, pageName: new NavigationService().currentRouteName });
const hide = () => useOpenDashboard.getState().changeState({ modalState: 'HIDDEN' });

function dismiss() {
  log(`${useOpenDashboard.getState().modalState}_modal_hide`);
  hide();
}

function askForCard() {
  log('Activate_Quorvel_card_pressed_Feature_locked');
  hide();
  new NavigationService().navigate('StatusScreen');
}

const LOCKED = 'Only for Quorvel card holders';

/** Explains that a feature needs the card. The text doesn't promise a card, because some customers can't get one. */
const FeatureLocked = () => (
  <StatusNotice
    picture={<LockPicture />}
    title={LOCKED}
    lines={['Only customers with a Quorvel Credit Card can use this. Check if you can get the card.']}
    button="Can I get this card?"
    onPress={askForCard}
  />
);

/**
 * Asks applicants if they want to use UPI without the card, and tells customers who only use UPI that a feature needs
 * the card.
 */
export default function OpenDashboardModal() {
  const state = useOpenDashboard((store) => store.modalState);
  const shown = useLastNonNull(state === 'HIDDEN' ? null : state);
  return (
    <Drawer
      isVisible={state !== 'HIDDEN'}
      closeModal={dismiss}
      label={shown === 'CHOOSE_FLOW' ? 'Continue to Quorvel UPI' : LOCKED}
    >
      <DrawerMarker />
      {shown === 'CHOOSE_FLOW' && <ChooseFlow />}
      {shown === 'FEATURE_LOCKED' && <FeatureLocked />}
    </Drawer>
  );
}
