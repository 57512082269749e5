import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { BatterySnackClass } from './BatterySnackClass';
import { SimValidationBlock } from './SimValidationBlock';
import { UpdateModal } from './UpdateModal';
import { useBatterySnack } from './useBatterySnack';
import { useSoftUpdate } from './useSoftUpdate';

/** Shows messages about a missing SIM card, app updates and battery settings on the home tab. */
export function HomePrompts() {
  const update = useSoftUpdate();
  const { batterySnack, dismissSnack } = useBatterySnack();
  // Only asks for an app rating if the customer's physical card is active.
  useFocusEffect(() => EventLogger.handleRating(GLOBAL_DATA.virtual[0] === false, 'NewIndex'));

  return (
    <>
      <UpdateModal {...update} />
      <SimValidationBlock />
      <BatterySnackClass visible={batterySnack} dismiss={dismissSnack} />
    </>
  );
}
