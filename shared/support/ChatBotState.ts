import { createGlobalState } from '../../core/records/createGlobalState';
import { onSessionEnd } from '../../core/session/endSession';
import { chatBot } from '../../platform/chatBot';

type Id = string | number;

interface ChatContext {
  /** Who opened the chat: "transaction", "help", "emailSignIn" … */
  calledFrom: string | null;
  /** The purchase that it is about. */
  chatBotTransactionId: Id | null;
  /** The question of the help centre that it starts from, and the question's category. */
  questionId: Id | null;
  categoryId: Id | null;
  /** "Haptik" is the standard bot. */
  botType: string | null;
  /** The first message. */
  botLaunchMessage: string | null;
  redirectionType: string | null;
  /** What a link named. */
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

/** What the next chat is about. `callBot` fills it, the chat reads it when it opens. */
export const ChatBotState = createGlobalState(nothing);

/** A chat has ended: the next one is about something else. */
export const setDefaultGlobal = (): void => void Object.assign(ChatBotState, nothing());

// The vendor's client keeps the conversation on the phone, whoever uses it next.
onSessionEnd(() => void chatBot.endSession());
