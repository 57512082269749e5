import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { BatterySnackClass } from './BatterySnackClass';
import { SimValidationBlock } from './SimValidationBlock';
import { UpdateModal } from './UpdateModal';
import { useBatterySnack } from './useBatterySnack';
import { useSoftUpdate } from './useSoftUpdate';

/** Shows the dialogs of the home tab for the SIM card, app updates and battery settings. */
export function HomePrompts() {
  const update = useSoftUpdate();
  const { batterySnack, dismissSnack } = useBatterySnack();
  // Asks for a rating only once the physical card is active.
  useFocusEffect(() => EventLogger.handleRating(GLOBAL_DATA.virtual[0] === false, 'NewIndex'));

  return (
    <>
      <UpdateModal {...update} />
      <SimValidationBlock />
      <BatterySnackClass visible={batterySnack} dismiss={dismissSnack} />
    </>
  );
}
