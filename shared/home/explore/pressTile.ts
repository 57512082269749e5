import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { withoutUrlParams } from '../../../core/logging/withoutUrlParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { openRecharge } from '../../bills/handleRedirection';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { openNamedScreen } from '../../links/openNamedScreen';
import type { RedirectNavigation } from '../../links/RedirectNavigation';
import { redirectTo } from '../../links/redirectTo';
import { WEB_REDIRECTION_DATA } from '../../links/WEB_REDIRECTION_DATA';
import { processTypes } from '../../upi/bridge/upiEnums';
import type { ExploreButton } from '../../upi/explore/ExploreService';
import { useOpenDashboard } from '../../upi/useOpenDashboard';

type Press = (navigation: RedirectNavigation, value: string) => void;

const redirectAs =
  (type: string): Press =>
  (navigation, value) =>
    redirectTo(navigation, type, value);

/**
 * Functions that open the page of an "Explore" tile, by redirect type. Unlike `redirectTo`, `WEB` doesn't insert the
 * customer's id into the URL, and `SCREEN` passes no parameters.
 */
const presses: Readonly<Record<string, Press>> = {
  WEB(navigation, url) {
    if (!url) return sendErrorToFirebase('An "Explore" tile has no URL');
    WEB_REDIRECTION_DATA.url = url;
    navigation.navigate('ExternalLink');
  },
  SCREEN: (navigation, name) => openNamedScreen(navigation, name),
  EXCLUSIVE: redirectAs('EXCLUSIVE'),
  OFFER: redirectAs('OFFER'),
  EMI_OFFER: redirectAs('EMI_OFFER'),
  VYNSTORE_BILL(navigation, subCategory) {
    if (subCategory) openRecharge(navigation, subCategory);
    else navigation.navigate('Store');
  },
  UPI(_, process) {
    // Checks the event name, because `eventSubscriber` also has events that report the result of a UPI flow. A tile may
    // only start a flow.
    if (Object.hasOwn(processTypes, process)) RupayActivation.eventSubscriber.emitEvent(process);
    else sendErrorToFirebase(`An "Explore" tile has an unknown UPI flow: ${process}`);
  },
};

/** Opens the page of an "Explore" tile. Customers who only have UPI see a message that the feature needs the card. */
export function pressTile(navigation: RedirectNavigation, { title, redirectionAction }: ExploreButton): void {
  if (GLOBAL_DATA.skipToUpi === 'APPROVED') {
    EventLogger.actionEvent({
      action: 'Available_soon_card_pressed',
      cardTitle: title,
      pageName: 'OpenDashboard',
    });
    useOpenDashboard.getState().changeState({ modalState: 'FEATURE_LOCKED' });
    return;
  }

  const { redirectType, redirectValue } = redirectionAction;
  if (redirectType === undefined || redirectValue === undefined) return;
  const action = withoutUrlParams(`ExploreClick${redirectValue}`);
  EventLogger.actionEvent({ action, pageName: 'DashboardHome' });
  amplitudeLogEvent(amplitudeEvents.DASHBOARD_EXPLORE_ENTRY, {
    screen_name: 'DashboardHome',
    action_name: action,
  });
  if (Object.hasOwn(presses, redirectType)) presses[redirectType](navigation, redirectValue);
}
