/*
 * Runs the approval sheet against the sandbox, from the start of a purchase to the texts on screen
 * and the requests sent. `openFor` signs a person in, renders the sheet and starts the flow; most
 * tests then wait with `see` before they act. The store, the phone and the request log are shared
 * objects that the tests read or change directly. Counting requests shows what the screen can't,
 * for example that nothing was authorized yet.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../../core/helpers/sleep';
import { timeScale } from '../../../../core/requests/timing';
import { showSessionExpired, useSessionExpiry } from '../../../../core/session/sessionExpiry';
import { SecuredStore } from '../../../../core/storage/SecuredStore';
import { os } from '../../../../platform/os';
import { toast } from '../../../../platform/toast';
import { emiOffer, type Purchase, purchase } from '../../../../sandbox/records/purchase';
import { endSessions } from '../../../../sandbox/sessions';
import { mockNextResponse, phone, requests, signInAs } from '../../../../sandbox/testing';
import { CardDetailsList } from '../../../../shared/card/details/CardDetailsList';
import { readTransaction } from '../../../../shared/controls/approval/service/Transaction';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { VynAuth } from '../../../../shared/launch/signIn/VynAuth';
import { SessionExpiryHost } from '../../../../ui/errorPages/SessionExpiryHost';
import { said } from '../../../../ui/testing/said';
import { tap } from '../../../../ui/testing/tap';
import { useAuthHook } from '../proof/useAuthHook';
import ApprovalSheet from './ApprovalSheet';

interface Options extends Partial<Purchase> {
  /** True if the session has expired. */
  expired?: boolean;
}

/**
 * The order matters. The session ends after the sign-in and the card list, so that the approval is
 * the first to meet the expiry. The sheet is rendered before the flow starts, so that it already
 * listens for `AUTH_SUCCESS` when a login succeeds.
 */
async function openFor(person: string, { expired = false, ...details }: Options = {}) {
  await signInAs(person);
  await new CardDetailsList().refreshCardDetailList();
  if (expired) endSessions();
  render(<ApprovalSheet />);
  await act(() => useSwipeToPay.getState().startFlow(readTransaction(purchase(details))));
}

/**
 * Hands the PIN straight to the store, without the keys on screen. The callback is async, so that
 * `act` also waits for the work that follows.
 */
const enter = (pin: string) => act(async () => useAuthHook.getState().onPinEntered(pin));
const see = (text: string) => waitFor(() => expect(screen.getByText(text)).toBeOnTheScreen());

test('if the session has expired, the customer enters the app PIN before they swipe to approve a purchase', async () => {
  // The toast isn't part of the rendered tree, so the test watches the call.
  const say = jest.spyOn(toast, 'show');
  await openFor('asha', { expired: true });
  await see('Enter 4 digit Quorvel App PIN');
  expect(screen.getByText('Blue Lantern Books')).toBeOnTheScreen();
  expect(screen.queryByText('Authenticate using biometric')).toBeNull();

  // Three of the four digits must not start a login.
  await enter('258');
  expect(requests('logIn')).toHaveLength(0);
  await enter('1111');
  await waitFor(() => expect(say).toHaveBeenCalledWith('Wrong Code, Not able to verify', 'long'));
  // The wrong PIN is cleared and the busy state has ended, so the next try starts empty.
  expect(useAuthHook.getState()).toMatchObject({ isAuthenticating: false, pinVerify: '' });

  await enter('2580');
  await see('Swipe to approve');
  expect(useAuthHook.getState()).toMatchObject({ selectedAuthMethod: null, pinVerify: '' });
  // Logging in isn't consent: nothing may be authorized before the swipe.
  expect(requests('s2pAuthorize')).toEqual([]);
});

test('while the details of a purchase are loading, screen readers announce "Getting Your Details" only once', async () => {
  os.name = 'ios';
  // Keeps the sheet in its loading step for a while, so that a repeated announcement would have
  // time to occur.
  mockNextResponse({ key: 's2pVelocityControls', delayMs: 500 });
  said();
  await openFor('asha');
  await see('Swipe to approve');
  // Compares the whole list in order, so a second "Getting Your Details" fails the test.
  expect(said()).toEqual(['Approve a purchase', 'Getting Your Details']);
});

