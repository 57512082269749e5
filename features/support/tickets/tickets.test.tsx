/*
 * Tests the ticket pages together with their requests and the shared ticket store. Before each
 * test a customer is signed in and the toast is replaced by a spy. Conversation and reply tests
 * first put a ticket into the store with `opened`, then render a page, act as the customer and
 * check the visible text, the store or the recorded requests. This order matters, because the
 * reply page goes back when the store has no ticket.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRefusal } from '../../../core/requests/isRefusal';
import { OUTCOME_UNKNOWN } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { ticketsOf } from '../../../sandbox/answers/tickets';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { customerTickets } from '../../../shared/support/tickets/customerTickets';
import { readTicket, stageOf, type Ticket } from '../../../shared/support/tickets/Ticket';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DeleteAccountTickets, { getDateAsTitle } from './DeleteAccountTickets';
import OpenClosedTickets from './OpenClosedTickets';
import ReplyToTicketConversation from './ReplyToTicketConversation';
import TicketDetails from './TicketDetails';
import * as ticketRequests from './ticketRequests';
import { useTicketDetailsStore } from './useTicketDetailsStore';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * `details` is spread last, so it can override the defaults. The default status is the string "2",
 * and the account closure tests below depend on it not being a number.
 */
const ticket = (details: object) => readTicket({ id: 1, subject: 'Text', status: '2', ...details }) as Ticket;
/**
 * Fills the store directly, as if the customer had chosen the ticket from the list. It sends
 * requests itself, so a response mocked for the page has to be set up after this call, or it would
 * be used up here.
 */
const opened = async (id: string) => {
  const item = (await customerTickets.fetch()).find((each) => each.id === id) ?? null;
  const conversation = await ticketRequests.fetchTicketsConversationsVM({ ticketId: id });
  useTicketDetailsStore.setState({ item, conversation });
};

/**
 * Shared by the tests to check which messages were shown, and created again before each test so
 * that calls don't carry over.
 */
let show: jest.SpyInstance;
beforeEach(async () => {
  await signInAs('asha');
  show = jest.spyOn(toast, 'show').mockImplementation(() => {});
});

// Also undoes the spies that single tests place on `ticketRequests`, which would otherwise replace
// requests in later tests.
afterEach(() => jest.restoreAllMocks());

// Numbers and numeric strings have to give the same stage, and an unknown status such as "waiting"
// falls back to open.
test.each([
  [5, 'closed'],
  ['5', 'closed'],
  ['4', 'resolved'],
  [3, 'open'],
  ['waiting', 'open'],
])('support tickets with the status %p are listed as %s', (status, stage) => {
  expect(stageOf({ status })).toBe(stage);
});

describe('list of support tickets', () => {
  test('the support tickets are grouped by status, and "View all" shows the whole group', async () => {
    renderScreen(OpenClosedTickets, undefined, ['TicketDetails']);
    await screen.findByText('Closed (4)');
    // The group has four tickets, but this one is hidden until "View all" is pressed.
    expect(screen.queryByText('Late fee')).toBeNull();
    press('View all: Closed');
    press(/Late fee/);
    // The group is collapsed, but the selected ticket stays visible.
    expect(screen.getByText('View all')).toBeTruthy();
    press('See messages');
    expect(screen.getByText('TicketDetails')).toBeTruthy();
    expect(useTicketDetailsStore.getState().item?.id).toBe('4512');
  });

  test.each([
    [500, 'Service Unavailable'],
    [0, 'Error in Service'],
  ])(
    'if the support tickets can’t be loaded (status %s), the page shows an error instead of an empty list',
    async (status, message) => {
      // Only one response is replaced, so "Retry" below gets the normal list.
      mockNextResponse({ key: 'customerTickets', status });
      renderScreen(OpenClosedTickets);
      await screen.findByText('We couldn’t load your tickets.');
      expect(show).toHaveBeenCalledWith(message, 'long');
      press('Retry');
      await screen.findByText('Closed (4)');
    },
  );

  test('if the customer has no support tickets, the page says that there are none', async () => {
    // Replaces the customer signed in by `beforeEach` with one who has no tickets. The unused
    // toast then separates an empty list from a failed one.
    await signInAs('vikram');
    renderScreen(OpenClosedTickets);
    await screen.findByText('You have no support tickets');
    expect(show).not.toHaveBeenCalled();
  });

  test('if the support tickets were opened from the card delivery page, the back button returns to the card delivery page', async () => {
    // The third argument names the pages that can be reached from here. Reaching one is recognised
    // by its name appearing as text.
    const { pressBack } = renderScreen(OpenClosedTickets, { calledFrom: 'NewTrackCard' }, ['NewTrackCard']);
    pressBack();
    expect(screen.getByText('NewTrackCard')).toBeTruthy();
  });
});

