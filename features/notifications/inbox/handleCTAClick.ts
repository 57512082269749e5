/*
 * Handles a press on one of the two buttons of an inbox message. It logs the press, stores the
 * transaction if the message is about one, and then takes the first route that fits: the page for
 * a declined purchase, a plain screen name, or a typed redirection.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { DeclinedPurchase } from '../../../shared/controls/DeclinedPurchase';
import { openNamedScreen } from '../../../shared/links/openNamedScreen';
import type { RedirectNavigation } from '../../../shared/links/RedirectNavigation';
import { redirectTo } from '../../../shared/links/redirectTo';
import { handOverTransaction } from '../../../shared/notifications/handOverTransaction';
import type { InboxNotification } from './InboxNotification';

const buttons = {
  primary: { action: 'CTA1Pressed', link: 'ctaLink1', type: 'cta1RedirectType' },
  secondary: { action: 'CTA2Pressed', link: 'ctaLink2', type: 'cta2RedirectType' },
} as const;

export function handleCTAClick(
  navigation: RedirectNavigation,
  item: InboxNotification,
  ctaType: keyof typeof buttons,
) {
  const { paramMap, analyticsLabel, campaignId } = item;
  const { action, ...fields } = buttons[ctaType];
  const link = item[fields.link];
  const type = item[fields.type];
  EventLogger.actionEvent({
    action,
    pageName: 'NotificationsScreen',
    ctaType,
    noticationsTitle: item.title,
    campaignId: analyticsLabel,
  });

  // Must come before any navigation, so that the opened page finds the transaction. Other messages
  // leave the stored transaction as it is.
  if (paramMap?.type === 'VELOCITY_DECLINE') handOverTransaction(paramMap);
  // A missing reason becomes the text "undefined". `Object.hasOwn` ignores inherited names, so
  // that "toString" isn't taken for a reason.
  const reason = String(paramMap?.declineReason);
  if (Object.hasOwn(DeclinedPurchase.declinedReasons, reason))
    return openNamedScreen(navigation, link, { transactionData: { ...paramMap, notificationType: reason } });
  // Without a type, the link itself is the name of the screen.
  if (!type) return openNamedScreen(navigation, link);

  EventLogger.actionEvent({
    action: 'NotificationScreenCta',
    pageName: 'NotificationScreen',
    notificationType: type,
    value: link,
    analyticsLabel,
    campaignId,
  });
  redirectTo(navigation, type, link, paramMap);
}
