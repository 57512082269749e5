import { tellServiceFailure } from '../../core/errors/tellServiceFailure';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { duringSession } from '../../core/session/duringSession';
import type { Unsubscribe } from '../../platform/Unsubscribe';
import { entrances } from '../../shared/card/rupay/entrances';
import { dashboardActions, processTypes } from '../../shared/upi/bridge/upiEnums';

const names = [...Object.values(processTypes), dashboardActions.CHECK_BALANCE];

/** From the start of the app on. UPI's own code loads with the first entrance that somebody takes. */
export function listenToEntrances(): Unsubscribe {
  const stops = names.map((processType) =>
    entrances.addListener(processType, (data) => {
      duringSession(import('./startEntrance')).then(
        ({ startEntrance }) => startEntrance(processType, data),
        (error) => {
          sendErrorToFirebase(`Error in listenToEntrances, ${error}`);
          tellServiceFailure(error);
        },
      );
    }),
  );
  return () => {
    for (const stop of stops) stop();
  };
}
