/*
 * Tests the offer screens by rendering them for named sandbox applicants, pressing their buttons,
 * and then checking the texts, the recorded requests or the session data. Most tests sign in
 * first, adjust the applicant or the next response, and render last, so that the screen starts
 * from the prepared state. `openOffer` bundles these steps for tests that begin on the offer page.
 * The error cases and the tests of later pages prepare their own state.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { renderScreen } from '../../../ui/testing/renderScreen';
import LiteDirectOffer from './LiteDirectOffer';
import LiteOfferScreen from './LiteOfferScreen';
import LiteOfferScreen2 from './LiteOfferScreen2';

/**
 * Looks the button up anew on each call and throws if there isn't exactly one match, so a call
 * also asserts that the button is shown.
 */
const button = (name: string) => screen.getByRole('button', { name });
/**
 * Names of the pages that the tests may land on. A test recognizes the page it has reached by
 * finding this name as text.
 */
const others = ['ErrorScreen', 'ModifyFD', 'SecuredOfferJourneyToBank'];

/** Opens the offer page for an applicant with or without a confirmed deposit. */
async function openOffer(name: string, isConfirmed = false) {
  const person = await signInAs(name);
  person.application.isOfferTaken = true;
  // Some applicants, such as those who need no deposit, may have none to confirm. The flag then
  // has no effect.
  if (person.application.deposit) person.application.deposit.isConfirmed = isConfirmed;
  renderScreen(LiteOfferScreen, undefined, others);
  return person;
}

// The patterns are anchored at both ends, so they fix the two decimals of the rate: 6.5 has to
// appear as "6.50%", and "16.50%" wouldn't match.
test.each([
  ['uma', false, 'ModifyFD', /^6\.50% interest rate on FD$/],
  ['wasim', true, 'SecuredOfferJourneyToBank', /^6\.75% interest rate on FD$/],
])(
  'the test customer %s confirms the fixed deposit before accepting the card offer',
  async (name, asksConsent, next, benefit) => {
    await openOffer(name);
    await screen.findByText(benefit);
    // Only one of the two applicants is asked for consent here. The other can press "Continue" at
    // once.
    expect(screen.queryAllByRole('checkbox')).toHaveLength(asksConsent ? 1 : 0);
    if (asksConsent) {
      expect(button('Continue')).toBeDisabled();
      fireEvent.press(screen.getByRole('checkbox'));
    }
    fireEvent.press(button('Continue'));
    await screen.findByText(next);
    // With an unconfirmed deposit, "Continue" only leads to the next page. The acceptance must not
    // be sent yet.
    expect(requests('accept_credit_offer')).toEqual([]);
    // This request loads the interest rate. For the bank SBM, the card offer already contains the rate.
    expect(requests('calculateFD_Modify')).toHaveLength(name === 'uma' ? 1 : 0);
  },
);

test('the applicant can accept the card offer only after agreeing to the required consent', async () => {
  await openOffer('uma', true);
  await screen.findByText('Get Quorvel Now');
  expect(button('Get Quorvel Now')).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  const accept = button('Get Quorvel Now');
  // Two presses in a row on the same element, with no wait between them, check that a quick double
  // tap sends a single request.
  fireEvent.press(accept);
  fireEvent.press(accept);
  await waitFor(() => expect(personNamed('uma').status).toBe('DEPOSIT'));
  expect(requests('accept_credit_offer')).toHaveLength(1);
});

test.each([
  [404, 'Error in processing offer!'],
  [400, 'Error in Service'],
])(
  'if the backend refuses the acceptance of the card offer with status %i, the applicant can try again',
  async (status, text) => {
    // The spy still calls the real `show`. It only records the calls.
    const show = jest.spyOn(toast, 'show');
    await openOffer('yogesh', true);
    // Applicants who need no deposit see no text about deposits.
    await screen.findByText('Zero fees digital credit card');
    expect(screen.queryByText('FD Amount')).toBeNull();
    fireEvent.press(screen.getByRole('checkbox'));
    // Set up after the page has loaded and right before the press, and only for the acceptance
    // request.
    mockNextResponse({ key: 'accept_credit_offer', status });
    fireEvent.press(button('Get Quorvel Now'));
    await waitFor(() => expect(show).toHaveBeenCalledWith(text, 'long'));
    // The button is enabled again without another press on the checkbox, so the consent survives
    // the failed attempt.
    await waitFor(() => expect(button('Get Quorvel Now')).toBeEnabled());
  },
);

// Each case breaks one condition for showing the offer: the first three through the response of
// the backend, the last two through the session data.
describe('errors of the card offer', () => {
  test.each([
    ['the backend refuses', { status: 422, body: { message: 'E12' } }, {}],
    ['the backend doesn’t respond', { status: 0, times: 3 }, {}],
    ['the response has no limit', { status: 200, body: { offer: { fdAmount: 20_000 } } }, {}],
    ['there is no card holder yet', undefined, { cardHolderToken: null }],
    ['the product has no deposit', undefined, { product: 'QV' }],
  ])(
    'instead of the offer for a card with a fixed deposit, the error page opens if %s',
    async (_, answer, session) => {
      await signInAs('uma');
      Object.assign(GLOBAL_DATA, session);
      // Without an answer, the sandbox responds as usual, so that only the changed session can
      // cause the error page.
      if (answer) mockNextResponse({ key: 'fetch_credit_offer', ...answer });
      renderScreen(LiteOfferScreen, undefined, others);
      await screen.findByText('ErrorScreen');
    },
  );
});

test('after confirming a fixed deposit, the applicant can go back and choose another deposit', async () => {
  await signInAs('uma');
  // The offer is fetched before rendering, which is why the next check can look for the amount at
  // once instead of waiting.
  await creditOffer.fetch();
  const { pressBack } = renderScreen(LiteOfferScreen2, undefined, others);
  screen.getByLabelText('₹ 22,000');
  expect(pressBack()).toBe(true);
  await screen.findByText('ModifyFD');
});

test('after the applicant has accepted the approved card, the app continues with the next step of the application', async () => {
  await signInAs('vik');
  // Fills in the offer by hand instead of fetching it, so the first texts are expected right after
  // rendering.
  Object.assign(FD_OFFER_DATA, { offerId: 'o-1', fdAmount: 50_000, creditLimit: 62_500, bankName: null });
  // Starts as false so that the final check proves that the acceptance has set it to true.
  GLOBAL_DATA.eligible = false;
  const { pressBack } = renderScreen(LiteDirectOffer);
  screen.getByText('You have unlocked a Metal Quorvel');
  // The back press counts as handled but doesn't leave the page: the accept button is still there
  // for the next step.
  expect(pressBack()).toBe(true);
  fireEvent.press(button('Get Quorvel'));
  await waitFor(() => expect(GLOBAL_DATA).toMatchObject({ eligible: true, isInFlow: false }));
});
