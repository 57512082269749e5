/*
 * Checks the texts, pages and requests around card delivery. Tables of inputs test the pure
 * helpers, while the page tests sign in a sandbox customer, adjust the shared session data, render
 * a page and then look at the screen and the recorded requests. The order matters: session data
 * and mocked responses must be in place before the render or press that uses them. `GLOBAL_DATA`
 * is shared and mutable, so a test sets the fields it depends on after signing in.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { delivery } from '../../../sandbox/records/delivery';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { ChatBotState } from '../../../shared/support/ChatBotState';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { addressLinesOf } from './cardTracking';
import { courierStatus } from './courierStatus';
import { getDeliveryPartner } from './getDeliveryPartner';
import NewTrackCard from './NewTrackCard';
import CardDeliveryStatus from './status/CardDeliveryStatus';
import { dynamicLinkhandlerNew } from './status/dynamicLinkhandlerNew';
import TrackCard from './TrackCard';

/**
 * Routes that the rendered pages may open. The tests recognise an opened route by finding its name
 * as text on the screen.
 */
const pages = ['ActivateQuorvelInfo', 'OpenClosedTicket', 'VynBot', 'DemogChanges'];

// The second row shows that messages are compared case-sensitively: in lower case, a delivered
// message falls through to "in progress". Its text ends with a space because the date after the
// location is missing. "ARRIVED" without a location or date gives no texts at all.
test.each([
  ['SHIPMENT DELIVERED', {}, 'Delivery Completed', ['Your Quorvel was delivered at the given address.']],
  ['shipment delivered', { location: 'Pune' }, 'Delivery in Progress', ['Your Quorvel arrived at Pune ']],
  ['ARRIVED', {}, 'Delivery in Progress', []],
  [
    'DELAY CAUSED BEYOND CONTROL',
    { expectedDeliveryDate: '09 Mar 2026' },
    'Delivery Delayed',
    [
      'Your Quorvel seems to be delayed. We will update you with the status shortly.',
      'Expected Delivery: 09 Mar 2026',
    ],
  ],
])(
  'the card tracking page shows the right texts for the courier’s status message "%s"',
  (description, details, marker, texts) => {
    // `toMatchObject` ignores `code` and `icon` here, but the `texts` array must match in full, so
    // an extra line fails the test.
    expect(courierStatus({ description, ...details })).toMatchObject({ marker, texts });
  },
);

// City and PIN code form one entry with a line break inside: "Pune" and 411001 become
// "Pune,\n411001". The null `line2` disappears, the trailing comma of "12 Lake Road," is removed,
// and a missing address gives an empty list.
test.each([
  [{ line1: '12 Lake Road', line2: null, city: 'Pune', pinCode: 411001 }, ['12 Lake Road', 'Pune,\n411001']],
  [{ line1: '12 Lake Road,', line3: 'Camp', city: 'Pune' }, ['12 Lake Road', 'Camp, Pune']],
  [undefined, []],
])('the card’s delivery address is shown without its unknown parts: %j', (address, lines) => {
  expect(addressLinesOf(address)).toEqual(lines);
});

// Tracking numbers can be numbers or strings. Thirteen digits give a courier here, but the same
// string with twelve digits gives null.
test.each([
  [59812345678, 'Shipping Partner - Blue Dart'],
  ['1234567890123', 'Shipping Partner - Delhivery'],
  ['123456789012', null],
  [null, null],
])('for the tracking number %p, the name of the card’s courier is %p', (awbNumber, partner) => {
  GLOBAL_DATA.awbNumber = awbNumber;
  expect(getDeliveryPartner()).toBe(partner);
});

// The second column lists the exact requests that the page may send. A prepared or closed card
// must send none, since its note needs no courier data.
test.each([
  ['EMBOSSED', ['track_card'], 'Delivery Completed'],
  ['ISSUED', ['get_card_delivery_address'], 'Your delivery address'],
  ['PREPARED', [], /We’re making your card/],
  ['CLOSED', [], /This card is closed/],
])(
  'the older card tracking page shows the right text for a card in the state %s',
  async (cardState, keys, text) => {
    await signInAs('sunil');
    // Must come before the render, because `TrackCard` reads the state once on mount.
    GLOBAL_DATA.cardState[0] = cardState;
    // Leaves out the requests recorded before the page was rendered, such as those of the sign-in.
    const before = requests().length;
    renderScreen(TrackCard, undefined, pages);
    await screen.findByText(text);
    expect(
      requests()
        .slice(before)
        .map(({ key }) => key),
    ).toEqual(keys);
  },
);

