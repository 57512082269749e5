/*
 * Renders the page with earlier credit limit requests against sandbox responses and checks both of
 * its parts: the history list and the tile for the current offer. Responses, `limitOffer` and
 * `GLOBAL_DATA` have to be set before rendering, because the page requests the history when it
 * mounts and the tile reads the offer just once. Queries that start with `find` wait for the
 * screen to update, while `getByText` checks it at once.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { limitOffer } from '../../../shared/card/limit/limitOffer';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PreviousLimitRequests from './PreviousLimitRequests';

beforeEach(() => signInAs('asha'));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['nothing', null],
  ['a record without a list', {}],
  ['an empty list', { limitUpdates: [] }],
])(
  'if the credit limit history contains %s, the page says that there are no requests for a new limit yet',
  async (_, body) => {
    mockNextResponse({ key: 'getCreditLimitUpdateHistory', status: 200, body });
    renderScreen(PreviousLimitRequests);
    expect(await screen.findByText('No requests yet!')).toBeTruthy();
  },
);

test('if the backend returns invalid data, the page with earlier credit limit requests shows an error', async () => {
  // A string where a list belongs has to count as a failure, unlike the missing list above, which
  // counts as empty.
  mockNextResponse({ key: 'getCreditLimitUpdateHistory', status: 200, body: { limitUpdates: 'none' } });
  renderScreen(PreviousLimitRequests);
  expect(await screen.findByText("Oops! we'll be right back")).toBeTruthy();
});

test('if the credit limit history can’t be loaded, the customer can try again', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  mockNextResponse({ key: 'getCreditLimitUpdateHistory', status: 503 });
  renderScreen(PreviousLimitRequests);
  expect(await screen.findByText("Oops! we'll be right back")).toBeTruthy();
  // The page has a separate toast text only for status 500, so 503 gets the general one for errors
  // with a response.
  expect(show).toHaveBeenCalledWith('Please try after some time', 'long');
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // The 503 was mocked for one response, so the retry gets a history with this amount.
  expect(await screen.findByText('₹ 1,50,000')).toBeTruthy();
});

test('if there is no offer for a higher credit limit, the customer can ask to be notified about the next offer', async () => {
  renderScreen(PreviousLimitRequests);
  fireEvent.press(await screen.findByRole('button', { name: /Notify me/ }));
  await screen.findByText(/We've received your request/);
  expect(await keyValueStore.get('notify-for-cli')).toBe('true');
  // The tile keeps the offer state from its first render, so the new offer below only shows after
  // the page is mounted again.
  screen.unmount();

  limitOffer.setData({ creditLimit: { approvedOffer: 200000 } });
  renderScreen(PreviousLimitRequests, undefined, ['IncreaseLimit']);
  // The offer now takes precedence over the saved wish to be notified, so the button is no longer
  // "Notify me".
  fireEvent.press(await screen.findByRole('button', { name: /Proceed Now/ }));
  await waitFor(() => expect(screen.getByText('IncreaseLimit')).toBeTruthy());
});

test('if the bank wants to lower the credit limit, the page with earlier requests doesn’t call this a higher limit', async () => {
  // With a limit of 150000 and an offer of 100000, the tile state is `ReduceLimit` instead of
  // `IncreaseLimit`.
  GLOBAL_DATA.cardLimit[0] = 150000;
  limitOffer.setData({ creditLimit: { approvedOffer: 100000 } });
  renderScreen(PreviousLimitRequests);
  expect(await screen.findByText('The bank wants to lower your credit limit.')).toBeTruthy();
  // The customer has accepted the lower limit.
  act(() => {
    GLOBAL_DATA.cardLimit[0] = 100000;
    limitOffer.forget();
  });
  expect(screen.getByText('Your credit limit may be reduced')).toBeTruthy();
});
