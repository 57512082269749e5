import { useCallback, useState } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { stageOf } from '../../../shared/support/tickets/Ticket';
import type { Rating } from './ThumbsUpDownButton';
import { fetchTicketsConversationsVM } from './ticketRequests';
import { updateTicketDetails, useTicketDetailsStore } from './useTicketDetailsStore';

/**
 * Loads the conversation of the selected ticket. Reloads it each time the page gets focus, for example after the
 * customer has replied.
 */
export function useTicketDetails() {
  const item = useTicketDetailsStore((state) => state.item);
  const tickedetailsdata = useTicketDetailsStore((state) => state.conversation);
  const [hasFailed, setHasFailed] = useState(false);
  const thumbSeleected = useTicketDetailsStore((state) => state.rating);
  const ticketId = item?.id;

  const load = useCallback(async () => {
    if (!ticketId) return;
    setHasFailed(false);
    try {
      updateTicketDetails(ticketId, { conversation: await fetchTicketsConversationsVM({ ticketId }) });
    } catch (error) {
      setHasFailed(true);
      showErrorToast(error, { 500: 'Service Unavailable' }, 'Error in Service', 'long');
    }
  }, [ticketId]);
  useFocusEffect(() => void load());

  const isClosed = item !== null && stageOf(item) === 'closed';
  return {
    item,
    tickedetailsdata,
    hasFailed,
    load,
    isClosed,
    /** The customer can rate only messages from the support, not their own. */
    showThumbs: !isClosed && tickedetailsdata?.at(-1)?.isAgent === true,
    thumbSeleected,
    onPressThumbIcon: (rating: Rating) => useTicketDetailsStore.setState({ rating }),
  };
}