test('if the session has expired, the customer can use biometrics instead of the app PIN to approve a purchase', async () => {
  await openFor('vikram', { expired: true });
  await see('Swipe to approve');
  // The test enters no PIN, so this one login comes from the biometrics.
  expect(requests('logIn')).toHaveLength(1);
});

test('if the customer cancels the biometric prompt for a purchase, they can enter the app PIN instead', async () => {
  // The prompt gets no answer from here. The test sends the cancellation itself once the prompt's
  // text is visible.
  phone.biometricAnswer = null;
  await openFor('vikram', { expired: true });
  await see('Use fingerprint or face');
  await act(() => phone.send('biometrics', 'cancelled'));
  await see('Authenticate using biometric');
});

test('the biometric prompt to approve a purchase waits until the app is in the foreground', async () => {
  // The app has to be in the background before the flow starts, or the prompt could open at once.
  await act(() => phone.send('appState', 'background'));
  await openFor('vikram', { expired: true });
  await see('Use fingerprint or face');
  // The text is visible, but no login may be sent until the app is active again.
  expect(requests('logIn')).toHaveLength(0);
  await act(() => phone.send('appState', 'active'));
  await see('Swipe to approve');
});

test('if the session has expired, a customer without an app PIN must log in again to approve a purchase', async () => {
  await openFor('asha', { expired: true });
  await see('Enter 4 digit Quorvel App PIN');
  // The first round shows that this person is normally asked for a PIN. Cleaning the store allows
  // a second round in which the PIN is gone while the session is still expired.
  act(() => useSwipeToPay.getState().clean());

  await SecuredStore.remove('APP_PIN_SET');
  await act(() => useSwipeToPay.getState().startFlow(readTransaction(purchase())));
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
  expect(useSwipeToPay.getState().isVisible).toBe(false);
});

test('if the dialog about the expired session opens, the sheet to approve a purchase closes', async () => {
  await openFor('asha', { expired: true });
  await see('Enter 4 digit Quorvel App PIN');
  render(<SessionExpiryHost />);
  act(showSessionExpired);
  // Checked without waiting, so the sheet has to be hidden in the same step that reports the
  // expiry.
  expect(useSwipeToPay.getState().isVisible).toBe(false);
  await see('Your Session has Expired');
});

test('a login on another page doesn’t interrupt the approval of a purchase', async () => {
  await openFor('asha');
  await see('Swipe to approve');
  // The sheet hears this event too, but it shows the swiper and not its login step, so it must not
  // restart.
  act(() => new VynAuth().eventSubscriber.emitEvent('AUTH_SUCCESS'));
  // Gives a mistaken restart time to send its request. It would show below as a second
  // `cardAuthControlsList`.
  await act(() => sleep(300));
  expect(screen.getByText('Swipe to approve')).toBeOnTheScreen();
  expect(requests('cardAuthControlsList')).toHaveLength(1);
});

test('for a purchase in dollars, the approval sheet shows no amount in rupees and no EMI plans', async () => {
  // The purchase does carry an EMI offer, so the missing radio buttons are due to the currency and
  // not to missing data.
  await openFor('asha', { amount: 40, currency: 'USD', emiDetails: emiOffer() });
  await see('Swipe to approve');
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.getByText('USD')).toBeOnTheScreen();
  expect(screen.queryByText(/₹/)).toBeNull();
  // Declining leads to a step that writes the amount in one line, which must also use the currency
  // code.
  await act(() => useSwipeToPay.getState().authorizeTransaction(false, 'acs-1'));
  await see('USD 40.00 · Blue Lantern Books');
});

test('a tap on "Cancel" right after the button has appeared doesn’t cancel the purchase', async () => {
  // The test depends on the time between two taps, so it sets the speed itself.
  timeScale.speed = 1;
  await openFor('asha');
  await see('Swipe to approve');
  act(() => tap('Cancel'));
  // Long enough for a request from the first tap to appear, and for the button to start accepting
  // taps.
  await act(() => sleep(1000));
  expect(requests('s2pAuthorize')).toEqual([]);
  // The same tap now works, which proves that the first was ignored for its timing and not because
  // the button is dead.
  act(() => tap('Cancel'));
  await see('Verification Cancelled!');
});
