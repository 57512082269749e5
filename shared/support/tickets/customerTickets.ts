/*
 * Fetches the customer's support tickets and converts each one with `readTicket`, either as a
 * direct request or through a shared query.
 */
import { listValidator } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { readTicket, type Ticket } from './Ticket';

export const fetchTickets = () =>
  new APIService<Ticket[]>(API_URLS.customerTickets, {
    // `readTicket` gives undefined for a ticket without an id, and the empty array drops it.
    validator: (answer) => listValidator(answer).flatMap((ticket) => readTicket(ticket) ?? []),
  }).sendRequest();

/** All support tickets of the customer, open and closed. */
export const customerTickets = createQuery({ request: fetchTickets });
