/*
 * Tests the inbox as a whole, from the simulated backend to the page that a button or the back
 * button opens. Each test signs in, optionally replaces the next answer of an endpoint, opens the
 * screen and then waits for texts to appear. Navigation is proved by finding the name of the
 * target page on the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { SELECTED_TRANSACTION_DATA } from '../../../shared/notifications/SELECTED_TRANSACTION_DATA';
import { renderScreen } from '../../../ui/testing/renderScreen';
import NotificationsScreen from './NotificationsScreen';

const inbox = (...response: unknown[]) => ({ body: { inboxNotificationResult: { response } } });
/**
 * The listed names are the pages that the tests navigate to.
 */
const open = (params?: object) =>
  renderScreen(NotificationsScreen, params, ['ConfirmAmount', 'InternationalTransDeclined', 'Rewards']);

beforeEach(async () => {
  // Removes the spies of the previous test first, so that the calls of `toast.show` are counted
  // from zero.
  jest.restoreAllMocks();
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('asha');
});

test('the notification inbox shows the messages, marks them as read and opens the links of their buttons', async () => {
  open();
  await screen.findByText('Your bill is ready');
  expect(requests('updateInboxNotificationStatus')).toMatchObject([
    { body: { source: 'client-app', customerNo: GLOBAL_DATA.cardHolderToken } },
  ]);
  fireEvent.press(screen.getByRole('button', { name: 'Pay now' }));
  await screen.findByText('ConfirmAmount');
});

test('a message in the notification inbox about a declined purchase opens the page for updating the card controls', async () => {
  open();
  fireEvent.press(await screen.findByRole('button', { name: 'Review' }));
  await screen.findByText('InternationalTransDeclined');
});

test('a message in the notification inbox about an unusual purchase opens that purchase', async () => {
  const button = (ctaText1: string, paramMap: object) => ({
    ...{
      title: ctaText1,
      ctaText1,
      ctaLink1: 'ApproveFailedTransaction',
      cta1RedirectType: 'SCREEN',
      paramMap,
    },
  });
  // Only this message has the type that stores a transaction. The second button is pressed
  // afterwards and must not replace t1 with t2. The leading zeros of "0042" show that the number
  // stays a text.
  const unusual = { type: 'VELOCITY_DECLINE', transactionId: 't1', rrn: '0042' };
  const messages = inbox(
    button('Was it you?', unusual),
    button('See more', { transactionId: 't2', rrn: '7' }),
  );
  mockNextResponse({ key: 'inboxNotifications', status: 200, ...messages });
  open();
  fireEvent.press(await screen.findByRole('button', { name: 'Was it you?' }));
  fireEvent.press(screen.getByRole('button', { name: 'See more' }));
  expect(SELECTED_TRANSACTION_DATA).toMatchObject({ transactionId: 't1', data: { rrn: '0042' } });
});

test('if there are no new messages, the notification inbox sends no request to mark messages as read', async () => {
  // The entries null and "x" are dropped, because they aren't objects. The last message is unread,
  // but `useInbox` looks only at the first one, which is read, so no request follows.
  mockNextResponse({
    key: 'inboxNotifications',
    status: 200,
    ...inbox({ title: 'Old', read: true }, null, 'x', { title: 5, body: 'Numbers', read: false }),
  });
  open();
  await screen.findByText('Numbers');
  // Checking right after the text appears is enough: `load` starts the request to mark messages as
  // read before it hands the messages to the page.
  expect(requests('updateInboxNotificationStatus')).toHaveLength(0);
});

// A 404 counts as an empty inbox and not as a failure. The request to mark messages as read has
// its own error handler, so its failure is logged without touching the list.
test.each([
  ['no messages', { key: 'inboxNotifications', status: 404 }, 'No Notifications'],
  ['an inbox without messages', { key: 'inboxNotifications', status: 200, ...inbox() }, 'No Notifications'],
  [
    'messages that can’t be marked as read',
    { key: 'updateInboxNotificationStatus', status: 500 },
    'Your bill is ready',
  ],
] as const)('the notification inbox shows no error toast for %s', async (_, answer, shown) => {
  mockNextResponse(answer);
  open();
  await screen.findByText(shown);
  expect(toast.show).not.toHaveBeenCalled();
});

test.each([{ status: 500 }, { status: 0 }, { status: 200, body: {} }])(
  'if the notification inbox can’t be loaded (response %p), the customer can try again',
  async (answer) => {
    // Replaces only the first answer, so the retry gets the normal inbox. The body {} has status
    // 200 but no list of messages, which must count as a failure and not as an empty inbox.
    mockNextResponse({ key: 'inboxNotifications', ...answer });
    open();
    fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
    expect(toast.show).not.toHaveBeenCalled();
    await screen.findByText('Your bill is ready');
  },
);

// The number 7 isn't a page name, so it leads home just like missing parameters.
test.each([
  [undefined, 'home'],
  [{ returnScreen: 'Rewards' }, 'Rewards'],
  [{ returnScreen: 7 }, 'home'],
])(
  'with the parameters %p, the back button of the notification inbox opens the page "%s"',
  async (params, shown) => {
    const { pressBack } = open(params);
    await screen.findByText('Your bill is ready');
    expect(pressBack()).toBe(true);
    await screen.findByText(shown);
  },
);
