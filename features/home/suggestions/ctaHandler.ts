import { EventLogger } from '../../../core/logging/EventLogger';
import { openNamedScreen } from '../../../shared/links/openNamedScreen';
import type { RedirectNavigation } from '../../../shared/links/RedirectNavigation';
import { redirectTo } from '../../../shared/links/redirectTo';
import { WEB_REDIRECTION_DATA } from '../../../shared/links/WEB_REDIRECTION_DATA';
import { CallRedirection } from './CallRedirection';
import type { SuggestedButton } from './useSuggestedActions';

const asRedirection: readonly unknown[] = ['SHARE', 'EXCLUSIVE', 'OFFER', 'EMI_OFFER'];

/**
 * Opens the page of a suggestion's button. Buttons without a `redirectValue` do nothing, except buttons that open
 * offers.
 */
export function ctaHandler(
  navigation: RedirectNavigation,
  { redirectType, redirectValue }: Omit<SuggestedButton, 'ctaText'>,
  campaignId?: string,
): void {
  EventLogger.actionEvent({ action: 'suggestedActionPress', pageName: 'SuggestedActionsBanner', campaignId });
  if (asRedirection.includes(redirectType)) redirectTo(navigation, redirectType, redirectValue);

  const value = typeof redirectValue === 'number' ? String(redirectValue) : redirectValue;
  if (typeof value !== 'string' || value === '') return;
  if (redirectType === 'CALL') CallRedirection(value);
  // Doesn't use `redirectTo` for "SCREEN" and "WEB", because `redirectTo` would pass parameters to the page and replace
  // placeholders in the URL.
  if (redirectType === 'SCREEN') openNamedScreen(navigation, value);
  if (redirectType === 'WEB') {
    WEB_REDIRECTION_DATA.url = value;
    navigation.navigate('ExternalLink');
  }
}
