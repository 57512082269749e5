/*
 * Handles presses on the buttons of an offer page: a redirect button, the link to the merchant's
 * website, and the copying of a code. The first two log the same event before they navigate. The
 * page's name also decides whether shared state is filled and which analytics call is used.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { analytics } from '../../../platform/analytics';
import { clipboard } from '../../../platform/clipboard';
import { toast } from '../../../platform/toast';
import { openRedemptionLink } from '../../../shared/links/openRedemptionLink';
import type { RedirectNavigation } from '../../../shared/links/RedirectNavigation';
import { redirectTo } from '../../../shared/links/redirectTo';
import { MERCHANT_OFFER_DATA } from '../../../shared/rewards/MERCHANT_OFFER_DATA';
import type { Offer, RedemptionButton } from '../../../shared/rewards/offers/Offer';
import { countPress } from '../../../shared/rewards/offers/openMerchantOffer';

export type OfferPage = 'MerchantOffers' | 'TopOfferDetails';

const log = (pageName: OfferPage, { merchantName }: Offer) =>
  EventLogger.actionEvent({ action: 'Redemption_Button_Clicked', pageName, merchantName });

/** Opens a page of the app or the merchant's website when the customer presses a button of an offer. */
export function handleRedeemButtonRD(
  navigation: RedirectNavigation,
  pageName: OfferPage,
  offer: Offer,
  { redirectType, redirectValue }: RedemptionButton,
): void {
  log(pageName, offer);
  if (pageName === 'MerchantOffers') {
    const { merchantName = null, enterpriseId = null } = offer;
    // Writes all three fields, with null for a missing name or id, so that no value of an earlier
    // offer remains. This comes before the redirect, so the opened page can read it.
    Object.assign(MERCHANT_OFFER_DATA, { merchantName, enterpriseId, isFromMerchantPage: true });
  }
  // Without a type or a value the press is logged, but no page opens.
  if (redirectType && redirectValue) redirectTo(navigation, redirectType, redirectValue);
}

/**
 * Opens the merchant's website when the customer presses "Use this offer". Only offers with a `redemptionUrl` have this
 * button.
 */
export function handleRedeemButton(
  navigation: RedirectNavigation,
  pageName: OfferPage,
  offer: Offer,
  link: string,
): void {
  log(pageName, offer);
  openRedemptionLink(navigation, link);
}

export async function copyRedemptionCode(pageName: OfferPage, offer: Offer, code: string): Promise<void> {
  const { visaOfferId, merchantName } = offer;
  const copied = ['Action_RedemptionCodeCopied', { visaOfferId, merchantName }] as const;
  if (pageName === 'MerchantOffers') countPress(...copied);
  else analytics.event(...copied);
  // The toast waits for the copy. If copying fails, the promise rejects and no success is shown,
  // although the event is already sent.
  await clipboard.copy(code);
  toast.show('Copied to Clipboard');
  EventLogger.handleRating(false, 'MerchantOffers');
}
