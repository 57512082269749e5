import { useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { keyValueStore } from '../../../platform/keyValueStore';

const SEEN = 'showVorEdovIntro';

/**
 * Returns a function that opens the VorEdov membership pass. When the customer opens the pass for the first time on
 * this phone, a sheet explains it first.
 */
export function usePassIntroduction(navigation: Pick<AppNavigation, 'navigate'>) {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);

  const open = async () => {
    const seen = await keyValueStore.get(SEEN).catch(() => null);
    if (seen === null) setIsVisible(true);
    else navigation.navigate('VorEdovDashboard');
  };
  const onProceed = async () => {
    close();
    // Ignores errors, because the only harm is that the customer sees the introduction again next time.
    await keyValueStore.set(SEEN, 'false').catch(() => {});
    navigation.navigate('VorEdovDashboard');
    EventLogger.actionEvent({ action: 'VorEdovProceedBtn_Clicked', pageName: 'VorEdov' });
  };
  return { open, sheet: { isVisible, close, onProceed } };
}
