import { useEffect } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { shell } from '../../../platform/shell';
import type { Unsubscribe } from '../../../platform/Unsubscribe';
import { useBalanceEmi } from '../../../shared/emi/bill/useBalanceEmi';
import { loadHomeTab } from '../../../shared/home/dashboard/refreshHomeTab';
import { hasHome } from '../../../shared/launch/router/goHome';
import { processDeviceData } from '../../../shared/launch/router/processDeviceData';
import { refreshSwipes } from '../../../shared/launch/router/zeta';
import { followLinks } from '../../../shared/links/followLinks';
import { followNotifications } from '../../../shared/notifications/followNotifications';
import { leaveMove } from '../../../shared/repayment/oldCard/offeredMove';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { useExploreDashboard } from '../../../shared/upi/explore/useExploreDashboard';
import { retryUpiHome } from '../../../shared/upi/home/useUpiHome';
import { followShortcuts } from '../shortcuts/followShortcuts';
import { useHomeTab } from './useHomeTab';

/** The life of the home tab: what it loads when it opens, shows again and comes back to the front. */
export function useDashboardHome(navigation: ScreenNavigation): void {
  useEffect(() => {
    useExploreDashboard.getState().getDashboardButtons();
    processDeviceData();
    useHomeTab.getState().getProductType();
  }, []);
  useEffect(() => followArrivals(navigation), [navigation]);
  useEffect(followAppState, []);
  useFocusEffect(() => onTabShown(navigation));
  // Other pages open the sheet, too.
  useFocusEffect(() =>
    useBalanceEmi.subscribe(({ showBalanceEmiDrawer }, before) => {
      if (showBalanceEmiDrawer !== before.showBalanceEmiDrawer)
        EventLogger.actionEvent({ pageName: 'DashboardHome', action: 'BalanceEmiDrawerClick' });
    }),
  );
  // A message that came meanwhile may have told of a new bill.
  useOnForeground(() => {
    if (!navigation.isFocused()) return;
    loadHomeTab();
    retryUpiHome();
  });
}

/** Links, notifications and shortcuts that waited for the tab, and those that come. One that fails stops no other. */
function followArrivals(navigation: ScreenNavigation): Unsubscribe {
  const stops: Unsubscribe[] = [];
  for (const follow of [followLinks, followNotifications, followShortcuts]) {
    try {
      stops.push(follow(navigation));
    } catch (error) {
      EventLogger.errorEvent({ pageName: 'DashboardHome', methodName: 'componentDidMount', error });
    }
  }
  return () => {
    for (const stop of stops) stop();
  };
}

function followAppState(): Unsubscribe {
  let appState: string = shell.appState();
  return shell.onAppState((next) => {
    if (appState !== 'active' && next === 'active') refreshSwipes();
    appState = next;
  });
}

/** Each time the tab shows. */
export function onTabShown(navigation: Pick<ScreenNavigation, 'navigate'>): void {
  analytics.event('Page_DashBoard');
  analytics.event('Onboarding_Status', { page: 'DashBoard' });
  amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'HomeScreen' });
  const { skipToUpi } = GLOBAL_DATA;
  if (skipToUpi === 'APPROVED') {
    EventLogger.statusEvent({ statusKey: 'INCORRECT_DASHBOARD', statusValue: skipToUpi });
    navigation.navigate('OpenDashboard');
    return;
  }
  // Links bring applicants here too, whose home is their application, and customers who are on the way to another card.
  if (!hasHome()) {
    if (GLOBAL_DATA.isMigrationFlow) leaveMove(navigation);
    else navigation.navigate('StatusScreen');
    return;
  }
  GLOBAL_DATA.isMigrationFlow = false;
  RepaymentOfferState.type = null;

  loadHomeTab();
  retryUpiHome();
}
