import { useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { approvedLimitOf, isLowerLimit, limitOffer } from '../../../shared/card/limit/limitOffer';
import { useNotifyWish } from '../../../shared/card/limit/useNotifyWish';
import { type CliState, cliActionEvent, cliCardOf } from './cliCardData';

/** Returns undefined if the customer has no offer for a new credit limit. */
function offeredState(): CliState | undefined {
  const newLimit = approvedLimitOf(limitOffer.getData());
  if (newLimit === null) return undefined;
  return isLowerLimit(newLimit, GLOBAL_DATA.cardLimit[0]) ? 'ReduceLimit' : 'IncreaseLimit';
}

/**
 * Returns what the credit limit tile shows. If an offer arrives or is accepted while the page is open, the tile only
 * changes on the next visit.
 */
export function useCliCard(navigation: Pick<AppNavigation, 'navigate'>) {
  const [offerState] = useState(offeredState);
  const { isNotified, notify } = useNotifyWish();
  const withoutOffer: CliState = isNotified ? 'Notified' : 'NotNotified';
  const cliState: CliState = offerState ?? withoutOffer;

  const onPress = () => {
    const { button } = cliCardOf(cliState);
    if (!button) return;
    EventLogger.actionEvent(cliActionEvent);
    if (button.action === 'redirect') navigation.navigate('IncreaseLimit');
    else notify();
  };

  return { cliState, onPress };
}
