import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { Ticket } from '../../../shared/support/tickets/Ticket';
import type { Rating } from './ThumbsUpDownButton';
import type { ConversationEntry } from './ticketRequests';

interface TicketDetails {
  /** Selected ticket. Set this field before you open a page that shows the ticket. */
  item: Ticket | null;
  /** Messages of the selected ticket. Undefined if they aren't loaded. */
  conversation?: readonly ConversationEntry[];
  /**
   * The customer's answer to "Did we solve your problem?". "up" counts only for the next reply, "down" until the ticket
   * is open again.
   */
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

/**
 * Changes the data of a ticket after a request. Does nothing if the customer has opened another ticket meanwhile,
 * because the store only contains the data of one ticket.
 */
export const updateTicketDetails = (
  ticketId: string,
  changes: Partial<Pick<TicketDetails, 'item' | 'conversation' | 'rating'>>,
): void => useTicketDetailsStore.setState(({ item }) => (item?.id === ticketId ? changes : {}));

export const storeUnsentReply = (ticketId: string, text: string): void =>
  useTicketDetailsStore.setState(({ unsentReplies }) => ({
    unsentReplies: { ...unsentReplies, [ticketId]: text },
  }));
