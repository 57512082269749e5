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

/** Loads the data of the home tab when the tab is shown and when the app returns to the foreground. */
export function useDashboardHome(navigation: ScreenNavigation): void {
  useEffect(() => {
    useExploreDashboard.getState().getDashboardButtons();
    processDeviceData();
    useHomeTab.getState().getProductType();
  }, []);
  useEffect(() => followArrivals(navigation), [navigation]);
  useEffect(followAppState, []);
  useFocusEffect(() => onTabShown(navigation));
  // Logs when the bottom sheet for converting the bill to EMIs opens or closes. The sheet itself doesn't log this,
  // because other pages use it too.
  useFocusEffect(() =>
    useBalanceEmi.subscribe(({ showBalanceEmiDrawer }, before) => {
      if (showBalanceEmiDrawer !== before.showBalanceEmiDrawer)
        EventLogger.actionEvent({ pageName: 'DashboardHome', action: 'BalanceEmiDrawerClick' });
    }),
  );
  // Reloads the home tab when the app returns to the foreground, because there may be a new bill.
  useOnForeground(() => {
    if (!navigation.isFocused()) return;
    loadHomeTab();
    retryUpiHome();
  });
}

/**
 * Opens the page of a deep link, push notification or app shortcut, including one that started the app. If one of the
 * three handlers fails, the others still work.
 */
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

/**
 * Runs each time the home tab is shown: redirects customers who can't use the tab yet, and loads the data for all
 * others.
 */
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
  // A link can open the home tab before the customer may use it. Customers who are applying for a card then continue
  // their application, and customers who are changing their card return to their current card.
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
