/*
 * Tests the credit limit page from the customer's side: it renders the page, presses its buttons
 * and checks the texts, the requests sent and the shared session data. Before each test a customer
 * is signed in and the current limit is set to 150000; the offer in these tests is 200000.
 * `mockNextResponse` changes how a coming request with the given key is answered, so it must be
 * called before the action that sends that request. The last test checks the percentage
 * calculation on its own.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { changeInPercent, limitOffer } from '../../../shared/card/limit/limitOffer';
import { balances } from '../../../shared/cardBill/balances';
import { renderScreen } from '../../../ui/testing/renderScreen';
import IncreaseLimit from './IncreaseLimit';
import { useIncreaseLimit } from './useIncreaseLimit';

/**
 * Waits for "FAQs" because that section is on the page with or without an offer, so the helper
 * also suits the tests in which the offer is missing. The names in the third argument include the
 * page that "Explore Offers" leads to.
 */
const open = async () => {
  const opened = renderScreen(IncreaseLimit, undefined, ['Rewards', 'QuorvelControls']);
  await screen.findByText('FAQs');
  return opened;
};
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const agree = () => fireEvent.press(screen.getByRole('checkbox'));
const accept = () => press('Accept new limit');

// The limit is set after signing in, so that nothing `signInAs` stores can replace it.
beforeEach(async () => {
  await signInAs('asha');
  GLOBAL_DATA.cardLimit[0] = 150000;
});
// Removes the spies on `toast.show`, so that one test's spy doesn't count the toasts of the next.
afterEach(() => jest.restoreAllMocks());

test('after the customer has accepted a new credit limit, the success page shows the new limit', async () => {
  // Loads the balances before the limit changes, so that the test can check below that the loaded
  // data is updated too.
  await balances.fetch();
  await open();
  // From 150000 to 200000 is a rise of 50000, or 33.3 percent, which the chip cuts to 33.
  expect(screen.getByLabelText('33% more')).toBeTruthy();
  accept();
  // The terms haven't been accepted yet, so the first press must not send a request.
  expect(requests('updateCreditLimit')).toEqual([]);

  agree();
  // The customer presses twice before the next render disables the button.
  act(() => {
    accept();
    accept();
  });
  await screen.findByText('Congratulations!');
  expect(screen.getByText('₹  2,00,000')).toBeTruthy();
  // A single entry shows that the second press was ignored.
  expect(requests('updateCreditLimit').map(({ body }) => body)).toEqual([{ accepted: true }]);
  // The session has the new limit, and the accepted offer is gone from the shared data, so it
  // can't be offered again from there.
  expect([GLOBAL_DATA.cardLimit[0], limitOffer.getData()]).toEqual([200000, undefined]);
  expect(balances.getData()).toMatchObject({ creditLimit: 200000, availableBalance: 187499.5 });
  // The available limit is only calculated by the app, so the balances must be fetched again.
  expect(balances.needsFetch()).toBe(true);
  press('Explore Offers');
  expect(await screen.findByText('Rewards')).toBeTruthy();
});

// The offer of 200000 is higher than 150000 but lower than 250000, so changing the current limit
// is enough to test both directions.
test.each([
  ['higher', 150000, /^I hereby agree and accept the enhancement/, true],
  ['lower', 250000, /^I hereby agree and accept the revision/, false],
])(
  'the terms and the success message mention an increase only if the credit limit rises (new limit: %s)',
  async (_, current, terms, isUpgrade) => {
    const person = await signInAs('asha');
    // The limit must change before `balances.fetch`, which brings it into the app. Otherwise the
    // page would still compare the offer with the 150000 from `beforeEach`.
    person.creditLimit = current;
    await balances.fetch();
    await open();
    press('Terms & Conditions');
    await screen.findByText(terms);
    press('Got It');
    agree();
    accept();
    await screen.findByText('Congratulations!');
    // `queryByText` returns null instead of throwing if the text is missing, so one line covers
    // both rows.
    expect(screen.queryByText('Go ahead and enjoy your upgraded limit') !== null).toBe(isUpgrade);
  },
);

