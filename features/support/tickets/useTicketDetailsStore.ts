import { createStore } from '../../../core/stores/createStore';
import type { Ticket } from './Ticket';

interface TicketDetails {
  /** The ticket whose conversation is open. Whoever opens one puts it here first. */
  item: Ticket | null;
}

export const useTicketDetailsStore = createStore<TicketDetails>(() => ({ item: null }));
