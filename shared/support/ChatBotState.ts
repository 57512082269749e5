import { createGlobalState } from '../../core/records/createGlobalState';
import { onSessionEnd } from '../../core/session/endSession';
import { chatBot } from '../../platform/chatBot';

type Id = string | number;

interface ChatContext {
  /** Page or feature that has opened the chat, for example "transaction", "help" or "emailSignIn". */
  calledFrom: string | null;
  chatBotTransactionId: Id | null;
  /** Help question with which the chat starts, and its category. Null if the chat wasn't opened from the help pages. */
  questionId: Id | null;
  categoryId: Id | null;
  /** Type of the chat bot. "Haptik" is the default chat bot. */
  botType: string | null;
  /** Message that starts the chat, for example "Transaction declined". */
  botLaunchMessage: string | null;
  redirectionType: string | null;
  /** Name of the chat bot. Set only if a deep link has opened the chat. */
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

/** Topic of the next chat. `callBot` sets these fields, and the chat reads them when it opens. */
export const ChatBotState = createGlobalState(nothing);

/** Resets the topic when a chat has ended, because the next chat may have another topic. */
export const setDefaultGlobal = (): void => void Object.assign(ChatBotState, nothing());

// Ends the chat when the customer logs out. Otherwise the chat SDK would show the conversation to the phone's next
// customer.
onSessionEnd(() => void chatBot.endSession());
