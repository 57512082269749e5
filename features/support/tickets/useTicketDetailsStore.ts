import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { Ticket } from '../../../shared/support/tickets/Ticket';
import type { Rating } from './ThumbsUpDownButton';
import type { ConversationEntry } from './ticketRequests';

interface TicketDetails {
  /** Selected ticket. Set this field before you open a page that shows the ticket. */
  item: Ticket | null;
  /** Messages of the selected ticket. Undefined if they aren't loaded. */
  conversation?: readonly ConversationEntry[];
  /** The customer's answer to "Did we solve your problem?". Counts only for the next reply. */
  rating?: Rating;
  /**
   * Replies that the customer has typed but not sent, by ticket id. They stay here while the customer reads the
   * conversation.
   */
  unsentReplies: Readonly<Record<string, string>>;
}

export const useTicketDetailsStore = createSessionStore<TicketDetails>(() => ({
  item: null,
  unsentReplies: {},
}));

export const storeUnsentReply = (ticketId: string, text: string): void =>
  useTicketDetailsStore.setState(({ unsentReplies }) => ({
    unsentReplies: { ...unsentReplies, [ticketId]: text },
  }));
