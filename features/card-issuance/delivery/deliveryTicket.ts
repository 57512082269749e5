/*
 * Finds and creates the support tickets that ask for a card to be sent again.
 * `findOpenDeliveryTicket` searches tickets that are already loaded, and `createRedispatchTicket`
 * first gets a chat token and then posts a new ticket. The two share the problem and detail texts,
 * so a created ticket can be recognised later. Success resolves without a value, and other
 * outcomes reject.
 */
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { jsonHeaders } from '../../../core/requests/getHeaders';
import { readBeforeSending } from '../../../core/requests/sendOnce';
import { authSession } from '../../../core/session/authSession';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { expireSession } from '../../../core/session/sessionExpiry';
import { fetchWithTimeout } from '../../../platform/fetchWithTimeout';
import { readChatToken } from '../../../shared/support/readChatToken';
import { stageOf, type Ticket } from '../../../shared/support/tickets/Ticket';

/**
 * Written into new tickets and compared in `isAboutDelivery`. If the two differed, an open request
 * would no longer be found.
 */
const SAME_ADDRESS = 'Re-dispatch to original address';

/**
 * An address change counts whatever its subdetails are, but "Delivery Status" counts only together
 * with `SAME_ADDRESS`, since other questions can share that detail.
 */
function isAboutDelivery({ custom_fields: { cf_problem, cf_details, cf_subdetails } }: Ticket): boolean {
  if (cf_problem !== 'Card Delivery') return false;
  return (
    cf_details === 'Delivery address change' ||
    (cf_details === 'Delivery Status' && cf_subdetails === SAME_ADDRESS)
  );
}

/** Returns an open support ticket in which the customer asks to send the card again. */
export const findOpenDeliveryTicket = (tickets: readonly Ticket[]): Ticket | undefined =>
  tickets.findLast(
    (ticket) => ticket.status !== undefined && stageOf(ticket) === 'open' && isAboutDelivery(ticket),
  );

/** The API of the help desk requires these fields, even though this request doesn't use them. */
const unused = [
  'cfDocumentType',
  'cfPoaLink',
  'cfPoaLink2',
  'cfFlatNoHouseNo',
  'cfSocietyNameHouseName',
  'cfRoadLane',
  'cfLocality',
  'cfCity',
  'cfLandmarkIfAny',
  'cfPinCode',
  'cfState',
  'cfTransactionId',
  'cfNatureOfTransaction',
  'cfAmountOfTransaction',
  'responderId',
  'cfCreditLimit',
  'cfTransactionDescription',
  'cfChatFlow',
];

/**
 * Built for each request, so it takes the current `cardHolderToken`. The blank fields are spread
 * last, so a field listed in `unused` would overwrite a value set above.
 */
const createTicketData = () => ({
  description: `Re-initiate Card Delivery, Customer is now available at his delivery address\nCustomer ID : ${GLOBAL_DATA.cardHolderToken}`,
  subject: 'Request to Re-initiate Card Delivery | App Request',
  priority: 1,
  status: 2,
  source: 2,
  groupId: 82000656316,
  cfProblem: 'Card Delivery',
  cfDetails: 'Delivery Status',
  cfSubDetails: SAME_ADDRESS,
  ...Object.fromEntries(unused.map((field) => [field, ''])),
});

/** Asks support to send the card again to the same address. The help desk identifies the customer by the chat token. */
export async function createRedispatchTicket(): Promise<void> {
  const { jwtToken } = await readBeforeSending(readChatToken);
  const { product, tenantId } = GLOBAL_DATA;
  // Kept from before the request, so that a 401 is reported for the session that sent it and not
  // for one started in the meantime.
  const { sessionId } = authSession;
  const response = await dropAfterSignOut(
    fetchWithTimeout(API_URLS.card_redispatch_same_address, {
      method: 'POST',
      headers: {
        ...jsonHeaders,
        Authorization: `Bearer ${jwtToken}`,
        'product-code': String(product ?? ''),
        'tenant-id': String(tenantId ?? ''),
      },
      body: JSON.stringify(createTicketData()),
    }),
  );
  // Only 200 counts as success. Another 2xx status, such as 201, ends in the error below.
  if (response.status === 200) return;
  if (response.status === 401) throw expireSession('createRedispatchTicket', sessionId);
  const message = `Invalid Resp ${response.status} in createRedispatchTicket`;
  throw createQuorvelError(message, services.Default, errorNames.ValidatorFailed, response);
}