// A delivered card has a status code other than `RETURNED`, so `Courier` shows the prompt whose
// button is pressed here.
test('a customer can activate a delivered card from the older tracking page `TrackCard`', async () => {
  await signInAs('sunil');
  GLOBAL_DATA.cardState[0] = 'EMBOSSED';
  renderScreen(TrackCard, undefined, pages);
  fireEvent.press(await screen.findByRole('button', { name: 'Scan QR' }));
  await screen.findByText('ActivateQuorvelInfo');
});

test('pressing "Raise a request" twice on the card delivery page creates only one support ticket', async () => {
  await signInAs('rita');
  renderScreen(NewTrackCard, undefined, pages);
  const raise = await screen.findByRole('button', { name: 'Raise a request' });
  // The response is lost, but support has received the request.
  mockNextResponse({ key: 'card_redispatch_same_address', isLost: true });
  // Nothing is awaited between the two presses, so the second one arrives while the first request
  // is still being handled.
  fireEvent.press(raise);
  fireEvent.press(raise);
  fireEvent.press(await screen.findByText('We’re sending your card to you again'));
  await screen.findByText('OpenClosedTicket');
  const [{ headers, body }, ...others] = requests('card_redispatch_same_address');
  expect(others).toEqual([]);
  // The request must carry the customer's chat token as its bearer token, and the
  // `authorization-info` header must be absent.
  expect(headers).toMatchObject({ authorization: `Bearer chat-${personNamed('rita').customerNo}` });
  expect(headers['authorization-info']).toBeUndefined();
  expect(body).toMatchObject({ groupId: 82000656316, cfDetails: 'Delivery Status', cfCity: '' });
});

test('if the chat token can’t be loaded, "Raise a request" sends nothing and the customer can try again at once', async () => {
  await signInAs('rita');
  renderScreen(NewTrackCard, undefined, pages);
  const show = jest.spyOn(toast, 'show');
  // The token is read before the ticket is sent, so this failure must leave no ticket request
  // behind. The mock covers one response, which lets the second press succeed.
  mockNextResponse({ key: 'chatJwt', status: 0 });
  fireEvent.press(await screen.findByRole('button', { name: 'Raise a request' }));
  await waitFor(() => expect(show).toHaveBeenCalledWith('Please try after some time', 'long'));
  expect(requests('card_redispatch_same_address')).toEqual([]);
  fireEvent.press(await screen.findByRole('button', { name: 'Raise a request' }));
  await screen.findByText('We’re sending your card to you again');
  show.mockRestore();
});

