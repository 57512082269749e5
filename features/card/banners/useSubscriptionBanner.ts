/*
 * Loads the subscriptions when the banner's screen first gains focus, and again on a retry or when
 * `needBannerUpdate` is set. The newest result, even a failed one, goes to the hook's state and to
 * the shared `SUBSCRIPTION_DASHBOARD_DATA`.
 */
import { useCallback, useRef, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { crashReports } from '../../../platform/crashReports';
import type { SubscriptionsData } from '../../subscriptions/mandates/processData';
import { SUBSCRIPTION_DASHBOARD_DATA } from '../../subscriptions/mandates/SUBSCRIPTION_DASHBOARD_DATA';
import { fetchSubscriptions } from '../manage/ManageListService';

export const logBannerPress = (status: string) =>
  EventLogger.actionEvent({ action: 'onSubscriptionBannerPress', pageName: 'MyQuorvel', status });

/** The customer's subscriptions; the failure is told apart, since the dashboard takes over what is kept. */
async function loadSubscriptions(): Promise<SubscriptionsData | { isError: true }> {
  try {
    const { status, data } = await fetchSubscriptions();
    if (data) {
      const { firstTime, ...rest } = data;
      return { ...rest, isSubFirstTime: firstTime };
    }
    crashReports.record(`responseCode ${status} fetchData SubscriptionBanner`);
  } catch (error) {
    crashReports.record(`Error in fetchData in SubscriptionBanner, ${error}`);
  }
  return { isError: true };
}

/** Null while they are on their way. */
export function useSubscriptionBanner() {
  const [data, setData] = useState<SubscriptionsData | { isError: true } | null>(null);
  // Numbers the loads so that only the latest may write. If load 1 is still under way when load 2
  // starts, this is 2, and the answer to load 1 is dropped no matter when it arrives.
  const newest = useRef(0);
  const hasLoaded = useRef(false);

  const retryHandler = useCallback(async () => {
    newest.current += 1;
    const run = newest.current;
    setData(null);
    logBannerPress('retry');
    const answer = await loadSubscriptions();
    if (run !== newest.current) return;
    SUBSCRIPTION_DASHBOARD_DATA.data = answer;
    setData(answer);
  }, []);

  // The first focus comes with the first load.
  useFocusEffect(() => {
    if (hasLoaded.current && !SUBSCRIPTION_DASHBOARD_DATA.needBannerUpdate) return;
    hasLoaded.current = true;
    // Cleared before the load starts: if the flag is set again while the load is running, it
    // survives and causes another load on the next focus.
    SUBSCRIPTION_DASHBOARD_DATA.needBannerUpdate = false;
    retryHandler();
  });

  return { data, retryHandler };
}
