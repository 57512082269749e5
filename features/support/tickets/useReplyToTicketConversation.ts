import { useRef, useState } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { readAtPress } from '../../../core/requests/readAtPress';
import { readBeforeSending, type Sent, sendNewest, sendOnce } from '../../../core/requests/sendOnce';
import { customerTickets, fetchTickets } from '../../../shared/support/tickets/customerTickets';
import { isClosureRequest, stageOf, type Ticket } from '../../../shared/support/tickets/Ticket';
import {
  type ConversationEntry,
  fetchTicketsConversationsVM,
  postReplyToQuorvelVM,
  updateTicketStatusVM,
} from './ticketRequests';
import { storeUnsentReply, updateTicketDetails, useTicketDetailsStore } from './useTicketDetailsStore';

const tell = (error: unknown) =>
  showErrorToast(error, { 500: 'Service Unavailable' }, 'Please try after some time', 'long');

/**
 * Replaces all white space with single spaces. Use this function to compare messages, because the help desk changes
 * their white space.
 */
const normalizeSpaces = (text: string) => text.split(/\s+/).join(' ');

/**
 * Counts the customer's messages with this text. If the response to a new message is lost, a higher count shows that
 * the message has arrived, even if the customer has sent the same text before.
 */
const countOf = (text: string, conversation: readonly ConversationEntry[] = []) =>
  conversation.filter((each) => !each.isAgent && normalizeSpaces(each.text).endsWith(normalizeSpaces(text)))
    .length;

const OPEN = 2;
const PRIORITY = 3;

async function reopen(ticket: Ticket): Promise<void> {
  const { id } = ticket;
  const sent = await sendNewest({
    id: `status of ticket ${id}`,
    async send() {
      await updateTicketStatusVM({ ticketId: id, body: { priority: PRIORITY, status: OPEN } });
      return true;
    },
    find: async () =>
      (await customerTickets.refetch()).some((each) => each.id === id && stageOf(each) === 'open') ||
      undefined,
    texts: {
      made: `Your support ticket #${id} is open again`,
      notMade: `We couldn’t reopen your support ticket #${id}`,
    },
  });
  if (sent.is === 'refused') tell(sent.error);
  if (sent.is !== 'made') return;
  updateTicketDetails(id, { item: { ...ticket, status: OPEN }, rating: undefined });
  customerTickets.invalidate();
}

/** Returns true if the support has closed the ticket, for example while the customer was typing. */
async function isClosedNow({ id }: Ticket): Promise<boolean> {
  // Sends a request of its own instead of refetching `customerTickets`, because the list of tickets below this page
  // would lose the customer's selection. Errors are ignored, because the reply has already been sent.
  const tickets = await readAtPress(fetchTickets()).catch(() => undefined);
  return tickets?.some((each) => each.id === id && stageOf(each) === 'closed') === true;
}

export function useReplyToTicketConversation() {
  const navigation = useNavigation();
  const param = useParams('ReplyToTicketConversation')?.param;
  const item = useTicketDetailsStore((state) => state.item);
  const { isBusy, run } = useTask();
  const hasTried = useRef(false);
  const [typed, setTyped] = useState(
    () => (item && useTicketDetailsStore.getState().unsentReplies[item.id]) ?? '',
  );
  const write = (text: string) => {
    setTyped(text);
    if (item) storeUnsentReply(item.id, text);
  };

  /**
   * Sends the reply only once. If the response was lost, checks the conversation before sending the reply again,
   * because the support would get it twice otherwise.
   */
  function send({ id: ticketId, requester_id: requesterId }: Ticket, text: string): Promise<Sent<boolean>> {
    const read = () => fetchTicketsConversationsVM({ ticketId });
    let { conversation: before } = useTicketDetailsStore.getState();
    // If the text occurs more often now than before the reply, the backend has received the reply.
    const find = async () => countOf(text, await read()) > countOf(text, before) || undefined;
    return sendOnce({
      id: `reply ${ticketId} ${text}`,
      async send() {
        if (!before) {
          before = await readBeforeSending(read);
          updateTicketDetails(ticketId, { conversation: before });
        }
        // If an earlier attempt got no response but has reached the backend, the reply isn't sent again.
        else if (hasTried.current && (await readBeforeSending(find))) return true;
        hasTried.current = true;
        await postReplyToQuorvelVM({ ticketId, body: { body: `Customer:${text}`, requesterId } });
        return true;
      },
      find,
      onEnd(made) {
        // After "No, this didn’t help", the rating is cleared when the ticket is open again.
        if (made && useTicketDetailsStore.getState().rating === 'up')
          updateTicketDetails(ticketId, { rating: undefined });
        // The customer may have started a new reply meanwhile, which must stay in the text field.
        const isKept = useTicketDetailsStore.getState().unsentReplies[ticketId]?.trim() === text;
        if (made && isKept) storeUnsentReply(ticketId, '');
      },
      texts: { made: 'Your reply has been sent', notMade: 'We couldn’t send your reply. Please try again.' },
    });
  }

  const onPressSend = () =>
    run(async () => {
      if (!item) return;
      EventLogger.actionEvent({ action: 'Reply_Sent_Clicked', pageName: 'Reply_To_Ticekt_Conversation' });
      const sent = await send(item, typed.trim());
      if (sent.is === 'refused') tell(sent.error);
      if (sent.is !== 'made') return;
      // The support doesn't read replies to closed tickets. "up" and "down" mean that the customer has rated the
      // support's answer as helpful or not helpful. Requests to close the card are reopened only after "down", because an
      // open request asks the support to close the card.
      const mayNeedReply = param !== 'up' && !isClosureRequest(item);
      if (param === 'down' || (mayNeedReply && (await isClosedNow(item)))) await reopen(item);
      return navigation.leave;
    });

  return { item, text: typed, write, onPressSend, loading: isBusy };
}
