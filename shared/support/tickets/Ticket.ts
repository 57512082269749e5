import { checkForKey, idAt, stringAt } from '../../../core/helpers/lookups';

type Given = string | number;

/** A matter that the support works on, as the help desk keeps it. */
export interface Ticket {
  id: string;
  subject: string;
  /** 2 open, 4 resolved, 5 closed; as text or as a number. */
  status: Given | undefined;
  group_id: string | undefined;
  /** The help desk's own name for the customer. It goes back with each reply as it came. */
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

/** Whatever is neither resolved nor closed is still open. */
export function stageOf({ status }: Pick<Ticket, 'status'>): Stage {
  const stage = { 4: 'resolved', 5: 'closed' }[Number(status)];
  return (stage as Stage) ?? 'open';
}

const CLOSURE_GROUP = '82000583464';

/** The customer has asked to close the card and the account. */
export const isClosureRequest = ({ group_id, custom_fields }: Ticket): boolean =>
  group_id === CLOSURE_GROUP ||
  (custom_fields.cf_problem === 'Account Related' &&
    custom_fields.cf_details === 'Request for account closure');

/** Such requests carry their status as text. */
export const isOpenClosureRequest = (ticket: Ticket): boolean =>
  isClosureRequest(ticket) && ticket.status === '2';