test('if the current credit limit is unknown, the terms for a new limit say "revision" instead of "increase"', async () => {
  GLOBAL_DATA.cardLimit[0] = null;
  // The balances request fails as well, so the page can't learn the current limit while the test
  // runs.
  mockNextResponse({ key: 'balanceDetails', status: 500 });
  await open();
  press('Terms & Conditions');
  await screen.findByText(/^I hereby agree and accept the revision/);
});

const stays = 'We couldn’t change your credit limit. Please accept the new limit again.';
// Each row has the end of the test name, the mocked answer and the toast expected for it. Status 0
// stands for a request without a response.
test.each([
  ['is refused', { status: 409 }, 'Please try after some time'],
  ['gets a server error', { status: 500 }, 'Service Unavailable'],
  ['gets no response', { status: 0 }, stays],
  ['gets an unexpected status', { status: 200 }, stays],
])(
  'if the request to accept a new credit limit %s, the old limit stays and the customer can try again',
  async (_, answer, message) => {
    const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
    await open();
    agree();
    // Affects one request only: the second `accept` below needs no other mock to succeed.
    mockNextResponse({ key: 'updateCreditLimit', ...answer });
    accept();
    await waitFor(() => expect(show).toHaveBeenCalledWith(message, 'long'));
    // Checked after the toast has appeared, when the app has already dealt with the failure.
    expect(GLOBAL_DATA.cardLimit[0]).toBe(150000);
    expect(screen.queryByText('Congratulations!')).toBeNull();
    accept();
    expect(await screen.findByText('Congratulations!')).toBeTruthy();
  },
);

// In these cases the new limit takes effect although the answer to the request doesn't simply
// confirm it. The app must find out the result and still show the success message.
test.each([
  ['gets no response', { isLost: true }],
  ['is processed late', { bookedAfterMs: 30 }],
  ['is sent twice', { isRepeated: true }],
])(
  'if the customer accepts a new credit limit, the limit changes even if the request %s',
  async (_, answer) => {
    await open();
    agree();
    mockNextResponse({ key: 'updateCreditLimit', ...answer });
    // The balances can't be loaded either, so the new limit must be confirmed without them.
    mockNextResponse({ key: 'balanceDetails', status: 0 });
    accept();
    await screen.findByText('Congratulations!');
    expect(GLOBAL_DATA.cardLimit[0]).toBe(200000);
    // The app must not send the acceptance again to find out whether it worked.
    expect(requests('updateCreditLimit')).toHaveLength(1);
  },
);

test('if the customer accepts a new credit limit and immediately leaves the page, a toast confirms the new limit', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const { pressBack } = await open();
  agree();
  // The delay keeps the result open until the customer has left, so that the success sheet can no
  // longer report it and the toast has to.
  mockNextResponse({ key: 'updateCreditLimit', bookedAfterMs: 250 });
  accept();
  pressBack();
  // Checks the last call, since other toasts may be shown before the confirmation.
  await waitFor(() => expect(show).toHaveBeenLastCalledWith('Your credit limit is now ₹ 2,00,000', 'long'));
  expect(GLOBAL_DATA.cardLimit[0]).toBe(200000);
});

test.each(['getLatestCreditOffer', 'updateCreditLimit'])(
  'if the session expires during the request %s, the credit limit page asks the customer to log in again',
  async (key) => {
    mockNextResponse({ key, status: 401 });
    // Renders the page directly instead of calling `open`, because "FAQs" needn't appear if the
    // request for the offer is the one that fails.
    renderScreen(IncreaseLimit);
    if (key === 'updateCreditLimit') {
      await screen.findByText('FAQs');
      agree();
      accept();
    }
    await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
  },
);

