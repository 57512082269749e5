/*
 * Answers the support ticket requests from a list of sample tickets that ticketsOf supplies for
 * each customer. GET reads that list, POST adds a message to one ticket, and PUT overwrites fields
 * of one ticket. Both writers change the ticket object in place, so a later GET shows the change
 * only because ticketsOf hands out the same objects again.
 */
import { on, reply } from '../handlers';
import { daysFromNow } from '../records/dates';
import { perPerson } from '../state';

// Simulates the backend endpoints for the customer's support tickets.

interface Message {
  body_text: string;
  created_at: string;
  isAgent: boolean;
}

interface Ticket {
  id: number;
  subject: string;
  /**
   * Holds a number or a numeric string: the samples use 2 and 5 as well as '2' and '4'. Code that
   * compares statuses must allow for both.
   */
  status: number | string;
  priority: number;
  group_id: string;
  requester_id: string;
  created_at: string;
  custom_fields: { cf_problem: string | null; cf_details: string | null; cf_subdetails: string | null };
  messages: Message[];
}

/**
 * Counts days backwards and gives the time in UTC: at(3, '04:45') takes the day three days ago and
 * appends T04:45:00Z.
 */
const at = (daysAgo: number, time: string) => `${daysFromNow(-daysAgo)}T${time}:00Z`;

/** Returns a sample ticket that is still open. `details` overrides its fields. */
const ticket = (details: Partial<Ticket> = {}): Ticket => ({
  id: 5012,
  subject: 'A purchase was debited twice',
  status: 2,
  priority: 1,
  group_id: '82000000001',
  requester_id: 'rq-1',
  created_at: at(3, '04:45'),
  custom_fields: { cf_problem: 'Transactions', cf_details: 'Debited twice', cf_subdetails: null },
  messages: [],
  ...details,
});

/**
 * The last four tickets are spaced by index, and their only message comes two days after creation.
 * For index 2, the ticket is 150 days old and the reply 148 days old.
 */
const ashasTickets = () => [
  ticket({
    messages: [
      {
        body_text: 'Green Basket has debited ₹ 640 twice on Sunday.    I have only one bill.',
        created_at: at(3, '04:45'),
        isAgent: false,
      },
      {
        body_text:
          'Thank you for contacting us, Asha.    We have asked the merchant, who has three working days to reply.    Until then, the second amount won’t be on your bill.',
        created_at: at(2, '09:10'),
        isAgent: true,
      },
    ],
  }),
  ticket({
    id: 4987,
    subject: 'My card has not arrived',
    status: '4',
    created_at: at(20, '11:30'),
    custom_fields: { cf_problem: 'Card Delivery', cf_details: 'Delay', cf_subdetails: null },
    messages: [
      { body_text: 'It should have been here on Monday.', created_at: at(20, '11:30'), isAgent: false },
      {
        body_text: 'The courier came when no one was at home. He will come again tomorrow.',
        created_at: at(19, '06:00'),
        isAgent: true,
      },
    ],
  }),
  ...[4801, 4702, 4655, 4512].map((id, index) =>
    ticket({
      id,
      subject: ['Points are missing', 'AutoPay was set up twice', 'New telephone number', 'Late fee'][index],
      status: 5,
      created_at: at(90 + 30 * index, '08:00'),
      messages: [
        {
          body_text: 'This is done. Have a good day!',
          created_at: at(88 + 30 * index, '08:00'),
          isAgent: true,
        },
      ],
    }),
  ),
];

export const closureTicket = () =>
  ticket({
    id: 5099,
    subject: 'Request for account closure',
    status: '2',
    group_id: '82000583464',
    created_at: new Date().toISOString(),
    custom_fields: {
      cf_problem: 'Account Related',
      cf_details: 'Request for account closure',
      cf_subdetails: null,
    },
  });

/** Returns the ticket of a customer whose card couldn't be delivered and must be sent again. */
export const redispatchTicket = () =>
  ticket({
    id: 5071,
    subject: 'Request to Re-initiate Card Delivery | App Request',
    group_id: '82000656316',
    created_at: new Date().toISOString(),
    custom_fields: {
      cf_problem: 'Card Delivery',
      cf_details: 'Delivery Status',
      cf_subdetails: 'Re-dispatch to original address',
    },
  });

/**
 * Holds functions instead of finished lists, so that tickets get fresh objects and dates when a
 * list is built. The POST and PUT handlers modify these objects.
 */
const firstTickets: Readonly<Record<string, () => Ticket[]>> = {
  asha: ashasTickets,
  mukul: () => [closureTicket()],
  tapan: () => [redispatchTicket()],
};

/**
 * A customer who isn't in firstTickets gets an empty list.
 */
export const ticketsOf = perPerson(({ name }) => firstTickets[name]?.() ?? []);

on('customerTickets', 'GET', ({ person, tail }) => {
  // Only the part before the first slash counts, so '5012' and '5012/notes' both select ticket
  // 5012. An empty tail gives an empty id, which selects the list without messages.
  const [id] = tail.split('/');
  if (!id) return ticketsOf(person).map(({ messages: _, ...listed }) => listed);
  // A ticket without messages returns an empty array. The 404 is only for an id that matches no
  // ticket.
  return ticketsOf(person).find((each) => String(each.id) === id)?.messages ?? reply(404);
});

on<{ body: string }>('customerTickets', 'POST', ({ person, tail, body }) => {
  const found = ticketsOf(person).find(({ id }) => tail === `${id}/notes`);
  if (!found) return reply(404);
  // Removes the prefix only at the very start of the text, and keeps a space that follows it:
  // 'Customer: Hi' becomes ' Hi'.
  const body_text = body.body.replace(/^Customer:/, '');
  found.messages.push({ body_text, created_at: new Date().toISOString(), isAgent: false });
  return {};
});

on<{ priority: number; status: number }>('customerTickets', 'PUT', ({ person, tail, body }) => {
  const found = ticketsOf(person).find(({ id }) => tail === String(id));
  // Copies the fields of the body over the stored ticket and returns the whole ticket, including
  // its messages.
  return found ? Object.assign(found, body) : reply(404);
});
