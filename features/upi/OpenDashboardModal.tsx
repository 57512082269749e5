/*
 * Shows a drawer while the shared `modalState` is FEATURE_LOCKED. Both ways out log an action and
 * set the state to HIDDEN, and the button then also opens the status screen.
 */
import { EventLogger } from '../../core/logging/EventLogger';
import { NavigationService } from '../../core/navigation/NavigationService';
import { Drawer } from '../../ui/sheets/Drawer';
import { DrawerMarker } from '../../ui/sheets/DrawerMarker';
import { StatusNotice } from './status/StatusNotice';
import { LockPicture } from './status/statusPictures';
import { useOpenDashboard } from './useOpenDashboard';

const log = (action: string) =>
  EventLogger.actionEvent({ action, pageName: new NavigationService().currentRouteName });
const hide = () => useOpenDashboard.getState().changeState({ modalState: 'HIDDEN' });

function dismiss() {
  // Logs before hiding, because the action name contains the current state: FEATURE_LOCKED gives
  // `FEATURE_LOCKED_modal_hide`, whereas the reverse order would log HIDDEN.
  log(`${useOpenDashboard.getState().modalState}_modal_hide`);
  hide();
}

function activateCard() {
  // Logged before navigation, so the event carries the route on which the drawer was open.
  log('Activate_Quorvel_card_pressed_Feature_locked');
  hide();
  new NavigationService().navigate('StatusScreen');
}

/** Tells somebody who uses UPI only that a feature needs the card, and leads to it. */
export function OpenDashboardModal() {
  const isLocked = useOpenDashboard((state) => state.modalState === 'FEATURE_LOCKED');
  return (
    <Drawer isVisible={isLocked} closeModal={dismiss} label="Available Soon">
      <DrawerMarker />
      <StatusNotice
        picture={<LockPicture />}
        title="Available Soon"
        lines={[
          'These features will be available to you soon.',
          'For now its is only available to user who have activated their Quorvel Credit Card. Activate yours now to try it.',
        ]}
        button="Activate your Quorvel Credit Card"
        onPress={activateCard}
      />
    </Drawer>
  );
}
