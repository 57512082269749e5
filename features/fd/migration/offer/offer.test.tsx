/*
 * Accepts the upgrade offer against the sandbox backend and checks the resulting session, the
 * request body and the messages. Loading the offer and accepting it share the key
 * `fetch_credit_offer`, so a mocked answer for the acceptance may only be queued once the offer is
 * on the screen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { toast } from '../../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../../sandbox/testing';
import { renderScreen } from '../../../../ui/testing/renderScreen';
import MigrationScreen from './MigrationScreen';

afterEach(() => jest.restoreAllMocks());

// In the lost case, the app has to refetch the offer to learn that it was accepted.
test.each([
  ['received', {}],
  ['lost', { isLost: true }],
])(
  'after the customer has accepted an offer to migrate to a new card, the session uses the new card (response %s)',
  async (_, answer) => {
    jest.spyOn(toast, 'show').mockImplementation(() => {});
    await signInAs('rustom');
    // Without parameters, as after a push notification, the page has to load the offer itself.
    renderScreen(MigrationScreen);
    await screen.findByText('Your new Quorvel card from Bank of Baroda');
    mockNextResponse({ key: 'fetch_credit_offer', ...answer });
    // The box starts checked, so this press withdraws the consent and the body must contain false.
    fireEvent.press(screen.getByRole('checkbox'));
    fireEvent.press(screen.getByText('Accept'));
    await waitFor(() =>
      expect(GLOBAL_DATA).toMatchObject({
        product: 'QV',
        bankCode: 'BOB',
        tenantId: 15,
        isMigrationFlow: true,
      }),
    );
    // Picks out the acceptance by its method, because loads of the offer are recorded under the
    // same key.
    const [sent] = requests('fetch_credit_offer').filter(({ method }) => method === 'PUT');
    expect(sent.body).toEqual({ whatsappConsent: false });
  },
);

test('if the backend refuses the customer’s upgrade to a new card, a toast asks the customer to try again later', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('rustom');
  renderScreen(MigrationScreen);
  await screen.findByText('Accept');
  mockNextResponse({ key: 'fetch_credit_offer', status: 412 });
  fireEvent.press(screen.getByText('Accept'));
  await waitFor(() => expect(show).toHaveBeenCalledWith('Please try after some time', 'long'));
  expect(GLOBAL_DATA.isMigrationFlow).toBe(false);
  // Removes the first page before another person, who has no offer, signs in.
  screen.unmount();

  await signInAs('asha');
  renderScreen(MigrationScreen);
  await screen.findByText('There is no upgrade for your card now');
});
