/*
 * Covers the support chat page from opening to closing: who is greeted by name, who chats as a
 * guest, and when contact details replace the chat. Further tests press links inside the chat, go
 * back, and let the time limit run out. The sandbox supplies customers and responses, and the
 * visible greeting tells which kind of chat was started. Most checks therefore wait for a text on
 * the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { chatBot } from '../../../platform/chatBot';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { ChatBotState } from '../../../shared/support/ChatBotState';
import { type BotCall, callBot } from '../../../shared/support/callBot';
import { renderScreen } from '../../../ui/testing/renderScreen';
import VynBot from './VynBot';

/**
 * `callBot` stores the details of the call and must run before the page is rendered. Its
 * `navigate` does nothing, because `renderScreen` mounts the page directly. The list names the
 * other pages that can be reached from here.
 */
const open = (call: BotCall) => {
  callBot({ navigate() {} }, call);
  return renderScreen(VynBot, undefined, ['DashBoardHome', 'Profile', 'QuorvelStatement', 'ReferralProgram']);
};
const asked = () => requests().map(({ key }) => key);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const greeting = 'Hello Asha, how can I help you?';
const greetingForGuests = 'Hello, how can I help you?';

const { View } = chatBot;
// `restoreAllMocks` undoes spies but not a plain assignment, so `View` is put back by hand.
// Otherwise the test that sets it to null would take the chat away from all later tests.
afterEach(() => {
  jest.restoreAllMocks();
  chatBot.View = View;
});

test('a support chat about a purchase receives the id of the purchase', async () => {
  await signInAs('asha');
  const { pressBack } = open({ calledFrom: 'transaction', chatBotTransactionId: 't-1' });
  await screen.findByText(greeting);
  expect(screen.getByText(/chatBotTransactionId: t-1/)).toBeTruthy();
  expect(pressBack()).toBe(true);
  expect(screen.getByText('home')).toBeTruthy();
  // Going back also clears the stored call, so the next chat doesn't inherit this purchase.
  expect(ChatBotState).toMatchObject({ calledFrom: null, chatBotTransactionId: null });
});

test('before the login, the support chat treats customers as guests and sends no request', async () => {
  await signInAs('asha');
  // The origin of the call alone makes this customer a guest, even though the sandbox has signed
  // her in.
  open({ calledFrom: 'emailSignIn' });
  await screen.findByText(greetingForGuests);
  expect(asked()).toEqual([]);
});

// A missing email ID leads to "Need Help?" only if the profile was loaded and the chat was opened
// from "default". With "fdSmartCollect", or if the profile request fails, the customer still gets
// the chat and is greeted by name.
describe('support chat for customers without an email ID', () => {
  test.each([
    ['the profile has an email ID', 'default', 'asha', 200, greeting],
    ['the profile has no email ID', 'default', 'bhavna', 200, 'Need Help?'],
    ['the profile has no email ID yet', 'fdSmartCollect', 'bhavna', 200, 'Hello Bhavna, how can I help you?'],
    ['the profile can’t be loaded', 'default', 'bhavna', 0, 'Hello Bhavna, how can I help you?'],
  ])(
    'if %s, the support page (opened from "%s", test customer %s, profile status %i) shows "%s"',
    async (_, calledFrom, name, status, shown) => {
      await signInAs(name);
      if (status === 0) mockNextResponse({ key: 'customerProfile', status });
      open({ calledFrom });
      await screen.findByText(shown);
    },
  );

  test('the page "Need Help?" lets the customer call or email the support, and "Got it" closes the page', async () => {
    await signInAs('bhavna');
    open({ calledFrom: 'default' });
    await screen.findByText('Need Help?');
    press('080 4000 1234');
    press('support@quorvel.example');
    // The links are opened asynchronously, so the test waits for both before it compares them. The
    // phone link drops the spaces of the visible number, and the subject of the email is
    // percent-encoded.
    await waitFor(() => expect(phone.openedLinks).toHaveLength(2));
    expect(phone.openedLinks).toEqual([
      'tel:08040001234',
      'mailto:support@quorvel.example?subject=Unable%20to%20set%20app%20password-',
    ]);
    press('Got it');
    expect(screen.getByText('home')).toBeTruthy();
  });
});

