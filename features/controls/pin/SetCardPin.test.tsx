/*
 * Runs the page for setting a card PIN, together with its OTP sheet and the saving of the PIN,
 * against the sandbox backend. A typical test signs in, renders the page, types the PIN twice and
 * then the OTP. It then checks the visible text, the recorded requests and the session data.
 * Failures are prepared with `mockNextResponse` just before the step that sends the request in
 * question.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { crashReports } from '../../../platform/crashReports';
import { toast } from '../../../platform/toast';
import { endSessions } from '../../../sandbox/sessions';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList, listedCards } from '../../../shared/card/details/CardDetailsList';
import { renderScreen } from '../../../ui/testing/renderScreen';
import SetCardPin from './SetCardPin';
import { saveCardPin } from './saveCardPin';

const CODE = '123456';
const type = (label: string, digits: string) => fireEvent.changeText(screen.getByLabelText(label), digits);
/**
 * The test renderer computes no layout, so each group of code cells is given a width of 300 by
 * hand. This must be repeated whenever new cells appear, for example after the OTP sheet has
 * opened.
 */
const layOut = () => {
  for (const cells of screen.getAllByTestId('codeCells'))
    fireEvent(cells, 'layout', { nativeEvent: { layout: { width: 300 } } });
};
const next = () => screen.getByRole('button', { name: 'Continue' });

async function open(params: object) {
  await signInAs('aditya');
  await new CardDetailsList().refreshCardDetailList();
  renderScreen(SetCardPin, params, ['SetCardPinSuccess']);
  layOut();
}

/**
 * Returns only after the text about the 6-digit OTP has appeared. The sheet shows it once a
 * process id is stored, so a test can type the OTP right afterwards.
 */
async function typePin(pin = '7391') {
  type('New PIN', pin);
  type('Enter the PIN again', pin);
  fireEvent.press(next());
  await screen.findByText(/Enter the 6-digit OTP/);
  layOut();
}

const show = jest.spyOn(toast, 'show');
// The spy is shared by the tests in this file. Without clearing it, a toast from an earlier test
// could satisfy `toHaveBeenCalledWith` in a later one.
beforeEach(() => show.mockClear());

test('a customer sets the first PIN of a card by typing the PIN twice and confirming it with an OTP', async () => {
  // Starting a PIN change must discard an older process id. That is why the first OTP request
  // below is expected to carry the string 'null' instead of this value.
  GLOBAL_DATA.processId = 'an older one';
  await open({ resetFlowCardPin: false });
  type('New PIN', '7391');
  type('Enter the PIN again', '7392');
  screen.getByText('PIN did not match');
  expect(next()).toBeDisabled();
  type('Enter the PIN again', '7391');
  screen.getByText('PIN matched');
  // Changing the first PIN field removes the text "PIN matched".
  type('New PIN', '7390');
  expect(screen.queryByText('PIN matched')).toBeNull();
  expect(next()).toBeDisabled();

  await typePin();
  expect(requests('sendPinChangeOtp')[0].body).toEqual({ processId: 'null', deviceType: 'ANDROID' });
  // Read before the PIN is saved, because `saveCardPin` resets the process id to null on success.
  // The request body is compared with this copy.
  const { processId } = GLOBAL_DATA;
  type('OTP from the SMS', '111111');
  await screen.findByText('Wrong/Invalid OTP, Please try again!');
  expect(requests('set_update_card_pin')).toEqual([]);

  type('OTP from the SMS', CODE);
  await screen.findByText('SetCardPinSuccess');
  expect(requests('set_update_card_pin').map(({ body }) => body)).toEqual([
    { processId, cardToken: 'ct-v-23', cardHolderToken: 'ch-23', pin: '7391' },
  ]);
  expect(GLOBAL_DATA).toMatchObject({ processId: null, cardState: ['PINSET'] });
  expect(personNamed('aditya').cards[0].cardState).toBe('PINSET');
});

