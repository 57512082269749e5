import { EventLogger } from '../../../core/logging/EventLogger';
import { openNamedScreen } from '../../../shared/links/openNamedScreen';
import type { RedirectNavigation } from '../../../shared/links/RedirectNavigation';
import { redirectTo } from '../../../shared/links/redirectTo';
import { WEB_REDIRECTION_DATA } from '../../../shared/links/WEB_REDIRECTION_DATA';
import { CallRedirection } from './CallRedirection';
import type { SuggestedButton } from './useSuggestedActions';

const asRedirection: readonly unknown[] = ['SHARE', 'EXCLUSIVE', 'OFFER', 'EMI_OFFER'];

/** Follows the button of a suggested action. Without a value only the offers have a page to open. */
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
  // Unlike `redirectTo`, these tell a screen nothing and use a web address as it is.
  if (redirectType === 'SCREEN') openNamedScreen(navigation, value);
  if (redirectType === 'WEB') {
    WEB_REDIRECTION_DATA.url = value;
    navigation.navigate('ExternalLink');
  }
}
