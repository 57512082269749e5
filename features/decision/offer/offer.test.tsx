/*
 * Checks the card offer from three sides: where `takeOffer` leads, how `DirectOfferScreen` copes
 * with missing data or failing brand offers, and how `PersonalizedCardScreenOne` accepts an offer.
 * Each test signs in as a sandbox person first, because the later steps change or read that
 * session. Backend answers are queued with `mockNextResponse` before the request that they are
 * meant for goes out.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { takeOffer } from '../../../shared/decision/offer/takeOffer';
import { migrationData } from '../../../shared/fd/migrationData';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DirectOfferScreen from './DirectOfferScreen';
import PersonalizedCardScreenOne from './PersonalizedCardScreenOne';

const button = (name: string) => screen.getByRole('button', { name });
// Undoes the spy on `toast.show`, so that a mocked toast doesn't leak into the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Marks each named detail as false, which stands for missing: `missing('dob')` has the body `{
 * cardHolderDelta: { dob: false } }`.
 */
const missing = (...details: string[]) => ({
  status: 200,
  body: { cardHolderDelta: Object.fromEntries(details.map((detail) => [detail, false])) },
});

// Each row holds the condition, the expected arguments of `navigate`, `isInFlow` before the call,
// whether the address may be changed, and the answer to the request for missing data (null queues
// none). `pan` and `country` still lead to `StatusScreen` although they are false, so the
// applicant isn't asked for them here.
test.each<[string, unknown[], boolean, boolean, object | null]>([
  ['the address can be changed', ['AddressSelect'], true, true, null],
  ['nothing is missing', ['StatusScreen'], true, false, missing('pan', 'country')],
  ['city and birthday are missing', ['SelectCity'], true, false, missing('dob', 'citySelected')],
  [
    'the birthday is missing',
    ['DobAndGender', { cardHolderDelta: { dob: false } }],
    true,
    false,
    missing('dob'),
  ],
  [
    'the request for missing data fails',
    ['ErrorScreen', { errorCode: 'E-7' }],
    true,
    false,
    { status: 500, body: { message: 'E-7' } },
  ],
  ['there is no response', ['ErrorScreen', undefined], true, false, { status: 0 }],
  ['the offer was accepted before', ['StatusScreen'], false, false, null],
])('if %s, accepting the card offer opens %j', async (_, route, isInFlow, mayChangeAddress, details) => {
  await signInAs('rohan');
  GLOBAL_DATA.isInFlow = isInFlow;
  if (details) mockNextResponse({ key: 'retrieve_card_holder_data_to_be_asked', ...details });
  const navigate = jest.fn();
  const navigation = { navigate } as unknown as Parameters<typeof takeOffer>[0];
  // `takeOffer` can hand back the navigation as a function, which has to run before `navigate` is
  // checked.
  const leave = await takeOffer(navigation, mayChangeAddress);
  leave?.();
  // Comparing the whole list of calls also proves that the app navigates exactly once.
  expect(navigate.mock.calls).toEqual([route]);
  expect(GLOBAL_DATA.isInFlow).toBe(false);
});

test('the card offer is shown even if the offers of popular brands can’t be loaded', async () => {
  await signInAs('rohan');
  // Starts from false, so that the true expected below can only come from the page.
  GLOBAL_DATA.eligible = false;
  // The delay lets the limit be checked while the offers are still on their way.
  mockNextResponse({ key: 'offers', status: 500, delayMs: 50 });
  renderScreen(DirectOfferScreen, { data: { limit: '1234567' } });
  // Digits are grouped in the Indian way, the last three and then pairs: 1234567 becomes
  // 12,34,567.
  screen.getByLabelText('₹ 12,34,567');
  expect(GLOBAL_DATA.eligible).toBe(true);
  await waitFor(() => expect(requests('offers')).toHaveLength(1));
  expect(screen.queryByText('Top Brand Offers')).toBeNull();
});

// The cases are no parameters at all, an offer without a limit, and a limit that isn't a number.
test.each([[undefined], [{ data: {} }], [{ data: { limit: 'soon' } }]])(
  'without a valid card offer (%j), the error page opens',
  async (params) => {
    await signInAs('rohan');
    renderScreen(DirectOfferScreen, params, ['ErrorScreen']);
    await screen.findByText('ErrorScreen');
  },
);

describe('card offer for a new card holder', () => {
  const get = 'Get Quorvel Now';

  test('if the applicant presses "Get Quorvel Now", the app tells the backend that they accept the card offer', async () => {
    await signInAs('rohan');
    renderScreen(PersonalizedCardScreenOne);
    await screen.findByLabelText('₹ 1,50,000');
    fireEvent.press(button(get));
    // Reads the sandbox's own record of the person, so the test proves that the acceptance has
    // arrived there.
    await waitFor(() => expect(personNamed('rohan').application.hasCard).toBe(true));
  });

  test('if the request to accept the card offer fails, the applicant can press "Get Quorvel Now" again', async () => {
    await signInAs('rohan');
    const show = jest.spyOn(toast, 'show').mockReturnValue();
    renderScreen(PersonalizedCardScreenOne);
    await screen.findByText(get);
    mockNextResponse({ key: 'accept_credit_offer', status: 404 });
    fireEvent.press(button(get));
    await waitFor(() => expect(show).toHaveBeenCalledWith('Error in processing offer!', 'long'));
    // Waits separately, because the toast can appear before the button is released.
    await waitFor(() => expect(button(get)).toBeEnabled());
  });

  test('a customer who moves to a new card has to accept the terms before accepting the card offer', async () => {
    await signInAs('rohan');
    // The terms are filed under the same code as the cohort, which gives the page a text to agree
    // to.
    Object.assign(migrationData.data, { cohortCode: 'KYCDN', termsAndCond: { KYCDN: 'I agree to move.' } });
    renderScreen(PersonalizedCardScreenOne);
    await screen.findByText(get);
    expect(button(get)).toBeDisabled();
    fireEvent.press(screen.getByRole('checkbox'));
    expect(button(get)).toBeEnabled();
  });

  test('if the response with a customer’s card offer is invalid, the error page opens', async () => {
    await signInAs('rohan');
    // The status is 200, so only the check of the content can lead to the error page.
    mockNextResponse({ key: 'fetch_credit_offer', status: 200, body: { offer: {} } });
    renderScreen(PersonalizedCardScreenOne, undefined, ['ErrorScreen']);
    await screen.findByText('ErrorScreen');
  });
});
