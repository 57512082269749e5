import { stringAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { ChatBotState } from './ChatBotState';

type Context = typeof ChatBotState;

export interface BotCall extends Partial<Omit<Context, 'calledFrom'>> {
  /**
   * Page or feature that opens the chat. A deep link can also pass an object with the fields `botType`, `botName` and
   * `botMsg`, or its JSON text.
   */
  calledFrom: string | object;
  /** The chat doesn't use the fields below, but some callers pass them. */
  flowType?: string;
  redirectionValue?: string;
}

function parsed(calledFrom: string | object): unknown {
  try {
    return typeof calledFrom === 'string' ? JSON.parse(calledFrom) : calledFrom;
  } catch {
    return calledFrom;
  }
}

/** Returns the new values for `ChatBotState`. The other fields of `ChatBotState` keep their values. */
function contextOf(call: BotCall): Partial<Context> {
  const opener = parsed(call.calledFrom);
  if (typeof opener === 'object' && opener !== null) {
    const text = (name: string) => stringAt(name, opener) ?? null;
    return {
      calledFrom: 'deeplink',
      botType: text('botType'),
      botName: text('botName'),
      botMsg: text('botMsg'),
    };
  }
  const { botType = null, botName = null, botMsg = null, isHavingLevelName = null } = call;
  const { redirectionType = null, botLaunchMessage = null } = call;
  const { chatBotTransactionId = null, questionId = null, categoryId = null } = call;
  const calledFrom = String(call.calledFrom);
  const subject = { calledFrom, chatBotTransactionId, questionId, categoryId };
  switch (calledFrom) {
    case 'deeplink':
      return { calledFrom, botType, botName, botMsg, isHavingLevelName };
    case 'MitcConsent':
      return { calledFrom, botType: null };
    case 'help':
      return { ...subject, botType, redirectionType, botLaunchMessage };
    default:
      return { ...subject, botType: 'Haptik', redirectionType: 'BOT' };
  }
}

export function callBot(navigation: Pick<AppNavigation, 'navigate'>, call: BotCall): void {
  const { calledFrom, botType, botName, botMsg } = call;
  EventLogger.actionEvent({
    pageName: 'Vynbot',
    action: 'botInvoked',
    calledFrom,
    botType,
    botName,
    botLaunchMessage: botMsg,
  });
  Object.assign(ChatBotState, contextOf(call));
  navigation.navigate('VynBot');
}
