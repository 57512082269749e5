import { stringAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { ChatBotState } from './ChatBotState';

type Context = typeof ChatBotState;

export interface BotCall extends Partial<Omit<Context, 'calledFrom'>> {
  /**
   * Feature that opens the chat. A deep link can pass an object or its JSON text here, with the fields `botType`,
   * `botName` and `botMsg`.
   */
  calledFrom: string | object;
  /** Some callers pass more values, which the chat doesn't use. */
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

/** Returns the context for the chat. Fields that are missing in the result keep their current values. */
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

/** Opens the support chat above the current page. */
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
