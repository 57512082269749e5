import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { Ticket } from '../../../shared/support/tickets/Ticket';
import type { ConversationEntry } from './ticketRequests';

interface TicketDetails {
  /** The ticket whose conversation is open. A customer who opens one puts it here first. */
  item: Ticket | null;
  /** As it was read last. */
  conversation?: readonly ConversationEntry[];
  /** What the customer has written and not sent yet, by ticket: the question stands on the page before. */
  unsentReplies: Readonly<Record<string, string>>;
}

export const useTicketDetailsStore = createSessionStore<TicketDetails>(() => ({
  item: null,
  unsentReplies: {},
}));

export const keepReply = (ticketId: string, text: string): void =>
  useTicketDetailsStore.setState(({ unsentReplies }) => ({
    unsentReplies: { ...unsentReplies, [ticketId]: text },
  }));
