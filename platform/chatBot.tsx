import { requireNativeView } from 'expo';
import type { ComponentType } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { optionalNativeModule } from './optionalNativeModule';

export interface Conversation {
  /** The app and the bot, as the vendor knows them. */
  bot: { businessId: number; clientId: string; baseURL: string };
  /** Empty texts where nothing is known. */
  customer: { firstName: string; lastName: string; mobileNumber: string; email: string | null };
  /** Proves to the vendor who the customer is; null for a guest. */
  token: string | null;
  /** Begins anew instead of going on with the last conversation. */
  restart: boolean;
  /** What the conversation is about, and who opened it. */
  about: Readonly<Record<string, string | number | boolean | null>>;
}

export interface ConversationProps extends Conversation {
  /** A button of the bot that names a page of the app: "app/repay". */
  onRedirect(path: string): void;
  onLink(link: { url?: string }): void;
  /** A link of the app's own link host that carries the real one. */
  onDynamicLink(link: { url?: string }): void;
  onClose(): void;
}

export interface ChatBot {
  /** Fills its parent. Null in a build that doesn't link the vendor's client. */
  View: ComponentType<ConversationProps> | null;
  /** Signs the customer out of the chat and forgets the conversation. */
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

/** The chat's vendor. */
export const chatBot: ChatBot = {
  View: module && linkedView(),
  endSession: async () => module?.endSession(),
};
