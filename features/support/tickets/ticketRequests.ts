/*
 * Sends the requests for a ticket's conversation, its status and the customer's replies. They
 * share one base URL and differ in method and path, which `pathOf` builds from the ticket id.
 * Loaded messages are normalised here, so the pages can rely on the three fields being present.
 */
import { listValidator } from '../../../core/errors/basicValidators';
import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { Ticket } from '../../../shared/support/tickets/Ticket';

export interface ConversationEntry {
  text: string;
  created_at: string;
  isAgent: boolean;
}

interface TicketRequest<Body> {
  ticketId: string;
  body: Body;
}

/**
 * Encoding keeps the id within one path segment: "a/b" becomes "/a%2Fb". With a part, "5012" gives
 * "/5012/conversations".
 */
const pathOf = (ticketId: string, part = '') => `/${encodeURIComponent(ticketId)}${part}`;

export const fetchTicketsConversationsVM = ({ ticketId }: { ticketId: string }) =>
  new APIService<ConversationEntry[]>(API_URLS.customerTickets, {
    pathParams: pathOf(ticketId, '/conversations'),
    // Missing texts and dates become empty strings, and a message counts as the customer's unless
    // `isAgent` is read as true.
    validator: (answer) =>
      listValidator(answer).map((entry) => ({
        // Restores the line breaks of the message, because the help desk replaces each line break with four or more
        // spaces.
        text: (stringAt('body_text', entry) ?? '').replace(/ {4,}/g, '\n'),
        created_at: stringAt('created_at', entry) ?? '',
        isAgent: booleanAt('isAgent', entry) === true,
      })),
  }).sendRequest();

export const updateTicketStatusVM = ({
  ticketId,
  body,
}: TicketRequest<{ priority: number; status: number }>) =>
  new APIService(API_URLS.customerTickets, {
    method: 'PUT',
    pathParams: pathOf(ticketId),
    body,
  }).sendRequest();

export const postReplyToQuorvelVM = ({
  ticketId,
  body,
}: TicketRequest<{ body: string; requesterId: Ticket['requester_id'] }>) =>
  new APIService(API_URLS.customerTickets, {
    method: 'POST',
    pathParams: pathOf(ticketId, '/notes'),
    body,
  }).sendRequest();
