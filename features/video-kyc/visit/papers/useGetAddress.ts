/*
 * Provides the confirmed address as display text, together with a loading flag. On focus, it uses
 * the address in `GLOBAL_DATA` if there is one and otherwise fetches and stores it there. A
 * missing address or a failed request leads to the error page, but only while this page is still
 * in front.
 */
import { useState } from 'react';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { fetchWithRetry } from '../../../../core/requests/fetchWithRetry';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { readConfirmedAddress } from '../../../../shared/application/delivery/readConfirmedAddress';
import { type AddressCardRecord, formateAddress } from '../formateAddress';

/** Returns the applicant's confirmed address. The address is cached until the applicant confirms another one. */
export function useGetAddress(navigation: ScreenNavigation) {
  const [address, setAddress] = useState<AddressCardRecord | null>(null);
  const [loading, setLoading] = useState(true);

  useFocusEffect(() => {
    // Only guards the navigation. An address that arrives after the page has lost focus is still
    // cached.
    let isInFront = true;
    // Read before the request, because another route may be current by the time the answer
    // arrives.
    const pageName = navigation.currentRouteName;
    const read = async () => {
      EventLogger.pageEvent({ pageName, ComponentName: pageName });
      try {
        if (!GLOBAL_DATA.customerAddress) {
          const found = await fetchWithRetry(readConfirmedAddress);
          if (found === 'none') EventLogger.errorEvent({ pageName, error: 204, ComponentName: pageName });
          if (found === 'none' || found === 'empty') {
            if (isInFront) navigation.navigate('ErrorScreen');
          } else if (found) GLOBAL_DATA.customerAddress = { ...found };
        }
        // Runs for a cached address too, so an address that was confirmed on another page appears
        // when the applicant returns.
        if (GLOBAL_DATA.customerAddress) setAddress(formateAddress(GLOBAL_DATA.customerAddress));
      } catch (error) {
        // Leaves `loading` unchanged, and neither logs the error nor opens the error page.
        if (isSessionExpired(error)) return;
        const funcName = 'getCustomerConfirmedAddress';
        EventLogger.errorLog({ error, type: 'API', funcName, fileName: 'AddressSelect' });
        if (isInFront) navigation.navigate('ErrorScreen');
      }
      setLoading(false);
    };
    read();
    return () => {
      isInFront = false;
    };
  });

  return { address, loading };
}
