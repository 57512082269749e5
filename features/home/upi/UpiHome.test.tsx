/*
 * Tests the UPI home page with sandbox customers who differ in their cards and UPI setup. Most
 * tests open the page through `openHomeOf` and then check the visible texts, the requests sent or
 * the state of the stores. The last test renders nothing and reads the shortcuts straight from the
 * dashboard store.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { useExploreDashboard } from '../../../shared/upi/explore/useExploreDashboard';
import { useDashboardStore } from '../../../shared/upi/home/useDashboardStore';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { UpiHome } from './UpiHome';

// Mocks the banner, because it needs a navigator, which these tests don't have.
jest.mock('../../../shared/upi/rupay/RupayActivationBanner', () => ({ RupayActivationBanner: () => null }));

/**
 * The order matters: the card list belongs to the customer who is signed in, and the config has to
 * enable UPI before the first render. `act` applies the loaded buttons before the test goes on.
 */
async function openHomeOf(name: string) {
  await signInAs(name);
  await new CardDetailsList().refreshCardDetailList();
  RupayActivation.loadConfig({
    UPI: { featureConfig: { upiEnabled: true, rupayEnabled: true, isSwitchLive: true, iin: '508534' } },
  });
  render(<UpiHome />);
  await act(() => useExploreDashboard.getState().getDashboardButtons());
}

test('the UPI home page requests only one session token', async () => {
  await openHomeOf('asha');
  await screen.findByText('asha@qv');
  await screen.findByRole('button', { name: 'Requests, new' });
  // `>>` ends the title of `UPIActivationButton`, so its absence shows that a customer with UPI
  // isn't asked to set it up.
  expect(screen.queryByText(/>>/)).toBeNull();
  // Counted only after the UPI ID and the "Requests" button are visible, because an earlier count
  // could miss a second token request.
  expect(requests('upiSessionToken')).toHaveLength(1);

  await act(() => RupayActivation.eventSubscriber.emitEvent('COLLECT_REQUEST'));
  // One request comes from opening the page, the other from the `COLLECT_REQUEST` event.
  await waitFor(() => expect(requests('upiPendingTransactions')).toHaveLength(2));

  phone.sdkChoices = ['Back'];
  fireEvent.press(screen.getByRole('button', { name: 'Scan QR' }));
  // Nothing is awaited after the press, so the return screen must be set synchronously.
  expect(useQuorvelUpi.getState().returnScreen).toBe('HomeScreen');
});

test('the UPI home page shows customers without UPI how to set up UPI', async () => {
  const start = jest.fn();
  // `addListener` returns the function that removes the listener. The event source is shared, so
  // the listener is removed right after the press.
  const stop = RupayActivation.eventSubscriber.addListener('SETUP', start);
  await openHomeOf('vikram');
  fireEvent.press(await screen.findByRole('button', { name: /Set up UPI/ }));
  stop();
  expect(start).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'Scan QR' })).toBeNull();
});

// In the second row, `active` and `title` are valid and each item is unusable, so the items alone
// must be enough to hide the row.
test.each([
  ['a text instead of an object', 'pay'],
  ['invalid items', { active: true, title: 'Pay', items: [null, 'x', { title: 7 }, {}] }],
  ['no items', { active: true, title: 'Pay' }],
])(
  'the UPI home page hides the row of payment shortcuts if the remote config for the row is invalid or empty (%s)',
  async (_, HomeScreen) => {
    // The config object is shared between tests, so the original section is kept here and put back
    // at the end.
    const { paySectionConfig } = remoteConfigValues;
    Object.assign(remoteConfigValues, { paySectionConfig: { HomeScreen } });
    await openHomeOf('omkar');
    // Waits for the UPI ID first. Otherwise "Pay" could be missing only because the page hasn't
    // loaded yet.
    await screen.findByText('omkar@qv');
    expect(screen.queryByText('Pay')).toBeNull();
    Object.assign(remoteConfigValues, { paySectionConfig });
  },
);

test('customers without a credit card see UPI shortcuts such as "Scan QR" on the home page', async () => {
  await signInAs('priya');
  expect(GLOBAL_DATA.skipToUpi).toBe('APPROVED');
  useDashboardStore.getState().setDashboard();
  // The defaults turn a missing dashboard into an empty list, so the comparison below fails with a
  // readable difference instead of a `TypeError`.
  const { items = [] } = useDashboardStore.getState().dashboardItems ?? {};
  expect(items.map(({ title }) => title)).toEqual(['Scan QR', 'Send Money', 'Check Balance', 'Manage UPI']);
});
