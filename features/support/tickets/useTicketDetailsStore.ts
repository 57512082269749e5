import { createStore } from '../../../core/stores/createStore';
import type { Ticket } from '../../../shared/support/tickets/Ticket';
import type { ConversationEntry } from './ticketRequests';

interface TicketDetails {
  /** The ticket whose conversation is open. A customer who opens one puts it here first. */
  item: Ticket | null;
  /** As it was read last. */
  conversation?: readonly ConversationEntry[];
}

export const useTicketDetailsStore = createStore<TicketDetails>(() => ({ item: null }));