test('a build without the chat SDK shows the phone number of the support instead of the chat', async () => {
  await signInAs('asha');
  // Null is how `chatBot` signals that there is no chat view to render.
  chatBot.View = null;
  open({ calledFrom: 'default' });
  await screen.findByText('Need Help?');
});

test.each([[0], [500]])(
  'if the requests for the support chat fail (status %s), the customer chats as a guest',
  async (status) => {
    await signInAs('asha');
    // Both requests have to fail here; the chat then falls back to the greeting without a name.
    for (const key of ['getHaptikState', 'chatJwt']) mockNextResponse({ key, status });
    open({ calledFrom: 'default' });
    await screen.findByText(greetingForGuests);
  },
);

test('if the session has expired, the page of the support chat shows only the login dialog', async () => {
  await signInAs('asha');
  // Unlike the failures above, a 401 must not fall back to a guest chat, so no greeting of either
  // kind may appear.
  mockNextResponse({ key: 'chatJwt', status: 401 });
  open({ calledFrom: 'default' });
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
  expect(screen.queryByText(/how can I help you/)).toBeNull();
});

// Each row holds the link, the text visible afterwards and the links handed to the phone. Page
// names and known app links open a page inside the app, even if the address is nested in a `link`
// parameter. "aroundYou" leaves the chat as it is, and the last two addresses open outside the app
// while the chat stays visible.
test.each([
  ['bill', 'QuorvelStatement', []],
  ['https://link.quorvel.example/refer', 'ReferralProgram', []],
  ['https://link.quorvel.example/?link=https://link.quorvel.example/refer', 'ReferralProgram', []],
  ['aroundYou', greeting, []],
  ['https://link.quorvel.example/nowhere', greeting, ['https://link.quorvel.example/nowhere']],
  ['https://www.quorvel.example/help', greeting, ['https://www.quorvel.example/help']],
])(
  'pressing the link "%s" in the support chat opens the right page (visible text: "%s")',
  async (name, shown, outside) => {
    await signInAs('asha');
    open({ calledFrom: 'default' });
    await screen.findByText(greeting);
    press(name);
    await screen.findByText(shown);
    await waitFor(() => expect(phone.openedLinks).toEqual(outside));
  },
);

test('if a deep link has opened the support chat, the chat’s back button opens the home page', async () => {
  await signInAs('asha');
  const { pressBack } = open({ calledFrom: 'MitcConsent' });
  await screen.findByText(greeting);
  // From "MitcConsent", going back leads to the home page by its route name, not to the "home"
  // entry seen in the other tests.
  pressBack();
  expect(screen.getByText('DashBoardHome')).toBeTruthy();
});

test('when the time limit of the support chat is reached, the chat session ends and the page closes', async () => {
  await signInAs('asha');
  const endSession = jest.spyOn(chatBot, 'endSession');
  // The limit is tiny so that it passes while the test waits for the page to close.
  mockNextResponse({ key: 'chatJwt', status: 200, body: { jwtToken: 't', expireIn: 0.01 } });
  open({ calledFrom: 'default' });
  await screen.findByText(greeting);
  await screen.findByText('home');
  // The closing of the page must not end the session a second time.
  expect(endSession).toHaveBeenCalledTimes(1);
});

test('if the support chat ends because of its time limit, a page that was opened from the chat stays open', async () => {
  await signInAs('asha');
  const endSession = jest.spyOn(chatBot, 'endSession');
  // A longer limit than in the previous test, to leave time for pressing the link before the chat
  // ends.
  mockNextResponse({ key: 'chatJwt', status: 200, body: { jwtToken: 't', expireIn: 0.04 } });
  const { navigation } = open({ calledFrom: 'default' });
  await screen.findByText(greeting);
  press('bill');
  await screen.findByText('QuorvelStatement');
  // Waiting for the end of the session first makes the next check meaningful: the statement is
  // still open after the limit has passed.
  await waitFor(() => expect(endSession).toHaveBeenCalled());
  expect(screen.getByText('QuorvelStatement')).toBeTruthy();
  // One step back reaches "home", so the ended chat is no longer in between.
  act(() => navigation.goBack());
  expect(screen.getByText('home')).toBeTruthy();
});
