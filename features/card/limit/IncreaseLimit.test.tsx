import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { changeInPercent, limitOffer } from '../../../shared/card/limit/limitOffer';
import { balances } from '../../../shared/repayment/balances';
import { renderScreen } from '../../../ui/testing/renderScreen';
import IncreaseLimit from './IncreaseLimit';
import { useIncreaseLimit } from './useIncreaseLimit';

const open = async () => {
  const opened = renderScreen(IncreaseLimit, undefined, ['Rewards', 'QuorvelControls']);
  await screen.findByText('FAQs');
  return opened;
};
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const agree = () => fireEvent.press(screen.getByRole('checkbox'));
const accept = () => press('Accept new limit');

beforeEach(async () => {
  await signInAs('asha');
  GLOBAL_DATA.cardLimit[0] = 150000;
});
afterEach(() => jest.restoreAllMocks());

test('the offer is taken under its terms, and the new limit holds everywhere at once', async () => {
  await balances.fetch();
  await open();
  expect(screen.getByLabelText('33% more')).toBeTruthy();
  accept();
  expect(requests('updateCreditLimit')).toEqual([]);

  agree();
  // Both presses before the next drawing.
  act(() => {
    accept();
    accept();
  });
  await screen.findByText('Congratulations!');
  expect(screen.getByText('₹  2,00,000')).toBeTruthy();
  expect(requests('updateCreditLimit').map(({ body }) => body)).toEqual([{ accepted: true }]);
  expect([GLOBAL_DATA.cardLimit[0], limitOffer.getData()]).toEqual([200000, undefined]);
  // What is left to spend has grown too.
  expect(balances.needsFetch()).toBe(true);
  press('Explore Offers');
  expect(await screen.findByText('Rewards')).toBeTruthy();
});

test.each([
  ['higher', 150000, /^I hereby agree and accept the enhancement/, true],
  ['lower', 250000, /^I hereby agree and accept the revision/, false],
])('the terms and the result name a %s limit as what it is', async (_, current, terms, isUpgrade) => {
  const person = await signInAs('asha');
  person.creditLimit = current;
  await balances.fetch();
  await open();
  press('Terms & Conditions');
  await screen.findByText(terms);
  press('Got It');
  agree();
  accept();
  await screen.findByText('Congratulations!');
  expect(screen.queryByText('Go ahead and enjoy your upgraded limit') !== null).toBe(isUpgrade);
});

test('the terms of an offer are those of a revision while the current limit isn’t known', async () => {
  GLOBAL_DATA.cardLimit[0] = null;
  mockNextResponse({ key: 'balanceDetails', status: 500 });
  await open();
  press('Terms & Conditions');
  await screen.findByText(/^I hereby agree and accept the revision/);
});

const stays = 'Your credit limit has not changed. You can accept the offer again.';
test.each([
  ['refused', { status: 409 }, 'Please try after sometime'],
  ['that never arrived', { status: 0 }, stays],
  ['with another success', { status: 200 }, stays],
])('an acceptance %s changes nothing and can be repeated', async (_, answer, message) => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  await open();
  agree();
  mockNextResponse({ key: 'updateCreditLimit', ...answer });
  accept();
  await waitFor(() => expect(show).toHaveBeenCalledWith(message, 'long'));
  expect(GLOBAL_DATA.cardLimit[0]).toBe(150000);
  expect(screen.queryByText('Congratulations!')).toBeNull();
  accept();
  expect(await screen.findByText('Congratulations!')).toBeTruthy();
});

test.each([
  ['whose answer is lost', { isLost: true }],
  ['that is booked late', { bookedAfterMs: 30 }],
  ['that the phone has sent twice', { isRepeated: true }],
])('a raised limit %s holds', async (_, answer) => {
  await open();
  agree();
  mockNextResponse({ key: 'updateCreditLimit', ...answer });
  mockNextResponse({ key: 'balanceDetails', status: 0 });
  accept();
  await screen.findByText('Congratulations!');
  expect(GLOBAL_DATA.cardLimit[0]).toBe(200000);
  expect(requests('updateCreditLimit')).toHaveLength(1);
});

test('a limit that nobody waits for any more is told wherever the customer is', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const { pressBack } = await open();
  agree();
  mockNextResponse({ key: 'updateCreditLimit', bookedAfterMs: 250 });
  accept();
  pressBack();
  await waitFor(() => expect(show).toHaveBeenLastCalledWith('Your credit limit is now ₹ 2,00,000', 'long'));
  expect(GLOBAL_DATA.cardLimit[0]).toBe(200000);
});

test.each(['getLatestCreditOffer', 'updateCreditLimit'])(
  'an expired session at %s asks to sign in',
  async (key) => {
    mockNextResponse({ key, status: 401 });
    renderScreen(IncreaseLimit);
    if (key === 'updateCreditLimit') {
      await screen.findByText('FAQs');
      agree();
      accept();
    }
    await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
  },
);

test('without an offer there is nothing to accept', async () => {
  mockNextResponse({ key: 'getLatestCreditOffer', status: 404 });
  const { pressBack } = await open();
  expect(screen.getByText('No offer right now')).toBeTruthy();
  expect(screen.queryByText('Accept new limit')).toBeNull();
  pressBack();
  expect(await screen.findByText('home')).toBeTruthy();
});

test.each([0, 500])('an offer that could not be loaded (%i) is asked for again', async (status) => {
  mockNextResponse({ key: 'getLatestCreditOffer', status });
  await open();
  press('Try again');
  expect(await screen.findByText('Accept new limit')).toBeTruthy();
});

test('whoever turns it down is asked why, first by the back key and then by each press', async () => {
  const { pressBack } = await open();
  await screen.findByText('Not interested');
  expect(pressBack()).toBe(true);
  fireEvent.press(await screen.findByRole('radio', { name: 'I worry that I may spend more' }));
  press('Submit');
  expect(await screen.findByText('home')).toBeTruthy();
  expect(requests('surveySelected')[0].body).toEqual({
    surveyUUID: 'survey-cli',
    response: {
      why: { options: { 'why-2': { recorded: true } } },
      words: { options: { 'words-1': { recorded: true, text: 'empty' } } },
    },
  });
});

test('whoever has accepted it isn’t asked why not', async () => {
  const { pressBack } = await open();
  await screen.findByText('Not interested');
  agree();
  mockNextResponse({ key: 'updateCreditLimit', delayMs: 300 });
  accept();
  pressBack();
  expect(await screen.findByText('home')).toBeTruthy();
});

test('a page that still loads can be left without the survey', async () => {
  await limitOffer.fetch();
  mockNextResponse({ key: 'getLatestCreditOffer', delayMs: 60_000 });
  const { pressBack } = renderScreen(IncreaseLimit);
  await waitFor(() => expect(useIncreaseLimit.getState().surveyData).not.toBeNull());
  expect(pressBack()).toBe(true);
  await screen.findByText('home');
});

test('a survey that lacks a question is none: turning the offer down leaves at once', async () => {
  mockNextResponse({ key: 'getPollsSurveysOptions', status: 200, body: { choices: [{ title: 'Why?' }] } });
  await open();
  await waitFor(() => expect(requests('getPollsSurveysOptions')).toHaveLength(1));
  await act(async () => {});
  press('Not interested');
  expect(await screen.findByText('home')).toBeTruthy();
});

test.each([
  [100000, 125500, 25.5],
  [200000, 150000, -25],
  [0, 50000, null],
])('from %i to %i the limit changes by %p percent', (current, next, percent) => {
  expect(changeInPercent(current, next)).toBe(percent);
});