describe('conversation of a support ticket', () => {
  // With the type "open", the newest message has a reply button even if the ticket itself is
  // closed.
  const open = () =>
    renderScreen(TicketDetails, { type: 'open' }, ['OpenClosedTicket', 'ReplyToTicketConversation']);

  test('in the conversation of a support ticket, the first message is expanded and the others show only their first line', async () => {
    // Without a last name, the avatar has to show the single initial "A", which is checked below.
    GLOBAL_DATA.lastName = '';
    await opened('5012');
    open();
    await screen.findByText('Green Basket has debited ₹ 640 twice on Sunday.\nI have only one bill.');
    expect(screen.getByText('A')).toBeTruthy();
    // An exact match proves that the card is collapsed, because the expanded text would include
    // the following lines too.
    expect(screen.getByText('Thank you for contacting us, Asha.')).toBeTruthy();
    press(/Read More/);
    expect(screen.getByText(/^Thank you(.|\n)*be on your bill.$/)).toBeTruthy();
  });

  test('a support ticket with 80 messages opens at the newest message', async () => {
    await opened('5012');
    const body = Array.from({ length: 80 }, (_, index) => ({ body_text: `Message ${index + 1}` }));
    mockNextResponse({ key: 'customerTickets', status: 200, body });
    // Discards the messages loaded by `opened`, so that the page has to fetch the 80 mocked ones.
    useTicketDetailsStore.setState({ conversation: undefined });
    open();
    await screen.findByText('Message 80');
    // The list renders only a first batch of items. Were it to start at the oldest message, this
    // one would be on the screen and "Message 80" would not.
    expect(screen.queryByText('Message 1')).toBeNull();
    press('Reply to this conversation');
    await screen.findByText('ReplyToTicketConversation');
  });

  test('if a support ticket is closed, the conversation page says why the customer can’t reply', async () => {
    // This ticket is closed, so pressing the reply button has to open the explanation instead of
    // the reply page.
    await opened('4512');
    open();
    await screen.findByText('This is done. Have a good day!');
    expect(screen.queryByText('Did we solve your problem?')).toBeNull();
    press('Reply to this conversation');
    expect(screen.getByText(/^This conversation is now closed/)).toBeTruthy();
  });

  test('the back button of a support ticket’s conversation opens the list of tickets', async () => {
    await opened('5012');
    const { pressBack } = open();
    // The page handles going back itself and navigates to the list by name, so this works without
    // the list having been opened before.
    pressBack();
    expect(screen.getByText('OpenClosedTicket')).toBeTruthy();
  });
});

