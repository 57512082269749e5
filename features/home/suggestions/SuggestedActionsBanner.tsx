/*
 * Connects the suggestions store to the banners on a screen. The store's list for `screenName` is
 * filtered and drawn, and button presses go either to the shared CTA handler or, for the
 * notification suggestion, to local functions. Effects ask the store to load on mount, after a
 * change of the bill's status and on return to the foreground; the new data comes back through the
 * store's selectors.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { RouteName } from '../../../core/navigation/Routes';
import { links } from '../../../platform/links';
import { shell } from '../../../platform/shell';
import { lastBill } from '../../../shared/cardBill/lastBill';
import type { RedirectNavigation } from '../../../shared/links/RedirectNavigation';
import { useHasMandate } from '../../../shared/repayment/autoPay/openAutoPay';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { ctaHandler } from './ctaHandler';
import { SuggestionBanner } from './SuggestionBanner';
import { type SuggestedAction, suggestionsFor, useSuggestedActions } from './useSuggestedActions';

interface SuggestedActionsBannerProps {
  screenName: RouteName;
  navigation: RedirectNavigation;
}

/** Loads and shows reminders and suggestions for the customer, such as paying the bill. */
export function SuggestedActionsBanner({ screenName, navigation }: SuggestedActionsBannerProps) {
  // The shallow comparison avoids a new render when the selector returns another array with the
  // same elements.
  const suggested = useSuggestedActions(useShallow((state) => suggestionsFor(screenName, state)));
  // Hides the suggestion to set up AutoPay if the customer has set it up meanwhile.
  const hasMandate = useHasMandate();
  const shown = suggested.filter(({ cta1 }) => !(hasMandate && cta1?.redirectValue === 'AutoPay'));
  const asksForNotifications = useSuggestedActions((state) => state.asksForNotifications);

  useEffect(() => {
    const { getSuggestedActionsData, setS2PNotiSuggestionBoxData } = useSuggestedActions.getState();
    getSuggestedActionsData();
    // Only the home screen starts the check for the notification suggestion; other screens just
    // load the general ones.
    if (screenName === 'HomeScreen') setS2PNotiSuggestionBoxData();
  }, [screenName]);

  // Reloads the suggestions when the bill's status changes, because a reminder to pay may be outdated.
  const billState = lastBill.useData(({ data }) => data?.billedSummary?.statementState);
  // Holds the status seen by the previous run of the effect. It is undefined until the bill is
  // known, so the first status to arrive causes no second load right after the one on mount. A
  // later change from one status to another does reload.
  const suggestedFor = useRef(billState);
  useEffect(() => {
    const isOther = suggestedFor.current !== undefined && suggestedFor.current !== billState;
    suggestedFor.current = billState;
    if (isOther) useSuggestedActions.getState().getSuggestedActionsData();
  }, [billState]);

  // Checks the notification permission again when the app returns to the foreground, because the customer may have
  // changed it in the phone's settings.
  useEffect(() => {
    // Listens only while the suggestion is wanted. The returned function removes the listener when
    // that changes or the banner unmounts.
    if (!asksForNotifications) return;
    return shell.onAppState((state) => {
      if (state === 'active') useSuggestedActions.getState().setS2PNotiSuggestionBoxData();
    });
  }, [asksForNotifications]);

  if (shown.length === 0) return null;
  return (
    <View style={styles.strip}>
      {shown.map((action) => (
        <SuggestionBanner
          key={`${action.bannerType} ${action.campaignId} ${action.title}`}
          action={action}
          {...pressesOf(action, navigation)}
        />
      ))}
    </View>
  );
}

/**
 * Picks the press handlers by banner type. The notification suggestion ignores its CTA data and
 * opens the app's settings or dismisses itself. For the others, a press without a matching CTA
 * does nothing.
 */
function pressesOf(action: SuggestedAction, navigation: RedirectNavigation) {
  const { bannerType, cta1, cta2, campaignId } = action;
  if (bannerType === 'S2PNotiSuggestionBanner') return { onCta1: allowNotifications, onCta2: ignore };
  return {
    onCta1: () => cta1 && ctaHandler(navigation, cta1, campaignId),
    onCta2: () => cta2 && ctaHandler(navigation, cta2, campaignId),
  };
}

/**
 * A failure to open the settings is dropped, and the suggestion stays on show.
 */
const allowNotifications = () => void links.openAppSettings().catch(() => {});

function ignore() {
  EventLogger.actionEvent({ action: 'S2P_Suggested_Action_Dismissed', pageName: 'DashboardHome' });
  useSuggestedActions.getState().dismissS2PNotiSuggestion();
}

const styles = StyleSheet.create({
  strip: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
});
