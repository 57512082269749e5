import { EventLogger } from '../../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { settings } from '../../../../core/settings';
import { ChatBotState } from '../../../../shared/support/ChatBotState';
import { callBot } from '../../../../shared/support/callBot';

/**
 * Returns the parameters of a URL. They aren't decoded, because the parameter `link` is a URL with its own parameters.
 */
const paramsIn = (url: string): Record<string, string> =>
  Object.fromEntries([...url.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]));

const chatOpeners = ['ckyc_menu', 'ckyc_agent_transfer'];

/**
 * Handles a link to the support chat. Links about the KYC open the chat, other links only store the subject for the
 * next chat. If a link was stored before the login, it is used instead of `given`.
 */
export function dynamicLinkhandlerNew(
  given: { url: string } | null,
  navigation: Pick<AppNavigation, 'navigate'>,
): void {
  try {
    const url = GLOBAL_DATA.dynamicLink ?? given?.url;
    GLOBAL_DATA.dynamicLink = null;
    if (!url) return;
    const { link, calledFrom } = paramsIn(url);
    if (link?.replace(`${settings.webUrl}?page%3D`, '') !== 'VynBot') return;

    if (calledFrom === undefined) Object.assign(ChatBotState, { botType: 'Haptik', redirectionType: 'BOT' });
    else if (chatOpeners.includes(calledFrom)) callBot(navigation, { calledFrom, botType: 'Haptik' });
    else Object.assign(ChatBotState, { calledFrom, botType: 'Haptik', redirectionType: null });
  } catch (error) {
    EventLogger.errorEvent({
      error,
      methodName: 'dynamicLinkhandlerNew',
      pageName: 'CardDeliveryStatus',
    });
  }
}
