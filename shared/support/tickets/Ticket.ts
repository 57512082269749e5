import { checkForKey, idAt, stringAt } from '../../../core/helpers/lookups';

type Given = string | number;

/** Support ticket in the format of the help desk. */
export interface Ticket {
  id: string;
  subject: string;
  /** 2 means open, 4 resolved and 5 closed. The status can be a number or a text. */
  status: Given | undefined;
  group_id: string | undefined;
  /** The customer's id at the help desk. A reply must contain it unchanged, as a number or a text. */
  requester_id: Given | undefined;
  created_at: string;
  custom_fields: { cf_problem?: string; cf_details?: string; cf_subdetails?: string };
}

const given = (name: string, record: unknown): Given | undefined => {
  const value = checkForKey(name, record, true);
  return typeof value === 'string' || typeof value === 'number' ? value : undefined;
};

export function readTicket(ticket: Record<string, unknown>): Ticket | undefined {
  const id = idAt('id', ticket);
  const field = (name: string) => stringAt(`custom_fields.${name}`, ticket);
  return id
    ? {
        id,
        subject: stringAt('subject', ticket) ?? '',
        status: given('status', ticket),
        group_id: idAt('group_id', ticket),
        requester_id: given('requester_id', ticket),
        created_at: stringAt('created_at', ticket) ?? '',
        custom_fields: {
          cf_problem: field('cf_problem'),
          cf_details: field('cf_details'),
          cf_subdetails: field('cf_subdetails'),
        },
      }
    : undefined;
}

export const stages = { open: 'Open', resolved: 'Resolved', closed: 'Closed' };
export type Stage = keyof typeof stages;

export function stageOf({ status }: Pick<Ticket, 'status'>): Stage {
  const stage = { 4: 'resolved', 5: 'closed' }[Number(status)];
  return (stage as Stage) ?? 'open';
}

const CLOSURE_GROUP = '82000583464';

/** Returns true if the ticket is a request to close the card and the account. */
export const isClosureRequest = ({ group_id, custom_fields }: Ticket): boolean =>
  group_id === CLOSURE_GROUP ||
  (custom_fields.cf_problem === 'Account Related' &&
    custom_fields.cf_details === 'Request for account closure');

/**
 * Returns true if the ticket is an open request to close the account. For these tickets, the backend always sends the
 * status as a string.
 */
export const isOpenClosureRequest = (ticket: Ticket): boolean =>
  isClosureRequest(ticket) && ticket.status === '2';