test('a change of the card PIN is verified with an OTP, which the app reads from the SMS', async () => {
  await open({ resetFlowCardPin: true, network: 'VISA' });
  await typePin();
  // Nobody types here: the message alone must fill in and verify the OTP. It also contains the
  // number 2323, which must not be taken for the 6-digit code. `void` drops the return value so
  // that `act` stays synchronous.
  act(() => void phone.send('sdk', { event: 'SmsRetrieved', payload: `${CODE} is your code for card 2323` }));
  await screen.findByText('Your new card PIN is set');
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  await screen.findByText('home');
});

const unknown = 'We’re not sure if your new card PIN was saved. Please set it again.';
// The last column tells whether the card already has a PIN. For example, 403 on a first PIN leads
// to a fresh list of cards, which shows that nothing was saved, so the message is definite. A lost
// response to a later PIN can't be checked that way and gives the "not sure" message. Status 200
// counts as an error too, because only 202 is accepted.
test.each([
  ['Set a Strong PIN', { status: 400 }, true],
  ['Please try after some time', { status: 403 }, false],
  ['Please try after some time', { status: 202, body: { setCardPinSuccess: false } }, true],
  [unknown, { status: 500 }, false],
  [unknown, { status: 200 }, true],
  [unknown, { isLost: true }, true],
  [unknown, { isRepeated: true }, true],
])(
  'after the error "%s", the customer can set the card PIN again, and the logs don’t contain the PIN',
  async (message, answer, hasPin) => {
    if (hasPin) personNamed('aditya').cards[0].cardState = 'PINSET';
    await open({ resetFlowCardPin: true });
    await typePin();
    mockNextResponse({ key: 'set_update_card_pin', ...answer });
    type('OTP from the SMS', CODE);
    await waitFor(() => expect(show).toHaveBeenCalledWith(message, 'long'));
    await waitFor(() => expect(screen.getByLabelText('New PIN').props.value).toBe(''));
    // Only the row with a body has the expected status 202, so `saveCardPin` gets past its error
    // handling and clears the process id. In the other rows it returns earlier and leaves the id
    // in place.
    expect(GLOBAL_DATA.processId === null).toBe('body' in answer);
    expect(JSON.stringify(phone.reports)).not.toContain('7391');
  },
);

test.each([{ isLost: true }, { isRepeated: true }])(
  'setting the first PIN of a card succeeds even if the response is lost or the request arrives twice (%j)',
  async (answer) => {
    // A first PIN changes the card's state to PINSET in the backend. After the error,
    // `saveCardPin` loads the list again, finds this state and reports success.
    await open({ resetFlowCardPin: false });
    await typePin();
    mockNextResponse({ key: 'set_update_card_pin', ...answer });
    type('OTP from the SMS', CODE);
    await screen.findByText('SetCardPinSuccess');
  },
);

test('if the bank has replaced the card since the login, the PIN of the new card is set', async () => {
  await signInAs('aditya');
  // Changed after the login, so the app still holds the old token. The page must load the list
  // again when it gets the focus, or the request would carry the old token.
  personNamed('aditya').cards[0].cardToken = 'ct-new';
  renderScreen(SetCardPin, { resetFlowCardPin: false }, ['SetCardPinSuccess']);
  layOut();
  await typePin();
  type('OTP from the SMS', CODE);
  await screen.findByText('SetCardPinSuccess');
  expect(requests('set_update_card_pin')[0].body).toMatchObject({ cardToken: 'ct-new' });
});

test('if the bank closes a card while the customer sets its PIN, the PIN of the customer’s other card doesn’t change', async () => {
  const asha = await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
  const rupay = asha.cards.find(({ network }) => network === 'RUPAY');
  // Closed only after the list was loaded, so the app learns of it from the page's own refresh.
  // `saveCardPin` then finds no RuPay card and stops before sending anything, instead of falling
  // back to the primary card.
  Object.assign(rupay ?? {}, { cardState: 'CLOSED' });
  renderScreen(SetCardPin, { resetFlowCardPin: true, network: 'RUPAY' });
  layOut();
  await typePin();
  type('OTP from the SMS', CODE);
  await waitFor(() => expect(show).toHaveBeenCalledWith('Please try after some time', 'long'));
  expect(requests('set_update_card_pin')).toEqual([]);
});

