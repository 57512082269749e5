/*
 * Checks how push results are grouped and how the screens for listing, deleting and saving card
 * tokens react to sandbox answers. A typical test signs a customer in, replaces the next response
 * of a named request, renders a screen, and then reads the screen, the recorded requests or a
 * store. A mocked response has to be set up before the step that sends its request. The consent
 * tests also drive the PIN sheet, whose state lives in a store outside the rendered page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import TokenDashboard from '../../../features/card-issuance/tokens/dashboard/TokenDashboard';
import Tokendetails from '../../../features/card-issuance/tokens/dashboard/Tokendetails';
import TokenPush from '../../../features/card-issuance/tokens/push/TokenPush';
import TokenUpdate from '../../../features/card-issuance/tokens/push/TokenUpdate';
import { tokenList } from '../../../features/card-issuance/tokens/tokenList';
import ApprovalSheet from '../../../features/controls/approval/sheet/ApprovalSheet';
import { toast } from '../../../platform/toast';
import { giveConsent } from '../../../sandbox/answers/tokens';
import { confirmLate, mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { listedCards } from '../../card/details/CardDetailsList';
import { hideSheet, useSwipeToPay } from '../../controls/approval/store/useSwipeToPay';
import { VynAuth } from '../../launch/signIn/VynAuth';
import { groupPushResults } from './TokenPushGroup';
import { useTokenStore } from './useTokenStore';

/**
 * Pages that the rendered screens can navigate to. The tests recognise an opened page by its name,
 * which then appears as text.
 */
const pages = ['tokenDetails', 'tokenPush', 'tokenUpdate', 'tokenDashboard', 'PrimaryControls', 'VynBot'];

/**
 * Loads the cards before any screen renders, because `enter` in the token store reads their
 * networks without waiting. If it finds no network, it returns true without requesting merchants.
 */
