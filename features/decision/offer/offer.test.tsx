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
afterEach(() => jest.restoreAllMocks());

const missing = (...details: string[]) => ({
  status: 200,
  body: { cardHolderDelta: Object.fromEntries(details.map((detail) => [detail, false])) },
});

test.each<[string, boolean, boolean, object | null, unknown[]]>([
  ['the address is open', true, true, null, ['AddressSelect']],
  ['nothing is missing', true, false, missing('pan', 'country'), ['StatusScreen']],
  ['city and birthday are missing', true, false, missing('dob', 'citySelected'), ['SelectCity']],
  [
    'the birthday is missing',
    true,
    false,
    missing('dob'),
    ['DobAndGender', { cardHolderDelta: { dob: false } }],
  ],
  [
    'the backend can’t say',
    true,
    false,
    { status: 500, body: { message: 'E-7' } },
    ['ErrorScreen', { errorCode: 'E-7' }],
  ],
  ['no answer comes', true, false, { status: 0 }, ['ErrorScreen', undefined]],
  ['it was taken before', false, false, null, ['StatusScreen']],
])('taking the offer when %s', async (_, isInFlow, mayChangeAddress, details, route) => {
  await signInAs('rohan');
  GLOBAL_DATA.isInFlow = isInFlow;
  if (details) mockNextResponse({ key: 'retrieve_card_holder_data_to_be_asked', ...details });
  const navigate = jest.fn();
  const navigation = { navigate } as unknown as Parameters<typeof takeOffer>[0];
  const leave = await takeOffer(navigation, mayChangeAddress);
  leave?.();
  expect(navigate.mock.calls).toEqual([route]);
  expect(GLOBAL_DATA.isInFlow).toBe(false);
});

test('the offer stands before the brands have answered, and without them', async () => {
  await signInAs('rohan');
  GLOBAL_DATA.eligible = false;
  mockNextResponse({ key: 'offers', status: 500, delayMs: 50 });
  renderScreen(DirectOfferScreen, { data: { limit: '1234567' } });
  screen.getByLabelText('₹ 12,34,567');
  expect(GLOBAL_DATA.eligible).toBe(true);
  await waitFor(() => expect(requests('offers')).toHaveLength(1));
  expect(screen.queryByText('Top Brand Offers')).toBeNull();
});

test.each([[undefined], [{ data: {} }], [{ data: { limit: 'soon' } }]])(
  'without an offer that says anything (%j) nobody waits',
  async (params) => {
    await signInAs('rohan');
    renderScreen(DirectOfferScreen, params, ['ErrorScreen']);
    await screen.findByText('ErrorScreen');
  },
);

describe('the card holder’s offer', () => {
  const get = 'Get Quorvel Now';

  test('is accepted, and there is a card', async () => {
    await signInAs('rohan');
    renderScreen(PersonalizedCardScreenOne);
    await screen.findByLabelText('₹ 1,50,000');
    fireEvent.press(button(get));
    await waitFor(() => expect(personNamed('rohan').application.hasCard).toBe(true));
  });

  test('can be tried again after a refusal', async () => {
    await signInAs('rohan');
    const show = jest.spyOn(toast, 'show').mockReturnValue();
    renderScreen(PersonalizedCardScreenOne);
    await screen.findByText(get);
    mockNextResponse({ key: 'accept_credit_offer', status: 404 });
    fireEvent.press(button(get));
    await waitFor(() => expect(show).toHaveBeenCalledWith('Error in processing offer!', 'long'));
    await waitFor(() => expect(button(get)).toBeEnabled());
  });

  test('of whoever moves to another card waits for the yes to its terms', async () => {
    await signInAs('rohan');
    Object.assign(migrationData.data, { cohortCode: 'KYCDN', termsAndCond: { KYCDN: 'I agree to move.' } });
    renderScreen(PersonalizedCardScreenOne);
    await screen.findByText(get);
    expect(button(get)).toBeDisabled();
    fireEvent.press(screen.getByRole('checkbox'));
    expect(button(get)).toBeEnabled();
  });

  test('that can’t be read leaves nobody waiting', async () => {
    await signInAs('rohan');
    mockNextResponse({ key: 'fetch_credit_offer', status: 200, body: { offer: {} } });
    renderScreen(PersonalizedCardScreenOne, undefined, ['ErrorScreen']);
    await screen.findByText('ErrorScreen');
  });
});
