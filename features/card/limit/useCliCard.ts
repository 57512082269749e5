import { useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { approvedLimitOf, limitOffer } from '../../../shared/card/limit/limitOffer';
import { useNotifyWish } from '../../../shared/card/limit/useNotifyWish';
import { type CliState, cliActionEvent, cliCardOf } from './cliCardData';

/**
 * Returns what the credit limit tile shows. If an offer arrives while the page is open, the tile only changes on the
 * next visit.
 */
export function useCliCard(navigation: Pick<AppNavigation, 'navigate'>) {
  const [hasOffer] = useState(() => approvedLimitOf(limitOffer.getData()) !== null);
  const { isNotified, notify } = useNotifyWish();
  const withoutOffer: CliState = isNotified ? 'Notified' : 'NotNotified';
  const cliState: CliState = hasOffer ? 'IncreaseLimit' : withoutOffer;

  const onPress = () => {
    const { button } = cliCardOf(cliState);
    if (!button) return;
    EventLogger.actionEvent(cliActionEvent);
    if (button.action === 'redirect') navigation.navigate('IncreaseLimit');
    else notify();
  };

  return { cliState, onPress };
}