async function signIn(name: string) {
  await signInAs(name);
  await listedCards.fetch();
}
/**
 * `getByRole` throws if no button matches, so each press also checks that the button is there.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

// Each merchant is named after its status code, so the expected names show which codes went where.
// "FAILURE" comes first in the input but last in the result, because the order of the groups is
// fixed. Both "FAILURE" and "FAILED" land in the last group, and "ALREADY_TOKENIZED" matches no
// group.
test('`groupPushResults` groups online shops by whether saving the customer’s card there succeeded, failed or is pending', () => {
  const result = (statusCode: string) => ({ statusCode, merchantName: statusCode });
  const codes = ['FAILURE', 'ALREADY_TOKENIZED', 'SUCCESS', 'FAILED', 'PENDING'];
  const groups = groupPushResults({ merchants: codes.map(result) });
  expect(groups.map(({ title, data }) => [title, data.map(({ merchantName }) => merchantName)])).toEqual([
    ['SUCCESS', ['SUCCESS']],
    ['PENDING', ['PENDING']],
    ['FAILED', ['FAILURE', 'FAILED']],
  ]);
  // Without merchants every group stays empty, and empty groups are dropped.
  expect(groupPushResults({})).toEqual([]);
});

test('each card token is listed under the tab of its status, such as "Saved" or "Removed"', async () => {
  await signIn('asha');
  renderScreen(TokenDashboard, undefined, pages);
  await screen.findByRole('tab', { name: /Saved/ });
  // One request covers both card networks of this customer.
  expect(requests('getAllTokens')[0].query).toEqual({ networks: 'VISA,RUPAY' });
  expect(screen.getByText('TRID : tm-6')).toBeTruthy();
  fireEvent.press(screen.getByRole('tab', { name: /Removed/ }));
  expect(screen.getByText('Matinee')).toBeTruthy();
});

test('if the response with the merchants that have saved the card is invalid, an error appears, not an empty list', async () => {
  await signIn('asha');
  const show = jest.spyOn(toast, 'show');
  // The status is 200, so only the content of the body can reveal the problem. An empty object, as
  // in the next test, counts as a customer without tokens instead.
  mockNextResponse({ key: 'getAllTokens', status: 200, body: { message: 'Down for maintenance' } });
  renderScreen(TokenDashboard, undefined, pages);
  // The dashboard doesn't stay open after the error but gives way to this page.
  await screen.findByText('PrimaryControls');
  expect(show).toHaveBeenLastCalledWith('Please try after some time', 'long');
});

test('a customer who hasn’t saved their card at any merchant can open the page for saving the card', async () => {
  await signIn('asha');
  mockNextResponse({ key: 'getAllTokens', status: 200, body: {} });
  renderScreen(TokenDashboard, undefined, pages);
  await screen.findByText('No saved card tokens');
  press('Create New Token');
  await screen.findByText('tokenPush');
  screen.unmount();

  // The customer can still choose the other card network.
  mockNextResponse({ key: 'getListedMerchants', status: 200, body: {} });
  renderScreen(TokenPush, undefined, pages);
  await screen.findByText('You can’t save this card with any merchant yet');
  // The Visa card was selected first, because `enter` prefers a network other than RuPay. The
  // empty answer was used up by it, so this second request gets the sandbox's own merchants.
  fireEvent.press(screen.getByRole('tab', { name: 'RuPay Card' }));
  await screen.findByText('Matinee');
});

test('a Visa card token can be deleted in the app, a RuPay card token only through the support chat', async () => {
  await signIn('asha');
  // The list is grouped by status. The first two active tokens of this customer are a Visa and a
  // RuPay token, in this order.
  const { ACTIVE: [visa, rupay] = [] } = await tokenList.fetch();
  const opened = renderScreen(Tokendetails, { token: rupay, tokenStatus: 'ACTIVE' }, pages);
  press('Delete Token');
  await screen.findByText('VynBot');
  // The RuPay token must lead to the chat without any attempt to delete it.
  expect(requests('updateCardToken')).toEqual([]);
  act(() => opened.navigation.goBack());

  renderScreen(Tokendetails, { token: visa, tokenStatus: 'ACTIVE' }, pages);
  // The response gets lost, but the backend deletes the token.
  mockNextResponse({ key: 'updateCardToken', isLost: true });
  press('Delete Token');
  await screen.findByText('tokenDashboard');
  // Reads the loaded list instead of the screen: the Visa token, titled "Shopz", must have moved
  // to the removed tokens although no response arrived.
  expect(tokenList.getData()?.DEACTIVATED).toContainEqual(expect.objectContaining({ displayTitle: 'Shopz' }));
});

test('the page of a deleted card token doesn’t show the button "Delete Token"', async () => {
  await signIn('asha');
  const { ACTIVE: [token] = [] } = await tokenList.fetch();
  renderScreen(Tokendetails, { token, tokenStatus: 'ACTIVE' }, pages);
  confirmLate('updateCardToken');
  press('Delete Token');
  await screen.findByText('Removed token');
  // Runs only after "Removed token" has appeared, since the button is still there before.
  // `queryByRole` returns null for a missing button, where `getByRole` would throw.
  expect(screen.queryByRole('button', { name: 'Delete Token' })).toBeNull();
});

test('if the customer quickly switches from the RuPay to the Visa card, only merchants that can save the Visa card are listed', async () => {
  await signIn('asha');
  renderScreen(TokenPush, undefined, pages);
  await screen.findByText('Green Basket');
  // Delays the RuPay answer so that it arrives after the Visa answer, although it was requested
  // earlier.
  mockNextResponse({ key: 'getListedMerchants', delayMs: 150 });
  fireEvent.press(screen.getByRole('tab', { name: 'RuPay Card' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Visa Card' }));
  // The store empties the merchant list at the start of each request, so this name comes from the
  // new Visa answer.
  await screen.findByText('Green Basket');
  // Waits 250 ms, longer than the delay of 150 ms, so that the late RuPay answer is in before the
  // store is read. The store must drop it, because its request number is no longer the newest.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  const { selectedNetwork, merchantIds, provisioningProvider } = useTokenStore.getState();
  expect([selectedNetwork, provisioningProvider]).toEqual(['VISA', 'prov-VISA']);
  expect(merchantIds.every((id) => id.startsWith('VISA'))).toBe(true);
});

test('the app saves the customer’s card at online merchants only with the customer’s consent', async () => {
  await signIn('asha');
  renderScreen(TokenPush, undefined, pages);
  await screen.findByText('Green Basket');
  press('Save Card');
  const { eventSubscriber } = new VynAuth();
  // A successful sign-in without a consent id isn't consent, so the page for saving the card must
  // stay closed. Only the second event carries an id.
  act(() => eventSubscriber.emitEvent('AUTH_SUCCESS'));
  expect(screen.queryByText('tokenUpdate')).toBeNull();
  act(() => eventSubscriber.emitEvent('AUTH_SUCCESS', { consentId: 'cn-1' }));
  await screen.findByText('tokenUpdate');
});

describe('consent to save the card at merchants', () => {
  const enter = (pin: string) => fireEvent.changeText(screen.getByLabelText('App PIN'), pin);
  const isOpen = () => useSwipeToPay.getState().isVisible;

  // The page and the sheet are rendered side by side, because the page doesn't contain the sheet
  // that asks for the PIN.
  const Both = () => (
    <>
      <TokenPush />
      <ApprovalSheet />
    </>
  );
  // Waits for the merchants, since the store selects the unsaved ones as soon as they load. No
  // merchant has to be tapped before "Save Card".
  async function choose() {
    await signIn('asha');
    renderScreen(Both, undefined, pages);
    await screen.findByText('Green Basket');
  }
  async function ask() {
    press('Save Card');
    const cells = await screen.findByTestId('codeCells');
    // The test renderer doesn't measure views, so the width of the code cells has to be reported
    // by hand.
    fireEvent(cells, 'layout', { nativeEvent: { layout: { width: 300 } } });
  }

  test('closing the consent sheet stops the card from being saved at merchants, even if the app PIN was already typed', async () => {
    await choose();
    await ask();
    enter('2580');
    // Closes the sheet right after typing, while the work started by the PIN may still be running.
    act(hideSheet);
    await waitFor(() => expect(screen.queryByText('Tokenise your card?')).toBeNull());
    expect(requests('inAppLoginUrl')).toEqual([]);
    await ask();
    enter('2580');
    await screen.findByText('tokenUpdate');
    // Exactly one request belongs to the second attempt. Two would mean that the cancelled attempt
    // had continued.
    expect(requests('inAppLoginUrl')).toHaveLength(1);
  });

  test('if the app can’t request the customer’s consent to save the card at merchants, the PIN sheet closes and an error message appears', async () => {
    const say = jest.spyOn(toast, 'show');
    await choose();
    await ask();
    // Fails only once, and only after the sheet is open, so that the error occurs after the PIN is
    // entered.
    jest.spyOn(VynAuth.prototype, 'init').mockRejectedValueOnce(new Error('locked'));
    enter('2580');
    await waitFor(() => expect(isOpen()).toBe(false));
    expect(say).toHaveBeenLastCalledWith('Error in Service', 'long');

    await SecuredStore.remove('APP_PIN_SET');
    press('Save Card');
    await waitFor(() => expect(isOpen()).toBe(false));
    // Covers both attempts: neither the rejected `init` nor the missing app PIN setting may lead
    // to a request.
    expect(requests('inAppLoginUrl')).toEqual([]);
  });
});

// The first column completes the test's title, and the second is spread into the mocked response.
test.each([
  ['succeeded although its response was lost', { isLost: true }],
  ['may still succeed', { status: 0 }],
])(
  'if it’s unknown whether the card was saved at merchants (the request %s), the app refers to the list of tokens',
  async (_, answer) => {
    await signIn('asha');
    const merchants = ['VISA-m-2', 'VISA-m-4'];
    // The consent names the same two merchants as the push below.
    const consent = { consentType: 'PROVISION_TOKEN', additionalDetails: { merchantIds: merchants } };
    const consentId = stringAt('consent.consentId', giveConsent(personNamed('asha'), consent));
    mockNextResponse({ key: 'postTokeniseCards', ...answer });
    renderScreen(
      TokenUpdate,
      { merchants, cardNetwork: 'VISA', provisioningProvider: 'prov-VISA', consentId },
      pages,
    );
    await screen.findByText('Tap “See Your Tokens” to see which merchants have saved your card.');
  },
);

test('if saving the card at a merchant fails, the customer can try again without giving consent again', async () => {
  await signIn('asha');
  // The same object serves as the screen's parameters and as the expected body of both requests,
  // so the retry must repeat the consent id "cn-7".
  const push = {
    merchants: ['VISA-m-2'],
    cardNetwork: 'VISA',
    provisioningProvider: 'prov-VISA',
    consentId: 'cn-7',
  };
  // Status 409 is a definite refusal, so the page offers another try instead of referring to the
  // list of tokens.
  mockNextResponse({ key: 'postTokeniseCards', status: 409 });
  renderScreen(TokenUpdate, push, pages);
  await screen.findByText('Tokenisation failed');
  mockNextResponse({
    key: 'postTokeniseCards',
    status: 200,
    body: { merchants: [{ statusCode: 'SUCCESS', merchantName: 'Shopz' }] },
  });
  press('Try again');
  await screen.findByText('Shopz');
  expect(requests('postTokeniseCards').map(({ body }) => body)).toEqual([push, push]);
  press('See Your Tokens');
  await waitFor(() => expect(screen.getByText('tokenDashboard')).toBeTruthy());
});