test('an expired session isn’t reported as a crash when the customer sets a card PIN', async () => {
  const record = jest.spyOn(crashReports, 'record');
  await open({ resetFlowCardPin: true });
  endSessions();
  expect(await saveCardPin('7391')).toBe(false);
  expect(record).not.toHaveBeenCalled();
});

test('if the customer sets a card’s first PIN and then another one, a failed request doesn’t count as saved', async () => {
  await open({ resetFlowCardPin: true });
  await typePin();
  type('OTP from the SMS', CODE);
  fireEvent.press(await screen.findByRole('button', { name: 'Done' }));
  await screen.findByText('home');
  // The card's state is already PINSET from the first PIN, so it proves nothing about the second
  // one. The failed request must therefore count as unknown, not as saved.
  mockNextResponse({ key: 'set_update_card_pin', status: 500 });
  expect(await saveCardPin('7392')).toBe(false);
  expect(show).toHaveBeenCalledWith(unknown, 'long');
});

test('a card with a new PIN still has a PIN after an older list of cards arrives late', async () => {
  await open({ resetFlowCardPin: false });
  await typePin();
  // A copy, because the sandbox changes the card itself when the PIN is saved. The delayed answer
  // must still show the card without a PIN.
  const cardDetailsList = [{ ...personNamed('aditya').cards[0] }];
  mockNextResponse({ key: 'cardStatus', status: 200, body: { cardDetailsList }, delayMs: 1000 });
  const list = listedCards.fetch();
  type('OTP from the SMS', CODE);
  await screen.findByText('SetCardPinSuccess');
  // Waits until the outdated list has arrived. Checked earlier, the state would be PINSET even if
  // the late list overwrote it afterwards.
  await list;
  expect(GLOBAL_DATA.cardState[0]).toBe('PINSET');
});

test.each([
  ['sendPinChangeOtp', { status: 200, body: {} }],
  ['sendPinChangeOtp', { status: 500 }],
  ['validatePinChangeOtp', { status: 200, body: { otpVerified: true } }],
  ['validatePinChangeOtp', { status: 0 }],
])(
  'if the OTP request %s returns %j, an error is shown and the customer can try again',
  async (key, answer) => {
    await open({ resetFlowCardPin: true });
    mockNextResponse({ key, ...answer });
    type('New PIN', '7391');
    type('Enter the PIN again', '7391');
    fireEvent.press(next());
    // After a failed send there is no process id but an error message, so the button appears at
    // once, without the countdown of 40 seconds.
    if (key === 'sendPinChangeOtp')
      fireEvent.press(await screen.findByRole('button', { name: 'Resend OTP' }));
    await screen.findByText(/Enter the 6-digit OTP/);
    layOut();
    if (key === 'validatePinChangeOtp') {
      type('OTP from the SMS', CODE);
      await screen.findByText('Something went wrong');
      expect(requests('set_update_card_pin')).toEqual([]);
    }
    type('OTP from the SMS', CODE);
    await screen.findByText('Your new card PIN is set');
  },
);

test('after too many wrong OTPs, the page for changing the card PIN accepts no more OTPs', async () => {
  await open({ resetFlowCardPin: true });
  await typePin();
  mockNextResponse({ key: 'validatePinChangeOtp', status: 429 });
  type('OTP from the SMS', CODE);
  await screen.findByText('OTP limit exceeded, please try again later in 24 hours');
  expect(screen.getByLabelText('OTP from the SMS').props.editable).toBe(false);
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  // The pattern matches both the button and the countdown text, so neither may be left.
  expect(screen.queryByText(/Resend OTP/)).toBeNull();
});
