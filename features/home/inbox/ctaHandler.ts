/*
 * Turns the press of a suggested action's button into a page change, a share or a call.
 * `ctaHandler` logs the press, finds the handler for `redirectType` in `presses` and gives it the
 * value as text. Without a value, `withoutValue` names a general page for some types, and for the
 * others nothing happens. The offer and web handlers pass their data through shared records, which
 * they fill before they navigate.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { CAMPAIGN_DATA } from '../../../core/records/CAMPAIGN_DATA';
import { WEB_REDIRECTION_DATA } from '../../../core/records/WEB_REDIRECTION_DATA';
import { CallRedirection } from '../redirect/CallRedirection';
import { openExclusiveCampaign } from '../redirect/openExclusiveCampaign';
import { openNamedScreen } from '../redirect/openNamedScreen';
import type { RedirectNavigator } from '../redirect/RedirectNavigator';
import { shareReferral } from '../sharing/shareReferral';
import type { SuggestedButton } from './useSuggestedActions';

type Press = (navigation: RedirectNavigator, value: string, campaignId?: string) => Promise<unknown> | void;

const openOffer =
  (offerType: string): Press =>
  (navigation, selectedMerchantId) => {
    // Replaces only these two fields; the rest of the shared record stays as it was.
    Object.assign(CAMPAIGN_DATA, { selectedMerchantId, offerType });
    navigation.navigate('MerchantOffers');
  };

/** Unlike `redirectTo`, a web address is used as it is and a screen learns the campaign only. */
const presses: Readonly<Record<string, Press>> = {
  SHARE: (_, message) => shareReferral('share', message, null, true),
  WEB(navigation, url) {
    WEB_REDIRECTION_DATA.url = url;
    navigation.navigate('ExternalLink');
  },
  SCREEN: (navigation, name, campaignId) => openNamedScreen(navigation, name, { campaignId }),
  EXCLUSIVE: openExclusiveCampaign,
  OFFER: openOffer('VISA,QUORVEL_OFFERS'),
  EMI_OFFER: openOffer('QUORVEL_EMI_NO_COST_OFFERS,QUORVEL_EMI_TOP_OFFERS'),
  CALL: (_, number) => CallRedirection(number),
};

/** Where a button without a value leads; the others lead nowhere then. */
const withoutValue: Readonly<Record<string, 'Offers' | 'EmiOffersDashboard'>> = {
  EXCLUSIVE: 'Offers',
  OFFER: 'Offers',
  EMI_OFFER: 'EmiOffersDashboard',
};

/** Follows the button of a suggested action. */
export function ctaHandler(
  navigation: RedirectNavigator,
  { redirectType = '', redirectValue }: Omit<SuggestedButton, 'ctaText'>,
  campaignId?: string,
): void {
  EventLogger.actionEvent({ action: 'suggestedActionPress', pageName: 'SuggestedActionsBanner', campaignId });
  // Looks at own keys only, so a type such as 'toString' can't reach an inherited function. An
  // unknown type ends here, after the press was logged.
  if (!Object.hasOwn(presses, redirectType)) return;
  // The number 0 becomes '0' and so counts as a value, while null and undefined don't.
  const value = typeof redirectValue === 'number' ? String(redirectValue) : redirectValue;
  if (typeof value === 'string' && value !== '') presses[redirectType](navigation, value, campaignId);
  else if (Object.hasOwn(withoutValue, redirectType)) navigation.navigate(withoutValue[redirectType]);
}