describe('reply to a support ticket', () => {
  const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Your reply'), text);
  // Leaves out the GET requests, which load tickets and messages, so that only replies and status
  // changes are counted.
  const sent = () => requests('customerTickets').filter(({ method }) => method !== 'GET');

  test('after the customer has answered "No" to "Did we solve your problem?", their next message reopens the support ticket', async () => {
    await opened('4987');
    renderScreen(ReplyToTicketConversation, { param: 'down' });
    write('Nobody came');
    press('Send');
    await screen.findByText('home');
    // The order is part of the check: the reply is posted first and the ticket is reopened
    // afterwards. The posted text carries the prefix "Customer:", which the customer didn't type.
    expect(sent().map(({ method, body }) => [method, body])).toEqual([
      ['POST', { body: 'Customer:Nobody came', requesterId: 'rq-1' }],
      ['PUT', { priority: 3, status: 2 }],
    ]);
    // The ticket list has to show the change as well, with the reopened ticket among the open
    // ones.
    const tickets = await customerTickets.ensureData();
    expect(tickets.filter((each) => stageOf(each) === 'open').map(({ id }) => id)).toEqual(['5012', '4987']);
  });

  test('if the customer opens another support ticket while a ticket is being reopened, the other ticket stays open', async () => {
    await opened('4987');
    renderScreen(ReplyToTicketConversation, { param: 'down' });
    // Stands in for the status request and switches the store to another ticket while the reply
    // page is still waiting for it. When the wait ends, the page must not put the first ticket
    // back.
    jest.spyOn(ticketRequests, 'updateTicketStatusVM').mockImplementation(() => opened('5012'));
    write('Nobody came');
    press('Send');
    await screen.findByText('home');
    expect(useTicketDetailsStore.getState().item?.id).toBe('5012');
  });

  test('"No, this didn’t help" counts again for the next reply if the support ticket couldn’t be reopened', async () => {
    await opened('4987');
    useTicketDetailsStore.setState({ rating: 'down' });
    const reply = async (text: string) => {
      renderScreen(ReplyToTicketConversation, { param: 'down' });
      write(text);
      press('Send');
      await screen.findByText('home');
      return useTicketDetailsStore.getState().rating;
    };
    // Only the first status request is refused. The reply still counts as sent and the page
    // closes, but the rating has to stay "down" so that the next reply tries to reopen the ticket
    // again.
    const put = jest.spyOn(ticketRequests, 'updateTicketStatusVM').mockRejectedValueOnce(createRefusal());
    expect(await reply('Nobody came')).toBe('down');
    // Brings back the real request, so the second reply can reopen the ticket and clear the
    // rating.
    put.mockRestore();
    expect(await reply('Still nobody')).toBeUndefined();
  });

  test('a reply to an open support ticket doesn’t change the ticket’s status', async () => {
    await opened('5012');
    renderScreen(ReplyToTicketConversation);
    write('Thank you');
    press('Send');
    await screen.findByText('home');
    // The single request is the reply itself, with no status change after it.
    expect(sent()).toHaveLength(1);
  });

  test('if the support has closed a ticket while the customer was typing, the reply reopens the ticket', async () => {
    await opened('5012');
    renderScreen(ReplyToTicketConversation);
    // Changes the ticket in the sandbox after the page was rendered, so the store still holds it
    // as open. The reply can reopen it only if the current status is noticed while sending.
    Object.assign(ticketsOf(personNamed('asha'))[0], { status: 5 });
    write('It was debited again');
    press('Send');
    await screen.findByText('home');
    expect(sent().map(({ method }) => method)).toEqual(['POST', 'PUT']);
    expect(ticketsOf(personNamed('asha'))[0].status).toBe(2);
  });

  test.each([
    ['the customer has answered "Yes" to "Did we solve your problem?"', { param: 'up' }, {}],
    ['the ticket is a request to close the account', undefined, { group_id: '82000583464' }],
  ])(
    'a reply to a ticket that the support has just closed doesn’t reopen the ticket if %s',
    async (_, params, details) => {
      const [listed] = ticketsOf(personNamed('asha'));
      // The details are set before `opened`, so the store has them too, whereas the closed status
      // is set after rendering and is unknown to the page until the reply is sent.
      Object.assign(listed, details);
      await opened('5012');
      renderScreen(ReplyToTicketConversation, params);
      listed.status = 5;
      write('Thank you');
      press('Send');
      await screen.findByText('home');
      expect(sent().map(({ method }) => method)).toEqual(['POST']);
    },
  );

  // The rating is given on one page, used by the reply on another, and has to be gone when the
  // first page is opened again.
  test('the customer’s rating of a support ticket counts only for their next reply', async () => {
    await opened('5012');
    const yes = () => screen.findByRole('radio', { name: 'Yes, this helped' });
    renderScreen(TicketDetails);
    fireEvent.press(await yes());
    expect(await yes()).toBeChecked();
    renderScreen(ReplyToTicketConversation, { param: 'up' });
    write('Thank you');
    press('Send');
    await screen.findByText('home');
    // The messages can't be reloaded, so the page still asks for a rating.
    mockNextResponse({ key: 'customerTickets', status: 500 });
    renderScreen(TicketDetails);
    expect(await yes()).not.toBeChecked();
  });

  // Drafts are kept per ticket: ticket 4987 starts empty while the text for 5012 survives,
  // including its trailing space. Sending the reply removes the draft, so the last check finds an
  // empty field.
  test('if the customer leaves a support ticket without sending their reply, the text is still there when they return', async () => {
    const written = () => screen.getByLabelText('Your reply').props.value;
    await opened('5012');
    renderScreen(ReplyToTicketConversation);
    write('The shop says ');
    screen.unmount();
    await opened('4987');
    renderScreen(ReplyToTicketConversation);
    expect(written()).toBe('');
    screen.unmount();
    await opened('5012');
    renderScreen(ReplyToTicketConversation);
    expect(written()).toBe('The shop says ');
    press('Send');
    await screen.findByText('home');
    renderScreen(ReplyToTicketConversation);
    expect(written()).toBe('');
  });

  test('a reply to a support ticket counts as sent even if the backend’s response is lost', async () => {
    await opened('5012');
    renderScreen(ReplyToTicketConversation);
    write('It has come back.\nThank you');
    // The request arrives but its response doesn't. The page still has to close after one request,
    // without posting the reply again.
    mockNextResponse({ key: 'customerTickets', isLost: true });
    press('Send');
    await screen.findByText('home');
    expect(sent()).toHaveLength(1);
  });

  test('if a reply to a support ticket reaches the backend late, pressing "Send" again doesn’t send the reply twice', async () => {
    await opened('5012');
    renderScreen(ReplyToTicketConversation);
    write('It has come back');
    // The reply is recorded only 200 ms after the request. The first press therefore leaves the
    // page open with a message, and the second has to finish without another request.
    mockNextResponse({ key: 'customerTickets', bookedAfterMs: 200 });
    press('Send');
    await waitFor(() => expect(show).toHaveBeenLastCalledWith('Your reply has been sent', 'long'));
    press('Send');
    await screen.findByText('home');
    expect(sent()).toHaveLength(1);
  });

  test('if a reply to a support ticket can’t be sent, the customer sees an error', async () => {
    await opened('5012');
    renderScreen(ReplyToTicketConversation);
    write('Any news?');
    // Sends the same text successfully first, so that an equal message is already in the
    // conversation. The failed second attempt must not be mistaken for that earlier reply.
    press('Send');
    await screen.findByText('home');
    renderScreen(TicketDetails, { type: 'open' });
    await screen.findByText(/Any news/);

    renderScreen(ReplyToTicketConversation);
    write('Any news?');
    mockNextResponse({ key: 'customerTickets', status: 0 });
    press('Send');
    await waitFor(
      () => expect(show).toHaveBeenCalledWith('We couldn’t send your reply. Please try again.', 'long'),
      { timeout: 2000 },
    );
    expect(screen.getByDisplayValue('Any news?')).toBeTruthy();
  });

  test.each([
    [403, [['Please try after some time', 'long']]],
    [
      500,
      [
        [OUTCOME_UNKNOWN, 'short'],
        ['Service Unavailable', 'long'],
      ],
    ],
    [401, []],
  ])(
    'if a reply to a support ticket can’t be sent (status %s), the text stays in the field',
    async (status, messages) => {
      await opened('5012');
      renderScreen(ReplyToTicketConversation);
      write('Still broken');
      mockNextResponse({ key: 'customerTickets', status });
      press('Send');
      // Waits until "Send" is no longer busy, since the messages are complete only once the
      // attempt has ended.
      await waitFor(() => expect(screen.getByRole('button', { name: 'Send', busy: false })).toBeTruthy());
      // Compares the complete list of toasts in order, so an extra message fails the test. Status
      // 401 shows none, and marks the session as expired instead.
      expect(show.mock.calls).toEqual(messages);
      expect(useSessionExpiry.getState().isExpired).toBe(status === 401);
      expect(screen.getByDisplayValue('Still broken')).toBeTruthy();
    },
  );
});

