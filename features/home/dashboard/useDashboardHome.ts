import { useEffect } from 'react';
import { getProductType } from '../../../core/helpers/product';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { shell } from '../../../platform/shell';
import type { Unsubscribe } from '../../../platform/Unsubscribe';
import { processDeviceData } from '../../launch/router/processDeviceData';
import { followLinks } from '../../links/followLinks';
import { followNotifications } from '../../notifications/followNotifications';
import { RepaymentOfferState } from '../../repayment/RepaymentOfferState';
import { useExploreDashboard } from '../../upi/explore/useExploreDashboard';
import { refreshSwipes } from '../prompts/zeta';
import { followShortcuts } from '../shortcuts/followShortcuts';
import { getLastBillStatus } from './data/lastBill';
import {
  getBalanceDetails,
  getMiniStatement,
  getMiniStatementData,
  updateMiniStatementAndBalanceDetails,
} from './data/miniStatement';
import { getIncreaseLimitData, setBalanceEmiBannerData } from './data/offers';
import { getFamilyList, getReferralDashboard } from './data/programs';
import { useHomeTab } from './data/useHomeTab';

/** The life of the home tab: what it loads when it opens, shows again and comes back to the front. */
export function useDashboardHome(navigation: ScreenNavigation): void {
  useEffect(loadEverything, []);
  useEffect(() => followArrivals(navigation), [navigation]);
  useEffect(followAppState, []);
  useFocusEffect(() => onDF(navigation));
}

const isPrimary = () => GLOBAL_DATA.relationshipLevel === 0;

function loadEverything(): void {
  if (GLOBAL_DATA.appDashboardState === 3) {
    getMiniStatementData();
    if (GLOBAL_DATA.availableBalance[0] === null) getBalanceDetails();
  } else useHomeTab.setState({ showTransactionLoader: false });

  if (isPrimary()) {
    getLastBillStatus();
    getFamilyList();
  } else useHomeTab.setState({ showBillPlaceholder: false });

  getReferralDashboard();
  useExploreDashboard.getState().getDashboardButtons();
  processDeviceData();
  getProductType().then(
    (productType) => useHomeTab.setState({ productType }),
    (error) => report('getProductType', error),
  );
}

/** Links, notifications and shortcuts that waited for the tab, and those that come. One that fails stops no other. */
function followArrivals(navigation: ScreenNavigation): Unsubscribe {
  const stops: Unsubscribe[] = [];
  for (const follow of [followLinks, followNotifications, followShortcuts]) {
    try {
      stops.push(follow(navigation));
    } catch (error) {
      report('componentDidMount', error);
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

/** Each time the tab shows. What other screens have changed is read again, and nothing else. */
export function onDF(navigation: Pick<ScreenNavigation, 'navigate'>): void {
  analytics.event('Page_DashBoard');
  analytics.event('Onboarding_Status', { page: 'DashBoard' });
  amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'HomeScreen' });
  const { skipToUpi } = GLOBAL_DATA;
  if (skipToUpi === 'APPROVED') {
    EventLogger.statusEvent({ statusKey: 'INCORRECT_DASHBOARD', statusValue: skipToUpi });
    navigation.navigate('OpenDashboard');
    return;
  }
  GLOBAL_DATA.isMigrationFlow = false;
  RepaymentOfferState.type = null;
  RepaymentOfferState.refetchLatestStage = false;

  const isStatementStale = GLOBAL_DATA.callMiniStatementApi[0];
  if (isStatementStale) {
    GLOBAL_DATA.callMiniStatementApi[0] = false;
    updateMiniStatementAndBalanceDetails();
  }
  // A payment sets both flags; the bill is read once.
  if (isStatementStale || (isPrimary() && RepaymentOfferState.refreshBalanceApi)) getLastBillStatus();
  if (GLOBAL_DATA.showBalanceEmiBannerDashboardHome) setBalanceEmiBannerData();
  if (GLOBAL_DATA.latestCreditOfferData === null) getIncreaseLimitData();
}

/** The customer pulls the page down. What is left to spend has to match the purchases that show up. */
export function refreshHomeTab(): void {
  getMiniStatement();
  getBalanceDetails();
  getLastBillStatus();
}

function report(methodName: string, error: unknown): void {
  EventLogger.errorEvent({ pageName: 'DashboardHome', methodName, error });
}
