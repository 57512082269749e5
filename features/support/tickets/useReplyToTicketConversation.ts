import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf, tellFailure } from '../../../core/errors/tellFailure';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { isRefusal } from '../../../core/requests/isRefusal';
import { customerTickets } from '../../../shared/support/tickets/customerTickets';
import type { Ticket } from '../../../shared/support/tickets/Ticket';
import {
  type ConversationEntry,
  fetchTicketsConversationsVM,
  postReplyToQuorvelVM,
  updateTicketStatusVM,
} from './ticketRequests';
import { useTicketDetailsStore } from './useTicketDetailsStore';

const tell = (error: unknown) =>
  tellFailure(error, { 500: 'Service Unavailable' }, 'Please try after Sometime', 'long');

/** The help desk keeps the words, not the blanks between them. */
const wordsOf = (text: string) => text.split(/\s+/).join(' ');

/** How often the customer has written this: some write the same words again. */
const countOf = (text: string, conversation: readonly ConversationEntry[] = []) =>
  conversation.filter((each) => !each.isAgent && wordsOf(each.text).endsWith(wordsOf(text))).length;

/** Without an answer the reply may have arrived all the same. The support shall not read it twice. */
async function send({ id: ticketId, requester_id: requesterId }: Ticket, text: string): Promise<void> {
  const before = countOf(text, useTicketDetailsStore.getState().conversation);
  try {
    await postReplyToQuorvelVM({ ticketId, body: { body: `Customer:${text}`, requesterId } });
  } catch (error) {
    if (isRefusal(error)) throw error;
    const now = await fetchTicketsConversationsVM({ ticketId }).catch(() => []);
    if (countOf(text, now) <= before) throw error;
  }
}

const OPEN = 2;
const PRIORITY = 3;

/** An answer hasn't helped: the support looks at the ticket again. */
async function reopen(ticket: Ticket): Promise<void> {
  try {
    await updateTicketStatusVM({ ticketId: ticket.id, body: { priority: PRIORITY, status: OPEN } });
    useTicketDetailsStore.setState({ item: { ...ticket, status: OPEN } });
    customerTickets.markOld();
  } catch (error) {
    tell(error);
    if (!isSessionExpired(error) && statusOf(error) === undefined)
      sendErrorToFirebase(`Error in updateTicketStatus in TicketDetails index, ${error}`);
  }
}

export function useReplyToTicketConversation() {
  const navigation = useNavigation();
  const param = useParams('ReplyToTicketConversation')?.param;
  const item = useTicketDetailsStore((state) => state.item);
  const { isBusy, run } = useTask();

  const onPressSend = (text: string) =>
    run(async () => {
      if (!item) return;
      EventLogger.actionEvent({ action: 'Reply_Sent_Clicked', pageName: 'Reply_To_Ticekt_Conversation' });
      try {
        await send(item, text);
        if (param === 'down') await reopen(item);
        return navigation.leave;
      } catch (error) {
        tell(error);
      }
    });

  return { item, onPressSend, loading: isBusy };
}