describe('requests to close the account', () => {
  // A request to close the account is recognised either by its group or by the pair of custom
  // fields. Both forms are tested.
  const byGroup = { group_id: '82000583464' };
  const byCategory = {
    custom_fields: { cf_problem: 'Account Related', cf_details: 'Request for account closure' },
  };
  const open = (...tickets: object[]) =>
    renderScreen(DeleteAccountTickets, { ticketsData: tickets.map(ticket) }, ['CustomerSupport']);

  test('the page "Close Card/Account" lists only open support tickets with a request to close the account', () => {
    // Each of these must be left out: one has the number 2 as its status instead of the string
    // "2", one is resolved, and one isn't about closing the account.
    const others = [{ ...byGroup, status: 2 }, { ...byGroup, status: '4' }, {}];
    open({ ...byGroup, id: 1 }, { ...byCategory, id: 2 }, ...others.map((each) => ({ ...each, id: 3 })));
    expect(screen.getAllByText(/^#/).map(({ props }) => props.children)).toEqual(['#1', '#2']);
  });

  test('if the support ticket for closing the account can’t be found, the customer can open the list of all tickets', () => {
    // A closed request still counts as found, so the link to all tickets is missing. The second
    // ticket isn't about closing the account, and there the link appears.
    open({ ...byGroup, status: '5' });
    expect(screen.queryByText('View All Tickets')).toBeNull();
    screen.unmount();
    open({});
    press('View All Tickets');
    expect(screen.getByText('CustomerSupport')).toBeTruthy();
  });

  test.each([
    [new Date(2024, 3, 3, 0, 5).toISOString(), '3 Apr, 2024 | 12:05 am'],
    [new Date(2024, 3, 13, 13, 30).toISOString(), '13 Apr, 2024 | 1:30 pm'],
    ['soon', ''],
  ])(
    'the creation date of a support ticket is formatted correctly (%s is shown as "%s")',
    (created, text) => {
      expect(getDateAsTitle(created)).toBe(text);
    },
  );
});
