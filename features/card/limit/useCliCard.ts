import { useEffect, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { type CliState, cliActionEvent, cliCardOf } from './cliCardData';
import { approvedLimitOf } from './limitOffer';

/** Holds "true" once the customer wants to hear of offers; the profile reads it too. */
export const NOTIFY_KEY = 'notify-for-cli';

/** Which offer card the customer sees, decided once a visit. */
export function useCliCard(navigation: Pick<AppNavigator, 'navigate'>) {
  const hasOffer = approvedLimitOf(GLOBAL_DATA.latestCreditOfferData) !== null;
  const [cliState, setCliState] = useState<CliState>(hasOffer ? 'IncreaseLimit' : 'NotNotified');

  useEffect(() => {
    const show = (stored: string | null) => {
      if (stored === 'true') setCliState((state) => (state === 'NotNotified' ? 'Notified' : state));
    };
    keyValueStore.get(NOTIFY_KEY).then(show, () => {});
  }, []);

  const onPress = async () => {
    const { button } = cliCardOf(cliState);
    if (!button) return;
    EventLogger.actionEvent(cliActionEvent);
    if (button.action === 'redirect') return navigation.navigate('IncreaseLimit');
    try {
      await keyValueStore.set(NOTIFY_KEY, 'true');
      setCliState('Notified');
    } catch {
      // The card goes on offering it.
    }
  };

  return { cliState, onPress };
}
