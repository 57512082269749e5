import { requireNativeView } from 'expo';
import type { ComponentType } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { optionalNativeModule } from './optionalNativeModule';

export interface Conversation {
  /** Ids of the app and the bot at the chat vendor. */
  bot: { businessId: number; clientId: string; baseURL: string };
  /** Contact data of the customer. An unknown name or mobile number is "". */
  customer: { firstName: string; lastName: string; mobileNumber: string; email: string | null };
  /** Token that proves the customer's identity to the chat vendor. Null for guests. */
  token: string | null;
  /** True to start a new conversation instead of continuing the last one. */
  restart: boolean;
  /** Topic of the conversation, and the page of the app that opened the chat. */
  about: Readonly<Record<string, string | number | boolean | null>>;
}

export interface ConversationProps extends Conversation {
  /** Called when the customer presses a button of the bot that opens a page of the app, such as "app/repay". */
  onRedirect(path: string): void;
  onLink(link: { url?: string }): void;
  /** Called when the customer taps a dynamic link in the chat. Resolve `url` to find out which page to open. */
  onDynamicLink(link: { url?: string }): void;
  onClose(): void;
}

export interface ChatBot {
  /** Shows the chat in the whole parent view. Null if this build doesn't contain the vendor's chat client. */
  View: ComponentType<ConversationProps> | null;
  /** Logs the customer out of the chat and deletes the conversation. */
  endSession(): Promise<void>;
}

type Event<Fields = object> = (event: { nativeEvent: Fields }) => void;
interface NativeProps extends Conversation, ViewProps {
  onRedirect: Event<{ path: string }>;
  onLink: Event<{ url?: string }>;
  onDynamicLink: Event<{ url?: string }>;
  onClose: Event;
}

const NAME = 'Haptik';
const module = optionalNativeModule<Pick<ChatBot, 'endSession'>>(NAME);

function linkedView(): ChatBot['View'] {
  const View = requireNativeView<NativeProps>(NAME);
  return ({ onRedirect, onLink, onDynamicLink, onClose, ...conversation }) => (
    <View
      {...conversation}
      onRedirect={({ nativeEvent }) => onRedirect(nativeEvent.path)}
      onLink={({ nativeEvent }) => onLink(nativeEvent)}
      onDynamicLink={({ nativeEvent }) => onDynamicLink(nativeEvent)}
      onClose={onClose}
      style={StyleSheet.absoluteFill}
    />
  );
}

export const chatBot: ChatBot = {
  View: module && linkedView(),
  endSession: async () => module?.endSession(),
};