test('if there is no offer for a new credit limit, the credit limit page has no accept button', async () => {
  // Status 404 means that there is no offer, which is a normal result. The next test covers failed
  // requests, after which the page has a "Try again" button.
  mockNextResponse({ key: 'getLatestCreditOffer', status: 404 });
  const { pressBack } = await open();
  expect(screen.getByText('No credit limit offer right now')).toBeTruthy();
  expect(screen.queryByText('Accept new limit')).toBeNull();
  // Without an offer there is nothing to decline, so going back leads straight to the home page
  // without a survey.
  pressBack();
  expect(await screen.findByText('home')).toBeTruthy();
});

test.each([0, 500])(
  'if the offer for a new credit limit couldn’t be loaded (status %i), the customer can try again',
  async (status) => {
    mockNextResponse({ key: 'getLatestCreditOffer', status });
    await open();
    press('Try again');
    expect(await screen.findByText('Accept new limit')).toBeTruthy();
  },
);

test('if the customer leaves the offer for a new credit limit without accepting it, the app asks for the reason', async () => {
  const { pressBack } = await open();
  await screen.findByText('Not interested');
  // The page handles the back press itself by opening the survey, so the customer hasn't left yet.
  expect(pressBack()).toBe(true);
  fireEvent.press(await screen.findByRole('radio', { name: 'I worry that I may spend more' }));
  press('Submit');
  expect(await screen.findByText('home')).toBeTruthy();
  // The customer chose a reason but wrote nothing, and the request then contains "empty" as the
  // text.
  expect(requests('surveySelected')[0].body).toEqual({
    surveyUUID: 'survey-cli',
    response: {
      why: { options: { 'why-2': { recorded: true } } },
      words: { options: { 'words-1': { recorded: true, text: 'empty' } } },
    },
  });
});

test('if the customer accepts a new credit limit and then leaves the page, the app doesn’t ask why they declined it', async () => {
  const { pressBack } = await open();
  await screen.findByText('Not interested');
  agree();
  // The request is still running when the customer goes back, so the page has to skip the survey
  // before it knows the result.
  mockNextResponse({ key: 'updateCreditLimit', delayMs: 300 });
  accept();
  pressBack();
  expect(await screen.findByText('home')).toBeTruthy();
});

test('if the customer closes the page before their new credit limit has loaded, no survey about declining the limit opens', async () => {
  // Puts an offer into the shared data first. The slow second request then keeps the page loading
  // although an older offer is available.
  await limitOffer.fetch();
  mockNextResponse({ key: 'getLatestCreditOffer', delayMs: 60_000 });
  const { pressBack } = renderScreen(IncreaseLimit);
  // Waits until the survey is there. Otherwise the test would also pass merely because there was
  // no survey to open.
  await waitFor(() => expect(useIncreaseLimit.getState().surveyData).not.toBeNull());
  expect(pressBack()).toBe(true);
  await screen.findByText('home');
});

test('the customer can decline a credit limit offer even if the survey that asks for the reason is incomplete', async () => {
  mockNextResponse({ key: 'getPollsSurveysOptions', status: 200, body: { choices: [{ title: 'Why?' }] } });
  await open();
  await waitFor(() => expect(requests('getPollsSurveysOptions')).toHaveLength(1));
  // The empty `act` lets pending promises and state updates finish, so that the incomplete survey
  // has been processed before the button is pressed.
  await act(async () => {});
  press('Not interested');
  expect(await screen.findByText('home')).toBeTruthy();
});

// The change is divided by the current limit: 25500 / 100000 gives 25.5 and -50000 / 200000 gives
// -25. From 0 there is no percentage, so the result is null.
test.each([
  [100000, 125500, 25.5],
  [200000, 150000, -25],
  [0, 50000, null],
])(
  '`changeInPercent` returns the change of the credit limit from ₹ %i to ₹ %i in percent: %p',
  (current, next, percent) => {
    expect(changeInPercent(current, next)).toBe(percent);
  },
);
