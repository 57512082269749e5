import { createGlobalState } from '../../core/records/createGlobalState';
import { onSessionEnd } from '../../core/session/endSession';
import { chatBot } from '../../platform/chatBot';

type Id = string | number;

interface ChatContext {
  /** Feature that opened the chat, for example "transaction", "help" or "emailSignIn". */
  calledFrom: string | null;
  /** Transaction that the chat is about. */
  chatBotTransactionId: Id | null;
  /** Question of the help centre that the chat starts with, and the category of the question. */
  questionId: Id | null;
  categoryId: Id | null;
  /** "Haptik" is the default bot. */
  botType: string | null;
  /** First message of the chat. */
  botLaunchMessage: string | null;
  redirectionType: string | null;
  /** Name of the bot, if a deep link opened the chat. */
  botName: string | null;
  botMsg: string | null;
  isHavingLevelName: boolean | null;
}

const nothing = (): ChatContext => ({
  calledFrom: null,
  chatBotTransactionId: null,
  questionId: null,
  categoryId: null,
  botType: null,
  botLaunchMessage: null,
  redirectionType: null,
  botName: null,
  botMsg: null,
  isHavingLevelName: null,
});

/** Context of the next chat. `callBot` sets it, and the chat reads it when it opens. */
export const ChatBotState = createGlobalState(nothing);

/** Clears the context when a chat has ended, because the next chat has another topic. */
export const setDefaultGlobal = (): void => void Object.assign(ChatBotState, nothing());

// Ends the chat when the session ends, because the chat SDK keeps the conversation on the phone for the next customer.
onSessionEnd(() => void chatBot.endSession());
