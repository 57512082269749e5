import { useCallback, useRef, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { crashReports } from '../../../platform/crashReports';
import { processData, type SubscriptionsData } from '../../subscriptions/mandates/processData';
import { SUBSCRIPTION_DASHBOARD_DATA } from '../../subscriptions/mandates/SUBSCRIPTION_DASHBOARD_DATA';

export const logBannerPress = (status: string) =>
  EventLogger.actionEvent({ action: 'onSubscriptionBannerPress', pageName: 'MyQuorvel', status });

/** The customer's subscriptions; the failure is told apart, since the dashboard takes over what is kept. */
async function fetchSubscriptions(): Promise<SubscriptionsData | { isError: true }> {
  try {
    const response = await apiFetchInstance(API_URLS.getSubscriptions, 'GET');
    if (response.status !== 200) {
      crashReports.record(`responseCode ${response.status} fetchData SubscriptionBanner`);
      return { isError: true };
    }
    const { firstTime, ...data } = await processData(await response.json());
    return { ...data, isSubFirstTime: firstTime };
  } catch (error) {
    crashReports.record(`Error in fetchData in SubscriptionBanner, ${error}`);
    return { isError: true };
  }
}

/** Null while they are on their way. */
export function useSubscriptionBanner() {
  const [data, setData] = useState<SubscriptionsData | { isError: true } | null>(null);
  const newest = useRef(0);
  const hasLoaded = useRef(false);

  const retryHandler = useCallback(async () => {
    newest.current += 1;
    const run = newest.current;
    setData(null);
    logBannerPress('retry');
    const answer = await fetchSubscriptions();
    if (run !== newest.current) return;
    SUBSCRIPTION_DASHBOARD_DATA.data = answer;
    setData(answer);
  }, []);

  // The first focus comes with the first load.
  useFocusEffect(() => {
    if (hasLoaded.current && !SUBSCRIPTION_DASHBOARD_DATA.needBannerUpdate) return;
    hasLoaded.current = true;
    SUBSCRIPTION_DASHBOARD_DATA.needBannerUpdate = false;
    retryHandler();
  });

  return { data, retryHandler };
}