// Without the earlier tickets, nobody can tell whether a request is already open, and a second
// press could create a duplicate.
test('if the customer’s earlier support requests can’t be loaded, the card delivery page hides the button "Raise a request"', async () => {
  await signInAs('rita');
  mockNextResponse({ key: 'customerTickets', status: 500 });
  renderScreen(NewTrackCard, undefined, pages);
  await screen.findByText('We couldn’t load your support requests.');
  expect(screen.queryByRole('button', { name: 'Raise a request' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await screen.findByRole('button', { name: 'Raise a request' });
});

test('if the session expires when the customer asks for the card to be sent again, only the login dialog appears', async () => {
  await signInAs('rita');
  renderScreen(NewTrackCard, undefined, pages);
  const raise = await screen.findByRole('button', { name: 'Raise a request' });
  const show = jest.spyOn(toast, 'show');
  mockNextResponse({ key: 'card_redispatch_same_address', status: 401 });
  fireEvent.press(raise);
  // The check for toasts comes after this wait and the next one. Checked earlier, it would pass
  // before the 401 had been handled.
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
  await screen.findByText('Raise a request');
  expect(show).not.toHaveBeenCalled();
});

test('if a card’s delivery status can’t be loaded, the tracking page closes and a toast shows the error', async () => {
  await signInAs('qadir');
  const show = jest.spyOn(toast, 'show');
  mockNextResponse({ key: 'tracknewV2', status: 500 });
  renderScreen(NewTrackCard, undefined, pages);
  await screen.findByText('home');
  expect(show).toHaveBeenLastCalledWith('Service Unavailable', 'long');

  // Forgets the toast of the first half, so the last check covers only the second: a customer who
  // has already left the page must not be moved or see a toast.
  show.mockClear();
  mockNextResponse({ key: 'tracknewV2', status: 500, delayMs: 60 });
  const { navigation } = renderScreen(NewTrackCard, undefined, pages);
  act(() => navigation.navigate('ActivateQuorvelInfo'));
  // Waits 150 ms, well past the 60 ms delay of the failing response, so a late toast or page
  // change would show up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(screen.getByText('ActivateQuorvelInfo')).toBeTruthy();
  expect(show).not.toHaveBeenCalled();
});

test('the card tracking page shows an unknown status code as text, for example "AT_LOCAL_HUB" as "At local hub"', async () => {
  const person = await signInAs('qadir');
  person.delivery = delivery('DISPATCHED', { statusList: [{ status: 'AT_LOCAL_HUB' }] });
  renderScreen(NewTrackCard, undefined, pages);
  await screen.findByText('At local hub');
});

// Rows with a null button end after the checks of the texts. The others also press the button and
// expect the given route.
test.each([
  ['rita', null, 'returned to us', 'See delivery options', 'NewTrackCard'],
  ['odette', null, 'returned to us', 'Contact Us', 'VynBot'],
  ['asha', 'ACTIVE', 'with you', null, null],
  ['asha', 'SUSPENDED', 'locked', null, null],
  ['asha', 'STOLEN', 'blocked', null, null],
  ['kusum', 'ACTIVE', 'restricted', null, null],
])(
  'for the test customer %s with the card status %s, the delivery page says that the card is %s',
  async (name, cardStatus, title, button, route) => {
    const { delivery: known } = await signInAs(name);
    GLOBAL_DATA.virtual[0] = known !== undefined;
    GLOBAL_DATA.cardStatus[0] = cardStatus;
    GLOBAL_DATA.cardState[0] = 'EMBOSSED';
    GLOBAL_DATA.awbNumber = known?.awbNumber ?? null;
    // A customer without a `shippingActivityList`, or without any delivery record, gets the newer
    // tracking.
    GLOBAL_DATA.newDeliveryDetails = { trackingActiveV2: !known?.shippingActivityList };
    renderScreen(CardDeliveryStatus, undefined, [...pages, 'NewTrackCard']);
    await screen.findByText(title);
    expect(screen.queryByText('What happens next')).toBeNull();
    expect(screen.queryByText('Activate Now')).toBeNull();
    if (!button || !route) return;
    fireEvent.press(screen.getByText(button));
    await screen.findByText(route);
  },
);

test('if a card was already delivered, its delivery page doesn’t say that a courier will bring it', async () => {
  const { delivery: known } = await signInAs('sunil');
  GLOBAL_DATA.cardState[0] = 'EMBOSSED';
  GLOBAL_DATA.awbNumber = known?.awbNumber ?? null;
  GLOBAL_DATA.newDeliveryDetails = { trackingActiveV2: false };
  renderScreen(CardDeliveryStatus, undefined, pages);
  await screen.findByText('delivered');
  expect(screen.getByText('Scan the QR code that came with your card.')).toBeTruthy();
  expect(screen.queryByText(/^The courier will bring/)).toBeNull();

  // A customer who has activated the card doesn't see a delivery address.
  GLOBAL_DATA.virtual[0] = false;
  // The answer contains an address on purpose: its absence from the screen then comes from the
  // activated card without a status, not from missing data.
  const deliveryAddress = { city: 'Pune' };
  mockNextResponse({ key: 'track_card', status: 200, body: { shippingActivityList: [], deliveryAddress } });
  renderScreen(TrackCard, undefined, pages);
  await screen.findByText('You have already received and activated your card.');
  expect(screen.queryByText('Your delivery address')).toBeNull();
});

test('if the customer has missed the deadline for their KYC, the card’s delivery page shows "Expired"', async () => {
  await signInAs('kusum');
  // A negative number of days means that the deadline has passed, here by three days.
  GLOBAL_DATA.kycData = { kycDue: true, kycDueInDays: -3 };
  renderScreen(CardDeliveryStatus, undefined, pages);
  await screen.findByText('Expired');
});

/**
 * `%3D` is an encoded equals sign, so the page name sits in the query of the inner link.
 */
const web = 'https://www.quorvel.example?page%3DVynBot';
test.each([
  [
    'from the KYC menu to the support chat',
    `https://l.example/?link=${web}&calledFrom=ckyc_menu`,
    ['VynBot'],
    'ckyc_menu',
  ],
  [
    'that contains only the name of the chat page',
    'https://l.example/?link=VynBot&calledFrom=ckyc_agent_transfer',
    ['VynBot'],
    'ckyc_agent_transfer',
  ],
  ['to the support chat about another subject', `https://l.example/?link=${web}&calledFrom=help`, [], 'help'],
  ['to another page', 'https://l.example/?link=Offers&calledFrom=ckyc_menu', [], null],
])(
  'a deep link opens the support chat only if the link is about the KYC (link %s)',
  (_, url, opened, calledFrom) => {
    const navigate = jest.fn();
    dynamicLinkhandlerNew({ url }, { navigate });
    // Compares the route names only, not the parameters passed with them. In the "help" row the
    // origin is still recorded, although no page opens.
    expect(navigate.mock.calls.map(([name]) => name)).toEqual(opened);
    expect(ChatBotState.calledFrom).toBe(calledFrom);
  },
);
