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
  // Asks for an app rating until the customer's physical card is active. Customers who use only UPI aren't asked,
  // because the home tab sends them on to their own page.
  useFocusEffect(() => {
    const { virtual, skipToUpi } = GLOBAL_DATA;
    EventLogger.handleRating(virtual[0] === false || skipToUpi === 'APPROVED', 'NewIndex');
  });

  return (
    <>
      <UpdateModal {...update} />
      <SimValidationBlock />
      <BatterySnackClass visible={batterySnack} dismiss={dismissSnack} />
    </>
  );
}
