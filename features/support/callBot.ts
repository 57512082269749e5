/*
 * Logs where and with which bot details the chat was requested, then navigates to the chat page.
 */
import { EventLogger } from '../../core/logging/EventLogger';
import type { AppNavigator } from '../../core/navigation/AppNavigator';

interface BotCall {
  calledFrom: string;
  botType?: string | null;
  botName?: string;
  botLaunchMessage?: string | null;
  redirectionType?: string;
  flowType?: string;
}

/** Opens the chat bot. */
export function callBot(navigation: Pick<AppNavigator, 'navigate'>, call: BotCall): void {
  const { calledFrom, botType, botName, botLaunchMessage } = call;
  EventLogger.actionEvent({
    pageName: 'Vynbot',
    action: 'botInvoked',
    calledFrom,
    botType,
    botName,
    botLaunchMessage,
  });
  navigation.navigate('VynBot');
}
