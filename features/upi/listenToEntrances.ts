import { showStandardErrorToast } from '../../core/errors/showStandardErrorToast';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { dropAfterSignOut } from '../../core/session/dropAfterSignOut';
import type { Unsubscribe } from '../../platform/Unsubscribe';
import { entrances } from '../../shared/card/rupay/entrances';
import { dashboardActions, processTypes } from '../../shared/upi/bridge/upiEnums';

const names = [...Object.values(processTypes), dashboardActions.CHECK_BALANCE];

/**
 * Opens a UPI flow when another part of the app emits the flow's event. Call this function when the app starts. The UPI
 * code is only loaded when the first flow opens, so that the app starts quickly.
 */
export function listenToEntrances(): Unsubscribe {
  const stops = names.map((processType) =>
    entrances.addListener(processType, (data) => {
      dropAfterSignOut(import('./startEntrance')).then(
        ({ startEntrance }) => startEntrance(processType, data),
        (error) => {
          sendErrorToFirebase(`Error in listenToEntrances, ${error}`);
          showStandardErrorToast(error);
        },
      );
    }),
  );
  return () => {
    for (const stop of stops) stop();
  };
}
